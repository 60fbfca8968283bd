#include "akcontroller.h"

SCENE_TYPE(akSelector)
SCENE_TYPE(akTrigger)

// A carrier that is back pushes it off safe, and keeps it from single.
bool akSelector::canReach(int to) const
{
    const int carrier = ak()->slideObj->AttachedPhase;
    const bool isBack = carrier >= akSlide::Rear && carrier <= akSlide::Turning;
    return !isBack || to == Auto || (to == notch && to != Safe);
}

void akSelector::onClick()
{
    if (notch == Safe) game->moveAttachingProgress(4);
}

QVector3D akTrigger::pulledAngle() const { return ak()->selectorObj->notch == akSelector::Safe ? safetyAngle : toAngle; }
float akTrigger::pressedByHammer() const { return ak()->hammerObj->getHammer2FrontSearPercent(); }
