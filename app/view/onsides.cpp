// Letters, ribs and the like are laid on the surface below, which may be round like a barrel's.
#include "surfaces.h"
#include "engine/finish.h"
#include "engine/outline.h"

namespace {

float sideOf(const Shape::Vertex &v) { return v.normal.y() > 0 ? 1 : -1; } // of the weapon, to which it faces

struct Face { // a triangle on which letters and ribs may lie
    const DrawnShape *of;
    FlatTriangle flat;

    bool isBelow(const Extent &letters) const
    {
        Extent own;
        for (const Shape::Vertex *corner = flat.corners; corner < flat.corners + 3; ++corner) own.add(corner->position);
        const bool isBesideX = own.high.x() < letters.low.x() || own.low.x() > letters.high.x();
        const bool isBesideZ = own.high.z() < letters.low.z() || own.low.z() > letters.high.z();
        const bool isSeenEdgeOn = std::abs(flat.corners[0].normal.y()) < 0.3f || std::abs(flat.twiceArea) <= 1e-9f;
        return !isBesideX && !isBesideZ && !isSeenEdgeOn;
    }
    std::optional<Shape::Vertex> under(const Shape::Vertex &v) const // its point there, if it has one
    {
        if (sideOf(flat.corners[0]) != sideOf(v)) return {};
        const QVector2D place = fromSide(v.position);
        const QVector3D fractions = flat.fractionsAt(place);
        const bool isOutside = std::min({fractions.x(), fractions.y(), fractions.z()}) < 0;
        return isOutside ? std::nullopt : std::optional(flat.at(place));
    }
};

std::vector<Face> facesUnder(const DrawnShape &letters, const std::vector<DrawnShape> &all)
{
    Extent extent;
    for (const Shape::Vertex &v : letters.triangles) extent.add(v.position);
    std::vector<Face> faces;
    for (const DrawnShape &one : all) {
        if (one.onSide() || one.place != letters.place) continue;
        for (size_t i = 0; i + 2 < one.triangles.size(); i += 3)
            if (const Face face{&one, {&one.triangles[i]}}; face.isBelow(extent)) faces.push_back(face);
    }
    return faces;
}

struct Ground { // a point of the surface below a letter or a rib
    float height; // toward the side that they are on
    QVector3D facing;
    const DrawnShape *of;
};

// The highest one under this corner, if one is near the height at which the scene puts it.
std::optional<Ground> groundUnder(const Shape::Vertex &corner, const std::vector<Face> &faces, float level)
{
    constexpr float Reach = 0.03f; // units
    std::optional<Ground> highest;
    for (const Face &face : faces)
        if (const auto below = face.under(corner)) {
            const float height = sideOf(corner) * below->position.y();
            if (std::abs(height - level) < Reach && (!highest || height > highest->height)) highest = {height, below->normal, face.of};
        }
    return highest;
}

const DrawnShape *lay(DrawnShape &letters, const std::vector<Face> &faces) // returns the shape that they are on then
{
    constexpr float Above = 0.002f; // units over the surface, so that straight pieces do not sink into a round one
    const DrawnShape *on = nullptr;
    const float level = std::abs(letters.onSide()->y);
    for (Shape::Vertex &v : letters.triangles) {
        const std::optional<Ground> ground = groundUnder(v, faces, level);
        if (!ground) continue;
        const float own = std::abs(v.position.y()) - level; // its height over the others
        const QVector3D out(0, sideOf(v), 0);
        v.position.setY(out.y() * (ground->height + Above + own));
        // turned from the side by as much as the letter's edge and the surface are together
        v.normal = (v.normal / std::abs(v.normal.y()) + ground->facing - out).normalized();
        on = ground->of;
    }
    return on;
}

} // namespace

// Unpainted letters have the material of the surface that they are cut into, in shadow. In dull black steel nobody could read them: there
// they are as bright as what has settled in them.
static void colourLetters(DrawnShape &letters, int below)
{
    const Finish &ground = finishes()[size_t(below)];
    const bool isDullBlack = ground.metal > 0.5f && ground.roughness > 0.3f && ground.colour.lightnessF() < 0.25f;
    letters.finish = isDullBlack ? finishNumber("stamped") : below;
    if (isDullBlack)
        for (Shape::Vertex &v : letters.triangles) v.edge = 0;
}

void layOnSurfaces(std::vector<DrawnShape> &all)
{
    for (DrawnShape &one : all) {
        const auto *marking = qobject_cast<const Marking *>(one.shape);
        const bool isPaintedLine = marking && marking->text.isEmpty(); // which stays at the height that the scene gives it
        if (!one.onSide() || isPaintedLine) continue;
        const DrawnShape *below = lay(one, facesUnder(one, all));
        if (!below) continue;
        one.grain = below->grain;
        if (marking && marking->isBare()) colourLetters(one, below->finish);
    }
}
