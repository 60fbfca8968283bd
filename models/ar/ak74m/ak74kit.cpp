#include "ak74kit.h"

SCENE_TYPE(ak74Case)

void ak74Case::afterOnUpdate()
{
    KitCase::afterOnUpdate();
    stockLockButton->slide(false, 0.15f);
}

// The catch that holds the folded stock reaches in through the trap, and presses the lid and the case with it.
void ak74Case::PushStockLockButton()
{
    stockLockButton->setInCurrentBoundsPercentPosition(1);
    if (isHome()) press(0.6f);
}
