#include "weaponholder.h"
#include "core/game.h"

SCENE_TYPE(WeaponHolder)

void WeaponHolder::onSceneStart() { connect(game, &Game::recoils, this, &WeaponHolder::recoil); }

void WeaponHolder::recoil(float degrees) { m_to = game->rootDetail->turnedOver ? -degrees : degrees; }

void WeaponHolder::onFrame()
{
    constexpr float Out = 0.033f, Back = 0.1f; // s for most of the way
    constexpr float Nearly = 0.16f; // degrees
    if (m_twist == 0 && m_to == 0) return;
    const float fraction = scene->frameTime / (m_to != 0 ? Out : Back) * game->tempo.ofPhysics;
    m_twist += (m_to - m_twist) * std::min(1.0f, fraction);
    if (std::abs(m_to - m_twist) < Nearly) { // it is there: now back, or at rest
        m_twist = m_to;
        m_to = 0;
    }
    setLocalAngles({0, m_twist, 0});
}
