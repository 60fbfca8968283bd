#include "facets.h"
#include <algorithm>
#include <cmath>
#include <ranges>
#include <unordered_map>

namespace {

using Vertex = Shape::Vertex;
constexpr float Level = 0.003f; // units; corners that differ less in height lie level

std::array<QVector2D, 4> around(QVector2D p, float reach)
{
    return {p + QVector2D(reach, 0), p + QVector2D(-reach, 0), p + QVector2D(0, reach), p + QVector2D(0, -reach)};
}

QRectF boundsOf(const Outline &ring) { return toPolygon(ring).boundingRect(); }
bool isNear(const QRectF &bounds, QVector2D p, float reach) // never true without an outline
{
    return !bounds.isEmpty() && bounds.adjusted(-reach, -reach, reach, reach).contains(p.toPointF());
}

float distanceSquared(QVector2D a, QVector2D b, QVector2D p) // of p from the line between a and b
{
    const QVector2D way = b - a, off = p - a;
    const float share = std::clamp(QVector2D::dotProduct(off, way) / std::max(way.lengthSquared(), 1e-12f), 0.f, 1.f);
    return (off - way * share).lengthSquared();
}

// How far inside a ring a point lies, below 0 outside.
float depthIn(const Outline &ring, QVector2D p)
{
    float nearest = 1e9f;
    bool isInside = false;
    for (size_t i = 0; i < ring.size(); ++i) {
        const QVector2D a = before(ring, i), b = ring[i];
        nearest = std::min(nearest, distanceSquared(a, b, p));
        if ((a.y() > p.y()) == (b.y() > p.y())) continue; // the edge lies above the point, or below it
        const float passes = (b.x() - a.x()) * (p.y() - a.y()) / (b.y() - a.y()); // the point's height, so far to the right of a
        if (p.x() - a.x() < passes) isInside = !isInside; // a line from the point to the right crosses the edge
    }
    return isInside ? std::sqrt(nearest) : -std::sqrt(nearest);
}

// The way on from a corner at the top or the foot: along the steep edge that ends there, or else straight on. Its height is 1.
QVector2D wayOn(const Outline &ring, size_t corner, QVector2D straight)
{
    for (const QVector2D beside : {after(ring, corner), before(ring, corner)}) {
        const QVector2D edge = ring[corner] - beside;
        if (std::abs(edge.y()) > std::max(std::abs(edge.x()), Level)) return edge / std::abs(edge.y());
    }
    return straight;
}

// The outline as if the body went on where its top or foot is cut straight: the slide and the magazine meet it there, without an edge.
Outline openEnded(const Outline &ring)
{
    constexpr float Broad = 0.06f, On = 0.3f; // units: the least width of such a cut, and how far the body goes on
    const QRectF bounds = boundsOf(ring);
    const float foot = float(bounds.top()), top = float(bounds.bottom()); // z points up
    Outline open = ring;
    for (const float end : {top, foot}) {
        const auto isCut = [end](QVector2D p) { return std::abs(p.y() - end) < Level; };
        Outline cut;
        std::ranges::copy_if(ring, std::back_inserter(cut), isCut);
        if (boundsOf(cut).width() < Broad) continue; // a corner
        for (size_t i = 0; i < ring.size(); ++i)
            if (isCut(ring[i])) open[i] += wayOn(ring, i, {0, end == foot ? -1.f : 1.f}) * On;
    }
    return open;
}

// A part of the side with its own breadth, see Moulded. Its shoulder, `soft` wide, lies half inside its outline.
struct Field {
    Outline ring; // empty: it covers everything
    QRectF bounds;
    QList<qreal> y;
    float out, edge, soft;

