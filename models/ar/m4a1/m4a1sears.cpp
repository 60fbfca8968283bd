#include "m4a1controller.h"
#include <algorithm>

SCENE_TYPE(m4a1Trigger)
SCENE_TYPE(m4a1Sear)
SCENE_TYPE(m4a1AutoSear)

QVector3D m4a1Trigger::pulledAngle() const { return m4a1()->selectorObj->notch == m4a1Selector::Safe ? onSafetyAngle : toAngle; }
float m4a1Trigger::pressedByHammer() const { return m4a1()->hammerObj->phase() == m4a1Hammer::Fallen; }

void m4a1Sear::afterOnUpdate()
{
    const bool isAuto = m4a1()->selectorObj->notch == m4a1Selector::Auto; // its cam holds it down
    setFromToAnglePercentRotation(1, isAuto ? 0 : std::min(m4a1()->triggerObj->p_triggered, m4a1()->hammerObj->getHammerToSearPercent()));
}

bool m4a1AutoSear::isHammerReleased() const { return localAngles().y() < fromAngle.y() + 4 && m4a1()->slideObj->isOnFirePosition(); }

void m4a1AutoSear::afterOnUpdate()
{
    const bool isAuto = m4a1()->selectorObj->notch == m4a1Selector::Auto;
    if (isAuto && m4a1()->lowerObj->AttachedPhase == m4a1Lower::Closed)
        setFromToAnglePercentRotation(1, std::min({1.0f, 2 * m4a1()->slideObj->getBoltLockedPercent(), m4a1()->hammerObj->getHammerToAutoSearPercent()}));
    else
        SpringRotate(90 * StepTime, isAuto ? toAngle : fromAngle);
}
