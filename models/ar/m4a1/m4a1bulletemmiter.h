#pragma once
#include "models/common/magazinefeed.h"

class m4a1BulletEmmiter : public MagazineFeed {
    Q_OBJECT
public:
    void Emmit() override;
protected:
    void throwBack() override;
    bool isComplete() const override;
    void onRimPassed() override;
};