    Field(const QVariantMap &told)
        : ring(rounded(counterClockwise(toOutline(numbersIn(told["outline"]))), told.value("round", 0.02f).toFloat(), Closed, false)),
          bounds(boundsOf(ring)), y(numbersIn(told["y"])), out(told["out"].toFloat()), edge(told.value("edge", 0.01f).toFloat()),
          soft(told.value("soft", 0.02f).toFloat())
    {
    }
    bool hasShoulder(QVector2D p, float reach) const
    {
        return isNear(bounds, p, soft / 2 + reach) && std::abs(depthIn(ring, p)) < soft / 2 + reach;
    }
    float halfWidth(QVector2D p) const // from its top to its foot
    {
        return smoothValue(y, ring.empty() ? 0 : std::clamp((float(bounds.bottom()) - p.y()) / float(bounds.height()), 0.f, 1.f));
    }
    float share(QVector2D p) const // 0 outside .. 1 within its shoulder
    {
        if (ring.empty()) return 1;
        if (!isNear(bounds, p, soft)) return 0;
        const float t = std::clamp(depthIn(ring, p) / std::max(soft, 1e-4f) + 0.5f, 0.f, 1.f);
        return t * t * (3 - 2 * t);
    }
};

QString faultOf(const QVariantMap &field) // as the scene writes it
{
    for (const auto &[name, value] : field.asKeyValueRange()) {
        if (name == "only") continue;
        if (!QStringList{"outline", "y", "out", "edge", "soft", "round"}.contains(name)) return "its fields have no " + name;
        const bool isList = (name == "outline" || name == "y") && value.canConvert<QVariantList>();
        const bool isSize = name != "outline" && name != "out";
        for (const QVariant &one : isList ? value.toList() : QVariantList{value}) {
            bool isNumber = false;
            if (one.toDouble(&isNumber) < 0 && isSize) return "the " + name + " of a field is below 0";
            if (!isNumber) return "the " + name + " of a field holds what is no number";
        }
    }
    if (!field.contains("outline")) return faultOfSide(field["only"].toString());
    const QList<qreal> outline = numbersIn(field["outline"]);
    const QString fault = outline.size() % 2 ? "lacks a number" : faultOfRing(toOutline(outline));
    return fault.isEmpty() ? faultOfSide(field["only"].toString()) : "the outline of a field " + fault;
}

// A line beside which the surface bends: one side of a field's or rim's outline.
struct Edge {
    QVector2D from, way;
    std::vector<float> depths; // distances from the line, to its left, at which the surface bends
    QVector2D along = way.normalized();
    float length = way.length();

