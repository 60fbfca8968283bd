// A groove round a cylinder's outside, the same for each chamber: where its stop catches, or a stud turns it.
//
//     CylinderGroove { axis: -0.15; radius: 0.22; width: 0.034; path: [0.32,0, 0.37,0] }
#pragma once
#include "engine/shape.h"

class CylinderGroove : public Shape {
    Q_OBJECT
    Q_PROPERTY(QList<qreal> path MEMBER path REQUIRED) // x, degrees from the top, x, degrees ...
    Q_PROPERTY(float radius MEMBER radius REQUIRED) // of the cylinder
    Q_PROPERTY(float axis MEMBER axis)
    Q_PROPERTY(float width MEMBER width)
    Q_PROPERTY(int chambers MEMBER chambers)
public:
    CylinderGroove() { material = "engraved"; }
protected:
    Triangles build(bool fine) const override;
private:
    QList<qreal> path;
    float radius = 0, axis = 0, width = 0.034f;
    int chambers = 6;
};
