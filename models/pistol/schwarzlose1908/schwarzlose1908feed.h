// Here the breech stands still and the barrel runs. Forward, it leaves the case behind, which is thrown out; coming back it
// meets the next round half way up from the magazine, and takes it over.
#pragma once
#include "models/common/magazinefeed.h"

class schwarzlose1908Feed : public MagazineFeed {
    Q_OBJECT
public:
    void onUpdate() override;
    void Fire() override;
private:
    void ride(float share);
};
