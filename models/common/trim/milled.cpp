#include "facets.h"
#include <algorithm>

namespace {

using Vertex = Shape::Vertex;

// How far the body's side stands out, y, at each place of the side view. It consists of planes: those of its section, which run along the
// body between each two corners of that and are counted from below, and one for each cut.
class Side {
public:
    // section: y and z of its corners, from the lowest one up; cuts: see Milled
    Side(const Outline &section, const QList<qreal> &cuts, bool fine)
    {
        for (size_t i = 0; i < section.size(); ++i) {
            QVector2D at = section[i];
            if (i) at.setY(std::max(at.y(), m_section.back().at.y() + 1e-4f)); // they must rise
            addCorner(i ? section[i - 1] : at, at, i + 1 < section.size() ? section[i + 1] : at, fine);
        }
        const auto point = [&cuts](qsizetype i) { return QVector3D(float(cuts[i]), float(cuts[i + 1]), float(cuts[i + 2])); };
        for (qsizetype i = 0; i + 8 < cuts.size(); i += 9) {
            const QVector3D through = point(i);
            const QVector3D normal = QVector3D::crossProduct(point(i + 3) - through, point(i + 6) - through).normalized();
            m_cuts.push_back({normal.y() < 0 ? -normal : normal, through});
        }
    }
    float top() const { return m_section.back().at.y(); }
    float uncut(QVector3D place) const { return sectionPlane(planeAt(place.z())).y(place); }
    // Cuts the facets so that each lies on a single plane.
    Facets inPieces(Facets flat) const
    {
        for (size_t i = 1; i + 1 < m_section.size(); ++i)
            flat = split(flat, [height = m_section[i].at.y()](QVector3D at) { return at.z() - height; });
        for (size_t i = 0; i < m_cuts.size(); ++i) { // each ends where it meets the section's planes, and the other cuts
            const Plane &cut = m_cuts[i];
            flat = split(flat, [&](QVector3D at) { return uncut(at) - cut.y(at); });
            for (size_t earlier = 0; earlier < i; ++earlier)
                flat = split(flat, [&](QVector3D at) { return m_cuts[earlier].y(at) - cut.y(at); });
        }
        return flat;
    }
    // The point of the surface above this corner of a facet. The facet's middle tells on which plane it lies.
    Vertex over(QVector3D corner, QVector3D middle) const
    {
        const auto deepest = std::ranges::min_element(m_cuts, {}, [middle](const Plane &cut) { return cut.y(middle); });
        const bool isCut = deepest != m_cuts.end() && deepest->y(middle) < uncut(middle);
        if (!isCut) return onSection(corner, planeAt(middle.z()));
        return {{corner.x(), deepest->y(corner), corner.z()}, deepest->normal};
    }

private:
    struct Plane {
        QVector3D normal, through;
        float y(QVector3D place) const // how far out it lies there
        {
            const QVector3D off = place - through;
            return through.y() - (normal.x() * off.x() + normal.z() * off.z()) / std::max(normal.y(), 1e-4f);
        }
    };
    struct Corner {
        QVector2D at; // y and z
        float worn = 0; // as a Vertex's edge
    };
    // A corner that stands out is worn, and wear fades out on both sides of it, if they are broad enough.
    void addCorner(QVector2D before, QVector2D at, QVector2D after, bool fine)
    {
        const QVector2D in = at - before, on = after - at;
        const float turn = twiceAreaOf({}, in, on) / std::max(in.length() * on.length(), 1e-6f); // a sine; above 0 at one that stands out
        const float worn = fine ? std::clamp(turn * 3, 0.f, 1.f) : 0;
        const auto fades = [worn](QVector2D way) { return worn > 0 && way.length() > 2 * Shape::WornRim; };
        if (fades(in)) m_section.push_back({at - in.normalized() * Shape::WornRim});
        m_section.push_back({at, worn});
        if (fades(on)) m_section.push_back({at + on.normalized() * Shape::WornRim});
    }

