#include "models/common/trim/facets.h"
#include <algorithm>
#include <cmath>

namespace {

using Vertex = Shape::Vertex;

// How far the body's side stands out, y. It consists of planes: between each two corners of its section, and one for each cut.
class Side {
public:
    struct Plane {
        QVector3D normal, through;
        float y(QVector3D at) const
        {
            return through.y() - (normal.x() * (at.x() - through.x()) + normal.z() * (at.z() - through.z())) / std::max(normal.y(), 1e-4f);
        }
    };
    Side(const Outline &section, const QList<qreal> &cuts, bool fine)
    {
        constexpr float Worn = 0.012f; // how far wear reaches from an edge
        for (size_t i = 0; i < section.size(); ++i) {
            QVector2D p = section[i];
            if (i) p.setY(std::max(p.y(), m_section.back().at.y() + 1e-4f));
            const QVector2D in = p - section[i ? i - 1 : 0], on = section[std::min(i + 1, section.size() - 1)] - p;
            const float turn = i && i + 1 < section.size() ? in.x() * on.y() - in.y() * on.x() : 0; // above 0 at corners that stand out
            const float edge = fine ? std::clamp(turn / std::max(in.length() * on.length(), 1e-6f) * 3, 0.f, 1.f) : 0;
            auto fades = [&](QVector2D way) { return edge > 0 && way.length() > 2 * Worn; };
            if (fades(in)) m_section.push_back({p - in.normalized() * Worn});
            m_section.push_back({p, edge});
            if (fades(on)) m_section.push_back({p + on.normalized() * Worn});
        }
        for (qsizetype i = 0; i + 8 < cuts.size(); i += 9) {
            auto point = [&](int k) { return QVector3D(float(cuts[i + 3 * k]), float(cuts[i + 3 * k + 1]), float(cuts[i + 3 * k + 2])); };
            const QVector3D normal = QVector3D::crossProduct(point(1) - point(0), point(2) - point(0)).normalized();
            m_cuts.push_back({normal.y() < 0 ? -normal : normal, point(0)});
        }
    }
    float top() const { return m_section.back().at.y(); }
    float uncut(QVector3D at) const { return plane(band(at.z())).y(at); }
    // Cuts the facets so that each lies on a single plane.
    Facets inPieces(Facets flat) const
    {
        for (size_t i = 1; i + 1 < m_section.size(); ++i) flat = split(flat, [&](QVector3D at) { return at.z() - m_section[i].at.y(); });
        for (const Plane &cut : m_cuts) {
            flat = split(flat, [&](QVector3D at) { return uncut(at) - cut.y(at); });
            for (const Plane *other = &m_cuts[0]; other != &cut; ++other)
                flat = split(flat, [&](QVector3D at) { return other->y(at) - cut.y(at); });
        }
        return flat;
    }
    // The point of the surface above this corner of a facet; `middle` is the facet's centre.
    Vertex over(QVector3D corner, QVector3D middle) const
    {
        const auto lowest = std::ranges::min_element(m_cuts, {}, [middle](const Plane &cut) { return cut.y(middle); });
        if (lowest != m_cuts.end() && lowest->y(middle) < uncut(middle))
            return {{corner.x(), lowest->y(corner), corner.z()}, lowest->normal};
        const size_t i = band(middle.z());
        const Corner &low = m_section[i], &high = m_section[i + 1];
        const float share = std::clamp((corner.z() - low.at.y()) / (high.at.y() - low.at.y()), 0.f, 1.f);
        const QVector3D first = blended(i, i ? i - 1 : i), last = blended(i, std::min(i + 1, m_section.size() - 2));
        return {{corner.x(), plane(i).y(corner), corner.z()},
                (first + (last - first) * share).normalized(),
                low.edge + (high.edge - low.edge) * share};
    }
private:
    struct Corner {
        QVector2D at; // y and z
        float edge = 0;
    };
    Plane plane(size_t i) const
    {
        const QVector2D from = m_section[i].at, way = (m_section[i + 1].at - from).normalized();
        return {{0, way.y(), -way.x()}, {0, from.x(), from.y()}};
    }
    size_t band(float z) const
    {
        size_t i = 0;
        while (i + 2 < m_section.size() && z > m_section[i + 1].at.y()) ++i;
        return i;
    }
    QVector3D blended(size_t i, size_t other) const
    {
        auto length = [&](size_t k) { return (m_section[k + 1].at - m_section[k].at).length(); };
        return smoothNormal(plane(i).normal, length(i), plane(other).normal, length(other));
    }
    std::vector<Corner> m_section;
    std::vector<Plane> m_cuts;
};

// The outline without the part above the port's floor. Its upper edge runs from the butt toward the muzzle.
Outline notched(const Outline &outline, float front, float floor, float rear)
{
    Outline result;
    auto put = [&](QVector2D p) {
        if (result.empty() || (p - result.back()).length() > 1e-4f) result.push_back(p);
    };
    for (size_t i = 0; i < outline.size(); ++i) {
        const QVector2D a = outline[i], b = outline[(i + 1) % outline.size()];
        auto on = [&](float x) { return QVector2D(x, a.y() + (b.y() - a.y()) * (x - a.x()) / (b.x() - a.x())); };
        if (a.y() < floor || a.x() < front || a.x() > rear) put(a);
        if (a.x() > rear && b.x() <= rear && on(rear).y() > floor) put(on(rear)), put({rear, floor});
        if (a.x() >= front && b.x() < front && on(front).y() > floor) put({front, floor}), put(on(front));
    }
    return result;
}

} // namespace

