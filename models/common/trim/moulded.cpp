// A moulded shell is made from a flat plate with its outline. That is cut into facets, and then bent: their corners move out to the
// surface. Seen from above:
//
//                            shoulder              rounded edge
//                            ____________________
//                           /                    `.     the surface: how far the side stands out at each point of the side view.
//     _____________________/                       \    The fields of the scene make it, each laid over those before it
//
//     |_______|_______|__|||___|_______|_______|_||||   the plate: its facets must end where the surface bends
//
// For that, its side view is quartered again and again, until each square is small enough for the broad bends in it. Along the narrow
// ones, the folds, the facets of a square are then cut into strips.
#include "mouldedsurface.h"
#include <array>
#include <ranges>

namespace {

using Vertex = Shape::Vertex;

// Cuts the facets beside the fold into strips.
Facets cutAlong(const Fold &fold, const Facets &facets)
{
    const QVector2D along = (fold.to - fold.from).normalized();
    const auto progress = [&](const Vertex &corner) { return QVector2D::dotProduct(fromSide(corner.position) - fold.from, along); };
    const auto distance = [&](QVector3D at) { return twiceAreaOf({}, along, fromSide(at) - fold.from); }; // to its left
    Facets all;
    for (const Facet &facet : facets) {
        Facets strips{facet};
        const auto [first, last] = std::ranges::minmax(facet | std::views::transform(progress));
        const bool isBeside = last > 0 && first < fold.length();
        if (isBeside)
            for (const float cut : fold.cuts) strips = split(strips, [&](QVector3D at) { return distance(at) - cut; });
        all.insert(all.end(), strips.begin(), strips.end());
    }
    return all;
}

bool isOnTop(const Vertex &corner) { return corner.position.y() == 1; } // of the flat plate
bool isFace(const Facet &facet) // and not the rim round it, which keeps its worn edge
{
    return std::ranges::all_of(facet, [](const Vertex &corner) { return isOnTop(corner) && corner.edge == 0; });
}

struct Square { // of the side view
    QVector2D low;
    float size;

    QVector2D middle() const { return low + QVector2D(size, size) / 2; }
    float reach() const { return size * float(M_SQRT1_2); } // from its middle to its corners
    Facet face() const
    {
        const auto corner = [this](float x, float z) { return Vertex{{low.x() + x * size, 1, low.y() + z * size}, {0, 1, 0}}; };
        return {corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)};
    }
    bool isFilledBy(const Facets &facets) const
    {
        float twiceArea = 0;
        for (const Facet &facet : facets)
            for (size_t i = 2; i < facet.size(); ++i)
                twiceArea +=
                    std::abs(twiceAreaOf(fromSide(facet[0].position), fromSide(facet[i - 1].position), fromSide(facet[i].position)));
        return twiceArea / 2 > 0.9999f * size * size; // rounding loses the rest
    }
};

// One half of the shell: a flat plate, bent to the surface.
struct Half {
    const MouldedSurface surface;
    const float hollow, thickness; // above `hollow`, z, the half is a wall of this thickness
    const bool withShoulders;

    Shape::Triangles bentFrom(FlatHalf &plate, bool fine) const
    {
        Facets face, rim;
        for (const Facet &facet : facetsOf(plate.mesh(fine))) {
            const bool isOfOtherHalf = std::ranges::all_of(facet, [](const Vertex &corner) { return corner.position.y() < 0; });
            if (!isOfOtherHalf) (isFace(facet) ? face : rim).push_back(facet);
        }
        const QRectF bounds = toPolygon(plate.ring).boundingRect();
        const Square whole{QVector2D(bounds.topLeft()), float(std::max(bounds.width(), bounds.height()))};
        Shape::Triangles triangles;
        addIn(whole, face, triangles);
        addIn(whole, rim, triangles);
        return triangles;
    }

