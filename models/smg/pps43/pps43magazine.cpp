#include "pps43controller.h"

SCENE_TYPE(pps43MagazineBullets)
SCENE_TYPE(pps43Magazine)
SCENE_TYPE(pps43MagazineLock)
SCENE_TYPE(pps43BulletEmmiter)

void pps43Magazine::onCatch() { pps43()->magazineLockObj->PushOnce(); }

// On the table it lies as the weapon does, however far the lower stands open.
void pps43Magazine::afterOnAllDetach()
{
    StatedDetail::afterOnAllDetach();
    setWorldRotation(game->rootDetail->worldRotation());
}

void pps43MagazineLock::PushOnce()
{
    setLocalAngles(toAngle);
    soundCtrl->audioSource->PlayOneShot(soundClick);
}

void pps43BulletEmmiter::throwBack() { pps43()->boltObj->isFireback = true; }
bool pps43BulletEmmiter::isComplete() const { return MagazineFeed::isComplete() && pps43()->lowerObj->state == pps43Lower::attached; }
