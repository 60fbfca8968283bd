#include "weaponholder.h"
#include "cameracontroller.h"
#include "gamecontroller.h"

SCENE_TYPE(WeaponHolder)

void WeaponHolder::recoil(float degrees)
{
    m_to = game->rootDetail->flipped ? -degrees : degrees;
    game->cameraController->recoil();
}

// The weapon turns back three times slower than it was twisted.
void WeaponHolder::onFrame()
{
    constexpr float Period = 0.05f, Nearly = 0.16f; // s; degrees
    if (m_twist == 0 && m_to == 0) return;
    const float share = scene->frameTime / Period * game->physicsSpeedScale * (m_to != 0 ? 1.5f : 0.5f);
    m_twist += (m_to - m_twist) * std::min(1.0f, share);
    if (std::abs(m_to - m_twist) < Nearly) m_twist = std::exchange(m_to, 0);
    setLocalAngles({0, m_twist, 0});
}
