#include "spp1striker.h"
#include "core/gamecontroller.h"
#include <algorithm>

SCENE_TYPE(Spp1Striker)

void Spp1Striker::onUpdate()
{
    constexpr float Begins = 0.3f, Ends = 0.85f; // of the hammer's way back
    const float share = std::clamp((hammer->pushed() - Begins) / (Ends - Begins), 0.0f, 1.0f);
    if (share == 0) m_turns = true;
    if (m_turns && share == 1) {
        m_turns = false;
        m_barrel = (m_barrel + 1) % 4;
    }
    setLocalAngles({-90 * (float(m_barrel) + (m_turns ? share : 0)), 0, 0});
}

void Spp1Striker::strike()
{
    const Node *exit = chambers->exit(m_barrel), *seat = exit->parentNode();
    BulletFired *bullet = chambers->bullet;
    bullet->barrel->setWorldPosition(seat->worldPosition() * 2 - exit->worldPosition()); // ahead of its case
    if (!clip->isHome()) chambers->fire(m_barrel, bullet);
    else if (clip->fire(m_barrel)) chambers->shoot(bullet);
}
