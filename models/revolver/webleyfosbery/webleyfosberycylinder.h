// A cylinder with a zigzag milled round it, two slanting legs for each chamber, which meet in short straight ones: in it
// runs the stud that turns it.
#pragma once
#include "engine/shape.h"
#include <array>
#include <vector>

class webleyfosberyCylinder : public Shape {
    Q_OBJECT
    Q_PROPERTY(float to MEMBER to REQUIRED)       // x of its rear; its front lies at x 0
    Q_PROPERTY(float axis MEMBER axis REQUIRED)   // z of it
    Q_PROPERTY(float radius MEMBER radius REQUIRED)
    Q_PROPERTY(float hole MEMBER hole REQUIRED)   // radius of its arbor's
    Q_PROPERTY(float front MEMBER front REQUIRED) // x to which the zigzag reaches between two chambers,
    Q_PROPERTY(float rear MEMBER rear REQUIRED)   // and behind each of them
    Q_PROPERTY(float straight MEMBER straight REQUIRED) // length of the legs in which it turns back
    Q_PROPERTY(float depth MEMBER depth REQUIRED)
    Q_PROPERTY(float width MEMBER width REQUIRED) // across a leg
protected:
    Triangles build(bool fine) const override;
private:
    struct Point { float x, radius; };
    float cutTo(float legs, float end, float cutter) const;
    std::vector<float> columns(bool fine) const;
    std::array<Point, 12> side(float legs) const;
    float to = 0, axis = 0, radius = 0, hole = 0, front = 0, rear = 0, straight = 0, depth = 0, width = 0;
};
