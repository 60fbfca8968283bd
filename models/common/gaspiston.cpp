#include "gaspiston.h"
#include <algorithm>

SCENE_TYPE(GasPiston)

// Pressed in, it first comes home with the finger. A carrier that has brought it home may have left it a hair short of that.
bool GasPiston::isDrawn() { return SlidingPart::isDrawn() && (m_driven < 0.01f || along(stroke) >= 0); }

void GasPiston::afterOnUpdate()
{
    constexpr float Returns = 0.04f; // s, from end to end
    SlidingPart::afterOnUpdate();
    if (!isHome()) {
        m_driven = 0;
        return;
    }
    const float share = std::min(1.0f, carrier->back() / pushes);
    m_hasPushed = carrier->thrownBack && (m_hasPushed || m_driven == 1);
    if (carrier->thrownBack && !(sprung && m_hasPushed)) m_driven = std::max(m_driven, share);
    else if (!sprung) m_driven = std::min(m_driven, share);
    else if (held) m_driven = std::clamp(m_driven + shareAlong(stroke), 0.0f, 1.0f);
    else m_driven = std::max(0.0f, m_driven - StepTime / GameController::UpdateMultiplier * game->timeScale / Returns);
    m_driven = std::max(m_driven, pressed());
    setInCurrentBoundsPercentPosition(m_driven, stroke);
}

float GasPiston::pressed() const
{
    if (!pressedBy || pressedBy->isOff() || pressedBy->isHome()) return 0;
    const float by = pressedBy->AttachedPhase == Fitted + 1 ? pressedBy->outBy() : Bounds(pressedBy->firstWay()).way().length();
    return std::min(1.0f, by / Bounds(stroke).way().length());
}
