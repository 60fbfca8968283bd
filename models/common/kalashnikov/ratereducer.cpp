#include "ratereducer.h"
#include <algorithm>

SCENE_TYPE(RateReducer)

void RateReducer::afterOnAllAttach()
{
    state = Free;
    setLocalAngles(fromAngle);
    HeadObj->setLocalAngles(HeadObj->fromAngle);
}

void RateReducer::afterOnUpdate()
{
    const float back = std::clamp((hammer->pushed() - from) / (to - from), 0.0f, 1.0f);
    state = back == 0 || (state == Free && back < 0.5f) ? Free : back < 1 ? PressedBack : Over;
    setFromToAnglePercentRotation(1, state == Free ? 2 * back : (1 - back) * 0.9f);
    if (state != Free) HeadObj->setFromToAnglePercentRotation(1, 1 - back);
    else HeadObj->SpringRotate(90 * StepTime, HeadObj->fromAngle);
    SpringObj->LookToPointRotate(SpringLookToPoint->worldPosition(), HeadObj->up());
}
