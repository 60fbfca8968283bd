// Areas on the table and on the screen: what each thing of a picture covers, and where the picture differs from the last one.
#pragma once
#include "picture.h"
#include "engine/scene.h"

// Where shadows fall.
constexpr QVector2D Slant{0.535f, -0.765f}; // of the lamp: how far a shadow falls for each unit of height
constexpr float Spread = 0.28f; // how much further for each unit from the middle: a camera above that sees all shadows about equally wide
constexpr QRectF Covered{-5.7, -5.7, 11.4, 11.4}; // the area of the table that can have shadows; fits the longest rifle at any angle
inline QVector2D shadowOf(const QVector3D &place, QVector2D slant)
{
    const float height = std::max(place.y() - Scene::TableHeight, 0.0f);
    const QVector2D foot(place.x(), place.z());
    return foot + (slant + Spread * foot) * (0.7f * height / (1 + 0.1f * height));
}

const QRectF WholeScreen(-1, -1, 2, 2);
QRectF areaOnScreen(const std::vector<QVector3D> &places, const QMatrix4x4 &toScreen); // the box around them, in parts of WholeScreen

// The pixels that show `part`, in a picture of this size that shows `space`.
inline QRect pixels(const QRectF &part, const QRectF &space, QSize size)
{
    if (part.isEmpty()) return {};
    const double x = size.width() / space.width(), y = size.height() / space.height();
    const QRectF area((part.x() - space.x()) * x, (part.y() - space.y()) * y, part.width() * x, part.height() * y);
    return area.toAlignedRect().adjusted(-2, -2, 2, 2) & QRect(QPoint(), size);
}

constexpr float SoftRim = 0.2f; // units beyond a thing's outline at which its shadow has faded out

struct Areas { // of a thing; none if the table hides it
    QRectF onTable; // its shadow, in units
    QRectF onScreen, withShadow; // without and with the shadow, in parts of WholeScreen
    float top = Scene::TableHeight; // its highest point
    Areas(const Thing &thing, const QMatrix4x4 &toScreen);
};

class Changes {
public:
    void find(const Picture &picture, QSize size); // since the last call
    std::vector<Areas> areas; // of the picture's things
    QRectF onTable; // where shadows change, in units
    QRect onScreen; // pixels
    bool isNewSize = true, isNothing = false;
private:
    void addMissing(const std::vector<Thing> &other, const std::vector<Thing> &things, const std::vector<Areas> &places);
    Picture m_last;
    QSize m_size;
    QRectF m_moved; // where things and shadows have moved, in parts of WholeScreen
    QRect m_coarse; // has no smooth edges yet
};