    void cut(Facets &facets) const
    {
        Facets all;
        for (const Facet &facet : facets) {
            Facets parts{facet};
            if (isBeside(facet))
                for (const float depth : depths)
                    parts = split(parts, [&](QVector3D at) { return twiceAreaOf({}, along, fromSide(at) - from) - depth; });
            all.insert(all.end(), parts.begin(), parts.end());
        }
        facets = std::move(all);
    }
    bool isBeside(const Facet &facet) const
    {
        const auto place = [this](const Vertex &corner) { return QVector2D::dotProduct(fromSide(corner.position) - from, along); };
        const auto [first, last] = std::ranges::minmax(facet | std::views::transform(place));
        return last > 0 && first < length;
    }
};

// How far the side of the shell stands out, y, at each point of its side view.
class Surface {
public:
    // Without the fields that only the other half has. rims: the outline and the holes; the empty side is on the right of each
    Surface(const QVariantList &fields, const QString &otherHalf, const std::vector<Outline> &rims) : m_rims(rims)
    {
        for (const QVariant &field : fields)
            if (field.toMap()["only"] != otherHalf) m_fields.emplace_back(field.toMap());
    }
    float at(QVector2D p) const
    {
        const quint64 place = quint64(quint32(std::lround(p.x() * 1e5f))) << 32 | quint32(std::lround(p.y() * 1e5f));
        const auto [found, isNew] = m_known.try_emplace(place); // neighbouring facets ask for the same points again
        if (isNew) found->second = computedAt(p);
        return found->second;
    }
    QVector3D normal(QVector2D p) const
    {
        const auto fall = [&](QVector2D way) { return at(p - way) - at(p + way); };
        return QVector3D(fall({Near, 0}), 2 * Near, fall({0, Near})).normalized();
    }
    float shade(QVector2D p) const // below 0 in hollows
    {
        float higher = 0;
        for (const QVector2D beside : around(p, 0.02f)) higher += at(beside) / 4;
        return std::clamp(20 * (at(p) - higher), -0.4f, 0.f);
    }
    // How large facets may be around a point. Broad shoulders are bent, which needs small ones; along narrow ones facets are cut.
    float largest(QVector2D p, float reach) const
    {
        float size = Largest;
        for (const Field &field : m_fields) {
            if (field.soft >= Narrow && field.hasShoulder(p, reach)) size = std::min(size, field.soft * 0.4f);
            if (field.y.size() > 1 && isNear(field.bounds, p, reach)) // from one given breadth to the next
                size = std::min(size, float(field.bounds.height()) / float(field.y.size() - 1));
        }
        const float edge = broadestEdge(p, reach);
        for (const Outline &rim : m_rims)
            if (edge > NarrowEdge && std::abs(depthIn(rim, p)) < edge + reach) size = std::min(size, edge * 0.3f);
        return size;
    }
    // The narrow shoulders around a point and, on its face, the narrow rims.
    std::vector<Edge> edges(QVector2D p, float reach, bool isFace) const
    {
        std::vector<Edge> all;
        const auto add = [&](const Outline &ring, float width, const std::vector<float> &depths) { // the sides that are so near
            const float near = width + reach;
            for (size_t i = 0; i < ring.size(); ++i)
                if (distanceSquared(before(ring, i), ring[i], p) < near * near)
                    all.push_back({before(ring, i), ring[i] - before(ring, i), depths});
        };
        for (const Field &field : m_fields)
            if (field.soft < Narrow && field.hasShoulder(p, reach)) add(field.ring, field.soft / 2, bendsOfShoulder(field.soft / 2));
        if (const float edge = edgeAt(p); isFace && broadestEdge(p, reach) <= NarrowEdge)
            for (const Outline &rim : m_rims) add(rim, edge, bendsOfRim(edge));
        std::ranges::sort(all, std::greater(), &Edge::length); // sorted so that short edges, cut last, divide only the facets beside them
        return all;
    }
    static constexpr float Largest = 0.12f;
private:
    static constexpr float Narrow = 0.05f, NarrowEdge = 0.031f; // shoulders and rims up to this width are cut into the facets
    static constexpr float Near = 0.0008f; // half the distance over which a slope is measured
    static constexpr float Clear = 1.5f * Near; // at this distance from a shoulder, its slope no longer affects the normals
    static constexpr float Fine = 0.007f; // half the width of the widest shoulder that is bent only once

    static std::vector<float> bendsOfShoulder(float half)
    {
        if (half < Fine) return {-half - Clear, 0, half + Clear};
        return {-half - Clear, -half * 0.5f, 0, half * 0.5f, half + Clear};
    }
    static std::vector<float> bendsOfRim(float edge)
    {
        if (edge < 2 * Fine) return {0, edge * 0.4f, edge + Clear};
        return {0, edge * 0.15f, edge * 0.4f, edge * 0.7f, edge + Clear};
    }
    float computedAt(QVector2D p) const
    {
        float y = 0, out = 0;
        for (const Field &field : m_fields)
            if (const float share = field.share(p); share > 0) {
                out += field.out * share;
                if (!field.y.isEmpty()) y += (field.halfWidth(p) - y) * share;
            }
        const float edge = edgeAt(p);
        float depth = edge; // from the nearest rim
        for (const Outline &rim : m_rims) {
            const bool isHole = &rim != &m_rims[0];
            depth = std::min(depth, std::max(isHole ? -depthIn(rim, p) : depthIn(rim, p), 0.f));
        }
        const float t = 1 - std::min(depth / std::max(edge, 1e-4f) + 0.05f, 1.f);
        return y + out - edge * (1 - std::sqrt(1 - t * t)); // the edge is a quarter of a circle
    }
    float edgeAt(QVector2D p) const // the width of a rounded edge here
    {
        float edge = 0;
        for (const Field &field : m_fields)
            if (!field.y.isEmpty()) edge += (field.edge - edge) * field.share(p);
        return edge;
    }
    float broadestEdge(QVector2D p, float reach) const
    {
        float edge = edgeAt(p);
        for (const QVector2D beside : around(p, reach)) edge = std::max(edge, edgeAt(beside));
        return edge;
    }
    std::vector<Field> m_fields;
    std::vector<Outline> m_rims;
    mutable std::unordered_map<quint64, float> m_known;
};

struct Square { // of the side view
    QVector2D low;
    float size;

