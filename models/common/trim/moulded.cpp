#include "facets.h"
#include "engine/curve.h"
#include "engine/extent.h"
#include <algorithm>
#include <cmath>
#include <functional>
#include <unordered_map>

namespace {

using Vertex = Shape::Vertex;
constexpr QVector3D InPlane(1, 0, 1);

QVector2D inPlane(QVector3D at) { return {at.x(), at.z()}; }

struct Bounds : Extent {
    Bounds(const Outline &ring)
    {
        for (QVector2D p : ring) add(p.toVector3D());
    }
    float height() const { return high.y() - low.y(); }
    bool isNear(QVector2D p, float reach) const
    {
        return p.x() > low.x() - reach && p.x() < high.x() + reach && p.y() > low.y() - reach && p.y() < high.y() + reach;
    }
};

float distanceSquared(QVector2D a, QVector2D b, QVector2D p)
{
    const QVector2D way = b - a, off = p - a;
    return (off - way * std::clamp(QVector2D::dotProduct(off, way) / std::max(way.lengthSquared(), 1e-12f), 0.f, 1.f)).lengthSquared();
}

// How far inside a ring a point lies, below 0 outside.
float depthIn(const Outline &ring, QVector2D p)
{
    float nearest = 1e9f;
    bool inside = false;
    for (size_t i = 0, last = ring.size() - 1; i < ring.size(); last = i++) {
        const QVector2D a = ring[last], way = ring[i] - a, off = p - a;
        nearest = std::min(nearest, distanceSquared(a, ring[i], p));
        if ((a.y() > p.y()) != (ring[i].y() > p.y()) && off.x() < way.x() * off.y() / way.y()) inside = !inside;
    }
    return inside ? std::sqrt(nearest) : -std::sqrt(nearest);
}

// The outline as if the body went on where its top or foot is cut straight: the slide and the magazine meet it there, without an edge.
Outline openEnded(const Outline &ring)
{
    constexpr float Level = 0.003f, Broad = 0.06f, On = 0.3f;
    const Bounds bounds(ring);
    Outline open = ring;
    for (const float end : {bounds.high.y(), bounds.low.y()}) {
        Outline cut;
        std::copy_if(ring.begin(), ring.end(), std::back_inserter(cut), [end](QVector2D p) { return std::abs(p.y() - end) < Level; });
        if (const Bounds edge(cut); edge.high.x() - edge.low.x() < Broad) continue; // a corner
        for (size_t i = 0; i < ring.size(); ++i)
            if (std::abs(ring[i].y() - end) < Level) {
                QVector2D way(0, end == bounds.low.y() ? -1 : 1);
                for (const QVector2D beside : {ring[(i + ring.size() - 1) % ring.size()], ring[(i + 1) % ring.size()]})
                    if (const QVector2D off = ring[i] - beside; std::abs(off.y()) > std::max(std::abs(off.x()), Level))
                        way = off / std::abs(off.y());
                open[i] += way * On;
            }
    }
    return open;
}

struct Field {
    Outline ring;
    Bounds bounds;
    QList<qreal> y;
    float out, edge, soft;

    Field(const QVariantMap &told)
        : ring(rounded(counterClockwise(toOutline(told["outline"].toList())), told.value("round", 0.02f).toFloat(), Closed, false)),
          bounds(ring), out(told["out"].toFloat()), edge(told.value("edge", 0.01f).toFloat()), soft(told.value("soft", 0.02f).toFloat())
    {
        if (const QVariant given = told["y"]; given.canConvert<QVariantList>())
            for (const QVariant &one : given.toList()) y.append(one.toReal());
        else if (given.isValid()) y.append(given.toReal());
    }
    bool hasShoulder(QVector2D p, float reach) const
    {
        return !ring.empty() && bounds.isNear(p, soft / 2 + reach) && std::abs(depthIn(ring, p)) < soft / 2 + reach;
    }
    float down(QVector2D p) const { return ring.empty() ? 0 : std::clamp((bounds.high.y() - p.y()) / bounds.height(), 0.f, 1.f); }
    float share(QVector2D p) const // 0 outside .. 1 within its shoulder
    {
        if (ring.empty()) return 1;
        if (!bounds.isNear(p, soft)) return 0;
        const float t = std::clamp(depthIn(ring, p) / soft + 0.5f, 0.f, 1.f);
        return t * t * (3 - 2 * t);
    }
};

struct Edge { // one side of a field's or rim's outline, with the depths at which the surface bends beside it
    QVector2D from, along;
    float length;
    std::vector<float> depths;

