// The side of a moulded shell: how far it stands out at each point of the side view, and where it bends.
#pragma once
#include "mouldedfield.h"
#include <cmath>
#include <unordered_map>

// A straight line beside which the surface bends: one side of the ring round a field, the shell or a hole.
struct Fold {
    QVector2D from, to;
    std::vector<float> bends; // distances from the line, to its left
    float length() const { return (to - from).length(); }
};

// What makes flat facets follow the surface once they are bent to it. Across a broad bend they are small on all sides. Across a narrow one
// such facets would be too many: there larger ones are cut into strips along its folds.
struct FacetCuts {
    float largest = 0.12f; // units; the surface may be nearly flat there
    std::vector<Fold> folds = {};

    void limit(float size) { largest = std::min(largest, size); }
    void foldAlong(const Outline &ring, const std::vector<float> &bends, QVector2D p, float reach) // its sides within reach of a point
    {
        for (size_t i = 0; i < ring.size(); ++i)
            if (Patch::distanceSquared(ring[i], after(ring, i), p) < reach * reach) folds.push_back({ring[i], after(ring, i), bends});
    }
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

    FacetCuts cutsAround(QVector2D p, float reach, bool withEdges) const
    {
        constexpr float OfBend = 0.4f; // of its width: three facets across it
        FacetCuts cuts;
        for (const MouldedField &field : m_fields) {
            const bool hasShoulder = field.hasShoulder(p, reach), isBroad = field.soft >= Broad;
            if (hasShoulder && isBroad) cuts.limit(field.soft * OfBend);
            if (hasShoulder && !isBroad) cuts.foldAlong(field.patch.ring, bendsOfShoulder(field.soft), p, field.soft / 2 + reach);
            const bool bulges = field.y.size() > 1 && !field.coversAll(); // from one given half width to the next
            if (bulges && field.patch.mayReach(p, reach)) cuts.limit(float(field.patch.bounds.height()) / float(field.y.size() - 1));
        }
        const float edge = edgeAt(p);
        if (edge >= Broad && std::abs(depth(p)) < edge + reach) cuts.limit(edge * OfBend);
        if (edge < Broad && withEdges) {
            cuts.foldAlong(m_outline.ring, bendsOfEdge(edge), p, edge + reach);
            for (const Patch &hole : m_holes) cuts.foldAlong(hole.ring, bendsOfEdge(edge), p, edge + reach);
        }
        std::ranges::sort(cuts.folds, std::greater(), &Fold::length); // short ones, cut last, divide only the facets beside them
        return cuts;
    }

private:
    static constexpr float Broad = 0.05f; // units; in a bend of this width, folds would show as corners
    static constexpr float Near = 0.0008f; // a normal is measured between points so far on both sides
    static constexpr float Clear = 1.5f * Near; // so far from a bend, normals are those of the flat surface beside it
    // A rounded edge is a quarter of a circle, without this share of its width: there it would be so steep that normals fail.
    static constexpr float Upright = 0.05f;

    static int piecesAcross(float width) { return width < 0.014f ? 2 : 4; } // of a narrow bend: some 0.01 units each
    static std::vector<float> bendsOfShoulder(float soft)
    {
        std::vector<float> bends;
        const int pieces = piecesAcross(soft);
        for (int i = 0; i <= pieces; ++i) bends.push_back(soft * (float(i) / pieces - 0.5f));
        bends.front() -= Clear;
        bends.back() += Clear;
        return bends;
    }
    static std::vector<float> bendsOfEdge(float edge) // each piece turns by the same angle
    {
        std::vector<float> bends;
        const int pieces = piecesAcross(edge);
        for (int i = 0; i < pieces; ++i) bends.push_back(edge * (1 - Upright - std::sin(std::asin(1 - Upright) * i / pieces)));
        bends.front() += Clear;
        return bends;
    }
    float breadth(QVector2D p) const // y without the rounded edges. Later fields lie over earlier ones
    {
        float y = 0, out = 0;
        for (const MouldedField &field : m_fields)
            if (const float share = field.share(p); share > 0) {
                out += field.out * share;
                if (!field.y.isEmpty()) y += (field.halfWidth(p) - y) * share;
            }
        return y + out;
    }
    float roundedOff(QVector2D p) const // how much lower the surface is near the outline and the holes: a quarter of a circle
    {
        const float edge = edgeAt(p);
        const float sine = 1 - std::min(std::max(depth(p), 0.f) / std::max(edge, 1e-4f) + Upright, 1.f);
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
            if (!field.y.isEmpty()) edge += (field.edge - edge) * field.share(p);
        return edge;
    }

    std::vector<MouldedField> m_fields;
    Patch m_outline;
    std::vector<Patch> m_holes;
    mutable std::unordered_map<quint64, float> m_known;
};
