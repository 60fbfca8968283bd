#include "engine/shape.h"
#include <array>
#include <cmath>

constexpr int Legs = 12; // two for each of six chambers

constexpr float Edge = 0.004f; // of the zigzag

// A cylinder with a zigzag milled round it, two slanting legs for each chamber, which meet in short straight ones: in it
// runs the stud that turns it.
class webleyfosberyCylinder : public Shape {
    Q_OBJECT
    SCENE_FIELD(float, to) // x of its rear; its front lies at x 0
    SCENE_FIELD(float, axis) // z of it
    SCENE_FIELD(float, radius)
    SCENE_FIELD(float, hole) // radius of its arbor's
    SCENE_FIELD(float, front) // x to which the zigzag reaches between two chambers,
    SCENE_FIELD(float, rear) // and behind each of them
    SCENE_FIELD(float, straight) // length of the legs in which it turns back
    SCENE_FIELD(float, depth)
    SCENE_FIELD(float, width) // across a leg
protected:
    Triangles build(bool fine) const override
    {
        const std::vector<float> leg = columns(fine);
        const size_t columns = leg.size() - 1;
        Triangles triangles;
        for (size_t column = 0; column < Legs * columns; ++column) {
            const float legs[2] = {float(column / columns) + leg[column % columns], float(column / columns) + leg[column % columns + 1]};
            const std::array<Point, 12> sides[2] = {side(legs[0]), side(legs[1])};
            for (size_t i = 0; i + 1 < sides[0].size(); ++i) {
                constexpr size_t Floor = 5;
                constexpr float Shade = -0.6f; // little light gets there
                const bool isEdge = i == 1 || i == 3 || i == 7 || i == 9, runsAslant = i == 3 || i == 4 || i == 6 || i == 7;
                auto vertex = [&](size_t end, int next) -> Vertex {
                    const Point &at = sides[next][i + end], &from = sides[next][i], &till = sides[next][i + 1];
                    const float angle = 2 * float(M_PI) * legs[next] / Legs, s = std::sin(angle), c = std::cos(angle);
                    const QVector2D outward = QVector2D(from.radius - till.radius, till.x - from.x).normalized();
                    return {{at.x, at.radius * s, axis + at.radius * c}, {outward.x(), outward.y() * s, outward.y() * c}, isEdge ? 1.f : i == Floor ? Shade : 0.f};
                };
                Vertex corners[] = {vertex(0, 0), vertex(0, 1), vertex(1, 1), vertex(1, 0)};
                if (runsAslant) { // the walls of the zigzag are flat
                    const QVector3D flat = QVector3D::crossProduct(corners[2].position - corners[0].position, corners[3].position - corners[1].position).normalized();
                    for (Vertex &corner : corners)
                        corner.normal = QVector3D::dotProduct(flat, corner.normal) < 0 ? -flat : flat;
                }
                for (const int corner : {0, 1, 2, 0, 2, 3})
                    triangles.push_back(corners[corner]);
            }
        }
        return triangles;
    }
private:
    struct Point { float x, radius; };
    // How far toward the rear (1) or the muzzle (-1) a round cutter reaches that goes along the zigzag, so many legs from a
    // rear corner.
    float cutTo(float legs, float end, float cutter) const
    {
        constexpr int Samples = 16;
        const float across = 2 * float(M_PI) / Legs * radius, reach = cutter / 2;
        const float fromCorner = std::abs(std::remainder(end > 0 ? legs : legs - 1, 2.f)) * across;
        float furthest = fromCorner <= reach ? end * (end > 0 ? rear : front) + std::sqrt(reach * reach - fromCorner * fromCorner) : -1e9f;
        for (int i = -Samples; i <= Samples; ++i) {
            const float aside = reach * float(i) / Samples, turn = std::abs(std::remainder(legs + aside / across, 2.f));
            const float x = rear - straight - (rear - front - 2 * straight) * turn;
            furthest = std::max(furthest, end * x + std::sqrt(reach * reach - aside * aside));
        }
        return end * furthest;
    }
    // Where its outline is taken along a leg: at both walls of the straight ones twice, as it steps there.
    std::vector<float> columns(bool fine) const
    {
        constexpr float Step = 1e-4f;
        const int arc = fine ? 6 : 2, slant = fine ? 6 : 2;
        const float leg = 2 * float(M_PI) / Legs * radius, wall = width / 2 / leg, rim = wall + Edge / leg;
        std::vector<float> half;
        for (int i = 0; i <= arc; ++i)
            half.push_back(wall * std::sin(float(M_PI_2) * float(i) / float(arc)) - (i == arc ? Step : 0));
        half.insert(half.end(), {wall + Step, rim - Step});
        for (int i = 0; i <= slant; ++i)
            half.push_back(rim + Step + (0.5f - rim - Step) * float(i) / float(slant));
        std::vector<float> all = half;
        for (size_t i = half.size() - 1; i-- > 0;)
            all.push_back(1 - half[i]);
        return all;
    }
    // Its outline so many legs from a rear corner.
    std::array<Point, 12> side(float legs) const
    {
        constexpr float Rim = 0.008f;
        const float from = cutTo(legs, -1, width), till = cutTo(legs, 1, width), floor = radius - depth;
        return {{{0, hole}, {0, radius - Rim}, {Rim, radius}, {cutTo(legs, -1, width + 2 * Edge), radius}, {from, radius - Edge / 2}, {from, floor},
                 {till, floor}, {till, radius - Edge / 2}, {cutTo(legs, 1, width + 2 * Edge), radius}, {to - Rim, radius}, {to, radius - Rim}, {to, hole}}};
    }
};

SCENE_TYPE(webleyfosberyCylinder)
#include "webleyfosberycylinder.moc"