    // --- the section's planes ---
    size_t planeAt(float height) const
    {
        size_t number = 0;
        while (number + 2 < m_section.size() && height > m_section[number + 1].at.y()) ++number;
        return number;
    }
    QVector2D across(size_t number) const { return m_section[number + 1].at - m_section[number].at; }
    Plane sectionPlane(size_t number) const
    {
        const QVector2D from = m_section[number].at, way = across(number).normalized();
        return {{0, way.y(), -way.x()}, {0, from.x(), from.y()}};
    }
    QVector3D normalToward(size_t neighbour, size_t number) const // of the plane, where it meets that one
    {
        return smoothNormal(sectionPlane(number).normal, across(number).length(), sectionPlane(neighbour).normal,
                            across(neighbour).length());
    }
    Vertex onSection(QVector3D place, size_t number) const
    {
        const Corner &low = m_section[number], &high = m_section[number + 1];
        const float fraction = std::clamp((place.z() - low.at.y()) / (high.at.y() - low.at.y()), 0.f, 1.f); // of the way up the plane
        const size_t below = number ? number - 1 : number, above = std::min(number + 1, m_section.size() - 2);
        const QVector3D normal = between(normalToward(below, number), normalToward(above, number), fraction).normalized();
        return {{place.x(), sectionPlane(number).y(place), place.z()}, normal, between(low.worn, high.worn, fraction)};
    }

