// Movements along a path, whichever way that lies in the weapon.
#pragma once
#include "core/detailcontroller.h"

// How far the part has just gone: above 0 toward the path's end, below toward its start.
inline float along(const Node *path, const DetailController *part)
{
    const float way = QVector3D::dotProduct(part->moveDelta, Bounds(path).way().normalized());
    return std::abs(way) < 1e-5f ? 0 : way;
}
