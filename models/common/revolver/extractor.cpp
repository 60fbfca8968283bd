#include "extractor.h"
#include "core/gamecontroller.h"
#include <algorithm>

SCENE_TYPE(Extractor)

void Extractor::afterOnUpdate()
{
    constexpr float Slips = 0.93f, Caught = 0.13f; // of the barrel's way
    const float open = by.value();
    if (m_isCaught && open > Slips) soundCtrl->PlaySound(soundRelease);
    m_isCaught = m_isCaught ? open <= Slips : open < Caught;
    if (m_isCaught) setInCurrentBoundsPercentPosition(std::clamp((open - Caught) / (Slips - Caught - 0.05f), 0.0f, 1.0f));
    else slide(false, 4 * game->timeScale);
}
