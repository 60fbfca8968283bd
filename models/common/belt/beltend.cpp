#include "beltend.h"
#include "core/gamecontroller.h"
#include <algorithm>

SCENE_TYPE(BeltEnd)

void BeltEnd::rest(State at)
{
    m_state = at;
    m_stowed = at;
    m_lifted = 0;
    setInCurrentBoundsPercentPosition(0);
}

void BeltEnd::afterOnUpdate()
{
    constexpr float Slips = 2.5f * StepTime, Drops = 5 * StepTime;
    const float step = m_state == Stowed ? Slips : -Slips;
    m_stowed = std::clamp(m_stowed + step / GameController::UpdateMultiplier, 0.0f, 1.0f);
    m_lifted += held ? shareAlong(track) : -Drops;
    m_lifted = std::clamp(m_lifted, 0.0f, 1.0f);
    setInCurrentBoundsPercentPosition(m_lifted);
}

void BeltEnd::onCheckState()
{
    if (m_state == Laid && thrownOut()) go(Stowed);
    else if (held && m_lifted == 1) go(m_state == Laid ? Stowed : Laid);
}

void BeltEnd::go(State to)
{
    m_state = to;
    game->say(objectName() + ": " + phaseName(to));
    onTouchUp();
    soundCtrl->PlaySound(to == Laid ? soundIn : soundOut);
}