    void cut(Facets &facets) const
    {
        Facets all;
        for (const Facet &facet : facets) {
            float first = 1e9f, last = -1e9f;
            for (const Vertex &corner : facet) {
                const float place = QVector2D::dotProduct(inPlane(corner.position) - from, along);
                first = std::min(first, place), last = std::max(last, place);
            }
            Facets parts{facet};
            const auto inside = [&](QVector3D at) { return along.x() * (at.z() - from.y()) - along.y() * (at.x() - from.x()); };
            if (last > 0 && first < length)
                for (const float depth : depths) parts = split(parts, [&](QVector3D at) { return inside(at) - depth; });
            all.insert(all.end(), parts.begin(), parts.end());
        }
        facets = std::move(all);
    }
};

// How far the side of the shell stands out, y, at each point of its side view.
class Surface {
public:
    Surface(const QVariantList &fields, const Outline &outline, const std::vector<Outline> &holes, bool isWhole)
        : m_rims{isWhole ? outline : openEnded(outline)}
    {
        for (const QVariant &field : fields) m_fields.emplace_back(field.toMap());
        for (const Outline &hole : holes) m_rims.emplace_back(hole.rbegin(), hole.rend());
    }
    float at(QVector2D p) const
    {
        const quint64 place = quint64(quint32(std::lround(p.x() * 1e5f))) << 32 | quint32(std::lround(p.y() * 1e5f));
        const auto [found, isNew] = m_known.try_emplace(place); // neighbouring facets ask for the same points again
        if (!isNew) return found->second;
        float y = 0, out = 0;
        for (const Field &field : m_fields)
            if (const float share = field.share(p); share > 0) {
                out += field.out * share;
                if (!field.y.isEmpty()) y += (smoothValue(field.y, field.down(p)) - y) * share;
            }
        const float edge = edgeAt(p);
        float depth = edge;
        for (const Outline &rim : m_rims) {
            const bool isHole = &rim != &m_rims[0];
            const float inside = isHole ? -depthIn(rim, p) : depthIn(rim, p);
            depth = std::min(depth, std::max(inside, 0.f));
        }
        const float t = 1 - std::min(depth / std::max(edge, 1e-4f) + 0.05f, 1.f);
        return found->second = y + out - edge * (1 - std::sqrt(1 - t * t));
    }
    QVector3D normal(QVector2D p) const
    {
        const auto fall = [&](QVector2D way) { return at(p - way) - at(p + way); };
        return QVector3D(fall({Near, 0}), 2 * Near, fall({0, Near})).normalized();
    }
    float shade(QVector2D p) const // below 0 in hollows
    {
        constexpr float Around = 0.02f;
        float higher = 0;
        for (const QVector2D way : {QVector2D(Around, 0), QVector2D(-Around, 0), QVector2D(0, Around), QVector2D(0, -Around)})
            higher += at(p + way) / 4;
        return std::clamp(20 * (at(p) - higher), -0.4f, 0.f);
    }
    // How large facets may be around a point. Broad shoulders are bent, which needs small ones; along narrow ones facets are cut.
    float largest(QVector2D p, float reach) const
    {
        float size = Largest;
        const float edge = broadestEdge(p, reach);
        for (const Field &field : m_fields) {
            if (field.soft >= Narrow && field.hasShoulder(p, reach)) size = std::min(size, field.soft * 0.4f);
            if (field.y.size() > 1 && field.bounds.isNear(p, reach)) // from one given breadth to the next
                size = std::min(size, field.bounds.height() / float(field.y.size() - 1));
        }
        for (const Outline &rim : m_rims)
            if (edge > NarrowEdge && std::abs(depthIn(rim, p)) < edge + reach) size = std::min(size, edge * 0.3f);
        return size;
    }
    std::vector<Edge> edges(QVector2D p, float reach, bool isFace) const
    {
        std::vector<Edge> all;
        auto add = [&](const Outline &ring, float depth, const std::vector<float> &cuts) {
            for (size_t i = 0, last = ring.size() - 1; i < ring.size(); last = i++)
                if (distanceSquared(ring[last], ring[i], p) < (depth + reach) * (depth + reach))
                    all.push_back({ring[last], (ring[i] - ring[last]).normalized(), (ring[i] - ring[last]).length(), cuts});
        };
        for (const Field &field : m_fields)
            if (const float half = field.soft / 2; field.soft < Narrow && field.hasShoulder(p, reach))
                add(field.ring, half,
                    half < Fine ? std::vector{-half - Clear, 0.f, half + Clear}
                                : std::vector{-half - Clear, -half * 0.5f, 0.f, half * 0.5f, half + Clear});
        if (const float edge = edgeAt(p); isFace && broadestEdge(p, reach) <= NarrowEdge)
            for (const Outline &rim : m_rims)
                add(rim, edge,
                    edge < 2 * Fine ? std::vector{0.f, edge * 0.4f, edge + Clear}
                                    : std::vector{0.f, edge * 0.15f, edge * 0.4f, edge * 0.7f, edge + Clear});
        std::ranges::sort(all, std::greater(), &Edge::length); // sorted so that short edges, cut last, divide only the facets beside them
        return all;
    }
    static constexpr float Largest = 0.12f;
private:
    static constexpr float Narrow = 0.05f, NarrowEdge = 0.031f, Near = 0.0008f;
    static constexpr float Clear = 1.5f * Near; // at this distance from a shoulder, its slope no longer affects the normals
    static constexpr float Fine = 0.007f; // half the width of the widest shoulder that is bent only once

