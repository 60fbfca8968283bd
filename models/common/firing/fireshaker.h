#pragma once
#include "engine/scene.h"

// The node that holds the weapon. It twists the weapon for a moment when the action cycles.
class FireShaker : public Node {
    Q_OBJECT
public:
    void onSceneStart() override { m_rests = localRotation(); }
    void onFrame() override;
    void shake(float degrees = 1);
private:
    QQuaternion m_rests;
    float m_twist = 0, m_to = 0; // degrees
};
