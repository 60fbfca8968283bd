#include "boltsear.h"
#include "core/gamecontroller.h"
#include <algorithm>

SCENE_TYPE(BoltSear)

void BoltSear::onUpdate()
{
    const float rises = 10 * StepTime / GameController::UpdateMultiplier * game->timeScale;
    const bool isUnderBolt = underBolt() && bolt->isIn() && bolt->state != Carrier::Back && bolt->back() > meets;
    const float drawn = trigger->isConnected() ? trigger->pulled : 0;
    m_down = std::max({drawn, isUnderBolt ? pressed : 0, m_down - rises});
    setFromToAnglePercentRotation(m_down);
}
