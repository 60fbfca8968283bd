#include "barrel.h"
#include "core/gamecontroller.h"
#include <algorithm>

SCENE_TYPE(Barrel)

void Barrel::onUpdate()
{
    constexpr float Home = 0.17f, Step = 0.12f; // of its way out; in a pass
    constexpr float Flight = 4; // passes until it is past the breech
    ChamberRound *round = chambers->in(chamber);
    if (ejects() && !m_ejects && round && round->out() < Home) m_thrown = round;
    m_ejects = ejects();
    m_out = std::clamp(m_out + (m_ejects ? Step : -Step) * game->timeScale, 0.0f, 1.0f);
    m_inTheWay = m_thrown ? 1 : std::max(0.0f, m_inTheWay - game->timeScale / Flight);
    if (!m_thrown) return;
    if (m_thrown->AttachedPhase != -1) return m_thrown->push(m_thrown->out() + Step * game->timeScale);
    const QVector3D way = Bounds(chambers->exit(chamber)->parentNode(), chambers->exit(chamber)).way().normalized();
    m_thrown->body()->push(way * (m_thrown->isFired ? 4 : 2) * game->forceScale); // a whole one is heavier
    m_thrown = nullptr;
}
