#include "railsight.h"
#include <algorithm>
#include <cmath>

SCENE_TYPE(RailSight)

float RailSight::alongRail(QVector3D way) const
{
    return QVector3D::dotProduct(way, game->rootDetail->worldRotation().rotatedVector({1, 0, 0}));
}

void RailSight::onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex)
{
    SlidingPart::onTouchDown(touchPosition, pivotPoint, touchIndex);
    if (isHome()) soundCtrl->PlaySound("soundScrew");
}

void RailSight::onTouchUp()
{
    if (held && isHome()) soundCtrl->PlaySound("soundScrewIn");
    SlidingPart::onTouchUp();
}

// Only what lifts it more than it shifts it takes it off.
bool RailSight::isDrawn() { return along(firstWay()) > std::abs(alongRail(moveDelta)); }

void RailSight::set(float at)
{
    at = std::clamp(at, -play, play);
    const QVector3D shift = game->rootDetail->worldRotation().rotatedVector({at - m_at, 0, 0});
    for (Stretch *stretch : m_row) stretch->way->setWorldPosition(stretch->way->worldPosition() + shift);
    m_at = at;
}

void RailSight::afterOnUpdate()
{
    if (held && isOff()) set(m_at + alongRail(worldPosition() - seatWay()->end()->worldPosition())); // it goes on wherever it is brought
    if (held && isHome()) {
        set(m_at + alongRail(moveDelta));
        rest(0);
    }
    SlidingPart::afterOnUpdate();
}
