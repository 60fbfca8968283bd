// The side of a moulded shell: how far it stands out at each point of the side view, and where it bends.
#pragma once
#include "mouldedfield.h"
#include <cmath>
#include <unordered_map>

// A narrow bend along one side of the ring round a field, the shell or a hole. Facets that lie across it are cut beside that side.
struct Fold {
    QVector2D from, to; // of the ring's side
    std::vector<float> cuts; // their distances from it, to its left
    float length() const { return (to - from).length(); }
};

class MouldedSurface {
public:
    // Without the fields that only the other half has.
    MouldedSurface(const QVariantList &fields, const QString &otherHalf, const Outline &outline, const std::vector<Outline> &holes)
        : m_outline{outline}
    {
        for (const QVariant &field : fields)
            if (field.toMap()["only"] != otherHalf) m_fields.emplace_back(field.toMap());
        for (const Outline &hole : holes) m_holes.push_back({reversed(hole)}); // so that the shell is on the left of each ring
    }
    float at(QVector2D p) const // y
    {
        const auto rounded = [](float coordinate) { return quint32(std::lround(coordinate * 1e5f)); };
        const quint64 place = quint64(rounded(p.x())) << 32 | rounded(p.y());
        const auto [found, isNew] = m_known.try_emplace(place); // neighbouring facets ask for the same points again
        if (isNew) found->second = breadth(p) - roundedOff(p);
        return found->second;
    }
    QVector3D normal(QVector2D p) const
    {
        const auto fall = [&](QVector2D way) { return at(p - way) - at(p + way); };
        return QVector3D(fall({Near, 0}), 2 * Near, fall({0, Near})).normalized();
    }
    float shade(QVector2D p) const // as a Vertex's edge: below 0 in hollows, which lie lower than what is around them
    {
        constexpr float Around = 0.02f, PerUnit = 20, Darkest = -0.4f; // chosen by eye: grooves show, and wide fields stay as they are
        float higher = 0;
        for (const QVector2D way : {QVector2D(Around, 0), {-Around, 0}, {0, Around}, {0, -Around}}) higher += at(p + way) / 4;
        return std::clamp(PerUnit * (at(p) - higher), Darkest, 0.f);
    }

    static constexpr float LargestFacet = 0.12f; // units; even the flattest surface may bulge a little
    // How large facets may be within reach of a point: the broad bends there need small ones.
    float largestFacet(QVector2D p, float reach) const
    {
        constexpr float OfBend = 0.4f; // of its width: three facets across it
        float largest = LargestFacet;
        for (const MouldedField &field : m_fields) {
            if (field.soft >= Broad && field.hasShoulder(p, reach)) largest = std::min(largest, field.soft * OfBend);
            const bool bulges = field.y.size() > 1 && !field.coversAll(); // from one given half width to the next
            if (bulges && field.patch.mayReach(p, reach))
                largest = std::min(largest, float(field.patch.bounds.height()) / float(field.y.size() - 1));
        }
        const float edge = edgeAt(p);
        const bool isAtEdge = edge >= Broad && std::abs(depth(p)) < edge + reach;
        return isAtEdge ? std::min(largest, edge * OfBend) : largest;
    }
    // The narrow bends within reach of a point: they would need too many small facets.
    std::vector<Fold> foldsNear(QVector2D p, float reach, bool withEdges) const
    {
        std::vector<Fold> folds;
        const auto addSides = [&](const Outline &ring, const std::vector<float> &cuts,
                                  float width) { // of the bend, on one side of the ring
            const float near = width + reach;
            for (size_t i = 0; i < ring.size(); ++i)
                if (Patch::distanceSquared(ring[i], after(ring, i), p) < near * near) folds.push_back({ring[i], after(ring, i), cuts});
        };
        for (const MouldedField &field : m_fields)
            if (field.soft < Broad && field.hasShoulder(p, reach)) addSides(field.patch.ring, cutsOfShoulder(field.soft), field.soft / 2);
        if (const float edge = edgeAt(p); edge < Broad && withEdges) {
            addSides(m_outline.ring, cutsOfEdge(edge), edge);
            for (const Patch &hole : m_holes) addSides(hole.ring, cutsOfEdge(edge), edge);
        }
        std::ranges::sort(folds, std::greater(), &Fold::length); // short ones, cut last, divide only the facets beside them
        return folds;
    }

private:
    static constexpr float Broad = 0.05f; // units; in a bend of this width, folds would show as corners
    static constexpr float Near = 0.0008f; // a normal is measured between points so far on both sides
    static constexpr float Clear = 1.5f * Near; // so far from a bend, normals are those of the flat surface beside it
    // A rounded edge is a quarter of a circle, without this fraction of its width: there it would be so steep that normals fail.
    static constexpr float Upright = 0.05f;

    static int piecesAcross(float width) { return width < 0.014f ? 2 : 4; } // of a narrow bend: some 0.01 units each
    static std::vector<float> cutsOfShoulder(float soft)
    {
        std::vector<float> cuts;
        const int pieces = piecesAcross(soft);
        for (int i = 0; i <= pieces; ++i) cuts.push_back(soft * (float(i) / pieces - 0.5f));
        cuts.front() -= Clear;
        cuts.back() += Clear;
        return cuts;
    }
    static std::vector<float> cutsOfEdge(float edge) // each piece turns by the same angle
    {
        std::vector<float> cuts;
        const int pieces = piecesAcross(edge);
        const float turn = std::asin(1 - Upright); // of the whole edge
        for (int i = 0; i < pieces; ++i) cuts.push_back(edge * (1 - Upright - std::sin(turn * i / pieces)));
        cuts.front() += Clear;
        return cuts;
    }
    float breadth(QVector2D p) const // y without the rounded edges. Later fields lie over earlier ones
    {
        float y = 0, out = 0;
        for (const MouldedField &field : m_fields)
            if (const float fraction = field.fraction(p); fraction > 0) {
                out += field.out * fraction;
                if (!field.y.isEmpty()) y += (field.halfWidth(p) - y) * fraction;
            }
        return y + out;
    }
    float roundedOff(QVector2D p) const // how much lower the surface is near the outline and the holes: a quarter of a circle
    {
        const float edge = edgeAt(p);
        const float across = std::min(std::max(depth(p), 0.f) / std::max(edge, 1e-4f) + Upright, 1.f); // fraction of the edge, from the rim
        const float sine = 1 - across;
        return edge * (1 - std::sqrt(1 - sine * sine));
    }
    float depth(QVector2D p) const // how far a point lies from the outline and the holes, below 0 outside the shell
    {
        float depth = m_outline.depth(p);
        for (const Patch &hole : m_holes) depth = std::min(depth, -hole.depth(p));
        return depth;
    }
    float edgeAt(QVector2D p) const // the width of a rounded edge here
    {
        float edge = 0;
        for (const MouldedField &field : m_fields)
            if (!field.y.isEmpty()) edge += (field.edge - edge) * field.fraction(p);
        return edge;
    }

    std::vector<MouldedField> m_fields;
    Patch m_outline;
    std::vector<Patch> m_holes;
    mutable std::unordered_map<quint64, float> m_known;
};
