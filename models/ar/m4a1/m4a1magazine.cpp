#include "m4a1controller.h"

SCENE_TYPE(m4a1MagBullets)
SCENE_TYPE(m4a1Magazine)
SCENE_TYPE(m4a1MagLock)

// --- the rounds ---

// Without a bolt the carrier covers the magazine for a part of its way.
bool m4a1MagBullets::isUnderCarrier(float from) const
{
    const m4a1Slide *carrier = m4a1()->slideObj;
    return m4a1()->magazineObj->state == m4a1Magazine::attached && m4a1()->lowerObj->AttachedPhase == m4a1Lower::Closed
        && carrier->AttachedPhase != m4a1Slide::Loose
        && (m4a1()->boltObj->AttachedPhase != m4a1Bolt::Loose || carrier->getAttachedPercent() > from);
}

float m4a1MagBullets::columnPressed() const
{
    constexpr float P_ON_BOLT = 0.77f; // rounds
    const m4a1BulletEmmiter *feed = m4a1()->BulletEmmiterObj;
    const bool isCovered = feed->state == BulletEmmiter::zatvor || (feed->state == BulletEmmiter::emmited && !feed->canAddBullet);
    return isCovered && isUnderCarrier(0.5f) ? P_ON_BOLT : 0;
}

float m4a1MagBullets::followerPressed() const
{
    constexpr float ByBolt = 1.2f; // rounds; raised all the way it has lifted the bolt catch
    return isUnderCarrier(0.35f) ? ByBolt * (1 - m4a1()->slideStopObj->getPushedPercent()) : 0;
}

// --- the magazine ---

void m4a1Magazine::afterOnUpdate()
{
    toAngle = m4a1()->lowerObj->levelled(360); // carried, it stays upright however far the lower receiver is open
    SlidingMagazine::afterOnUpdate();
}
