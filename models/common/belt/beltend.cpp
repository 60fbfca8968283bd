#include "beltend.h"

SCENE_TYPE(BeltEnd)

void BeltEnd::rest(State at)
{
    state = at;
    stowed = at;
    m_lifted = 0;
    setInCurrentBoundsPercentPosition(0);
}

void BeltEnd::afterOnUpdate()
{
    constexpr float Slips = 2.5f * StepTime, Drops = 5 * StepTime;
    const float step = state == Stowed ? Slips : -Slips;
    stowed = std::clamp(stowed + step / GameController::UpdateMultiplier, 0.0f, 1.0f);
    m_lifted += held ? shareAlong(track) : -Drops;
    m_lifted = std::clamp(m_lifted, 0.0f, 1.0f);
    setInCurrentBoundsPercentPosition(m_lifted);
}

void BeltEnd::onCheckState()
{
    if (state == Laid && thrownOut()) go(Stowed);
    else if (held && m_lifted == 1) go(state == Laid ? Stowed : Laid);
}

void BeltEnd::go(State to)
{
    enter(to, to == Laid ? soundIn : soundOut);
    onTouchUp();
}