// A hollow body with plane sides, as if milled from one bar: slides, receivers, handguards, covers. `section` gives how far its sides stand
// out at each height, `outline` its shape from the side.
//
//     Milled {
//         section: [0.126,-0.11, 0.126,0.07, 0.06,0.15] // y,z of its left half, from the rails up to the rim of its top
//         outline: [-1.1,-0.11, -1.1,0.15, 0.6,0.15, 0.6,-0.11]
//         leftNotches: [0,-0.11, 0,-0.08, -0.1,-0.08, -0.1,-0.11] // on the left the outline goes on so: for slide stop and safety
//         port: [-0.34,-0.02, -0.01]                    // cut into its right side from above: x, how deep, x
//         cuts: [-1.0,0.126,0, -1.0,0.126,1, -1.1,0.1,0] // planes cut off both sides: three points x,y,z for each
//         grooves: [0.4,-0.09, 0.4,0.05, 0.012]         // x,z, x,z and width of each, where fingers draw it back
//         holes: [[-0.9,0, -0.9,0.1, -0.6,0.1]]         // outlines of holes from side to side, such as a trigger guard's
//         slots: [-0.8,0, -0.6,0, 0.05]                 // slots with round ends, as for a Block
//         only: "left"                                  // or "right": only this half, when the other one has another outline
//     }
class Milled : public Shape {
    Q_OBJECT
    SCENE_REQUIRED(QList<qreal>, section)
    SCENE_REQUIRED(QList<qreal>, outline)
    SCENE_OPTION(QList<qreal>, leftNotches, {})
    SCENE_OPTION(QList<qreal>, port, {})
    SCENE_TOGETHER(port, 3)
    SCENE_OPTION(QList<qreal>, cuts, {})
    SCENE_TOGETHER(cuts, 9)
    SCENE_OPTION(QList<qreal>, grooves, {})
    SCENE_TOGETHER(grooves, 5)
    SCENE_OPTION(QVariantList, holes, {})
    Q_PROPERTY(QList<qreal> slots MEMBER slots_)
    SCENE_TOGETHER(slots, 5)
    SCENE_OPTION(QString, only, {})
    SCENE_OPTION(float, depth, 0.008f) // depth of the grooves below their bevelled edges
    SCENE_OPTION(float, thickness, 0.028f) // thickness of the walls
    SCENE_OPTION(float, nose, -100) // the x coordinate up to which the body is solid, from the muzzle
    SCENE_OPTION(float, round, 0.006f) // radius of the section's corners
    SCENE_OPTION(float, corners, 0.006f) // radius of the outline's corners
    SCENE_OPTION(float, bevel, 0.003f)
public:
    QList<qreal> slots_;
    QString fault() const override
    {
        if (section.size() < 4) return "its section needs two points";
        if (outline.size() < 6) return "its outline needs three points";
        return faultOfSide(only);
    }
protected:
    Triangles build(bool fine) const override
    {
        const Side side(rounded(toOutline(section), round, Open, fine), cuts, fine);
        const Outline left = counterClockwise(toOutline(outline + leftNotches)), whole = counterClockwise(toOutline(outline));
        Triangles triangles;
        if (only != "right") triangles = half(side, left, fine);
        if (only == "left") return triangles;
        const Outline opened = port.size() < 3 ? whole : notched(whole, float(port[0]), float(port[1]), float(port[2]));
        const Triangles right = mirrored(half(side, opened, fine));
        triangles.insert(triangles.end(), right.begin(), right.end());
        return triangles;
    }
private:
    // A groove as a pointed cutter leaves it in a flat plate: two long walls that meet at the bottom, and two short ones.
    Facets groove(QVector2D from, QVector2D to, float half) const
    {
        const QVector2D along = (to - from).normalized() * half, across(-along.y(), along.x());
        const float top = 1 - bevel, bottom = top - depth;
        auto at = [](QVector2D p, float y) { return QVector3D(p.x(), y, p.y()); };
        const QVector3D low = at(from + along, bottom), high = at(to - along, bottom);
        const QVector3D rim[]{at(from + across, top), at(from - across, top), at(to - across, top), at(to + across, top)};
        auto wall = [&](std::vector<QVector3D> corners) {
            QVector3D normal = QVector3D::crossProduct(corners[1] - corners[0], corners[2] - corners[0]).normalized();
            if (normal.y() < 0) normal = -normal;
            Facet facet;
            for (const QVector3D corner : corners) facet.push_back({corner, normal, corner.y() < top ? -0.4f : -0.12f}); // darker below
            return facet;
        };
        return {wall({rim[0], rim[1], low}), wall({rim[1], rim[2], high, low}), wall({rim[2], rim[3], high}),
                wall({rim[3], rim[0], low, high})};
    }
    // One half of the body, still flat: a plate with grooves in it.
    Facets flatHalf(const Outline &ring, bool fine) const
    {
        FlatHalf plate;
        plate.ring = ring;
        plate.holes = asRows(holes);
        plate.slots_ = slots_;
        plate.round = corners;
        plate.bevel = bevel;
        Facets flat;
        for (qsizetype i = 0; i + 4 < grooves.size(); i += 5) {
            auto end = [&](qsizetype k) { return QVector2D(float(grooves[i + k]), float(grooves[i + k + 1])); };
            const Facets cut = groove(end(0), end(2), float(grooves[i + 4]) / 2);
            QVariantList rim;
            for (const Facet &wall : cut) rim << wall[0].position.x() << wall[0].position.z();
            plate.holes.append(QVariant(rim));
            flat.insert(flat.end(), cut.begin(), cut.end());
        }
        const Triangles all = plate.mesh(fine);
        for (size_t i = 0; i + 2 < all.size(); i += 3) flat.push_back({all[i], all[i + 1], all[i + 2]});
        return flat;
    }
    // The same, bent to the shape of the side, and hollowed out.
    Triangles half(const Side &side, const Outline &ring, bool fine) const
    {
        const float ceiling = side.top() - thickness;
        Facets flat = split(side.inPieces(flatHalf(ring, fine)), [](QVector3D at) { return at.y(); });
        flat = split(split(flat, [&](QVector3D at) { return at.z() - ceiling; }), [&](QVector3D at) { return at.x() - nose; });
        Triangles triangles;
        for (const Facet &facet : flat) {
            QVector3D middle, faces;
            for (const Vertex &v : facet) middle += v.position / float(facet.size()), faces += v.normal;
            if (middle.y() < 0) continue; // belongs to the other half
            const bool isHollow = middle.z() < ceiling && middle.x() > nose;
            Facet outer, inner;
            for (const Vertex &from : facet) {
                Vertex v = side.over(from.position, middle);
                const float inside = isHollow ? std::max(side.uncut(from.position) - thickness, 0.f) : 0;
                inner.insert(inner.begin(), {{v.position.x(), inside, v.position.z()}, -v.normal});
                const bool meets = v.position.y() < bevel; // where both halves meet in the middle of a round top, there is no edge
                v.position.setY(from.position.y() > 0 ? std::max(v.position.y() + from.position.y() - 1, inside) : inside);
                v.normal = (from.normal * QVector3D(1, 0, 1) + v.normal * from.normal.y()).normalized();
                if (from.edge) v.edge = from.edge;
                if (meets) v.edge = 0;
                outer.push_back(v);
            }
            for (size_t i = 1; i + 1 < facet.size(); ++i) {
                triangles.insert(triangles.end(), {outer[0], outer[i], outer[i + 1]});
                if (faces.y() > 1e-3f && middle.x() > nose) triangles.insert(triangles.end(), {inner[0], inner[i], inner[i + 1]});
            }
        }
        return triangles;
    }
};

SCENE_TYPE(Milled)
#include "milled.moc"
