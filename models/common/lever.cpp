#include "lever.h"
#include "along.h"
#include "core/gamecontroller.h"
#include <algorithm>

SCENE_TYPE(Lever)

void Lever::show(float drawn)
{
    m_drawn = drawn;
    if (qobject_cast<Segment *>(track)) setInCurrentBoundsPercentPosition(drawn);
    else setFromToAnglePercentRotation(1, drawn);
}

void Lever::afterOnUpdate()
{
    constexpr float Home = 4 * StepTime; // of its way in a pass
    const bool slides = qobject_cast<Segment *>(track);
    const float was = m_drawn;
    float step = -Home * game->timeScale;
    if (held && !drag.isNull()) step = QVector3D::dotProduct(getLocalMoveDirection(game->rootDetail), drag) / drag.lengthSquared();
    else if (held) step = slides ? along(track, this) / Bounds(track).way().length() : pullRound() / (toAngle.y() - fromAngle.y());
    show(std::clamp(was + step, pushed.value(), 1.0f));
    if (m_drawn == 1 && was < 1) soundCtrl->PlaySound(soundDrawn);
    if (m_drawn == 0 && was > 0) soundCtrl->PlaySound(soundHome);
}
