#include "kalashnikov.h"

constexpr float Closed = 0.03f;      // of the stroke: here the carrier trips the automatic sear
constexpr float TriggerLetsGo = 161; // degrees; a trigger pulled further back holds no hammer,
constexpr float SingleHolds = 167;   // but the single-fire sear on its axis does

void KalashnikovHammer::afterOnStart()
{
    const DetailController *trigger = rifle()->triggerObj, *backSear = rifle()->backSearObj;
    auto isSingle = [] { return rifle()->selectorObj->phase() == KalashnikovSelector::Single; };
    sears = {
        // holds at                          while
        {"automatic", AutoCockedAngle,      [] { return rifle()->slideObj->getHammeredPercent() >= Closed; }},
        {"trigger",   FrontSearCockedAngle, [=, this] { return trigger->localAngles().y() >= TriggerLetsGo || (isOn(Front) && (isOn(Automatic) || isOn(Back))); }},
        {"single",    BackSearCockedAngle,  [=, this] { return isSingle() && (isOn(Back) ? backSear : trigger)->localAngles().y() <= SingleHolds; }},
    };
}

float KalashnikovHammer::over(float start, float end) const
{
    return angle() < start || angle() > end ? 0 : (angle() - start) / (end - start);
}

void KalashnikovHammer::setCockSounds(bool canPlay)
{
    for (const QString &sound : {soundOnFrontCock, soundOnBackCock, soundOnAutoCock})
        soundCtrl->setCanPlay(sound, canPlay);
}

void KalashnikovHammer::afterOnAllAttach()
{
    rest(fromAngle.y(), false);
    setCockSounds(true);
}

void KalashnikovHammer::afterOnAllDetach()
{
    rest(AutoCockedAngle, true);
    setCockSounds(false);
}

void KalashnikovHammer::onSear(const Sear &sear)
{
    const auto which = &sear - sears.data();
    if (which == Automatic) sear.holds ? soundCtrl->tryPlaySound(soundOnAutoCock) : soundCtrl->setCanPlay(soundOnAutoCock, true);
    if (which == Back && sear.holds) soundCtrl->tryPlaySound(soundOnBackCock);
    if (which == Back && !sear.holds && isOn(Front)) soundCtrl->tryPlaySound(soundOnFrontCock); // passed on
    if (which != Front) return;
    if (sear.holds) {
        rifle()->triggerObj->OnHammerFrontCock();
        if (!isOn(Back)) soundCtrl->tryPlaySound(soundOnFrontCock);
    } else {
        soundCtrl->setCanPlay(soundOnFrontCock, true);
        soundCtrl->setCanPlay(soundOnBackCock, true);
        game->moveDetachingProgress(2);
    }
}

bool KalashnikovHammer::reachesPin() const { return rifle()->boltObj->AttachedPhase == KalashnikovBolt::InCarrier && angle() < strikesBelow; }
