#include "pps43controller.h"

SCENE_TYPE(pps43MagazineBullets)
SCENE_TYPE(pps43Magazine)
SCENE_TYPE(pps43MagazineLock)
SCENE_TYPE(pps43BulletEmmiter)

// On the table it lies as the weapon does, however far the lower stands open.
void pps43Magazine::afterOnAllDetach()
{
    StatedDetail::afterOnAllDetach();
    setWorldRotation(game->rootDetail->worldRotation());
}

bool pps43BulletEmmiter::isComplete() const { return MagazineFeed::isComplete() && pps43()->lowerObj->state == pps43Lower::attached; }
