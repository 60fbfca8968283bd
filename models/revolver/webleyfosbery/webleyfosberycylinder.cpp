#include "webleyfosberycylinder.h"
#include <cmath>

SCENE_TYPE(webleyfosberyCylinder)

constexpr int Legs = 12; // two for each of six chambers

// How far toward the rear (1) or the muzzle (-1) the round cutter reached that went along the zigzag, so many legs from a
// rear corner.
float webleyfosberyCylinder::cutTo(float legs, float end) const
{
    constexpr int Samples = 8;
    const float across = 2 * float(M_PI) / Legs * radius;
    float furthest = -1e9f;
    for (int i = -Samples; i <= Samples; ++i) {
        const float aside = width / 2 * float(i) / Samples, turn = std::abs(std::remainder(legs + aside / across, 2.f));
        furthest = std::max(furthest, end * (rear - (rear - front) * turn) + std::sqrt(width * width / 4 - aside * aside));
    }
    return end * furthest;
}

// Its outline so many legs from a rear corner.
std::array<webleyfosberyCylinder::Point, 12> webleyfosberyCylinder::side(float legs) const
{
    constexpr float Rim = 0.008f, Edge = 0.005f;
    const float from = cutTo(legs, -1), till = cutTo(legs, 1), floor = radius - depth;
    return {{{0, hole}, {0, radius - Rim}, {Rim, radius}, {from - Edge, radius}, {from, radius - Edge / 2}, {from, floor},
             {till, floor}, {till, radius - Edge / 2}, {till + Edge, radius}, {to - Rim, radius}, {to, radius - Rim}, {to, hole}}};
}

Shape::Triangles webleyfosberyCylinder::build(bool fine) const
{
    const int columns = fine ? 16 : 5; // of a leg
    Triangles triangles;
    for (int column = 0; column < Legs * columns; ++column) {
        const std::array<Point, 12> sides[2] = {side(float(column) / float(columns)), side(float(column + 1) / float(columns))};
        for (size_t i = 0; i + 1 < sides[0].size(); ++i) {
            const bool isEdge = i == 1 || i == 3 || i == 7 || i == 9, runsAslant = i == 3 || i == 4 || i == 6 || i == 7;
            auto vertex = [&](size_t end, int next) -> Vertex {
                const Point &at = sides[next][i + end], &from = sides[next][i], &till = sides[next][i + 1];
                const float angle = 2 * float(M_PI) * float(column + next) / float(Legs * columns), s = std::sin(angle), c = std::cos(angle);
                const QVector2D outward = QVector2D(from.radius - till.radius, till.x - from.x).normalized();
                return {{at.x, at.radius * s, axis + at.radius * c}, {outward.x(), outward.y() * s, outward.y() * c}, isEdge ? 1.f : 0.f};
            };
            Vertex corners[] = {vertex(0, 0), vertex(0, 1), vertex(1, 1), vertex(1, 0)};
            if (runsAslant) { // the walls of the zigzag are flat
                const QVector3D flat = QVector3D::crossProduct(corners[2].position - corners[0].position, corners[3].position - corners[1].position).normalized();
                for (Vertex &corner : corners)
                    corner.normal = QVector3D::dotProduct(flat, corner.normal) < 0 ? -flat : flat;
            }
            for (const int corner : {0, 1, 2, 0, 2, 3})
                triangles.push_back(corners[corner]);
        }
    }
    return triangles;
}
