#pragma once
#include "pose.h"
#include <algorithm>
#include <vector>

// The pose in which a thing with these points rests on a level table at this height: on three of them, around its middle.
// A thing lies still once its middle can come no lower. So it tips away from its lowest point again and again, each time less far.
inline Pose restingPose(const std::vector<QVector3D> &points, float table)
{
    constexpr int Times = 100;
    constexpr float Farthest = 0.05f, Steepest = 0.17f; // slopes; a drum magazine, for example, lifts one end no higher than this
    QVector3D middle, up(0, 1, 0);
    for (const QVector3D &p : points) middle += p / float(points.size());
    const auto height = [&](const QVector3D &p) { return QVector3D::dotProduct(p - middle, up); };
    const auto lowest = [&] { return *std::ranges::min_element(points, {}, height) - middle; };
    for (int i = 1; i <= Times; ++i) {
        const QVector3D low = lowest(), away = QVector3D(low.x(), 0, low.z()).normalized();
        const QVector3D lean = QVector3D(up.x(), 0, up.z()) + away * (Farthest / float(i));
        up = lean * (Steepest / std::max(lean.length(), Steepest)) + QVector3D(0, 1, 0);
    }
    const QQuaternion levels = QQuaternion::rotationTo(up, {0, 1, 0});
    const QVector3D middleThen(middle.x(), table - levels.rotatedVector(lowest()).y(), middle.z());
    return {middleThen - levels.rotatedVector(middle), levels};
}