    QVector2D middle() const { return low + QVector2D(size, size) / 2; }
    float reach() const { return size * 0.71f; } // from its middle to its corners
    Square quarter(int number) const // 0 .. 3
    {
        return {{number % 2 ? middle().x() : low.x(), number > 1 ? middle().y() : low.y()}, size / 2};
    }
    std::array<Facets, 4> quartered(const Facets &facets) const
    {
        const QVector2D middle = this->middle();
        std::array<Facets, 4> quarters;
        const Facets halves = split(facets, [middle](QVector3D at) { return at.x() - middle.x(); });
        for (const Facet &facet : split(halves, [middle](QVector3D at) { return at.z() - middle.y(); })) {
            const QVector3D centre = middleOf(facet);
            quarters[(centre.x() > middle.x()) + 2 * (centre.z() > middle.y())].push_back(facet);
        }
        return quarters;
    }
    bool isCovered(const Facets &facets) const
    {
        float twice = 0;
        for (const Facet &facet : facets) {
            float own = 0;
            for (size_t i = 0; i < facet.size(); ++i)
                own += twiceAreaOf({}, fromSide(facet[i].position), fromSide(facet[(i + 1) % facet.size()].position));
            twice += std::abs(own);
        }
        return twice / 2 > 0.9999f * size * size;
    }
    Facet whole() const // of a flat half's face
    {
        const auto corner = [this](float x, float z) { return Vertex{{low.x() + x * size, 1, low.y() + z * size}, {0, 1, 0}}; };
        return {corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)};
    }
};

// One half of the shell: a flat plate, bent to the shape of the side.
struct Half {
    const Surface side;
    const float hollow, thickness; // above `hollow`, z, it is a wall of this thickness
    const bool withShoulders;
    Shape::Triangles triangles{};

    Shape::Triangles made(FlatHalf &plate, bool fine)
    {
        Facets face, rim; // the rim is separate, because it keeps its worn edge
        for (const Facet &facet : facetsOf(plate.mesh(fine))) {
            if (std::ranges::all_of(facet, [](const Vertex &v) { return v.position.y() < 0; })) continue; // of the other half
            const bool isFace = std::ranges::all_of(facet, [](const Vertex &v) { return v.normal.y() > 0.99f && v.edge == 0; });
            (isFace ? face : rim).push_back(facet);
        }
        const QRectF bounds = boundsOf(plate.ring);
        const Square whole{QVector2D(bounds.topLeft()), float(std::max(bounds.width(), bounds.height()))};
        cover(whole, face);
        cover(whole, rim);
        return triangles;
    }

    // Quarters the surface until each piece is small enough. Gaps between pieces of different sizes lie in the line of sight.
    void cover(const Square &square, Facets facets)
    {
        constexpr size_t Few = 5; // the greatest number of edges in one piece
        constexpr float Small = 0.03f; // a piece as small as this may have more
        if (facets.empty()) return;
        if (square.isCovered(facets)) facets = {square.whole()}; // one facet is enough
        const bool isFace = facets[0][0].normal.y() > 0.99f;
        std::vector<Edge> edges;
        float largest = Surface::Largest;
        if (withShoulders) {
            edges = side.edges(square.middle(), square.reach(), isFace);
            largest = side.largest(square.middle(), square.reach());
        }
        if (square.size <= largest && (edges.size() <= Few || square.size < Small)) {
            if (isFace && square.low.y() + square.size > hollow) add(facets, true);
            for (const Edge &edge : edges) edge.cut(facets);
            add(facets, false);
            return;
        }
        const std::array<Facets, 4> quarters = square.quartered(facets);
        for (int i = 0; i < 4; ++i) cover(square.quarter(i), quarters[i]);
    }
    void add(const Facets &facets, bool isInner)
    {
        for (const Facet &facet : facets)
            for (size_t i = 1; i + 1 < facet.size(); ++i)
                for (const size_t corner : {size_t(0), isInner ? i + 1 : i, isInner ? i : i + 1})
                    triangles.push_back(onShell(facet[corner], isInner));
    }
    Vertex onShell(const Vertex &flat, bool isInner) const
    {
        const QVector2D p = fromSide(flat.position);
        const float y = side.at(p), inside = p.y() > hollow ? std::max(y - thickness, 0.f) : 0;
        if (isInner) return {{p.x(), inside, p.y()}, {0, -1, 0}};
        return bent(flat, {{p.x(), y, p.y()}, side.normal(p), flat.edge ? 0 : side.shade(p)}, inside);
    }
};

} // namespace

