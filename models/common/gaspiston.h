// A short piston: a shot throws it back, and it gives the carrier a push. That carries it home, or a spring of its own does;
// against that a finger can press it in, too. Drawn by hand, the carrier leaves it alone.
#pragma once
#include "carrier.h"
#include "slidingpart.h"

class GasPiston : public SlidingPart {
    Q_OBJECT
    SCENE_PART(Carrier*, carrier)
    SCENE_FIELD(Segment*, stroke) // home .. driven back
    SCENE_OPTION(float, pushes, 0.12f) // over such a share of the carrier's way
    SCENE_OPTION(bool, sprung, false) // a spring of its own takes it home
    SCENE_OPTION(SlidingPart*, pressedBy, nullptr) // the rod before it: a finger that presses that back has both
    Q_PROPERTY(float driven MEMBER m_driven) // 0 home .. 1 at the end of its stroke, where that spring is pressed
protected:
    bool isDrawn() override;
    void afterOnUpdate() override;
private:
    float pressed() const;
    float m_driven = 0;
    bool m_hasPushed = false; // the carrier runs on alone
};
