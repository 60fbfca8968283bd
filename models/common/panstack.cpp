#include "panstack.h"

SCENE_TYPE(PanStack)

// `bend` is the turn from one round to the next.
Pose PanStack::place(float depth, float) const
{
    const QQuaternion turned = QQuaternion::fromEulerAngles(0, 0, bend * depth);
    return {turned.rotatedVector({radius, 0, 0}) + QVector3D(-radius, 0, climb * bend / 360 * depth), turned};
}

void PanStack::onUpdate()
{
    CartridgeStack::onUpdate();
    if (rotor) rotor->setLocalAngles({0, 0, bend * (p - float(capacity - count))});
}