// A shell moulded in one piece, like the frame of a plastic pistol: dust cover, trigger guard and grip run into each other, each with its
// own breadth and roundness. The first field is the surface that the others do not cover.
//
//     Moulded {
//         outline: [...]; holes: [...]                  // its whole side view; top and foot are cut straight
//         fields: [
//             { y: 0.075, edge: 0.02 },                 // half its width, and the width of its rounded edge
//             { outline: [...], y: [0.125, 0.15, 0.14], edge: 0.12, soft: 0.04 }, // half widths from top to foot; its shoulder's width
//             { outline: [...], out: -0.006, only: "left" } // sunk by this much, or raised if above 0; `round`: radius of its corners
//         ]
//         hollow: -0.2                                  // the z coordinate above which the shell is hollow
//         only: "left"                                  // or "right": only this half, when the other one has another outline
//     }
class Moulded : public Shape {
    Q_OBJECT
    SCENE_REQUIRED(QList<qreal>, outline)
    SCENE_RINGS(outline)
    SCENE_REQUIRED(QVariantList, fields)
    SCENE_OPTION(QVariantList, holes, {})
    SCENE_RINGS(holes)
    SCENE_OPTION(bool, whole, false) // the top and the foot are rounded, too, because no other part meets them
    SCENE_OPTION(float, hollow, 100)
    SCENE_ANY_SIZE(hollow)
    SCENE_OPTION(float, thickness, 0.026f) // thickness of the wall
    SCENE_OPTION(float, round, 0.012f) // radius of the outline's corners
    SCENE_OPTION(float, bevel, 0.004f)
    SCENE_OPTION(QString, only, {})
    QString fault() const override
    {
        for (const QVariant &field : fields)
            if (const QString fault = faultOf(field.toMap()); !fault.isEmpty()) return fault;
        return faultOfSide(only);
    }
    Triangles mesh(bool fine) override { return repeated(made(fine, true)); } // shoulders must show without a graphics card, too
protected:
    Triangles build(bool fine) const override { return made(fine, false); }
private:
    Triangles made(bool fine, bool withShoulders) const
    {
        FlatHalf plate;
        plate.ring = counterClockwise(toOutline(outline));
        plate.holes = holes;
        plate.round = round;
        plate.bevel = bevel;
        const Outline ring = rounded(plate.ring, round, Closed, false);
        std::vector<Outline> rims{whole ? ring : openEnded(ring)};
        for (const Outline &cut : toOutlines(holes)) rims.push_back(reversed(rounded(counterClockwise(cut), round, Closed, false)));
        const auto halfBeside = [&](const QString &other) {
            return Half{{fields, other, rims}, hollow, thickness, withShoulders}.made(plate, fine);
        };
        if (only == "right") return mirrored(halfBeside("left"));
        Triangles triangles = halfBeside("right");
        if (only == "left") return triangles;
        const bool areEqual = std::ranges::none_of(fields, [](const QVariant &field) { return field.toMap().contains("only"); });
        std::ranges::copy(mirrored(areEqual ? triangles : halfBeside("left")), std::back_inserter(triangles));
        return triangles;
    }
};

SCENE_TYPE(Moulded)
#include "moulded.moc"