    float edgeAt(QVector2D p) const
    {
        float edge = 0;
        for (const Field &field : m_fields)
            if (!field.y.isEmpty()) edge += (field.edge - edge) * field.share(p);
        return edge;
    }
    float broadestEdge(QVector2D p, float reach) const
    {
        float edge = edgeAt(p);
        for (const QVector2D way : {QVector2D(reach, 0), QVector2D(-reach, 0), QVector2D(0, reach), QVector2D(0, -reach)})
            edge = std::max(edge, edgeAt(p + way));
        return edge;
    }
    std::vector<Field> m_fields;
    std::vector<Outline> m_rims; // the outline and the holes; the empty side is on the right of each
    mutable std::unordered_map<quint64, float> m_known;
};

float areaOf(const Facet &facet)
{
    float twice = 0;
    for (size_t i = 0; i < facet.size(); ++i) {
        const QVector3D a = facet[i].position, b = facet[(i + 1) % facet.size()].position;
        twice += a.x() * b.z() - b.x() * a.z();
    }
    return std::abs(twice) / 2;
}

// One half of the shell: a flat plate, bent to the shape of the side.
struct Half {
    const Surface &side;
    float hollow, thickness;
    bool withShoulders;
    Shape::Triangles triangles = {};

    Shape::Triangles made(FlatHalf &plate, bool fine)
    {
        Facets face, rim; // the rim is separate, because it keeps its worn edge
        const Shape::Triangles flat = plate.mesh(fine);
        for (size_t i = 0; i + 2 < flat.size(); i += 3) {
            const Facet facet{flat[i], flat[i + 1], flat[i + 2]};
            if (std::ranges::all_of(facet, [](const Vertex &v) { return v.position.y() < 0; })) continue; // of the other half
            const bool isFace = std::ranges::all_of(facet, [](const Vertex &v) { return v.normal.y() > 0.99f && v.edge == 0; });
            (isFace ? face : rim).push_back(facet);
        }
        const Bounds bounds(plate.ring);
        const float whole = std::max(bounds.high.x() - bounds.low.x(), bounds.high.y() - bounds.low.y());
        cover(bounds.low.toVector2D(), whole, face);
        cover(bounds.low.toVector2D(), whole, rim);
        return triangles;
    }
    // Quarters the surface until each facet is small enough. Gaps between facets of different sizes lie in the line of sight.
    void cover(QVector2D low, float size, Facets facets)
    {
        constexpr size_t Few = 5; // the greatest number of edges in one facet
        constexpr float Small = 0.03f; // a facet as small as this may have more
        if (facets.empty()) return;
        const QVector2D middle = low + QVector2D(size, size) / 2;
        const float reach = size * 0.71f;
        float covered = 0;
        for (const Facet &facet : facets) covered += areaOf(facet);
        if (covered > 0.9999f * size * size) { // the square is covered completely, so one facet is enough
            auto corner = [&](float x, float z) { return Vertex{{low.x() + x * size, 1, low.y() + z * size}, {0, 1, 0}}; };
            facets = {{corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)}};
        }
        const bool isFace = facets[0][0].normal.y() > 0.99f;
        const std::vector<Edge> edges = withShoulders ? side.edges(middle, reach, isFace) : std::vector<Edge>();
        const float largest = withShoulders ? side.largest(middle, reach) : Surface::Largest;
        if (size <= largest && (edges.size() <= Few || size < Small)) {
            if (isFace && low.y() + size > hollow) add(facets, true);
            for (const Edge &edge : edges) edge.cut(facets);
            return add(facets, false);
        }
        Facets quarters[4];
        const Facets halves = split(facets, [&](QVector3D at) { return at.x() - middle.x(); });
        for (const Facet &facet : split(halves, [&](QVector3D at) { return at.z() - middle.y(); })) {
            QVector3D centre;
            for (const Vertex &corner : facet) centre += corner.position / float(facet.size());
            quarters[(centre.x() > middle.x()) + 2 * (centre.z() > middle.y())].push_back(facet);
        }
        for (int i = 0; i < 4; ++i) cover({i % 2 ? middle.x() : low.x(), i > 1 ? middle.y() : low.y()}, size / 2, quarters[i]);
    }
    void add(const Facets &facets, bool isInner)
    {
        for (const Facet &facet : facets)
            for (size_t i = 1; i + 1 < facet.size(); ++i)
                for (const size_t corner : {size_t(0), isInner ? i + 1 : i, isInner ? i : i + 1})
                    triangles.push_back(bent(facet[corner], isInner));
    }
    Vertex bent(const Vertex &flat, bool isInner) const
    {
        const QVector2D p = inPlane(flat.position);
        const float y = side.at(p), inside = p.y() > hollow ? std::max(y - thickness, 0.f) : 0, up = flat.position.y();
        if (isInner) return {{p.x(), inside, p.y()}, {0, -1, 0}};
        return {{p.x(), up > 0 ? std::max(y + up - 1, inside) : inside, p.y()},
                (flat.normal * InPlane + side.normal(p) * flat.normal.y()).normalized(),
                flat.edge > 0 ? flat.edge : side.shade(p)};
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
    SCENE_REQUIRED(QVariantList, fields)
    SCENE_OPTION(QVariantList, holes, {})
    SCENE_OPTION(bool, whole, false) // the top and the foot are rounded, too, because no other part meets them
    SCENE_OPTION(float, hollow, 100)
    SCENE_OPTION(float, thickness, 0.026f) // thickness of the wall
    SCENE_OPTION(float, round, 0.012f) // radius of the outline's corners
    SCENE_OPTION(float, bevel, 0.004f)
    SCENE_OPTION(QString, only, {})
public:
    QString fault() const override
    {
        const QStringList known{"outline", "y", "out", "edge", "soft", "round", "only"};
        for (const QVariant &field : fields)
            for (const QString &name : field.toMap().keys())
                if (!known.contains(name)) return "its fields have no " + name;
        if (outline.size() < 6) return "its outline needs three points";
        return fields.isEmpty() ? "it needs a field" : faultOfSide(only);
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
        std::vector<Outline> cuts;
        for (const Outline &cut : toOutlines(holes)) cuts.push_back(rounded(counterClockwise(cut), round, Closed, false));
        const Outline ring = rounded(plate.ring, round, Closed, false);
        auto without = [&](const QString &other) {
            QVariantList here = fields;
            here.removeIf([&](const QVariant &field) { return field.toMap()["only"] == other; });
            return Half{Surface(here, ring, cuts, whole), hollow, thickness, withShoulders}.made(plate, fine);
        };
        if (only == "right") return mirrored(without("left"));
        Triangles triangles = without("right");
        if (only == "left") return triangles;
        const bool isEven = std::ranges::none_of(fields, [](const QVariant &field) { return field.toMap().contains("only"); });
        const Triangles right = mirrored(isEven ? triangles : without("left"));
        triangles.insert(triangles.end(), right.begin(), right.end());
        return triangles;
    }
};

SCENE_TYPE(Moulded)
#include "moulded.moc"
