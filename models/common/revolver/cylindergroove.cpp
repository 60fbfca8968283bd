#include "engine/shape.h"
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
    // Drawn as a dark band a hair above the surface, unrolled and laid round it again.
    Triangles build(bool) const override
    {
        constexpr float Above = 0.0015f, Step = 0.02f; // units: short enough to follow the round
        Outline line;
        for (QVector2D point : toOutline(path)) {
            point.setY(point.y() * float(M_PI) / 180 * radius);
            const QVector2D from = line.empty() ? point : line.back();
            const int steps = std::max(1, int(std::ceil((point - from).length() / Step)));
            for (int i = line.empty() ? steps : 1; i <= steps; ++i)
                line.push_back(from + (point - from) * float(i) / float(steps));
        }
        Outline rims[2];
        for (size_t i = 0; i < line.size(); ++i) {
            const QVector2D before = (line[i] - line[i ? i - 1 : 0]).normalized(), after = (line[std::min(i + 1, line.size() - 1)] - line[i]).normalized();
            const QVector2D along = (before + after).normalized(), aside(-along.y(), along.x());
            const float reach = width / 2 / std::max(QVector2D::dotProduct(along, i ? before : after), 0.3f); // further at a corner
            rims[0].push_back(line[i] + aside * reach);
            rims[1].push_back(line[i] - aside * reach);
        }
        Triangles triangles;
        for (int chamber = 0; chamber < chambers; ++chamber) {
            auto vertex = [&](QVector2D at) -> Vertex {
                const float angle = at.y() / radius + 2 * float(M_PI) * float(chamber) / float(chambers);
                const QVector3D outward(0, std::sin(angle), std::cos(angle));
                return {QVector3D(at.x(), 0, axis) + outward * (radius + Above), outward};
            };
            for (size_t i = 0; i + 1 < line.size(); ++i)
                for (const QVector2D corner : {rims[0][i], rims[1][i + 1], rims[1][i], rims[0][i], rims[0][i + 1], rims[1][i + 1]})
                    triangles.push_back(vertex(corner));
        }
        return triangles;
    }
};

SCENE_TYPE(CylinderGroove)
#include "cylindergroove.moc"
