#include "quip.h"
#include "core/gamecontroller.h"
#include <QRandomGenerator>
#include <utility>

SCENE_TYPE(Quip)

void Quip::onUpdate()
{
    const bool isTrue = when() && game->gameMode == GameController::firing, comesTrue = !std::exchange(m_wasTrue, isTrue) && isTrue;
    m_isSaid = m_isSaid && isTrue;
    const bool isSlow = game->timeScaleLevel != 0;
    if (comesTrue && m_wait < 0 && !isSlow && QRandomGenerator::global()->generateDouble() < double(chance)) m_wait = after;
    if (m_wait < 0) return;
    m_wait -= StepTime / GameController::UpdateMultiplier;
    if (m_wait >= 0) return;
    if (!isSlow) soundCtrl->PlaySound(says);
    m_isSaid = isTrue && !isSlow;
}
