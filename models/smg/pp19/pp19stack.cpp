#include "pp19stack.h"
#include <cmath>

SCENE_TYPE(pp19Stack)

Pose pp19Stack::place(float depth, float) const
{
    const float mouth = (middle - radius) / pitch; // rounds that lie one below the other in it
    if (depth < mouth) return {{0, 0, -depth * pitch}, {}};
    const float turned = (depth - mouth) * RoundTurn, angle = turned * float(M_PI) / 180;
    return {{-lead * turned / 360, -radius * std::sin(angle), radius * std::cos(angle) - middle}, {}};
}

void pp19Stack::onUpdate()
{
    CartridgeStack::onUpdate();
    screw->setLocalAngles({-RoundTurn * (float(count) + p), 0, 0});
}
