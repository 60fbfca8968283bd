#include "ak74mcontroller.h"
#include "models/common/piece.h"
#include <cmath>

SCENE_TYPE(ak74Case)
SCENE_TYPE(ak74Ramrod)

void ak74Case::afterOnUpdate()
{
    KitCase::afterOnUpdate();
    slide(StockLockButtonObj, false, 0.15f);
}

// The catch that holds the folded stock reaches in through the trap, and presses the lid and the case with it.
void ak74Case::PushStockLockButton()
{
    constexpr float Reaches = 0.6f; // of the case's way in
    StockLockButtonObj->setInCurrentBoundsPercentPosition(1);
    if (AttachedPhase == InTrap) setInCurrentBoundsPercentPosition(Reaches, AttachedBounds);
    if (AttachedPhase != SlidingOut) LockObj->setFromToAnglePercentRotation(1, 1 - std::cos(Reaches * float(M_PI) / 2));
}

bool ak74Ramrod::isCovered() const { return CleaningRod::isCovered() || ak74()->TGPObj->AttachedPhase != ak74Muzzle::Loose; }
