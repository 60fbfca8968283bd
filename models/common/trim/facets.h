// Surfaces that are first laid out flat, cut into facets, and then bent into their final shape.
#pragma once
#include "engine/shape.h"

using Facet = Shape::Triangles; // the corners of a flat, convex facet
using Facets = std::vector<Facet>;

// Cuts each facet in two along the line where `over` is zero. `over` must be linear on each facet.
template <class Over> Facets split(const Facets &whole, Over over)
{
    Facets facets;
    for (const Facet &facet : whole)
        for (const float side : {1.f, -1.f}) {
            Facet left;
            for (size_t i = 0; i < facet.size(); ++i) {
                const Shape::Vertex &a = facet[i], &b = facet[(i + 1) % facet.size()];
                const float atA = side * over(a.position), atB = side * over(b.position), share = atA / (atA - atB);
                if (atA >= 0) left.push_back(a);
                if (atA * atB < 0)
                    left.push_back({a.position + (b.position - a.position) * share, a.normal + (b.normal - a.normal) * share,
                                    a.edge + (b.edge - a.edge) * share});
            }
            if (left.size() > 2) facets.push_back(left);
        }
    return facets;
}

struct FlatHalf : Plate { // a plate from y 0 to its face at y 1
    FlatHalf() { width = 2; }
    Outline ring;
    Outline side() const override { return ring; }
};

// What is wrong with the side of the weapon that a scene names for a half.
inline QString faultOfSide(const QString &only)
{
    return QStringList{"", "left", "right"}.contains(only) ? "" : "it has no side called " + only;
}