    // Adds what lies in this square, in quarters if it is too large. Where facets of different sizes meet, there are gaps, but these lie
    // in the line of sight.
    void addIn(const Square &square, Facets facets, Shape::Triangles &to) const
    {
        constexpr size_t Few = 5; // folds: each cuts the facets that others have cut, so more would leave splinters
        constexpr float Small = 0.03f; // units; where many folds meet in one point, quartering must end
        if (facets.empty()) return;
        const bool isOfFace = isFace(facets[0]); // then all are
        if (isOfFace && square.isFilledBy(facets)) facets = {square.face()}; // one is enough
        float largest = MouldedSurface::LargestFacet;
        std::vector<Fold> folds;
        if (withShoulders) {
            largest = surface.largestFacet(square.middle(), square.reach());
            folds = surface.foldsNear(square.middle(), square.reach(), isOfFace);
        }
        const bool hasManyFolds = folds.size() > Few && square.size >= Small;
        if (square.size > largest || hasManyFolds) return addQuarters(square, facets, to);
        const bool isHollow = square.low.y() + square.size > hollow;
        for (const Facet &facet : facets)
            if (isHollow && std::ranges::all_of(facet, isOnTop)) addBent({facet}, true, to); // the wall's inner face needs no strips
        for (const Fold &fold : folds) facets = cutAlong(fold, facets);
        addBent(facets, false, to);
    }
    void addQuarters(const Square &square, const Facets &facets, Shape::Triangles &to) const
    {
        const QVector2D middle = square.middle();
        const Facets halves = split(facets, [middle](QVector3D at) { return at.x() - middle.x(); });
        std::array<Facets, 4> quarters;
        for (const Facet &facet : split(halves, [middle](QVector3D at) { return at.z() - middle.y(); })) {
            const QVector3D centre = middleOf(facet);
            quarters[(centre.x() > middle.x()) + 2 * (centre.z() > middle.y())].push_back(facet);
        }
        for (int i = 0; i < 4; ++i)
            addIn({{i % 2 ? middle.x() : square.low.x(), i > 1 ? middle.y() : square.low.y()}, square.size / 2}, quarters[i], to);
    }
    void addBent(const Facets &facets, bool isInner, Shape::Triangles &to) const
    {
        for (const Facet &facet : facets)
            for (size_t i = 1; i + 1 < facet.size(); ++i)
                for (const size_t corner : {size_t(0), isInner ? i + 1 : i, isInner ? i : i + 1})
                    to.push_back(onShell(facet[corner], isInner));
    }
    Vertex onShell(const Vertex &flat, bool isInner) const
    {
        const QVector2D p = fromSide(flat.position);
        const float y = surface.at(p), inside = p.y() > hollow ? std::max(y - thickness, 0.f) : 0;
        if (isInner) return {{p.x(), inside, p.y()}, {0, -1, 0}};
        return bent(flat, {{p.x(), y, p.y()}, surface.normal(p), flat.edge ? 0 : surface.shade(p)}, inside);
    }
};

constexpr float Level = 0.003f; // units; corners that differ less in height lie level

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
    constexpr float Broad = 0.06f; // units; a narrower cut is the tip of a corner
    constexpr float On = 0.3f; // farther than any rounded edge reaches
    const QRectF bounds = toPolygon(ring).boundingRect();
    const float foot = float(bounds.top()), top = float(bounds.bottom()); // z points up
    Outline open = ring;
    for (const float end : {top, foot}) {
        const auto isCut = [end](QVector2D p) { return std::abs(p.y() - end) < Level; };
        Outline cut;
        std::ranges::copy_if(ring, std::back_inserter(cut), isCut);
        if (toPolygon(cut).boundingRect().width() < Broad) continue; // a corner
        for (size_t i = 0; i < ring.size(); ++i)
            if (isCut(ring[i])) open[i] += wayOn(ring, i, {0, end == foot ? -1.f : 1.f}) * On;
    }
    return open;
}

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
    SCENE_SIZE(thickness, 0.026f) // thickness of the wall
    SCENE_SIZE(round, 0.012f) // radius of the outline's corners
    SCENE_SIZE(bevel, 0.004f)
    SCENE_OPTION(QString, only, {})
    QString fault() const override
    {
        for (const QVariant &field : fields)
            if (const QString fault = MouldedField::faultOf(field.toMap()); !fault.isEmpty()) return fault;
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
        std::vector<Outline> cuts = toOutlines(holes);
        for (Outline &cut : cuts) cut = rounded(counterClockwise(cut), round, Closed, false);
        const auto halfBeside = [&](const QString &other) {
            return Half{{fields, other, whole ? ring : openEnded(ring), cuts}, hollow, thickness, withShoulders}.bentFrom(plate, fine);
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
