#include "flutedcylinder.h"
#include <cmath>

SCENE_TYPE(FlutedCylinder)

// Of the way from flute to flute: a round cutter leaves a half circle where it runs out.
float FlutedCylinder::halfFlute(float x) const
{
    const float half = share / 2, reach = radius * std::sin(2 * float(M_PI) * half / flutes);
    const float in = std::clamp((fluteEnd - x) / reach, 0.f, 1.f);
    return half * std::sqrt(in * (2 - in));
}

// How deep a flute is there; `across` is the way from its middle.
float FlutedCylinder::cut(float x, float across) const
{
    const float half = halfFlute(x);
    return std::max(0.f, depth * (half * half - across * across) / (share * share / 4));
}

Shape::Triangles FlutedCylinder::build(bool fine) const
{
    struct Ring { float x, radius; };
    const int endings = fine ? 7 : 4, columns = fine ? 10 : 5; // of half a flute: four fifths of them lie in it
    std::vector<Ring> rings{{from, hole}, {from, radius - bevel}, {from + bevel, radius}};
    const float reach = radius * std::sin(float(M_PI) * share / flutes);
    for (int i = 0; i <= endings && depth > 0; ++i)
        rings.push_back({fluteEnd - reach * (1 - std::sin(float(M_PI_2) * i / endings)), radius});
    rings.insert(rings.end(), {{to - bevel, radius}, {to, radius - bevel}, {to, hole}});

    auto acrossAt = [&](float x, int column) { // columns follow the flute's rim as it narrows
        const float rim = std::max(halfFlute(x), 0.04f);
        const int inside = columns * 4 / 5, away = std::abs(column);
        return std::copysign(away <= inside ? rim * away / inside : rim + (0.5f - rim) * (away - inside) / (columns - inside), float(column));
    };
    const float step = 2 * float(M_PI) / flutes;
    Triangles triangles;
    for (size_t i = 0; i + 1 < rings.size(); ++i) {
        const Ring pair[2] = {rings[i], rings[i + 1]};
        const QVector2D along(pair[1].x - pair[0].x, pair[1].radius - pair[0].radius);
        const QVector2D outward = QVector2D(-along.y(), along.x()).normalized();
        const bool isWall = std::abs(along.y()) < 1e-6f;
        for (int flute = 0; flute < flutes; ++flute)
            for (int column = -columns; column < columns; ++column) {
                auto vertex = [&](int end, int side) -> Vertex {
                    const Ring &ring = pair[end];
                    const float across = acrossAt(ring.x, column + side), inside = acrossAt(ring.x, column + 1 - side);
                    const float angle = (flute + 0.5f + across) * step, s = std::sin(angle), c = std::cos(angle);
                    const float r = std::min(ring.radius, radius - cut(ring.x, across));
                    QVector3D normal(outward.x(), outward.y() * s, outward.y() * c);
                    if (isWall) { // it leans as the flute's hollow does on this side of the corner
                        const float near = across + (inside - across) * 0.1f, x = ring.x + (pair[1 - end].x - ring.x) * 0.05f, d = 1e-4f;
                        const float aslant = (cut(x, near + d) - cut(x, near - d)) / (2 * d * step * r), ahead = (cut(x + d, near) - cut(x - d, near)) / (2 * d);
                        normal = (normal + QVector3D(ahead, aslant * c, -aslant * s)).normalized();
                    }
                    const bool isRim = i == 1 || i + 3 == rings.size();
                    return {{ring.x, r * s, axis + r * c}, normal, isRim && r > radius - bevel * 1.1f ? 1.f : 0.f};
                };
                for (auto [end, side] : {std::pair(0, 0), {0, 1}, {1, 1}, {0, 0}, {1, 1}, {1, 0}})
                    triangles.push_back(vertex(end, side));
            }
    }
    return triangles;
}

std::vector<QVector3D> FlutedCylinder::outermost() // eight sides: a round one rolls for ever
{
    std::vector<QVector3D> corners;
    for (const float x : {from, to})
        for (int side = 0; side < 8; ++side)
            corners.push_back({x, radius * std::sin(float(M_PI) * side / 4), axis + radius * std::cos(float(M_PI) * side / 4)});
    return corners;
}
