#include "recoilbuffer.h"
#include "core/gamecontroller.h"

SCENE_TYPE(RecoilBuffer)

void RecoilBuffer::afterOnUpdate()
{
    const bool isOnCarrier = carrier->isIn() && lower->AttachedPhase == HingedLower::Closed;
    SlidingPart::afterOnUpdate();
    if (isHome()) isOnCarrier ? keepInBounds(pushed, carrierRear) : rest(0);
    UpdateSpring();
}

// In the tube its far end stays at the bottom; in the hand it is squeezed, on the table it stretches.
void RecoilBuffer::UpdateSpring()
{
    const QVector3D squeeze = forward() * 2 * StepTime;
    if (!isOff()) springEnd->keepInBounds(springEnd->track, tubeBottom);
    else if (held) springEnd->springMoveStopOnEnd(squeeze, springEnd->localAngles());
    else springEnd->springMoveStopOnStart(-squeeze, springEnd->localAngles());
}
