/*
 * Eases one twist angle toward a target, and turns the node by it from rest.
 */
#include "fireshaker.h"
#include "core/cameracontroller.h"
#include "core/gamecontroller.h"

SCENE_TYPE(FireShaker)

void FireShaker::shake(float degrees)
{
    m_to = scene->find<RootDetail>()->flipped ? -degrees : degrees;
    scene->find<CameraController>()->shake();
}

// The weapon turns back three times slower than it was twisted.
void FireShaker::onFrame()
{
    constexpr float Period = 0.05f, Nearly = 0.16f; // s; degrees
    if (m_twist == 0 && m_to == 0) return;
    const float share = scene->frameTime / Period * scene->find<GameController>()->forceScale * (m_to != 0 ? 1.5f : 0.5f);
    m_twist += (m_to - m_twist) * std::min(1.0f, share);
    // Near the twisted angle the target drops to 0, which starts the return; near rest the twist
    // becomes exactly 0, which ends it.
    if (std::abs(m_to - m_twist) < Nearly) (m_to != 0 ? m_to : m_twist) = 0;
    setLocalRotation(m_rests * QQuaternion::fromAxisAndAngle(0, 1, 0, m_twist));
}
