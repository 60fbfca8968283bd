#include "engine/shape.h"
#include <cmath>

// A revolver's cylinder without its chambers, with flutes that begin at its front and have round ends, one half a step from the top.
//
//     FlutedCylinder { axis: -0.15; from: 0; to: 0.41; radius: 0.22; depth: 0.04; fluteEnd: 0.27 }
class FlutedCylinder : public Rod { // `from` is its front
    Q_OBJECT
    SCENE_SIZE(hole, 0.05f) // radius of the hole for its axle
    SCENE_OPTION(float, fraction, 0.62f) // the width of a flute, as a fraction of the distance from flute to flute
    SCENE_ABOVE_0(fraction)
    SCENE_REQUIRED(float, fluteEnd) // the x coordinate where the flutes end
public:
    FlutedCylinder() { flutes = 6; }
protected:
    QList<qreal> section() const override { return {from, radius, to, radius}; }
    Triangles build(bool fine) const override
    {
        const Outline rings = this->rings(fine ? 12 : 4);
        const int columns = fine ? 15 : 9; // from the middle of a flute to the middle between two
        Triangles triangles;
        for (size_t i = 0; i + 1 < rings.size(); ++i)
            for (int flute = 0; flute < flutes; ++flute)
                for (int column = -columns; column < columns; ++column) {
                    const Patch patch{rings[i], rings[i + 1], i == 1 || i + 3 == rings.size(), float(flute), float(column), float(columns)};
                    addQuad(triangles, corner(patch, 0, 0), corner(patch, 0, 1), corner(patch, 1, 1), corner(patch, 1, 0));
                }
        return triangles;
    }
private:
    struct Patch { // of its surface: between two rings about its axis, and from one column along it to the next
        QVector2D ring, nextRing; // x and radius
        bool isBevel;
        float flute, column, columns;
    };
    QVector3D pointOn(const Patch &patch, float along, float over) const // as fractions of its sides
    {
        const QVector2D ring = patch.ring + (patch.nextRing - patch.ring) * along;
        const float across = acrossAt(ring.x(), patch.column + over, patch.columns);
        const float angle = (patch.flute + 0.5f + across) * 2 * float(M_PI) / flutes;
        const float r = std::min(ring.y(), radius - cut(ring.x(), across));
        return {ring.x(), middle + r * std::sin(angle), axis + r * std::cos(angle)};
    }
    Vertex corner(const Patch &patch, int along, int over) const
    {
        const float x = (along ? patch.nextRing : patch.ring).x(), across = acrossAt(x, patch.column + float(over), patch.columns);
        const bool isWorn = patch.isBevel && cut(x, across) < bevel * 1.1f; // its edge, but not where a flute cuts that away
        return {pointOn(patch, float(along), float(over)), normalOf(patch, along, over), isWorn ? 1.f : 0.f};
    }
    // From its front along its side, more closely where the flutes end; x and radius.
    Outline rings(int endings) const
    {
        Outline rings{{from, hole}, {from, radius - bevel}, {from + bevel, radius}};
        const float reach = radius * std::sin(float(M_PI) * fraction / flutes);
        for (int i = 0; i <= endings && depth > 0; ++i) {
            const float x = fluteEnd - reach * (1 - std::sin(float(M_PI_2) * i / endings));
            rings.emplace_back(std::max(std::min(x, to - bevel), from + bevel), radius); // it may lie beyond the cylinder's ends
        }
        rings.insert(rings.end(), {{to - bevel, radius}, {to, radius - bevel}, {to, hole}});
        return rings;
    }
    // Where a column runs at x, as a fraction of the distance from flute to flute. Two thirds of them follow the flute's edge as it
    // narrows.
    float acrossAt(float x, float column, float columns) const
    {
        const float rim = std::max(halfFlute(x), 0.04f), inside = columns * 2 / 3, away = std::abs(column);
        const float across = away <= inside ? rim * away / inside : rim + (0.5f - rim) * (away - inside) / (columns - inside);
        return std::copysign(across, column);
    }
    QVector3D normalOf(const Patch &patch, int along, int over) const
    {
        constexpr float In = 0.1f, Beside = 0.05f; // measured a little inside the piece: right for this side of an edge
        const bool isRim = std::abs(patch.column + float(over)) == patch.columns * 2 / 3; // elsewhere it is one smooth surface all round
        const float x = In + (1 - 2 * In) * along, y = isRim ? In + (1 - 2 * In) * over : over;
        const QVector3D onward = (pointOn(patch, x + Beside, y) - pointOn(patch, x - Beside, y)).normalized();
        const QVector3D round = (pointOn(patch, x, y + Beside) - pointOn(patch, x, y - Beside)).normalized();
        return QVector3D::crossProduct(onward, round).normalized();
    }
    // The depth of the flute at x; `across` is the distance from the middle of the flute. A round cutter leaves an arc.
    float cut(float x, float across) const
    {
        const float apart = 2 * float(M_PI) * radius / flutes, rim = apart * fraction / 2; // from flute to flute; half its width
        const float cutter = (rim * rim + depth * depth) / (2 * std::max(depth, 0.001f)); // its radius
        const auto height = [&](float off) { return std::sqrt(std::max(cutter * cutter - off * off, 0.f)); };
        return std::max(0.f, height(apart * across) - height(apart * halfFlute(x)));
    }
    // Half the width of the flute at x, as a fraction of the distance from flute to flute. A round cutter leaves a round end.
    float halfFlute(float x) const
    {
        const float half = fraction / 2, reach = radius * std::sin(2 * float(M_PI) * half / flutes);
        const float in = std::clamp((fluteEnd - x) / reach, 0.f, 1.f);
        return half * std::sqrt(in * (2 - in));
    }
};

SCENE_TYPE(FlutedCylinder)
#include "flutedcylinder.moc"
