#include "bar1918a2actuator.h"
#include "core/gamecontroller.h"
#include <algorithm>

SCENE_TYPE(bar1918a2Actuator)

void bar1918a2Actuator::rest()
{
    m_state = Home;
    m_slideRunsBack = false;
    setInCurrentBoundsPercentPosition(0);
}

void bar1918a2Actuator::afterOnUpdate()
{
    const bool isStruck = m_slideRunsBack && !carrier->thrownBack && carrier->back() > 0.95f;
    m_slideRunsBack = carrier->thrownBack;
    if (m_state == Home && isStruck) m_state = Thrown;
    if (m_state == Home) return;
    const float pass = 2 * StepTime / GameController::UpdateMultiplier * game->timeScale / trip;
    const float at = std::clamp(getInCurrentBoundsPercentPosition() + (m_state == Thrown ? pass : -pass), 0.0f, 1.0f);
    setInCurrentBoundsPercentPosition(at);
    if (at == 1) m_state = Returning;
    if (at > 0) return;
    m_state = Home;
    soundCtrl->PlaySound(soundHit);
}
