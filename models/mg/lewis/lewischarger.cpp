#include "lewischarger.h"

SCENE_TYPE(lewisCharger)

void lewisCharger::turnTo(bool left)
{
    if (left == m_isLeft) return;
    m_isLeft = left;
    Stretch &out = *m_row.front();
    out.way->end()->setLocalPosition(out.way->end()->localPosition() * QVector3D(1, -1, 1));
    fromAngle = out.turnsFrom = out.turnsTo = {left ? 180.0f : 0.0f, 0, 0};
}

void lewisCharger::onAllAttach()
{
    turnTo(false);
    SlidingPart::onAllAttach();
}

void lewisCharger::onAllDetach()
{
    turnTo(false);
    SlidingPart::onAllDetach();
}

void lewisCharger::afterOnUpdate()
{
    if (isOff()) turnTo(game->rootDetail->isFlipped);
    SlidingPart::afterOnUpdate();
}
