#include "akcontroller.h"
#include <algorithm>

SCENE_TYPE(akHammer)

constexpr float Closed = 0.03f;      // of the stroke: here the carrier trips the automatic sear
constexpr float TriggerLetsGo = 161; // degrees; a trigger pulled further back holds no hammer,
constexpr float SingleHolds = 167;   // but the single-fire sear on its axis does

void akHammer::afterOnStart()
{
    const DetailController *trigger = ak()->triggerObj, *backSear = ak()->backSearObj;
    auto isSingle = [] { return ak()->selectorObj->phase() == akSelector::Single; };
    sears = {
        // holds at                          while
        {"automatic", AutoCockedAngle,      [] { return ak()->slideObj->getHammeredPercent() >= Closed; }},
        {"trigger",   FrontSearCockedAngle, [=, this] { return trigger->localAngles().y() >= TriggerLetsGo || (isOn(Front) && isOn(Automatic)); }},
        {"single",    BackSearCockedAngle,  [=, this] { return isSingle() && (isOn(Back) ? backSear : trigger)->localAngles().y() <= SingleHolds; }},
    };
}

// The carrier's underside, as the hammer feels it.
float akHammer::pushedBack() const
{
    static const Curve cam{{0.093f, 0}, {0.2f, 27}, {0.27f, 44.5f}, {0.3f, 60}, {0.35f, 78}, {0.4f, 88},
                           {0.45f, 93}, {0.53f, 94}, {0.78f, 94}, {0.84f, 87}, {0.88f, 87}, {1, 93}}; // share of the stroke, degrees
    constexpr float WithoutBolt = 87;
    const akSlide *carrier = ak()->slideObj;
    const float back = carrier->getHammeredPercent();
    if (back >= 0.88f && ak()->boltObj->AttachedPhase == akBolt::Loose)
        return WithoutBolt;
    if (back < 1)
        return cam.at(back);
    if (carrier->AttachedPhase == akSlide::BehindSpring)
        return 93 + 2 * carrier->getNoRecoilAttachedPercent();
    const float turned = carrier->getRotatingAttachedPercent();
    return carrier->AttachedPhase == akSlide::Turning && turned < 0.25f ? 95 - 32 * turned : WithoutBolt;
}

float akHammer::over(float start, float end) const
{
    return angle() < start || angle() > end ? 0 : (angle() - start) / (end - start);
}

void akHammer::setCockSounds(bool canPlay)
{
    for (const QString &sound : {soundOnFrontCock, soundOnBackCock, soundOnAutoCock})
        soundCtrl->setCanPlay(sound, canPlay);
}

void akHammer::afterOnAllAttach()
{
    rest(fromAngle.y(), false);
    setCockSounds(true);
}

void akHammer::afterOnAllDetach()
{
    rest(AutoCockedAngle, true);
    setCockSounds(false);
}

void akHammer::onSear(const Sear &sear)
{
    const auto which = &sear - sears.data();
    if (which == Automatic) sear.holds ? soundCtrl->tryPlaySound(soundOnAutoCock) : soundCtrl->setCanPlay(soundOnAutoCock, true);
    if (which == Back && sear.holds) soundCtrl->tryPlaySound(soundOnBackCock);
    if (which == Back && !sear.holds && isOn(Front)) soundCtrl->tryPlaySound(soundOnFrontCock); // passed on
    if (which != Front) return;
    if (sear.holds) {
        ak()->triggerObj->OnHammerFrontCock();
        if (!isOn(Back)) soundCtrl->tryPlaySound(soundOnFrontCock);
    } else {
        soundCtrl->setCanPlay(soundOnFrontCock, true);
        soundCtrl->setCanPlay(soundOnBackCock, true);
        game->moveDetachingProgress(2);
    }
}

bool akHammer::reachesPin() const { return ak()->boltObj->AttachedPhase == akBolt::InCarrier && angle() < 1; }

void akHammer::onStrike()
{
    akBulletEmmiter *feed = ak()->BulletEmmiterObj;
    if (feed->state == BulletEmmiter::zatvor && !feed->isFired)
        feed->Fire();
}
