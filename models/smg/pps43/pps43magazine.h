// The magazine, its catch, its rounds, and the way of a round through the action.
#pragma once
#include "models/common/openboltgun.h"

using pps43MagazineBullets = CartridgeStack;
using pps43Magazine = SlidingMagazine;
using pps43MagazineLock = MagazineCatch;

class pps43BulletEmmiter : public OpenBoltFeed {
    Q_OBJECT
protected:
    bool isComplete() const override;
};
