#include "tubemagazine.h"

SCENE_TYPE(TubeMagazine)

void TubeMagazine::onTaken()
{
    if (count > 0) TopLoadedStack::onTaken(); // an empty one may hand the finger on
}
