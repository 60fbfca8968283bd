#include "engine/shape.h"
#include <algorithm>
#include <array>
#include <cmath>

// The outside of its cylinder, with the zigzag milled round it in which runs the stud that turns it: two slanting legs for each
// of six chambers, which meet in short straight ones.
class WebleyfosberyZigzag : public Shape {
    Q_OBJECT
    SCENE_REQUIRED(float, axis) // z of the cylinder's
    SCENE_REQUIRED(float, radius)
    SCENE_REQUIRED(float, to) // x of its rear face; the other lies at 0
    SCENE_REQUIRED(float, hole) // radius of its arbor's
    SCENE_REQUIRED(float, front) // x to which the zigzag reaches between two chambers,
    SCENE_REQUIRED(float, rear) // and behind each of them
    SCENE_REQUIRED(float, straight) // length of the legs in which the stud turns back
    SCENE_REQUIRED(float, width) // across a leg
    SCENE_REQUIRED(float, depth)
protected:
    Triangles build(bool fine) const override
    {
        const std::vector<float> shares = sharesOfLeg(fine);
        Triangles all;
        for (int leg = 0; leg < Legs; ++leg)
            for (size_t i = 0; i + 1 < shares.size(); ++i) join(sliceAt(leg, shares[i]), sliceAt(leg, shares[i + 1]), all);
        return all;
    }
private:
    static constexpr int Legs = 12;
    struct Corner { // and the piece from it to the next one
        QVector2D at; // x and radius
        float edge = 0; // as a Vertex has it
        bool isCut = false; // the mill has left it flat from slice to slice; all else is round
    };
    struct Slice { // from the front face over the front land, the groove and the rear land
        float angle;
        std::array<Corner, 12> corners;
        QVector3D turned(QVector2D at) const { return {at.x(), at.y() * std::sin(angle), at.y() * std::cos(angle)}; }
    };
    float across() const { return 2 * float(M_PI) / Legs * radius; } // from a straight leg to the next

    // Where the slices lie on the way across a leg: two beside each other where a straight one's wall stands.
    std::vector<float> sharesOfLeg(bool fine) const
    {
        const float wall = width / 2 / across(), inside = wall * 0.999f, outside = wall * 1.001f;
        std::vector<float> shares;
        const auto add = [&shares](float from, float to, int steps) {
            for (int i = 0; i <= steps; ++i) shares.push_back(from + (to - from) * float(i) / float(steps));
        };
        add(0, inside, fine ? 5 : 2);
        add(outside, 1 - outside, fine ? 12 : 4);
        add(1 - inside, 1, fine ? 5 : 2);
        return shares;
    }

    // The x of the groove's two walls, so far round from the straight leg at its rear.
    std::pair<float, float> wallsAt(float away) const
    {
        const float half = width / 2, slant = rear - front - 2 * straight;
        const float middle = rear - straight - slant * away / across(), beside = half * std::hypot(slant, across()) / across();
        const auto roundEnd = [half](float aside) { return half - std::sqrt(half * half - aside * aside); }; // of a straight leg
        float first = middle - beside, last = middle + beside;
        if (away < half) last = std::max(last, rear - roundEnd(away));
        if (across() - away < half) first = std::min(first, front + roundEnd(across() - away));
        return {first, last};
    }

    Slice sliceAt(int leg, float share) const
    {
        constexpr float Bevel = 0.004f;
        const bool leadsBack = leg % 2;
        const auto [first, last] = wallsAt((leadsBack ? 1 - share : share) * across());
        return {(float(leg) + share) * 2 * float(M_PI) / Legs,
                {Corner{{0, hole}},
                 {{0, radius - Bevel}, 0.5f},
                 {{Bevel, radius}},
                 {{first - Bevel, radius}, 0.5f, true},
                 {{first, radius - Bevel}, -1, true},
                 {{first, radius - depth}, -0.8f}, // the floor
                 {{last, radius - depth}, -1, true},
                 {{last, radius - Bevel}, 0.5f, true},
                 {{last + Bevel, radius}},
                 {{to - Bevel, radius}, 0.5f},
                 {{to, radius - Bevel}},
                 {{to, hole}}}};
    }

    void join(const Slice &one, const Slice &next, Triangles &all) const
    {
        const Slice *sides[]{&one, &next};
        for (size_t piece = 0; piece + 1 < one.corners.size(); ++piece) {
            const auto at = [&](int along, int over) {
                return sides[over]->turned(sides[over]->corners[piece + size_t(along)].at) + QVector3D(0, 0, axis);
            };
            const QVector3D flat = QVector3D::crossProduct(at(1, 0) - at(0, 1), at(1, 1) - at(0, 0)).normalized();
            const auto vertex = [&](int along, int over) -> Vertex {
                const auto &corners = sides[over]->corners;
                const QVector3D round = sides[over]->turned(leftOf((corners[piece + 1].at - corners[piece].at).normalized()));
                return {at(along, over), corners[piece].isCut ? flat : round, corners[piece].edge};
            };
            addQuad(all, vertex(0, 0), vertex(0, 1), vertex(1, 1), vertex(1, 0));
        }
    }
};

SCENE_TYPE(WebleyfosberyZigzag)
#include "webleyfosberyzigzag.moc"
