// Surfaces that are first laid out flat, cut into facets, and then bent into their final shape.
#pragma once
#include "engine/curve.h"
#include "engine/shape.h"

using Facet = Shape::Triangles; // the corners of a flat, convex facet
using Facets = std::vector<Facet>;

inline QVector3D middleOf(const Facet &facet)
{
    QVector3D middle;
    for (const Shape::Vertex &corner : facet) middle += corner.position / float(facet.size());
    return middle;
}

inline Facets facetsOf(const Shape::Triangles &triangles)
{
    Facets facets;
    for (size_t i = 0; i + 2 < triangles.size(); i += 3) facets.push_back({triangles[i], triangles[i + 1], triangles[i + 2]});
    return facets;
}

// Cuts each facet in two along the line where `over` is zero. `over` must be linear on each facet.
template <class Over> Facets split(const Facets &whole, Over over)
{
    Facets facets;
    for (const Facet &facet : whole)
        for (const float side : {1.f, -1.f}) {
            Facet half;
            for (size_t i = 0; i < facet.size(); ++i) {
                const Shape::Vertex &a = facet[i], &b = facet[(i + 1) % facet.size()];
                const float atA = side * over(a.position), atB = side * over(b.position); // above 0 in this half
                if (atA >= 0) half.push_back(a);
                if (atA * atB >= 0) continue;
                const float cut = atA / (atA - atB); // where the line crosses this edge, as a fraction of it
                half.push_back({between(a.position, b.position, cut), between(a.normal, b.normal, cut), between(a.edge, b.edge, cut)});
            }
            if (half.size() > 2) facets.push_back(half);
        }
    return facets;
}

struct FlatHalf : Plate { // a plate from y 0 to its face at y 1
    FlatHalf() { width = 2; }
    Outline ring;
    Outline side() const override { return ring; }
};

// The corner of a flat half, bent to the body's side. `over` is the surface above it, `inside` the y of the wall's inner face.
inline Shape::Vertex bent(const Shape::Vertex &flat, const Shape::Vertex &over, float inside)
{
    const float up = flat.position.y(); // less than 1 in grooves and at rounded edges, which lie as much below the surface
    const float y = up > 0 ? std::max(over.position.y() + up - 1, inside) : inside;
    return {{over.position.x(), y, over.position.z()},
            (flat.normal * QVector3D(1, 0, 1) + over.normal * flat.normal.y()).normalized(),
            flat.edge ? flat.edge : over.edge};
}

// What is wrong with the side of the weapon that a scene names for a half.
inline QString faultOfSide(const QString &only)
{
    return QStringList{"", "left", "right"}.contains(only) ? "" : "it has no side called " + only;
}