    std::vector<Corner> m_section;
    std::vector<Plane> m_cuts;
};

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
    SCENE_LINE(section)
    SCENE_REQUIRED(QList<qreal>, outline)
    SCENE_RINGS(outline)
    SCENE_OPTION(QList<qreal>, leftNotches, {})
    SCENE_OPTION(QList<qreal>, port, {})
    SCENE_TOGETHER(port, 3)
    SCENE_OPTION(QList<qreal>, cuts, {})
    SCENE_TOGETHER(cuts, 9)
    SCENE_OPTION(QList<qreal>, grooves, {})
    SCENE_TOGETHER(grooves, 5)
    SCENE_OPTION(QVariantList, holes, {})
    SCENE_RINGS(holes)
    Q_PROPERTY(QList<qreal> slots MEMBER slots_)
    SCENE_TOGETHER(slots, 5)
    SCENE_OPTION(QString, only, {})
    SCENE_SIZE(depth, 0.008f) // depth of the grooves below their bevelled edges
    SCENE_SIZE(thickness, 0.028f) // thickness of the walls
    SCENE_OPTION(float, nose, -100) // the x coordinate up to which the body is solid, from the muzzle
    SCENE_ANY_SIZE(nose)
    SCENE_SIZE(round, 0.006f) // radius of the section's corners
    SCENE_SIZE(corners, 0.006f) // radius of the outline's corners
    SCENE_SIZE(bevel, 0.003f)
    QList<qreal> slots_;
    static constexpr float Slack = 1e-4f; // units; what differs from the nose's end by less lies on it
    QString fault() const override
    {
        const bool runsUpward = section.last() > section[1] && std::ranges::is_sorted(toOutline(section), {}, &QVector2D::y);
        return runsUpward ? faultOfSide(only) : "its section must run upward";
    }
protected:
    Triangles build(bool fine) const override
    {
        const Side side(rounded(toOutline(section), round, Open, fine), cuts, fine);
        const Outline left = counterClockwise(toOutline(outline + leftNotches)), whole = counterClockwise(toOutline(outline));
        Triangles triangles;
        if (only != "right") triangles = half(side, left, fine);
        if (only == "left") return triangles;
        std::ranges::copy(mirrored(half(side, port.isEmpty() ? whole : withoutPort(whole), fine)), std::back_inserter(triangles));
        return triangles;
    }
private:
    // The outline without the part above the port's floor.
    Outline withoutPort(const Outline &whole) const
    {
        constexpr double AboveAll = 100;
        const QPolygonF cut = QRectF(QPointF(port[0], port[1]), QPointF(port[2], AboveAll)).normalized();
        QPolygonF left = toPolygon(whole).subtracted(cut);
        if (!left.isEmpty()) left.removeLast(); // the first point once more
        return counterClockwise({left.begin(), left.end()});
    }
    // A wall of a groove, which faces upward out of the flat plate.
    static Facet wall(const std::vector<QVector3D> &corners, float top)
    {
        QVector3D normal = QVector3D::crossProduct(corners[1] - corners[0], corners[2] - corners[0]).normalized();
        if (normal.y() < 0) normal = -normal;
        Facet facet;
        for (const QVector3D corner : corners) facet.push_back({corner, normal, corner.y() < top ? -0.4f : -0.12f}); // darker below
        return facet;
    }
    // A groove as a pointed cutter leaves it in a flat plate: two long walls that meet at the bottom, and two short ones.
    Facets groove(QVector2D from, QVector2D to, float half) const
    {
        const QVector2D along = (to - from).normalized() * half, across = leftOf(along);
        const float top = 1 - bevel, bottom = top - depth;
        const auto at = [](QVector2D p, float y) { return QVector3D(p.x(), y, p.y()); };
        const QVector3D low = at(from + along, bottom), high = at(to - along, bottom);
        const QVector3D a = at(from + across, top), b = at(from - across, top), c = at(to - across, top), d = at(to + across, top);
        return {wall({a, b, low}, top), wall({b, c, high, low}, top), wall({c, d, high}, top), wall({d, a, low, high}, top)};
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
            const QVector2D from(float(grooves[i]), float(grooves[i + 1])), to(float(grooves[i + 2]), float(grooves[i + 3]));
            const Facets walls = groove(from, to, float(grooves[i + 4]) / 2);
            QVariantList rim;
            for (const Facet &wall : walls) rim << wall[0].position.x() << wall[0].position.z();
            plate.holes.append(QVariant(rim));
            std::ranges::copy(walls, std::back_inserter(flat));
        }
        std::ranges::copy(facetsOf(plate.mesh(fine)), std::back_inserter(flat));
        return flat;
    }
    // The same, bent to the shape of the side, and hollowed out.
    Triangles half(const Side &side, const Outline &ring, bool fine) const
    {
        Facets flat = split(side.inPieces(flatHalf(ring, fine)), [](QVector3D at) { return at.y(); });
        flat = split(flat, [ceiling = side.top() - thickness](QVector3D at) { return at.z() - ceiling; });
        flat = split(flat, [this](QVector3D at) { return at.x() - nose; });
        Triangles triangles;
        for (const Facet &facet : flat)
            if (middleOf(facet).y() >= 0) addBent(triangles, facet, side); // the others belong to the other half
        return triangles;
    }
    // Where the nose ends, at this edge of the wall's inner face, it closes the hollow.
    void addBackOfNose(Triangles &to, QVector3D from, QVector3D on) const
    {
        if (std::max(from.x(), on.x()) > nose + Slack) return;
        const QVector3D backward(1, 0, 0), middle(1, 0, 1);
        const Vertex a{from, backward}, b{on, backward}, c{on * middle, backward}, d{from * middle, backward};
        to.insert(to.end(), {a, b, c, a, c, d});
    }
    // Adds a facet as part of the body's outer face, and of the inner face behind it.
    void addBent(Triangles &to, const Facet &facet, const Side &side) const
    {
        const QVector3D middle = middleOf(facet);
        const bool isBehindNose = middle.x() > nose + Slack, isHollow = isBehindNose && middle.z() < side.top() - thickness;
        Facet outer, inner;
        float facing = 0; // how far the facet faces outward: not at all on the plate's rim
        for (const Vertex &corner : facet) {
            const Vertex over = side.over(corner.position, middle);
            const float inside = isHollow ? std::max(side.uncut(corner.position) - thickness, 0.f) : 0;
            inner.push_back({{over.position.x(), inside, over.position.z()}, -over.normal});
            outer.push_back(bent(corner, over, inside));
            if (over.position.y() < bevel) outer.back().edge = 0; // both halves meet in the middle of a round top: there is no edge
            facing += corner.normal.y();
        }
        const bool hasInnerFace = isBehindNose && facing > 1e-3f;
        if (hasInnerFace && isHollow)
            for (size_t i = 0; i < inner.size(); ++i) addBackOfNose(to, inner[i].position, inner[(i + 1) % inner.size()].position);
        std::ranges::reverse(inner);
        for (size_t i = 1; i + 1 < facet.size(); ++i) {
            to.insert(to.end(), {outer[0], outer[i], outer[i + 1]});
            if (hasInnerFace) to.insert(to.end(), {inner[0], inner[i], inner[i + 1]});
        }
    }
};

SCENE_TYPE(Milled)
#include "milled.moc"
