// Swings about any hinge.
#pragma once
#include "core/detailcontroller.h"
#include <algorithm>
#include <cmath>

// Share of its swing, from fromAngle to toAngle, by which that movement takes the part round its hinge.
inline float round(DetailController *part, QVector3D moved)
{
    QVector3D hinge;
    float swing = 0;
    (QQuaternion::fromEulerAngles(part->toAngle) * QQuaternion::fromEulerAngles(part->fromAngle).conjugated()).getAxisAndAngle(&hinge, &swing);
    if (swing > 180) hinge = -hinge, swing = 360 - swing;
    const QQuaternion axes = part->parentNode()->worldRotation();
    if (std::abs(axes.rotatedVector(hinge).y()) < 0.5f) { // it swings toward the eye and away from it: from end to end counts what is seen
        QVector3D seen = axes.rotatedVector(QQuaternion::fromEulerAngles(part->toAngle).rotatedVector(part->middle()) - QQuaternion::fromEulerAngles(part->fromAngle).rotatedVector(part->middle()));
        seen.setY(0);
        QVector3D along = axes.rotatedVector(hinge);
        along.setY(0);
        seen -= along.normalized() * QVector3D::dotProduct(seen, along.normalized()); // who pulls along the hinge does not turn it
        return QVector3D::dotProduct(moved, seen) / std::max(0.01f, seen.lengthSquared());
    }
    const QVector3D arm = part->localRotation().rotatedVector(part->middle()) * 2;
    if (arm.length() < 0.01f) return 0; // it hangs on its hinge by its middle
    const QVector3D way = axes.conjugated().rotatedVector(moved);
    return QVector3D::dotProduct(way, QVector3D::crossProduct(hinge, arm).normalized()) / arm.length() * 180 / float(M_PI) / swing;
}
