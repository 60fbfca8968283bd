#pragma once
#include "models/common/slidingmagazine.h"

using augMagazineBullets = CartridgeStack;
using augMagazine = SlidingMagazine;
using augMagazineLock = MagazineCatch; // the lever behind the well

class augBulletEmmiter : public MagazineFeed {
    Q_OBJECT
public:
    void Emmit() override;
protected:
    void throwBack() override;
};
