// Swings about any hinge.
#pragma once
#include "core/detailcontroller.h"
#include <cmath>

// Share of its swing, from fromAngle to toAngle, by which that movement takes the part round its hinge.
inline float round(DetailController *part, QVector3D moved)
{
    QVector3D hinge;
    float swing = 0;
    (QQuaternion::fromEulerAngles(part->toAngle) * QQuaternion::fromEulerAngles(part->fromAngle).conjugated()).getAxisAndAngle(&hinge, &swing);
    if (swing > 180) hinge = -hinge, swing = 360 - swing;
    const QVector3D arm = part->localRotation().rotatedVector(part->middle()) * 2;
    const QVector3D way = part->parentNode()->worldRotation().conjugated().rotatedVector(moved);
    return QVector3D::dotProduct(way, QVector3D::crossProduct(hinge, arm).normalized()) / arm.length() * 180 / float(M_PI) / swing;
}
