// The outside of a revolver's cylinder: flutes that come from its front and end round, between chambers that it leaves to
// others to draw. One flute lies half a step from the top.
//
//     FlutedCylinder { axis: -0.15; from: 0; to: 0.41; radius: 0.22; depth: 0.04; fluteEnd: 0.27 }
#pragma once
#include "engine/shape.h"

class FlutedCylinder : public Shape {
    Q_OBJECT
    Q_PROPERTY(float from MEMBER from REQUIRED) // x of its front
    Q_PROPERTY(float to MEMBER to REQUIRED)
    Q_PROPERTY(float axis MEMBER axis) // z of it
    Q_PROPERTY(float radius MEMBER radius REQUIRED)
    Q_PROPERTY(float hole MEMBER hole) // radius of its arbor's
    Q_PROPERTY(int flutes MEMBER flutes)
    Q_PROPERTY(float depth MEMBER depth) // of the flutes; 0 for none
    Q_PROPERTY(float share MEMBER share) // of the way from flute to flute that one takes
    Q_PROPERTY(float fluteEnd MEMBER fluteEnd REQUIRED) // x where they run out
    Q_PROPERTY(float bevel MEMBER bevel) // of both rims
protected:
    std::vector<QVector3D> outermost() override;
    Triangles build(bool fine) const override;
private:
    float cut(float x, float across) const;
    float halfFlute(float x) const;
    float from = 0, to = 0, axis = 0, radius = 0, hole = 0.05f, depth = 0.04f, share = 0.62f, fluteEnd = 0, bevel = 0.012f;
    int flutes = 6;
};
