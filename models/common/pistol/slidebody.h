// A pistol's slide, milled from one bar: hollow, with a flat or rounded top. Its section tells how far its sides stand
// out at each height, its outline what is left of them seen from the side.
//
//     SlideBody {
//         section: [0.126,-0.11, 0.126,0.07, 0.06,0.15] // y,z of its left half, from the rails up to the rim of its top
//         outline: [-1.1,-0.11, -1.1,0.15, 0.6,0.15, 0.6,-0.11]
//         port: [-0.34,-0.02, -0.01]                    // cut into its right side from above: x, how deep, x
//         cuts: [-1.0,0.126,0, -1.0,0.126,1, -1.1,0.1,0] // what a cutter took off both sides: three points x,y,z of each plane
//         grooves: [0.4,-0.09, 0.4,0.05, 0.012]         // x,z, x,z and width of each, where fingers draw it back
//     }
#pragma once
#include "engine/shape.h"

class SlideBody : public Shape {
    Q_OBJECT
    Q_PROPERTY(QList<qreal> section MEMBER section REQUIRED)
    Q_PROPERTY(QList<qreal> outline MEMBER outline REQUIRED)
    Q_PROPERTY(QList<qreal> port MEMBER port)
    Q_PROPERTY(QList<qreal> cuts MEMBER cuts)
    Q_PROPERTY(QList<qreal> grooves MEMBER grooves)
    Q_PROPERTY(float depth MEMBER depth) // of the grooves
    Q_PROPERTY(float thickness MEMBER thickness) // of its walls
    Q_PROPERTY(float nose MEMBER nose) // x of its end: in front of that it is solid
    Q_PROPERTY(float round MEMBER round) // the section's corners
    Q_PROPERTY(float corners MEMBER corners) // those of the outline
    Q_PROPERTY(float bevel MEMBER bevel)
protected:
    Triangles build(bool fine) const override;
private:
    QList<qreal> section, outline, port, cuts, grooves;
    float depth = 0.016f, thickness = 0.028f, nose = -100, round = 0.006f, corners = 0.006f, bevel = 0.006f;
};
