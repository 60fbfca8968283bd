#include "carrier.h"
#include "slidingpart.h"

// A short piston: a shot throws it back, and it gives the carrier a push. That carries it home, or a spring of its own does;
// against that a finger can press it in, too. Drawn by hand, the carrier leaves it alone.
class GasPiston : public SlidingPart {
    Q_OBJECT
    SCENE_PART(Carrier*, carrier)
    SCENE_FIELD(Segment*, stroke) // home .. driven back
    SCENE_OPTION(float, pushes, 0.12f) // over such a share of the carrier's way
    SCENE_OPTION(bool, sprung, false) // a spring of its own takes it home
    SCENE_OPTION(SlidingPart*, pressedBy, nullptr) // the rod before it: a finger that presses that back has both
    SCENE_VALUE(float, driven, 0) // 0 home .. 1 at the end of its stroke, where that spring is pressed
protected:
    // Pressed in, it first comes home with the finger. A carrier that has brought it home may have left it a hair short of that.
    bool isDrawn() override { return SlidingPart::isDrawn() && (driven < 0.01f || along(stroke) >= 0); }
    void afterOnUpdate() override
    {
        constexpr float Returns = 0.04f; // s, from end to end
        SlidingPart::afterOnUpdate();
        if (!isHome()) {
            driven = 0;
            return;
        }
        const float share = std::min(1.0f, carrier->back() / pushes);
        const bool isCarried = !sprung && carrier->isIn();
        m_hasPushed = carrier->thrownBack && (m_hasPushed || driven == 1);
        if (carrier->thrownBack && !(sprung && m_hasPushed)) driven = std::max(driven, share);
        else if (touchedDown) driven = std::clamp(driven + shareAlong(stroke), 0.0f, isCarried ? share : 1);
        else if (isCarried) driven = std::min(driven, share); // once that is out, it slides home by itself
        else driven = std::max(0.0f, driven - StepTime / GameController::UpdateMultiplier * game->TimeScale / Returns);
        driven = std::max(driven, pressed());
        setInCurrentBoundsPercentPosition(driven, stroke);
    }
private:
    float pressed() const
    {
        if (!pressedBy || pressedBy->isOff() || pressedBy->isHome()) return 0;
        const float by = pressedBy->AttachedPhase == Fitted + 1 ? pressedBy->outBy() : Bounds(pressedBy->firstWay()).way().length();
        return std::min(1.0f, by / Bounds(stroke).way().length());
    }
    bool m_hasPushed = false; // the carrier runs on alone
};

SCENE_TYPE(GasPiston)
#include "gaspiston.moc"
