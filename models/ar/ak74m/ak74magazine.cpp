#include "ak74mcontroller.h"
#include <algorithm>

SCENE_TYPE(ak74MagBullets)

float ak74MagBullets::columnPressed() const
{
    static const Curve byBolt{{0.5f, 1}, {0.75f, 0.7f}, {0.76f, 0}}, byCarrier{{0.15f, 1}, {0.55f, 0.8f}, {0.76f, 0}}; // by how far they are back
    const ak74Magazine *magazine = rifle()->magObj;
    const ak74Slide *carrier = rifle()->slideObj;
    const BulletEmmiter *feed = rifle()->BulletEmmiterObj;
    if (magazine->AttachedPhase == ak74Magazine::Rocking && carrier->AttachedPhase == ak74Slide::Front)
        return 1 - magazine->getFromToAnglePercentRotation(1);
    const bool isCovered = feed->state == BulletEmmiter::zatvor || (feed->state == BulletEmmiter::emmited && !rifle()->BulletEmmiterObj->canAddBullet);
    if (magazine->AttachedPhase != ak74Magazine::Seated || carrier->AttachedPhase == ak74Slide::Loose || !isCovered)
        return 0;
    return rifle()->boltObj->AttachedPhase == ak74Bolt::Loose ? byCarrier.at(carrier->getAttachedPercent()) : byBolt.at(carrier->getHammeredPercent());
}

float ak74MagBullets::followerPressed() const
{
    static const Curve byBolt{{0, 1}, {0.32f, 0}, {0.5f, 1}, {0.72f, 0}}, byCarrier{{0.18f, 1}, {0.58f, 0}};
    const ak74Slide *carrier = rifle()->slideObj;
    if (rifle()->magObj->AttachedPhase != ak74Magazine::Seated || carrier->AttachedPhase == ak74Slide::Loose)
        return 0;
    return rifle()->boltObj->AttachedPhase == ak74Bolt::Loose ? byCarrier.at(carrier->getAttachedPercent()) : byBolt.at(carrier->getHammeredPercent());
}
