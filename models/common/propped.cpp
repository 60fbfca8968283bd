#include "propped.h"
#include <algorithm>

SCENE_TYPE(Propped)

void Propped::afterOnUpdate()
{
    const float step = std::clamp((when() ? by : 0) - m_raised, -0.05f, 0.05f);
    if (step == 0) return;
    m_raised += step;
    game->rootDetail->setLocalPosition(game->rootDetail->localPosition() + QVector3D(0, step, 0));
}
