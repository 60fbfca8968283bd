#include "pps43controller.h"

SCENE_TYPE(pps43Bolt)
SCENE_TYPE(pps43Trigger)
SCENE_TYPE(pps43Safety)

static bool isOpen() { return pps43()->lowerObj->state == pps43Lower::opened; }
static bool isSafe() { return pps43()->safetyObj->state == pps43Safety::onSafety; }

bool pps43Bolt::isReleased() const { return pps43()->triggerObj->isSearUncocked(); }
bool pps43Bolt::isBlocked(int) const { return isSafe(); }

// --- the trigger ---

bool pps43Trigger::isSearUncocked() const { return localAngles().y() < fromAngle.y() - kick || isOpen(); }

QVector3D pps43Trigger::pulledAngle() const { return isSafe() ? BlockedAngle : toAngle; }

// The bolt's edge is as long as the last quarter of its way to the sear.
float pps43Trigger::pressedByHammer() const
{
    const OpenBolt *bolt = pps43()->boltObj;
    if (isOpen()) return 0;
    if (bolt->state == pps43Bolt::attached) return 1.05f * std::max(0.0f, 4 * bolt->fromFront() - 3);
    return bolt->state == pps43Bolt::onSear ? std::min(1.0f, bolt->behindSear() / 0.7f) : 0;
}

void pps43Trigger::afterOnUpdate()
{
    Trigger::afterOnUpdate();
    SearObj->setFromToAnglePercentRotation(1, (fromAngle.y() - localAngles().y()) / kick);
    TriggerTubeObj->keepInBounds({}, TriggerTubePusherPoint);
}
