// Shades flat sides as if they were slightly curved, as real ones are: each then mirrors the room from light to dark, and stands out from
// its neighbours. A side is seen from above as the weapon lies there, so it faces along y. All of one finish that is equally high is one
// side.
#include "surfaces.h"
#include <map>
#include <ranges>

constexpr float Step = 0.004f; // units in y, from which on two sides are separate

// 1 where it faces along y, 0 where it is turned away from there by 14 degrees or more.
static float flatness(const Shape::Vertex &v) { return std::clamp((std::abs(v.normal.y()) - 0.97f) / 0.029f, 0.0f, 1.0f); }

// The corners of a shape's flat sides. Letters and ribs have none, nor has what is mostly round, such as a carved grip.
static std::vector<QVector3D> flatCorners(const DrawnShape &one)
{
    if (one.onSide()) return {};
    std::vector<QVector3D> places;
    float flat = 0, seen = 0; // areas, as seen along y
    for (size_t i = 0; i + 2 < one.triangles.size(); i += 3) {
        const Shape::Vertex *corners = &one.triangles[i];
        const QVector3D a = corners[0].position, b = corners[1].position, c = corners[2].position;
        const float area = std::abs(QVector3D::crossProduct(b - a, c - a).y());
        seen += area;
        if (std::any_of(corners, corners + 3, [](const Shape::Vertex &v) { return flatness(v) == 0; })) continue;
        flat += area;
        places.insert(places.end(), {a, b, c});
    }
    return flat > 0 && flat >= 0.4f * seen ? places : std::vector<QVector3D>();
}

static std::vector<Extent> sidesWith(std::vector<QVector3D> corners) // the lowest first
{
    std::ranges::sort(corners, {}, [](const QVector3D &corner) { return corner.y(); });
    std::vector<Extent> sides;
    for (const QVector3D &corner : corners) {
        if (sides.empty() || corner.y() > sides.back().high.y() + Step) sides.emplace_back();
        sides.back().add(corner);
    }
    return sides;
}

// The slope of a shallow dome over this side: 0 in its middle, 1 at the two rims that are nearer, and less at the others.
static QVector3D slopeOfDome(const Extent &side, QVector3D place)
{
    const QVector3D half = (side.high - side.low) / 2, off = place - (side.low + half);
    const float shorter = std::min(half.x(), half.z());
    if (shorter < Step) return {}; // a flat spot on something round
    const auto slope = [&](int axis) { return shorter * (std::clamp(off[axis] / half[axis], -1.0f, 1.0f) / half[axis]); };
    return {slope(0), 0, slope(2)};
}

static void curve(Shape::Vertex &v, const std::vector<Extent> &sides)
{
    constexpr float Most = 0.48f; // slope at the rims
    if (flatness(v) == 0) return;
    const float y = v.position.y();
    const auto isThere = [y](const Extent &side) { return y >= side.low.y() - Step / 2 && y <= side.high.y() + Step / 2; };
    const auto side = std::ranges::find_if(sides, isThere);
    if (side != sides.end()) v.normal = (v.normal + Most * flatness(v) * slopeOfDome(*side, v.position)).normalized();
}

void curveFlatSides(std::vector<DrawnShape> &all)
{
    struct Flat {
        std::vector<DrawnShape *> shapes;
        std::vector<QVector3D> corners;
    };
    std::map<int, Flat> flat; // by finish
    for (DrawnShape &one : all)
        if (const std::vector<QVector3D> corners = flatCorners(one); !corners.empty()) {
            flat[one.finish].shapes.push_back(&one);
            flat[one.finish].corners.insert(flat[one.finish].corners.end(), corners.begin(), corners.end());
        }
    for (const Flat &same : std::views::values(flat)) {
        const std::vector<Extent> sides = sidesWith(same.corners);
        for (DrawnShape *one : same.shapes)
            for (Shape::Vertex &v : one->triangles) curve(v, sides);
    }
}
