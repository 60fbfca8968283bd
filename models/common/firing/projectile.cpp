#include "projectile.h"
#include "core/game.h"
#include "muzzledevice.h"

SCENE_TYPE(MuzzleDevice)
SCENE_TYPE(Projectile)

void Projectile::begin()
{
    fireCount = 0;
    visible = m_leaves = false; // a bullet that is still flying belongs to the last game,
    m_firedAt = -INFINITY; // and so does a burst
    m_onLeave = {};
    flash->hangOnBarrel(barrelWay);
}

void Projectile::fire(float speed, const std::function<void()> &onLeave)
{
    hangOn(barrelWay);
    setLocalPosition({});
    setLocalAngles(homeAngles);
    m_speed = speed;
    m_onLeave = onLeave;
    visible = true;
    m_hasFlashed = false;
    ++fireCount;
    game->addShot();
    flash->kind = MuzzleDevice::flash(*scene);
    flash->fireChamber();
    measureRateOfFire();
    game->trace(QString("  shot %1%2").arg(fireCount).arg(m_shotsInBurst > 1 ? QString(", %1 a minute").arg(int(averageRateOfFire)) : ""));
}

void Projectile::onMove()
{
    m_leaves = false;
    if (!flies()) return;
    // in units for each m/s: two fifths of its real speed. In slow motion it is slowed more than the parts, or it could not be seen
    static constexpr float shown[] = {2, 0.042f, 0.014f};
    const float step = Game::PassTime * m_speed * shown[game->tempo.slowMotionLevel];
    if (hasLeftBarrel()) setWorldPosition(worldPosition() + m_ahead * std::min(step, 1.0f));
    else runThroughBarrel(step);
    const bool isSeenInSilencer = game->tempo.slowMotionLevel > 0 && flash->burnsAhead(worldPosition(), m_ahead);
    if (hasLeftBarrel() && !m_hasFlashed && !isSeenInSilencer) {
        m_hasFlashed = true;
        flash->fire();
    }
    if (flown() > 100) {
        visible = false;
        if (impact) impact->fire();
    }
}

void Projectile::runThroughBarrel(float step)
{
    m_ahead = (barrelWay->end->worldPosition() - barrelWay->worldPosition()).normalized();
    putOnWay(worldPosition() + m_ahead * step, barrelWay);
    m_leaves = isAt(barrelWay->end);
    if (!leaves) return;
    hangOn(scene->root);
    if (m_onLeave) m_onLeave();
}

// The mean rate of a burst, from the times between its shots. A pause of 2 s begins a new burst, and so does a change of slow motion.
void Projectile::measureRateOfFire()
{
    const float now = game->time() - early, gap = now - std::exchange(m_firedAt, now);
    const int slowMotion = game->tempo.slowMotionLevel;
    const bool isNewBurst = std::exchange(m_slowMotionBefore, slowMotion) != slowMotion || gap > 2;
    m_shotsInBurst = isNewBurst ? 1 : m_shotsInBurst + 1;
    if (m_shotsInBurst == 1) return;
    averageRateOfFire += (60 / gap - averageRateOfFire) / float(m_shotsInBurst - 1);
    game->firesAt(int(averageRateOfFire));
}
