// Surfaces that are first laid out flat, cut into pieces, and then bent into their final shape.
#pragma once
#include "engine/shape.h"

using Piece = Shape::Triangles; // the corners of a flat, convex piece
using Pieces = std::vector<Piece>;

// Cuts each piece in two along the line where `over` is zero. `over` must be linear on each piece.
template <class Over> Pieces split(const Pieces &whole, Over over)
{
    Pieces pieces;
    for (const Piece &piece : whole)
        for (const float side : {1.f, -1.f}) {
            Piece left;
            for (size_t i = 0; i < piece.size(); ++i) {
                const Shape::Vertex &a = piece[i], &b = piece[(i + 1) % piece.size()];
                const float atA = side * over(a.position), atB = side * over(b.position), share = atA / (atA - atB);
                if (atA >= 0) left.push_back(a);
                if (atA * atB < 0)
                    left.push_back({a.position + (b.position - a.position) * share, a.normal + (b.normal - a.normal) * share,
                                    a.edge + (b.edge - a.edge) * share});
            }
            if (left.size() > 2) pieces.push_back(left);
        }
    return pieces;
}

struct FlatHalf : Plate { // a plate from y 0 to its face at y 1
    Outline ring;
    Outline side() const override { return ring; }
};
