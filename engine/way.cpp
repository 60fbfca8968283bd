#include "way.h"
#include "extent.h"
#include <algorithm>
#include <cmath>

SCENE_TYPE(Way)
SCENE_TYPE(Box)

QVector3D Box::nearest(QVector3D place) const
{
    Extent around;
    for (const QVector3D &corner : Extent{-size / 2, size / 2}.corners()) around.add(worldPose() * corner);
    for (int axis = 0; axis < 3; ++axis) place[axis] = std::clamp(place[axis], around.low[axis], around.high[axis]);
    return place;
}

bool Box::contains(QVector3D place) const
{
    const QVector3D inside = worldPose().inverse() * place;
    return std::abs(inside.x()) <= size.x() / 2 && std::abs(inside.y()) <= size.y() / 2 && std::abs(inside.z()) <= size.z() / 2;
}

void Box::cover(const Extent &other)
{
    Extent all{worldPosition() - size / 2, worldPosition() + size / 2};
    all.add(other);
    size = all.high - all.low;
    setWorldPosition((all.low + all.high) / 2);
}
