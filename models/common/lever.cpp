#include "lever.h"
#include "core/gamecontroller.h"
#include <algorithm>

SCENE_TYPE(Lever)

void Lever::afterOnUpdate()
{
    constexpr float Home = 4 * StepTime; // of its way in a pass
    const float was = m_drawn;
    float step = -Home * game->timeScale;
    if (held && !drag.isNull()) step = QVector3D::dotProduct(getLocalMoveDirection(game->rootDetail), drag) / drag.lengthSquared();
    else if (held) step = taken();
    show(std::clamp(was + step, pushed.value(), 1.0f));
    if (m_drawn == 1 && was < 1) soundCtrl->PlaySound(soundDrawn);
    if (m_drawn == 0 && was > 0) soundCtrl->PlaySound(soundHome);
}
