#include "coilturn.h"
#include <cmath>

SCENE_TYPE(CoilTurn)

void CoilTurn::stretch(float height)
{
    const float slope = std::atan2(height / 2, length) * 180 / float(M_PI);
    rising->setLocalAngles({0, slope, 0});
    falling->setLocalAngles({0, -slope, 0});
    if (!folded) return;
    for (Node *leg : {rising, falling}) {
        QVector3D place = leg->localPosition();
        place.setZ(leg == rising ? height / 4 : -height / 4);
        leg->setLocalPosition(place);
    }
}
