#include "engine/shape.h"
#include <algorithm>
#include <cmath>

namespace {

using Vertex = Shape::Vertex;
constexpr float Worn = 0.012f; // how far wear reaches from an edge

struct Corner { QVector2D at; float edge = 0; }; // x and z, seen from the side
using Piece = std::vector<Corner>;

// What is left of a convex piece where `keeps`, which is linear, is not below 0.
template <class Keeps>
Piece cutTo(const Piece &piece, Keeps keeps)
{
    Piece left;
    for (size_t i = 0; i < piece.size(); ++i) {
        const Corner &a = piece[i], &b = piece[(i + 1) % piece.size()];
        const float atA = keeps(a.at), atB = keeps(b.at);
        if (atA >= 0) left.push_back(a);
        if ((atA < 0) != (atB < 0)) {
            const float share = atA / (atA - atB);
            left.push_back({a.at + (b.at - a.at) * share, a.edge + (b.edge - a.edge) * share});
        }
    }
    return left;
}

// One side of the slide: how far it stands out, y, is a slanted plane over each band of heights, and over each cut.
class Side {
public:
    Side(const Outline &section, const QList<qreal> &cuts, bool fine)
    {
        for (size_t i = 0; i < section.size(); ++i) {
            QVector2D p = section[i];
            if (i) p.setY(std::max(p.y(), m_section.back().at.y() + 1e-4f));
            const QVector2D in = p - section[i ? i - 1 : 0], on = section[std::min(i + 1, section.size() - 1)] - p;
            const float turn = i && i + 1 < section.size() ? in.x() * on.y() - in.y() * on.x() : 0; // above 0 where it stands out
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
    float uncut(float z) const { return band(z).y({0, z}); }
    float y(QVector2D at) const
    {
        float y = uncut(at.y());
        for (const Plane &cut : m_cuts) y = std::min(y, cut.y(at));
        return y;
    }
    // The ring with a corner wherever it passes from one plane to another, or the given height.
    Outline broken(const Outline &ring, float height) const
    {
        Outline result;
        for (size_t i = 0; i < ring.size(); ++i) {
            const QVector2D from = ring[i], way = ring[(i + 1) % ring.size()] - from;
            std::vector<float> at{0, 1};
            auto add = [&](float share) { if (share > 0.001f && share < 0.999f) at.push_back(share); };
            for (const Corner &corner : m_section) add((corner.at.y() - from.y()) / way.y());
            add((height - 1e-4f - from.y()) / way.y());
            add((height + 1e-4f - from.y()) / way.y());
            std::sort(at.begin(), at.end());
            const std::vector<float> bands = at;
            for (const Plane &cut : m_cuts)
                for (size_t k = 0; k + 1 < bands.size(); ++k) {
                    auto over = [&](float share) { return uncut((from + way * share).y()) - cut.y(from + way * share); };
                    const float a = over(bands[k]), b = over(bands[k + 1]);
                    if (a * b < 0) add(bands[k] + (bands[k + 1] - bands[k]) * a / (a - b));
                }
            std::sort(at.begin(), at.end());
            for (size_t k = 0; k + 1 < at.size(); ++k)
                if (result.empty() || (from + way * at[k] - result.back()).length() > 1e-5f) result.push_back(from + way * at[k]);
        }
        return result;
    }
    // What lies over the piece, so much below the surface; seen from inside it is the cavity's wall, which no cut reaches.
    void cover(const Piece &piece, float below, bool fromInside, Shape::Triangles &triangles) const
    {
        for (size_t i = 0; i + 1 < m_section.size(); ++i) {
            const float low = i ? m_section[i].at.y() : -100, high = i + 2 < m_section.size() ? m_section[i + 1].at.y() : 100;
            const Piece inBand = cutTo(cutTo(piece, [&](QVector2D at) { return at.y() - low; }), [&](QVector2D at) { return high - at.y(); });
            if (inBand.size() < 3) continue;
            const Plane own = plane(i);
            Piece rest = inBand;
            for (const Plane &cut : m_cuts) {
                if (fromInside) break;
                Piece taken = cutTo(inBand, [&](QVector2D at) { return own.y(at) - cut.y(at); });
                for (const Plane &other : m_cuts)
                    if (&other != &cut) taken = cutTo(taken, [&](QVector2D at) { return other.y(at) - cut.y(at); });
                add(taken, cut, below, false, [&](const Corner &corner) { return Vertex{{}, cut.normal, corner.edge}; }, triangles);
                rest = cutTo(rest, [&](QVector2D at) { return cut.y(at) - own.y(at); });
            }
            const QVector3D first = blended(i, i ? i - 1 : i), last = blended(i, std::min(i + 1, m_section.size() - 2));
            add(rest, own, below, fromInside, [&](const Corner &corner) {
                const float share = std::clamp((corner.at.y() - m_section[i].at.y()) / (m_section[i + 1].at.y() - m_section[i].at.y()), 0.f, 1.f);
                const float worn = below > 0 ? 0 : m_section[i].edge + (m_section[i + 1].edge - m_section[i].edge) * share;
                return Vertex{{}, (first + (last - first) * share).normalized(), std::max(corner.edge, worn)};
            }, triangles);
        }
    }

private:
    struct Plane {
        QVector3D normal, through;
        float y(QVector2D at) const { return through.y() - (normal.x() * (at.x() - through.x()) + normal.z() * (at.y() - through.z())) / std::max(normal.y(), 1e-4f); }
    };
    Plane plane(size_t i) const
    {
        const QVector2D from = m_section[i].at, way = (m_section[i + 1].at - from).normalized();
        return {{0, way.y(), -way.x()}, {0, from.x(), from.y()}};
    }
    Plane band(float z) const
    {
        size_t i = 0;
        while (i + 2 < m_section.size() && z > m_section[i + 1].at.y()) ++i;
        return plane(i);
    }
    QVector3D blended(size_t i, size_t other) const // a long band hardly bends
    {
        const QVector3D own = plane(i).normal, next = plane(other).normal;
        auto length = [&](size_t k) { return (m_section[k + 1].at - m_section[k].at).length(); };
        return QVector3D::dotProduct(own, next) > SmoothTurn ? (own * length(i) + next * length(other)).normalized() : own;
    }
    template <class Look>
    static void add(const Piece &piece, const Plane &plane, float below, bool fromInside, Look look, Shape::Triangles &triangles)
    {
        auto vertex = [&](const Corner &corner) {
            Vertex v = look(corner);
            v.position = {corner.at.x(), std::max(plane.y(corner.at) - below, 0.f), corner.at.y()};
            if (fromInside) v.normal = -v.normal;
            return v;
        };
        for (size_t i = 1; i + 1 < piece.size(); ++i) {
            const Vertex a = vertex(piece[0]), b = vertex(piece[i]), c = vertex(piece[i + 1]);
            triangles.insert(triangles.end(), {a, fromInside ? c : b, fromInside ? b : c});
        }
    }

    std::vector<Corner> m_section; // y and z
    std::vector<Plane> m_cuts;
};

// The outline without what lies over the port's floor. Its upper edge runs from the butt to the muzzle.
Outline notched(const Outline &outline, float front, float floor, float rear)
{
    Outline result;
    auto put = [&](QVector2D p) { if (result.empty() || (p - result.back()).length() > 1e-4f) result.push_back(p); };
    for (size_t i = 0; i < outline.size(); ++i) {
        const QVector2D a = outline[i], b = outline[(i + 1) % outline.size()];
        auto on = [&](float x) { return QVector2D(x, a.y() + (b.y() - a.y()) * (x - a.x()) / (b.x() - a.x())); };
        if (a.y() < floor || a.x() < front || a.x() > rear) put(a);
        if (a.x() > rear && b.x() <= rear && on(rear).y() > floor) put(on(rear)), put({rear, floor});
        if (a.x() >= front && b.x() < front && on(front).y() > floor) put({front, floor}), put(on(front));
    }
    return result;
}

Piece toPiece(const QVector2D *corners) { return {{corners[0]}, {corners[1]}, {corners[2]}}; }

} // namespace

// A pistol's slide, milled from one bar: hollow, with a flat or rounded top. Its section tells how far its sides stand
// out at each height, its outline what is left of them seen from the side.
//
//     SlideBody {
//         section: [0.126,-0.11, 0.126,0.07, 0.06,0.15] // y,z of its left half, from the rails up to the rim of its top
//         outline: [-1.1,-0.11, -1.1,0.15, 0.6,0.15, 0.6,-0.11]
//         port: [-0.34,-0.02, -0.01]                    // cut into its right side from above: x, how deep, x
//         cuts: [-1.0,0.126,0, -1.0,0.126,1, -1.1,0.1,0] // what a cutter took off both sides: three points x,y,z of each plane
//         grooves: [0.4,-0.09, 0.4,0.05, 0.012]         // x,z, x,z and width of each, where fingers draw it back
//     }
class SlideBody : public Shape {
    Q_OBJECT
    SCENE_FIELD(QList<qreal>, section)
    SCENE_FIELD(QList<qreal>, outline)
    SCENE_OPTION(QList<qreal>, port, {})
    SCENE_OPTION(QList<qreal>, cuts, {})
    SCENE_OPTION(QList<qreal>, grooves, {})
    SCENE_OPTION(float, depth, 0.016f) // of the grooves
    SCENE_OPTION(float, thickness, 0.028f) // of its walls
    SCENE_OPTION(float, nose, -100) // x of its end: in front of that it is solid
    SCENE_OPTION(float, round, 0.006f) // the section's corners
    SCENE_OPTION(float, corners, 0.006f) // those of the outline
    SCENE_OPTION(float, bevel, 0.006f)
protected:
    Triangles build(bool fine) const override
    {
        const Side side(rounded(toOutline(section), round, Open, fine), cuts, fine);
        const float ceiling = side.top() - thickness;
        auto inside = [&](QVector2D at) { return at.y() < ceiling && at.x() > nose ? std::max(side.uncut(at.y()) - thickness, 0.f) : 0; };

        // Its rim: the wall, the round edge, and a strip on which wear fades out. Leaves the ring within it.
        auto edged = [&](const Outline &ring, Triangles &triangles) {
            const Outline edge = inset(ring, bevel), rest = fine ? inset(ring, bevel + Worn) : edge;
            auto normal = [&](size_t i) {
                const QVector2D way = (ring[(i + 1) % ring.size()] - ring[i % ring.size()]).normalized();
                return QVector3D(way.y(), 0, -way.x());
            };
            for (size_t i = 0; i < ring.size(); ++i) {
                const size_t j = (i + 1) % ring.size();
                auto blended = [&](size_t other) { return QVector3D::dotProduct(normal(i), normal(other)) > SmoothTurn ? (normal(i) + normal(other)).normalized() : normal(i); };
                const QVector3D atI = blended(i + ring.size() - 1), atJ = blended(j), outward(0, 1, 0);
                auto quad = [&](const Vertex &a, const Vertex &b, const Vertex &c, const Vertex &d) { triangles.insert(triangles.end(), {a, b, c, a, c, d}); };
                auto at = [](QVector2D p, float y) { return QVector3D(p.x(), y, p.y()); };
                const float lipI = std::max(side.y(ring[i]) - bevel, inside(ring[i])), lipJ = std::max(side.y(ring[j]) - bevel, inside(ring[j]));
                quad({at(ring[i], inside(ring[i])), atI}, {at(ring[j], inside(ring[j])), atJ}, {at(ring[j], lipJ), atJ}, {at(ring[i], lipI), atI});
                const bool meets = std::max(side.y(ring[i]), side.y(ring[j])) < bevel; // in the middle of a round top both halves meet: no edge
                const float worn = meets ? 0 : 1;
                quad({at(ring[i], lipI), atI, worn}, {at(ring[j], lipJ), atJ, worn},
                     {at(edge[j], side.y(edge[j])), meets ? atJ : outward, worn}, {at(edge[i], side.y(edge[i])), meets ? atI : outward, worn});
                if (fine) side.cover({{edge[i], worn}, {edge[j], worn}, {rest[j], 0}, {rest[i], 0}}, 0, false, triangles);
            }
            return rest;
        };
        auto half = [&](const Outline &ring) {
            Triangles triangles;
            std::vector<Outline> face{edged(side.broken(ring, ceiling), triangles)};
            for (qsizetype i = 0; i + 4 < grooves.size(); i += 5) { // their walls slant in to a narrower floor
                const QVector2D from(grooves[i], grooves[i + 1]), to(grooves[i + 2], grooves[i + 3]);
                const Outline rim = side.broken(counterClockwise(slot({from, to}, grooves[i + 4])), ceiling);
                Outline floor;
                for (QVector2D p : rim) {
                    const float along = QVector2D::dotProduct(p - from, to - from) / std::max((to - from).lengthSquared(), 1e-9f);
                    const QVector2D middle = from + (to - from) * std::clamp(along, 0.f, 1.f);
                    floor.push_back(middle + (p - middle) * 0.35f);
                }
                for (size_t k = 0; k < rim.size(); ++k) {
                    const size_t next = (k + 1) % rim.size();
                    auto at = [&](QVector2D p, float below) { return QVector3D(p.x(), side.y(p) - below, p.y()); };
                    const QVector3D a = at(rim[k], 0), b = at(rim[next], 0), c = at(floor[next], depth), d = at(floor[k], depth);
                    QVector3D normal = QVector3D::crossProduct(c - a, b - a).normalized();
                    if (normal.y() < 0) normal = -normal;
                    const float lip = std::max(normal.z() - normal.x(), 0.f) * 0.9f; // worn bright where it faces the window
                    triangles.insert(triangles.end(), {{a, normal, lip}, {b, normal, lip}, {c, normal, lip}, {a, normal, lip}, {c, normal, lip}, {d, normal, lip}});
                }
                const std::vector<QVector2D> bottom = fill({floor});
                for (size_t k = 0; k + 2 < bottom.size(); k += 3) side.cover(toPiece(&bottom[k]), depth, false, triangles);
                face.push_back({rim.rbegin(), rim.rend()});
            }
            const std::vector<QVector2D> outer = fill(face), inner = fill({ring});
            for (size_t i = 0; i + 2 < outer.size(); i += 3) side.cover(toPiece(&outer[i]), 0, false, triangles);
            for (size_t i = 0; i + 2 < inner.size(); i += 3) {
                const Piece hollow = cutTo(toPiece(&inner[i]), [&](QVector2D at) { return at.x() - nose; });
                side.cover(cutTo(hollow, [&](QVector2D at) { return ceiling - at.y(); }), thickness, true, triangles);
                if (port.size() < 3) continue;
                Piece roof = cutTo(toPiece(&inner[i]), [&](QVector2D at) { return at.y() - ceiling; }); // cut open by the port
                roof = cutTo(cutTo(roof, [&](QVector2D at) { return at.x() - float(port[0]); }), [&](QVector2D at) { return float(port[2]) - at.x(); });
                side.cover(roof, 100, true, triangles);
            }
            return triangles;
        };
        const Outline whole = counterClockwise(toOutline(outline));
        auto ring = [&](const Outline &corners) { return rounded(corners, this->corners, Closed, fine); };
        Triangles triangles = half(ring(whole));
        const Triangles right = port.size() < 3 ? triangles : half(ring(notched(whole, float(port[0]), float(port[1]), float(port[2]))));
        constexpr QVector3D Mirror(1, -1, 1);
        for (size_t i = 0; i + 2 < right.size(); i += 3)
            for (const size_t corner : {i, i + 2, i + 1}) // seen in a mirror they run the other way round
                triangles.push_back({right[corner].position * Mirror, right[corner].normal * Mirror, right[corner].edge});
        return triangles;
    }
};

SCENE_TYPE(SlideBody)
#include "slidebody.moc"
