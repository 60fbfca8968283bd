#include "straighthammer.h"
#include <algorithm>

SCENE_TYPE(StraightHammer)

void StraightHammer::afterOnUpdate()
{
    SlidingPart::afterOnUpdate();
    if (AttachedPhase == Fitted) rest(hammer->pushed());
    givesWay = std::max(0.1f, AttachedPhase == Fitted ? hammer->pushed() : 0); // a finger takes it from where it stands
}
