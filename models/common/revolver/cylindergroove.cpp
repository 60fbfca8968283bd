#include "engine/shape.h"
#include <array>
#include <cmath>

// A groove round a cylinder's outside, the same for each chamber: where its stop catches, or a stud turns it.
//
//     CylinderGroove { axis: -0.15; radius: 0.22; width: 0.034; path: [0.32,0, 0.37,0] }
class CylinderGroove : public Shape {
    Q_OBJECT
    SCENE_FIELD(QList<qreal>, path) // x, degrees from the top, x, degrees ...
    SCENE_FIELD(float, radius) // of the cylinder
    SCENE_OPTION(float, axis, 0)
    SCENE_OPTION(float, width, 0.034f)
    SCENE_VALUE(int, chambers, 6)
public:
    CylinderGroove() { material = "engraved"; }
protected:
    // Drawn a hair above the surface, unrolled and laid round it again: walls that lean in, and between them the dark floor.
    Triangles build(bool) const override
    {
        constexpr float Above = 0.0015f, Step = 0.02f; // units: short enough to follow the round
        constexpr float Floor = 0.55f;                 // its share of the width
        Outline line;
        for (QVector2D point : toOutline(path)) {
            point.setY(point.y() * float(M_PI) / 180 * radius);
            const QVector2D from = line.empty() ? point : line.back();
            const int steps = std::max(1, int(std::ceil((point - from).length() / Step)));
            for (int i = line.empty() ? steps : 1; i <= steps; ++i)
                line.push_back(from + (point - from) * float(i) / float(steps));
        }
        Outline rim; // from the line to its rim
        for (size_t i = 0; i < line.size(); ++i) {
            const QVector2D before = (line[i] - line[i ? i - 1 : 0]).normalized(), after = (line[std::min(i + 1, line.size() - 1)] - line[i]).normalized();
            const QVector2D along = (before + after).normalized(), aside(-along.y(), along.x());
            rim.push_back(aside * width / 2 / std::max(QVector2D::dotProduct(along, i ? before : after), 0.3f)); // further at a corner
        }
        Triangles triangles;
        for (int chamber = 0; chamber < chambers; ++chamber)
            for (const auto &[from, to, lean] : {std::array{1.f, Floor, -1.f}, std::array{Floor, -Floor, 0.f}, std::array{-Floor, -1.f, 1.f}}) {
                auto vertex = [&, lean = lean](size_t i, float share) -> Vertex {
                    const QVector2D at = line[i] + rim[i] * share, aside = rim[i].normalized() * lean;
                    const float angle = at.y() / radius + 2 * float(M_PI) * float(chamber) / float(chambers);
                    const QVector3D outward(0, std::sin(angle), std::cos(angle)), round(0, std::cos(angle), -std::sin(angle));
                    const QVector3D normal = outward + QVector3D(aside.x(), 0, 0) + round * aside.y();
                    return {QVector3D(at.x(), 0, axis) + outward * (radius + Above), normal.normalized(), lean == 0 ? -0.5f : 0};
                };
                for (size_t i = 0; i + 1 < line.size(); ++i)
                    triangles.insert(triangles.end(), {vertex(i, from), vertex(i + 1, to), vertex(i, to), vertex(i, from), vertex(i + 1, from), vertex(i + 1, to)});
            }
        return triangles;
    }
};

SCENE_TYPE(CylinderGroove)
#include "cylindergroove.moc"
