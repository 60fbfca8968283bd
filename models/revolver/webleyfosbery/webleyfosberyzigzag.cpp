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
    // Each slice between two angles is a row of pieces, from the front face over the front land, the groove and the rear land.
    Triangles build(bool fine) const override
    {
        constexpr int Legs = 12;
        constexpr float Bevel = 0.004f;
        const float across = 2 * float(M_PI) / Legs * radius, half = width / 2;
        std::vector<float> shares; // of the way across a leg, with two beside each other where a straight one's wall stands
        for (int i = 0, steps = fine ? 5 : 2; i <= steps; ++i) shares.push_back(half / across * i / steps * 0.999f);
        for (int i = 0, steps = fine ? 6 : 2; i <= steps; ++i)
            shares.push_back(half / across * 1.001f + (0.5f - half / across * 1.001f) * i / steps);
        for (size_t i = shares.size() - 1; i-- > 0;) shares.push_back(1 - shares[i]);

        struct Corner { // and the piece from it to the next one
            QVector2D at; // x and radius
            float edge = 0; // as a Vertex has it
            bool isCut = false; // the mill has left it flat from slice to slice; all else is round
        };
        struct Slice {
            float angle;
            std::array<Corner, 12> corners;
        };
        auto slice = [&](int leg, float share) -> Slice {
            const float s = (leg % 2 ? 1 - share : share) * across, slant = rear - front - 2 * straight;
            const float middle = rear - straight - slant * s / across, beside = half * std::hypot(slant, across) / across;
            auto end = [&](float away) { return away < half ? std::sqrt(half * half - away * away) : -1.f; }; // of a straight leg
            const float last = std::max(middle + beside, end(s) < 0 ? 0 : rear - half + end(s));
            const float first = std::min(middle - beside, end(across - s) < 0 ? to : front + half - end(across - s));
            return {(leg + share) * 2 * float(M_PI) / Legs,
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
        };
        Triangles all;
        for (int leg = 0; leg < Legs; ++leg)
            for (size_t i = 0; i + 1 < shares.size(); ++i) {
                const Slice sides[]{slice(leg, shares[i]), slice(leg, shares[i + 1])};
                auto at = [&](int side, int corner) -> QVector3D {
                    const QVector2D on = sides[side].corners[corner].at;
                    return {on.x(), on.y() * std::sin(sides[side].angle), axis + on.y() * std::cos(sides[side].angle)};
                };
                for (int piece = 0; piece + 1 < int(sides[0].corners.size()); ++piece) {
                    const Corner &from = sides[0].corners[piece];
                    const QVector3D flat =
                        QVector3D::crossProduct(at(0, piece + 1) - at(1, piece), at(1, piece + 1) - at(0, piece)).normalized();
                    for (auto [along, over] : {std::pair(0, 0), {0, 1}, {1, 1}, {0, 0}, {1, 1}, {1, 0}}) {
                        const QVector2D way = (sides[over].corners[piece + 1].at - sides[over].corners[piece].at).normalized();
                        const QVector3D round(-way.y(), way.x() * std::sin(sides[over].angle), way.x() * std::cos(sides[over].angle));
                        all.push_back({at(over, piece + along), from.isCut ? flat : round, from.edge});
                    }
                }
            }
        return all;
    }
};

SCENE_TYPE(WebleyfosberyZigzag)
#include "webleyfosberyzigzag.moc"
