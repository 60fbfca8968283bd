#include "vz61reducer.h"
#include "core/gamecontroller.h"
#include <algorithm>
#include <utility>

SCENE_TYPE(vz61Reducer)

void vz61Reducer::afterOnAllAttach()
{
    state = Idle;
    m_down = 0;
    m_wasThrown = false;
    setInCurrentBoundsPercentPosition(0);
}

void vz61Reducer::afterOnUpdate()
{
    constexpr float Falls = 0.008f, Rises = 0.016f; // s
    const float pass = StepTime / GameController::UpdateMultiplier * game->timeScale;
    const bool isHit = std::exchange(m_wasThrown, bolt->thrownBack) && !bolt->thrownBack && bolt->back() > 0.9f;
    if (state == Idle && isHit && meets()) state = Falling;
    if (state == Falling) {
        m_down = std::min(1.0f, m_down + pass / Falls);
        if (m_down == 1) {
            state = Rising;
            soundCtrl->PlaySound(soundDown);
        }
    } else if (state == Rising) {
        m_down = std::max(0.0f, m_down - pass / Rises);
        if (m_down == 0) {
            state = Idle;
            soundCtrl->PlaySound(soundUp);
        }
    }
    setInCurrentBoundsPercentPosition(m_down);
}
