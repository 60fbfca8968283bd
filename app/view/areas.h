// Areas on the table and on the screen, with which both painters calculate.
#pragma once
#include "engine/scene.h"
#include <QPolygonF>
#include <QVector2D>

// Where shadows fall.
constexpr QVector2D Slant{0.535f, -0.765f}; // of the lamp: how far a shadow falls for each unit of height
inline QVector2D shadowOf(const QVector3D &place, QVector2D slant)
{
    const float height = std::max(place.y() - Scene::TableHeight, 0.0f);
    return QVector2D(place.x(), place.z()) + slant * (0.7f * height / (1 + 0.1f * height));
}

const QRectF WholeScreen(-1, -1, 2, 2);

// The pixels that show `part`, in a picture of this size that shows `space`.
inline QRect pixels(const QRectF &part, const QRectF &space, QSize size)
{
    const double x = size.width() / space.width(), y = size.height() / space.height();
    const QRectF area((part.x() - space.x()) * x, (part.y() - space.y()) * y, part.width() * x, part.height() * y);
    return area.toAlignedRect().adjusted(-2, -2, 2, 2) & QRect(QPoint(), size);
}
