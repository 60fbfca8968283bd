#include "straighthammer.h"

SCENE_TYPE(StraightHammer)

void StraightHammer::afterOnUpdate()
{
    SlidingPart::afterOnUpdate();
    if (AttachedPhase == Fitted) rest(hammer->pushed());
}
