#include "webleyfosberycylinder.h"
#include <cmath>

SCENE_TYPE(webleyfosberyCylinder)

constexpr int Legs = 12; // two for each of six chambers

// Its outline where a leg has come so far from the rear corner to the front one.
std::array<webleyfosberyCylinder::Point, 12> webleyfosberyCylinder::side(float leg) const
{
    constexpr float Rim = 0.008f, Edge = 0.005f;
    const float along = rear - front, across = 2 * float(M_PI) / Legs * radius;
    const float half = width / 2 * std::hypot(along, across) / across, middle = rear - along * leg, floor = radius - depth;
    return {{{0, hole}, {0, radius - Rim}, {Rim, radius}, {middle - half - Edge, radius}, {middle - half, radius - Edge / 2}, {middle - half, floor},
             {middle + half, floor}, {middle + half, radius - Edge / 2}, {middle + half + Edge, radius}, {to - Rim, radius}, {to, radius - Rim}, {to, hole}}};
}

Shape::Triangles webleyfosberyCylinder::build(bool fine) const
{
    const int columns = fine ? 8 : 3; // of a leg
    Triangles triangles;
    for (int column = 0; column < Legs * columns; ++column) {
        auto legAt = [&](int edge) {
            const float legs = float(edge) / float(columns);
            return 1 - std::abs(1 - std::fmod(legs, 2.f));
        };
        const std::array<Point, 12> sides[2] = {side(legAt(column)), side(legAt(column + 1))};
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
