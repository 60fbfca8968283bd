#include "firingpin.h"
#include "core/gamecontroller.h"

SCENE_TYPE(FiringPin)

void FiringPin::afterOnUpdate()
{
    constexpr float Reach = 0.08f; // no hammer that has come off with its housing drives it
    const bool isStruck = (FiringPinPusherPoint->worldPosition() - moveBoundsObj->worldPosition()).length() < Reach;
    if (isStruck) keepInBounds({}, FiringPinPusherPoint);
    else springMoveStopOnStart((moveBoundsObj->worldPosition() - worldPosition()).normalized() * StepTime * game->TimeScale, localAngles());
}
