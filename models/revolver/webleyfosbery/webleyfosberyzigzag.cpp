#include "engine/shape.h"
#include <cmath>

// The zigzag milled round a cylinder, in which runs the stud that turns it: two slanting legs for each of six chambers, which
// meet in short straight ones.
class webleyfosberyZigzag : public Shape {
    Q_OBJECT
    SCENE_FIELD(float, axis) // z of the cylinder's
    SCENE_FIELD(float, radius)
    SCENE_FIELD(float, front) // x to which it reaches between two chambers,
    SCENE_FIELD(float, rear) // and behind each of them
    SCENE_FIELD(float, straight) // length of the legs in which the stud turns back
    SCENE_FIELD(float, width) // across a leg
protected:
    // Cut into a flat side, and that bent round the cylinder.
    Triangles build(bool fine) const override
    {
        constexpr int Legs = 12;
        const float across = 2 * float(M_PI) / Legs * radius;
        Triangles all;
        for (int i = 0; i < Legs; ++i) {
            const float from = across * i, to = from + across;
            Pressed leg;
            leg.line = {rear, from, rear - straight, from, front + straight, to, front, to};
            if (i % 2) std::swap(leg.line[1], leg.line[7]), std::swap(leg.line[3], leg.line[5]);
            leg.width = width;
            leg.soft = 0.005f;
            leg.round = 0;
            leg.out = -0.011f;
            const Triangles cut = leg.drawing(fine);
            all.insert(all.end(), cut.begin(), cut.end());
        }
        for (Vertex &v : all) {
            const QQuaternion turned = QQuaternion::fromEulerAngles(90 + v.position.z() / radius * 180 / float(M_PI), 0, 0); // from the top
            const float out = radius + (v.normal.y() > 0.99f ? 0.0015f : 0.001f); // where two legs meet, there is floor and no wall
            v.position = turned.rotatedVector({v.position.x(), out, 0}) + QVector3D(0, 0, axis);
            v.normal = turned.rotatedVector(v.normal);
            v.edge *= 1.2f; // less light gets there
        }
        return all;
    }
};

SCENE_TYPE(webleyfosberyZigzag)
#include "webleyfosberyzigzag.moc"
