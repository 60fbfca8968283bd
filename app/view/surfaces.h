// How the surfaces of a mesh are finished.
#pragma once
#include "engine/extent.h"
#include "engine/shape.h"
#include <QVector2D>
#include <optional>

bool isGrown(const Shape *shape); // wood, whose pieces each have a grain of their own. On metal and plastic one runs over the whole part
bool hasPoints(const Shape *shape); // checkered or stippled
float chanceOf(QVector3D place); // 0 .. 1

class Grain { // runs along its piece, as wood is sawn and steel is milled
public:
    Grain() = default; // along the barrel
    Grain(const Shape::Triangles &all, const Shape *shape);
    void straighten(); // along the barrel, if it is nearly so: the grip of a frame would make it slant
    void flatten(); // for checkering: its grooves run straight over a round grip, as seen from above
    QVector2D pattern(QVector3D place) const; // the texture's coordinates there
    float chance = 0; // .. 1: each piece of wood shows another part of the tree

private:
    void turn(QVector3D way);
    QVector3D on(QVector3D place) const
    {
        return {QVector3D::dotProduct(place, m_along), QVector3D::dotProduct(place, m_across), place.y()};
    }
    QVector3D m_along{1, 0, 0}, m_across{0, 0.7f, 1};
    std::optional<Extent> m_carved; // the bounds of a carved piece: along it, across it, and in y
};

struct DrawnShape { // while a mesh is made of several
    Shape *shape;
    Pose place;
    Shape::Triangles triangles;
    Grain grain;
    int finish;
    OnSide *onSide() const { return qobject_cast<OnSide *>(shape); } // letters, ribs and the like
};

void curveFlatSides(std::vector<DrawnShape> &all); // flatsides.cpp
void layOnSurfaces(std::vector<DrawnShape> &all); // onsides.cpp
