#include "win1873lever.h"
#include <algorithm>

SCENE_TYPE(win1873Lever)

void win1873Lever::afterOnUpdate()
{
    m_row[0]->letGo = sprung() ? Stretch::Nearer : Stretch::Stays;
    SlidingPart::afterOnUpdate();
    if (!isHome()) return;
    constexpr float Ajar = 0.02f, Opens = 0.3f * StepTime, Shuts = 1.5f * StepTime; // shares of its way; before a quick finger has drawn the trigger
    rest(std::clamp(squeezed() ? 0 : Ajar, out() - Shuts, out() + Opens));
}
