#pragma once
#include "models/common/magazinefeed.h"

class akBulletEmmiter : public MagazineFeed {
    Q_OBJECT
protected:
    void throwBack() override;
    void onRimPassed() override;
};
