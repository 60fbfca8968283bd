#include "m4a1controller.h"

SCENE_TYPE(m4a1Hammer)

static bool isLowerClosed() { return m4a1()->lowerObj->AttachedPhase == m4a1Lower::Closed; }

void m4a1Hammer::afterOnStart()
{
    sears = {
        // holds at                      while
        {"trigger's",    CockedFrontAngle, [] { return !m4a1()->triggerObj->isHammerReleased() || !isLowerClosed(); }},
        {"single-fire",  CockedBackAngle,  [] { return isLowerClosed() && m4a1()->selectorObj->notch != m4a1Selector::Auto && !m4a1()->searObj->isHammerReleased(); }},
        {"automatic",    AutoCockedAngle,  [] { return isLowerClosed() && m4a1()->selectorObj->notch == m4a1Selector::Auto && !m4a1()->autoSearObj->isHammerReleased(); }},
    };
}

// The carrier's underside, as the hammer feels it.
float m4a1Hammer::pushedBack() const
{
    static const Curve cam{{0, 202}, {0.05f, 212}, {0.15f, 231}, {0.25f, 246}, {0.35f, 257}, {0.45f, 264}, {0.55f, 267.5f}, {0.75f, 273}}; // share of its way back, degrees
    return cam.at(isLowerClosed() ? 1 - m4a1()->slideObj->getAttachedPercent() : 0);
}

// An open receiver has its hammer cocked, or it would stand in the way.
void m4a1Hammer::onCheckState()
{
    if (!isLowerClosed() && phase() != OnNose) rest(CockedFrontAngle, true);
    Hammer::onCheckState();
}

void m4a1Hammer::onSear(const Sear &sear)
{
    const auto which = &sear - sears.data();
    if (sear.holds) soundCtrl->PlaySound(which == Nose ? soundCockFront : which == Disconnector ? soundCockBack : soundAutoCock);
    else if (which != Nose && isOn(Nose)) soundCtrl->PlaySound(soundCockFront); // passed on
}

bool m4a1Hammer::reachesPin() const { return m4a1()->strikerObj->AttachedPhase == m4a1Striker::InBolt && m4a1()->slideObj->isOnFirePosition(); }

float m4a1Hammer::getHammerToSearPercent() const
{
    const bool isPassing = m4a1()->selectorObj->notch == m4a1Selector::Single && angle() > 269 && angle() < 272 && !isOn(Disconnector);
    return isPassing ? (272 - angle()) / 3 : 1;
}

float m4a1Hammer::getHammerToAutoSearPercent() const
{
    const bool isPassing = m4a1()->selectorObj->notch == m4a1Selector::Auto && angle() > 268 && angle() < 272 && !isOn(Automatic);
    return isPassing ? (272 - angle()) / 4 : 1;
}
