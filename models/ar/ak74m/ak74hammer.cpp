#include "ak74mcontroller.h"
#include <algorithm>

SCENE_TYPE(ak74Hammer)
SCENE_TYPE(ak74AutoSear)
SCENE_TYPE(ak74BackSear)
SCENE_TYPE(ak74Slower)

// The carrier's underside, as the hammer feels it. With the bolt home it rests on the firing pin.
float ak74Hammer::pushedBack() const
{
    static const Curve cam{{0.07f, 7.6f}, {0.2f, 42.6f}, {0.26f, 54.8f}, {0.3f, 70.3f}, {0.36f, 85.3f}, {0.46f, 97.2f}, {0.73f, 97.2f}, {0.75f, 96}};
    static const Curve withoutBolt{{0.04f, 0}, {0.07f, 7.6f}};
    if (rifle()->slideObj->AttachedPhase == ak74Slide::Loose)
        return 0;
    const float back = rifle()->slideObj->getHammeredPercent();
    return back < 0.07f && rifle()->boltObj->AttachedPhase == ak74Bolt::Loose ? withoutBolt.at(back) : cam.at(back);
}

// The automatic sear has two steps: the deep one catches, the shallow one lets go.
void ak74Hammer::onCheckState()
{
    const float back = rifle()->slideObj->getHammeredPercent();
    Sear &sear = sears[Automatic];
    if (back < 0.15f && isOnDeepAutoSear()) {
        sear.angle = AutoCockedAngle;
        soundCtrl->PlaySound(soundOnAutoCock2);
    } else if (back >= 0.46f && !isOnDeepAutoSear()) {
        sear.angle = AutoCockedAngle2;
        soundCtrl->PlaySound(soundOnAutoCock);
    }
    Hammer::onCheckState();
}

float ak74Hammer::getHammer2SlowerPercent() const
{
    return std::clamp((angle() - SlowerStartAngle) / (SlowerEndAngle - SlowerStartAngle), 0.0f, 1.0f);
}

float ak74Hammer::fallSpeed() const
{
    const float turned = getHammer2SlowerPercent();
    return ak74()->SlowerObj->isCocked && turned > 0 && turned < 1 ? 2000 * getPercent() : 30000 - 29500 * getPercent();
}

void ak74AutoSear::afterOnUpdate()
{
    const ak74Hammer *hammer = ak74()->hammer();
    const float depth = hammer->isOnDeepAutoSear() ? 1 : 0.55f;
    static const Curve byCarrier{{0.03f, 0}, {0.12f, 0.55f}, {0.29f, 0.55f}, {0.39f, 1}};
    const float back = hammer->getPercent();
    const float byHammer = back <= 0.1f ? 3 * back : hammer->isOn(ak74Hammer::Automatic) ? depth : 0.28f;
    setFromToAnglePercentRotation(1, std::min({byCarrier.at(rifle()->slideObj->getAttachedPercent()), byHammer, depth}));
}

// It turns with the trigger, gives way as the hammer passes, and comes back a moment later.
void ak74BackSear::afterOnUpdate()
{
    if (rifle()->selectorObj->notch != ak74Selector::Single)
        return setLocalAngles(fromAngle);
    const float pulled = rifle()->triggerObj->p_triggered, now = getFromToAnglePercentRotation(1);
    const float target = pulled - std::clamp(0.7f * rifle()->hammerObj->getHammer2BackSearPercent() - (1 - pulled), 0.0f, 1.0f);
    setFromToAnglePercentRotation(1, std::min(target, now + 8 * StepTime));
}

void ak74Slower::afterOnAllAttach()
{
    isCocked = false;
    setLocalAngles(fromAngle);
    HeadObj->setLocalAngles(HeadObj->fromAngle);
}

void ak74Slower::afterOnUpdate()
{
    const float back = ak74()->hammer()->getHammer2SlowerPercent();
    isCocked = isCocked ? back > 0 : back >= 0.5f;
    setFromToAnglePercentRotation(1, isCocked ? (1 - back) * 0.9f : 2 * back);
    if (isCocked) HeadObj->setFromToAnglePercentRotation(1, 1 - back);
    else HeadObj->SpringRotate(90 * StepTime, HeadObj->fromAngle);
    SpringObj->LookToPointRotate(SpringLookToPoint->worldPosition(), HeadObj->up());
}
