// A handle that draws the carrier back along its first stretch. Without a spring of its own it stays where it is let go, until the carrier
// takes it home. A point on it is one of the carrier's stops: `FrontStop { on: hook; when: handle.held }`.
#pragma once
#include "carrier.h"

class CockingHandle : public SlidingPart {
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, carrier)
    SCENE_WHEN(blockedWhen, false) // a safety blocks the handle: a finger can draw it only to blockedAt
    SCENE_OPTION(float, blockedAt, 0.5f) // share of its way
    SCENE_OPTION(bool, sprung, false) // the handle flies home as soon as it is let go, even if the carrier stays back
    // a shot tears it out of the hand, and no finger can take it while the carrier flies back
    SCENE_OPTION(bool, tornAway, true)
    SCENE_WHEN(keptBackWhen, false) // a notch keeps the handle back
public:
    CockingHandle();
    bool isLocked() const override { return SlidingPart::isLocked() || (tornAway && carrier->fliesBack); }
    int state() const override { return m_stage == 1 ? int(On) : m_stage; } // drawn back, it still counts as fitted
protected:
    bool isHeldAtHome() const override { return true; }
    Stretch::LetGo goesWhenLetGo() const override;
    void onMove() override;
};
