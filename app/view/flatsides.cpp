// Shades flat sides as if they were slightly curved, as real ones are: each then mirrors the room from light to dark, and stands
// out from its neighbours. Shapes of the same finish in one plane count as one side.
#include "surfaces.h"
#include "engine/finish.h"
#include <map>

constexpr float Step = 0.004f; // units; surfaces that are further apart are separate sides

static float flatness(const Shape::Vertex &v) { return std::clamp((std::abs(v.normal.y()) - 0.97f) / 0.029f, 0.0f, 1.0f); }

// The corners of a shape's flat sides; none of one that is mostly round, such as a carved grip.
static std::vector<QVector3D> flatPlaces(const DrawnShape &one)
{
    std::vector<QVector3D> places;
    float flat = 0, seen = 0; // areas, as seen from the side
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

static std::vector<Extent> sidesThrough(std::vector<QVector3D> places)
{
    std::ranges::sort(places, {}, [](const QVector3D &place) { return place.y(); });
    std::vector<Extent> sides;
    for (const QVector3D &place : places) {
        if (sides.empty() || place.y() > sides.back().high.y() + Step) sides.emplace_back();
        sides.back().add(place);
    }
    return sides;
}

// How a slightly curved side faces away from its middle there: by 1 at the rims of its shorter way.
static QVector3D bulge(const Extent &side, QVector3D place)
{
    const QVector3D half = (side.high - side.low) / 2, off = place - (side.low + half);
    const float shorter = std::min(half.x(), half.z());
    if (shorter < Step) return {}; // a flat spot on something round
    const auto share = [](float off, float half) { return std::clamp(off / half, -1.0f, 1.0f) / half; };
    return shorter * QVector3D(share(off.x(), half.x()), 0, share(off.z(), half.z()));
}

static void swell(Shape::Vertex &v, const std::vector<Extent> &sides, float most)
{
    if (flatness(v) == 0) return;
    const float y = v.position.y();
    const auto isThere = [y](const Extent &side) { return y >= side.low.y() - Step / 2 && y <= side.high.y() + Step / 2; };
    const auto side = std::ranges::find_if(sides, isThere);
    if (side != sides.end()) v.normal = (v.normal + most * flatness(v) * bulge(*side, v.position)).normalized();
}

void swellFlatSides(std::vector<DrawnShape> &all)
{
    std::map<int, std::vector<QVector3D>> places; // by finish
    std::vector<DrawnShape *> flat;
    for (DrawnShape &one : all) {
        const std::vector<QVector3D> own = one.onSide() ? std::vector<QVector3D>() : flatPlaces(one);
        if (own.empty()) continue;
        flat.push_back(&one);
        places[one.finish].insert(places[one.finish].end(), own.begin(), own.end());
    }
    std::map<int, std::vector<Extent>> sides;
    for (const auto &[finish, corners] : places) sides[finish] = sidesThrough(corners);
    for (DrawnShape *one : flat) {
        const float most = finishes()[size_t(one->finish)].metal > 0.5f ? 0.16f : 0.30f; // greatest tilt, at the rims
        for (Shape::Vertex &v : one->triangles) swell(v, sides[one->finish], most);
    }
}
