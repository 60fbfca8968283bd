#include "engine/shape.h"
#include <array>
#include <cmath>

// A groove in a cylinder's outside, the same for each chamber: where its stop catches, or a stud turns it.
//
//     CylinderGroove { axis: -0.15; radius: 0.22; width: 0.034; lead: 0.05; path: [0.32,0, 0.37,0] }
class CylinderGroove : public Shape {
    Q_OBJECT
    SCENE_FIELD(QList<qreal>, path) // x, degrees from the top, x, degrees ...
    SCENE_FIELD(float, radius) // of the cylinder
    SCENE_OPTION(float, axis, 0)
    SCENE_OPTION(float, width, 0.034f)
    SCENE_OPTION(float, lead, 0) // length of the shallow way on which the stop slides into it; below 0 from the other side
    SCENE_OPTION(bool, runsOn, false) // at both ends, into others: no walls there
    SCENE_VALUE(int, chambers, 6)
public:
    CylinderGroove() { material = "blued"; }
protected:
    // Drawn a hair above the surface, unrolled and laid round it again: walls that lean in, and between them the dark floor.
    Triangles build(bool) const override
    {
        constexpr float Above = 0.0015f, Step = 0.02f; // units: short enough to follow the round
        constexpr float Floor = 0.74f, Shade = -0.6f;  // its share of the width, and how little light gets there
        const float wall = width * (1 - Floor) / 2;
        Outline line;
        for (QVector2D point : toOutline(path)) {
            point.setY(point.y() * float(M_PI) / 180 * radius);
            const QVector2D from = line.empty() ? point : line.back();
            const int steps = std::max(1, int(std::ceil((point - from).length() / Step)));
            for (int i = line.empty() ? steps : 1; i <= steps; ++i)
                line.push_back(from + (point - from) * float(i) / float(steps));
        }
        if (!runsOn) { // the walls at its ends are as thick as the others
            line.insert(line.begin() + 1, line[0] + (line[1] - line[0]).normalized() * wall);
            line.insert(line.end() - 1, line.back() + (line[line.size() - 2] - line.back()).normalized() * wall);
        }
        Outline rim; // from the line to its rim
        for (size_t i = 0; i < line.size(); ++i) {
            const QVector2D before = (line[i] - line[i ? i - 1 : 0]).normalized(), after = (line[std::min(i + 1, line.size() - 1)] - line[i]).normalized();
            const QVector2D along = (before + after).normalized(), aside(-along.y(), along.x());
            rim.push_back(aside * width / 2 / std::max(QVector2D::dotProduct(along, i ? before : after), 0.3f)); // further at a corner
        }
        Triangles triangles;
        for (int chamber = 0; chamber < chambers; ++chamber) {
            auto vertex = [&](QVector2D at, QVector2D leans, float edge) -> Vertex {
                const float angle = at.y() / radius + 2 * float(M_PI) * float(chamber) / float(chambers);
                const QVector3D outward(0, std::sin(angle), std::cos(angle)), round(0, std::cos(angle), -std::sin(angle));
                return {QVector3D(at.x(), 0, axis) + outward * (radius + Above), (outward + QVector3D(leans.x(), 0, 0) + round * leans.y()).normalized(), edge};
            };
            auto quad = [&](const std::array<QVector2D, 4> &at, const std::array<QVector2D, 4> &leans, float edge) {
                for (const int corner : {0, 2, 1, 0, 3, 2})
                    triangles.push_back(vertex(at[corner], leans[corner], edge));
            };
            for (const auto &[from, to, lean] : {std::array{1.f, Floor, -1.f}, std::array{Floor, -Floor, 0.f}, std::array{-Floor, -1.f, 1.f}})
                for (size_t i = 0; i + 1 < line.size(); ++i) {
                    const bool isEnd = !runsOn && (i == 0 || i + 2 == line.size());
                    const QVector2D leans = 0.6f * (isEnd ? (line[i ? i : 1] - line[i ? i + 1 : 0]).normalized() : rim[i].normalized() * lean);
                    quad({line[i] + rim[i] * from, line[i] + rim[i] * to, line[i + 1] + rim[i + 1] * to, line[i + 1] + rim[i + 1] * from},
                         {leans, leans, leans, leans}, lean == 0 && !isEnd ? Shade : 0);
                }
            if (lead != 0) { // it runs out into the surface
                const QVector2D way(0, lead), side = rim[0] * (lead * rim[0].y() > 0 ? 1 : -1), near = line[0] + side, far = line.back() + side;
                const QVector2D deep(0, lead > 0 ? -0.2f : 0.2f), out;
                if (lead > 0) quad({near + way, near, far, far + way}, {out, deep, deep, out}, 0);
                else quad({near, near + way, far + way, far}, {deep, out, out, deep}, 0);
            }
        }
        return triangles;
    }
};

SCENE_TYPE(CylinderGroove)
#include "cylindergroove.moc"
