#include "lewischarger.h"

SCENE_TYPE(lewisCharger)

void lewisCharger::changeSides(bool left)
{
    Stretch &out = *m_row.front();
    out.way->end()->setLocalPosition(out.way->end()->localPosition() * QVector3D(1, -1, 1));
    fromAngle = out.turnsFrom = out.turnsTo = {left ? 180.0f : 0.0f, 0, 0};
}
