#include "scarhandle.h"

SCENE_TYPE(scarHandle)

// Half a turn about the weapon's height takes it, and its way out, to the other side.
void scarHandle::changeSides(bool left)
{
    auto mirrored = [](QVector3D at) { return QVector3D(at.x(), -at.y(), at.z()); };
    const QVector3D half(0, 0, left ? 180 : -180);
    fromAngle += half;
    for (Stretch *stretch : m_row) {
        stretch->way->setLocalPosition(mirrored(stretch->way->localPosition()));
        stretch->to = stretch->way->to = mirrored(stretch->to);
        stretch->turnsFrom += half;
        stretch->turnsTo += half;
    }
}
