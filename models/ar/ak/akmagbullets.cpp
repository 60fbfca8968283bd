#include "akcontroller.h"
#include <algorithm>

SCENE_TYPE(akMagBullets)

float akMagBullets::columnPressed() const
{
    static const Curve byBolt{{0.78f, 0.39f}, {0.92f, 0.61f}}; // by the carrier's way
    constexpr float ByCarrier = 0.39f; // alone; its front is past the lips after half of its way
    const akBulletEmmiter *feed = rifle()->BulletEmmiterObj;
    const bool isCovered = feed->state == BulletEmmiter::zatvor || (feed->state == BulletEmmiter::emmited && !feed->canAddBullet);
    if (rifle()->magObj->AttachedPhase != akMagazine::Seated || rifle()->slideObj->AttachedPhase == akSlide::Loose || !isCovered)
        return 0;
    const float back = rifle()->slideObj->getAttachedPercent();
    return rifle()->boltObj->AttachedPhase != akBolt::Loose ? byBolt.at(back) : back < 0.5f ? ByCarrier : 0;
}

float akMagBullets::followerPressed() const
{
    static const Curve byBolt{{0.35f, 0.6f}, {0.4f, 1}, {0.7f, 1}, {0.72f, 0}}, byCarrier{{0.26f, 0.8f}, {0.34f, 0}};
    const akSlide *carrier = rifle()->slideObj;
    if (rifle()->magObj->AttachedPhase != akMagazine::Seated || carrier->AttachedPhase == akSlide::Loose)
        return 0;
    const float back = carrier->getHammeredPercent();
    return std::max(rifle()->boltObj->AttachedPhase != akBolt::Loose ? byBolt.at(back) : 0, byCarrier.at(back));
}
