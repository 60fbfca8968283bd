#include "ratereducer.h"
#include <algorithm>

SCENE_TYPE(RateReducer)

void RateReducer::afterOnAllAttach()
{
    state = Free;
    setLocalAngles(fromAngle);
    head->setLocalAngles(head->fromAngle);
}

void RateReducer::afterOnUpdate()
{
    const float back = std::clamp((hammer->pushed() - meetsFrom) / (meetsTo - meetsFrom), 0.0f, 1.0f);
    state = back == 0 || (state == Free && back < 0.5f) ? Free : back < 1 ? PressedBack : Over;
    setFromToAnglePercentRotation(1, state == Free ? 2 * back : (1 - back) * 0.9f);
    if (state != Free) head->setFromToAnglePercentRotation(1, 1 - back);
    else head->SpringRotate(90 * StepTime, head->fromAngle);
    spring->LookToPointRotate(springLooksTo->worldPosition(), head->up());
}
