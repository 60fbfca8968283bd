#include "cockinghandle.h"

SCENE_TYPE(CockingHandle)

CockingHandle::CockingHandle()
{
    givesWay = 0.02f;
    soundUnlock = "";
    soundHome = "soundReloadForward";
}

void CockingHandle::setUp()
{
    SlidingPart::setUp();
    carrier->handle = this;
}

// Without the carrier nothing takes it home, unless it can come off.
Stretch::LetGo CockingHandle::goesWhenLetGo() const
{
    return captive && !sprung && !carrier->isFitted() ? Stretch::Stays : SlidingPart::goesWhenLetGo();
}

void CockingHandle::onMove()
{
    if (held && tornAway && carrier->fliesBack) dropFinger();
    if (keptBackWhen() && isFitted()) startLeaving(1);
    const float before = out(), length = firstWay()->span().length();
    SlidingPart::onMove();
    const bool wasAtRear = m_isAtRear;
    m_isAtRear = m_stage == 1 && (out() == 1 || (wasAtRear && out() > 0.9f)); // a finger trembles
    if (held && m_isAtRear && !wasAtRear) audio->play("soundReloadBack");
    if (m_stage != 1) return;
    if (keptBackWhen()) return setOut(1); // even when a finger pushes it
    if (held && blockedWhen()) setOut(std::min(out(), std::max(before, blockedAt)));
    if (!held && !sprung && carrier->isFitted()) setOut(std::min(before, carrier->travelled() / length)); // pushed home by that
}
