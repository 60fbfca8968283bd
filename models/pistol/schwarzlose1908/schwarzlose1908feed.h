// Here the breech stands still and the barrel runs. Forward, it leaves the case behind, which is thrown out; coming back it
// meets the next round half way up from the magazine, and takes it over. Drawn forward once more before it is home, it finds
// that round in its way: the round is thrown out whole.
#pragma once
#include "models/common/magazinefeed.h"

class schwarzlose1908Feed : public MagazineFeed {
    Q_OBJECT
public:
    void onUpdate() override;
    void Fire() override;
    void OnMagazin() override;
private:
    void ride(float share);
    float m_up = 0; // share of its way from the lips to the breech
};
