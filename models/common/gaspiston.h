// A short piston: a shot throws it back, it gives the carrier a push, and that carries it home. Drawn by hand, the carrier
// leaves it alone.
#pragma once
#include "carrier.h"
#include "slidingpart.h"

class GasPiston : public SlidingPart {
    Q_OBJECT
    SCENE_FIELD(Carrier*, carrier, carrier)
    SCENE_FIELD(Segment*, stroke, stroke)      // home .. driven back
    SCENE_OPTION(float, pushes, pushes, 0.12f) // over such a share of the carrier's way
protected:
    void afterOnUpdate() override
    {
        SlidingPart::afterOnUpdate();
        if (!isHome()) return;
        const float share = std::min(1.0f, carrier->back() / pushes);
        m_driven = carrier->isThrownBack ? std::max(m_driven, share) : std::min(m_driven, share);
        setInCurrentBoundsPercentPosition(m_driven, stroke);
    }
private:
    float m_driven = 0;
};
