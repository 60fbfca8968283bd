#include "stretch.h"

SCENE_TYPE(Stretch)

float Stretch::shareDrawn(const Detail &part) const
{
    constexpr float Least = 1e-4f; // units: a shorter length is only a rounding error
    if (!fingerWay.isNull()) return part.finger.shareDrawn(fingerWay);
    const float length = way->span().length(), turn = turnsTo.y() - turnsFrom.y();
    const bool turnsMore = qDegreesToRadians(std::abs(turn)) * part.middle().length() > length; // than it slides
    if (turnsMore) return part.finger.degreesDrawn() / turn;
    return length > Least ? part.finger.drawnAlong(way) / length : 0;
}
