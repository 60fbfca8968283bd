#include "engine/shape.h"
#include <cmath>

// The outside of a revolver's cylinder: flutes that come from its front and end round, between chambers that it leaves to
// others to draw. One flute lies half a step from the top.
//
//     FlutedCylinder { axis: -0.15; from: 0; to: 0.41; radius: 0.22; depth: 0.04; fluteEnd: 0.27 }
class FlutedCylinder : public Shape {
    Q_OBJECT
    SCENE_FIELD(float, from) // x of its front
    SCENE_FIELD(float, to)
    SCENE_OPTION(float, axis, 0) // z of it
    SCENE_FIELD(float, radius)
    SCENE_OPTION(float, hole, 0.05f) // radius of its arbor's
    SCENE_VALUE(int, flutes, 6)
    SCENE_OPTION(float, depth, 0.04f) // of the flutes; 0 for none
    SCENE_OPTION(float, share, 0.62f) // of the way from flute to flute that one takes
    SCENE_FIELD(float, fluteEnd) // x where they run out
    SCENE_OPTION(float, bevel, 0.012f) // of both rims
protected:
    std::vector<QVector3D> outermost() override // eight sides: a round one rolls for ever
    {
        std::vector<QVector3D> corners;
        for (const float x : {from, to})
            for (int side = 0; side < 8; ++side)
                corners.push_back({x, radius * std::sin(float(M_PI) * side / 4), axis + radius * std::cos(float(M_PI) * side / 4)});
        return corners;
    }
    Triangles build(bool fine) const override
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
private:
    // How deep a flute is there; `across` is the way from its middle.
    float cut(float x, float across) const
    {
        const float half = halfFlute(x);
        return std::max(0.f, depth * (half * half - across * across) / (share * share / 4));
    }
    // Of the way from flute to flute: a round cutter leaves a half circle where it runs out.
    float halfFlute(float x) const
    {
        const float half = share / 2, reach = radius * std::sin(2 * float(M_PI) * half / flutes);
        const float in = std::clamp((fluteEnd - x) / reach, 0.f, 1.f);
        return half * std::sqrt(in * (2 - in));
    }
};

SCENE_TYPE(FlutedCylinder)
#include "flutedcylinder.moc"
