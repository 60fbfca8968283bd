#include "drumstack.h"
#include <cmath>

SCENE_TYPE(DrumStack)

// Down through the mouth, round a bend to the right, and on along the row.
QVector3D DrumStack::along(float row, float depth) const
{
    constexpr float Bend = 0.1f, Quarter = float(M_PI) / 2;
    const float bendsAt = std::sqrt(row * row + 2 * row * Bend), joinsAt = std::atan2(Bend, bendsAt); // above the middle; radians
    const float down = middle - bendsAt, turned = (depth * pitch - down) / Bend;
    if (turned <= 0) return {0, 0, -depth * pitch};
    if (turned < Quarter - joinsAt) return {0, Bend * (std::cos(turned) - 1), -down - Bend * std::sin(turned)};
    const float round = joinsAt + (turned - Quarter + joinsAt) * Bend / row;
    return {0, -row * std::sin(round), row * std::cos(round) - middle};
}

float DrumStack::innerDepth(int above) const { return outerRow() >= Mouth ? float(above - outerRow() + Mouth) : float(above) + p; }

Pose DrumStack::placeOf(int above) const
{
    return {above < outerRow() ? along(outer, float(above) + p) : along(inner, innerDepth(above)), {}};
}

// Angles for what is drawn above the drum's middle, and pushes the last round of a row.
QVector3D DrumStack::behind(float row, float depth) const
{
    const QVector3D place = along(row, depth);
    return {std::atan2(-place.y(), place.z() + middle) * 180 / float(M_PI), 0, 0};
}

void DrumStack::onUpdate()
{
    CartridgeStack::onUpdate();
    guide->setLocalAngles(behind(outer, std::max(float(Mouth), float(outerRow()) + p)));
    pusher->setLocalAngles(behind(inner, std::max(float(Mouth), innerDepth(count))));
    rotor->setLocalAngles({-9.0f * float(capacity - count), 0, 0});
}
