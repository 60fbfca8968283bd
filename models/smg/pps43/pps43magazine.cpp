#include "pps43controller.h"

SCENE_TYPE(pps43MagazineBullets)
SCENE_TYPE(pps43Magazine)
SCENE_TYPE(pps43MagazineLock)
SCENE_TYPE(pps43BulletEmmiter)

bool pps43BulletEmmiter::isComplete() const { return MagazineFeed::isComplete() && pps43()->lowerObj->state == pps43Lower::attached; }
