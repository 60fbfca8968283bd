#include "panstack.h"
#include "engine/curve.h"
#include <utility>

SCENE_TYPE(PanStack)

// `bend` is the turn from one round to the next.
Pose PanStack::place(float depth, float) const
{
    const QQuaternion turned = QQuaternion::fromEulerAngles(0, 0, bend * depth);
    return {turned.rotatedVector({radius, 0, 0}) + QVector3D(-radius, 0, climb * bend / 360 * depth), turned};
}

void PanStack::onUpdate()
{
    const int taken = std::exchange(m_left, count) - count;
    if (taken != 0 || m_magazine->phase() != 0) m_behind = taken == 1;
    const float arm = led.isEmpty() ? 0 : Curve::of(led).at(carrier->back());
    m_behind = std::max(0.0f, m_behind - std::max(0.0f, arm - std::exchange(m_arm, arm))); // on its way home the arm slides over the next rib
    CartridgeStack::onUpdate();
    if (rotor) rotor->setLocalAngles({0, 0, bend * (p - float(capacity - count))});
}
