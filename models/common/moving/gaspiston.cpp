#include "carrier.h"

// A piston with a short stroke: a shot throws it back, and it gives the carrier a push. The returning carrier takes it home, or a spring of
// its own. A finger that presses it in moves the carrier, too. When the carrier is drawn by hand, it stands still. `pressed` counts along
// its stroke.
class GasPiston : public SlidingPart {
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, carrier)
    SCENE_REQUIRED(Way *, stroke) // from home to driven back
    SCENE_OPTION(float, pushes, 0.12f) // the fraction of the carrier's way on which the piston pushes it
    SCENE_ABOVE_0(pushes)
    SCENE_OPTION(bool, sprung, false) // the piston has a spring of its own, which takes it home
    SCENE_TELLS(float, back, isFitted() ? stroke->fractionAt(worldPosition()) : 0) // 0 home .. 1 at the end of its stroke
protected:
    // Pressed in, the piston first comes home with the finger, but for a hair, before it can be drawn out.
    bool isDrawn() const override { return SlidingPart::isDrawn() && (back() < 0.01f || finger.drawnAlong(stroke) >= 0); }
    void moveFitted() override
    {
        constexpr float Returns = 0.04f; // s, from end to end
        const float carrierAt = std::min(1.0f, carrier->back() / pushes); // fraction of its stroke at which it meets the carrier
        m_hasPushed = carrier->fliesBack && (m_hasPushed || back() > 0.99f);
        const bool isThrownBack = carrier->fliesBack && !(sprung && m_hasPushed);
        float to = back();
        if (isThrownBack) to = std::max(to, carrierAt);
        else if (held) {
            to = std::clamp(to + finger.fractionDrawn(stroke), 0.0f, 1.0f);
            carrier->pressBack(to * pushes);
        } else if (sprung || !carrier->isFitted()) to -= inPass(1 / Returns); // by its spring; once the carrier is off, by itself
        else to = std::min(to, carrierAt);
        putOnWay(std::max(to, pressed.value()), stroke);
    }
private:
    bool m_hasPushed = false; // the piston has reached its end, and the carrier runs on alone
};

SCENE_TYPE(GasPiston)
#include "gaspiston.moc"
