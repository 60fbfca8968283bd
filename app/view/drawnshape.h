// A shape as it is drawn, while a mesh is made of several.
#pragma once
#include "grain.h"

struct DrawnShape {
    Shape *shape;
    Pose place;
    Shape::Triangles triangles;
    Grain grain;
    int finish;
    OnSide *onSide() const { return qobject_cast<OnSide *>(shape); } // letters, ribs and the like
};

void swellFlatSides(std::vector<DrawnShape> &all); // flatsides.cpp
void layOnSurfaces(std::vector<DrawnShape> &all); // onsides.cpp
