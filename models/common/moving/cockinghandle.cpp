#include "cockinghandle.h"

SCENE_TYPE(CockingHandle)

CockingHandle::CockingHandle()
{
    givesWay = 0.02f;
    soundUnlock.clear(); // it is heard at the rear
    soundHome = "soundReloadForward";
}

// Without the carrier nothing takes it home, unless it can come off.
Stretch::LetGo CockingHandle::goesWhenLetGo() const
{
    return captive && !sprung && !carrier->isFitted() ? Stretch::Stays : SlidingPart::goesWhenLetGo();
}

void CockingHandle::onMove()
{
    if (keptBackWhen() && isFitted()) startLeaving(1);
    const float before = out();
    SlidingPart::onMove();
    if (m_stage != 1) return;
    if (out() < 0.9f) audio->setReady("soundReloadBack", true);
    else if (held && out() == 1) audio->playOnce("soundReloadBack");
    if (keptBackWhen()) return setOut(1); // even when a finger pushes it
    if (held && blockedWhen()) setOut(std::min(out(), std::max(before, blockedAt)));
    if (!held && !sprung && carrier->isFitted())
        setOut(std::min(before, carrier->travelled() / firstWay()->span().length())); // pushed home by that
}
