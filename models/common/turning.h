// What turns about an upright hinge, and goes by the angle that the finger sweeps round it: triggers, receivers.
#pragma once
#include "core/gamecontroller.h"

QVector3D heldAt(const DetailController &part, QVector3D touch); // the finger's place on the ground or, where the part is seen edge-on, as high as it is held
void turnWithFinger(DetailController &part, QVector3D from, QVector3D to); // from the lesser angle to the greater
