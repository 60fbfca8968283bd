#include "cleaningrod.h"
#include <algorithm>

SCENE_TYPE(CleaningRod)

void CleaningRod::afterOnUpdate()
{
    SlidingPart::afterOnUpdate();
    stop->setInCurrentBoundsPercentPosition(AttachedPhase == Loose ? 0 : std::max(0.0f, 1 - out() / 0.7f));
}
