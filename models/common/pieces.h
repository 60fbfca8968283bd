// Surfaces that are first laid out flat, cut into pieces, and then bent to where they belong.
#pragma once
#include "engine/shape.h"

using Piece = Shape::Triangles; // the corners of a flat one with no hollows
using Pieces = std::vector<Piece>;

// Each in two, wherever `over`, which is linear on it, changes its sign.
template <class Over>
Pieces split(const Pieces &whole, Over over)
{
    Pieces pieces;
    for (const Piece &piece : whole)
        for (const float side : {1.f, -1.f}) {
            Piece left;
            for (size_t i = 0; i < piece.size(); ++i) {
                const Shape::Vertex &a = piece[i], &b = piece[(i + 1) % piece.size()];
                const float atA = side * over(a.position), atB = side * over(b.position), share = atA / (atA - atB);
                if (atA >= 0) left.push_back(a);
                if (atA * atB < 0) left.push_back({a.position + (b.position - a.position) * share, a.normal + (b.normal - a.normal) * share, a.edge + (b.edge - a.edge) * share});
            }
            if (left.size() > 2) pieces.push_back(left);
        }
    return pieces;
}

struct FlatHalf : Plate { // from y 0 to its face at y 1
    Outline ring;
    Outline side() const override { return ring; }
};
