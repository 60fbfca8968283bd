#include "cockingslide.h"
#include <algorithm>

SCENE_TYPE(CockingSlide)

void CockingSlide::afterOnUpdate()
{
    if (held && carrier->thrownBack) onTouchUp(); // a shot tears it out of the hand
    const float before = out();
    SlidingPart::afterOnUpdate();
    if (AttachedPhase != 1) return;
    const float length = Bounds(firstWay()).way().length();
    if (held && blocked()) rest(std::min(out(), std::max(before, blockedAt)));
    if (!held && carrier->isIn()) rest(std::max(out(), std::min(before, carrier->travelled() / length)));
}
