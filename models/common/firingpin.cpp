#include "firingpin.h"
#include "core/gamecontroller.h"

SCENE_TYPE(FiringPin)

void FiringPin::afterOnUpdate()
{
    constexpr float Reach = 0.08f; // no hammer that has come off with its housing drives it
    const bool isStruck = (hammerFace->worldPosition() - track->worldPosition()).length() < Reach;
    if (isStruck) keepInBounds({}, hammerFace);
    else springMoveStopOnStart((track->worldPosition() - worldPosition()).normalized() * StepTime * game->timeScale, localAngles());
}
