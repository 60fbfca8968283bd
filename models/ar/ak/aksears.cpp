#include "akcontroller.h"
#include <algorithm>

SCENE_TYPE(akAutoSear)
SCENE_TYPE(akBackSear)
SCENE_TYPE(akStriker)

void akAutoSear::afterOnUpdate()
{
    static const Curve byCarrier{{0.02f, 0}, {0.12f, 0.5f}, {0.31f, 0.5f}, {0.41f, 1}};
    const float back = rifle()->hammerObj->getPercent();
    const float byHammer = back <= 0.1f ? 3 * back : rifle()->hammerObj->isOn(akHammer::Automatic) ? 1 : 0.28f;
    setFromToAnglePercentRotation(1, std::min(byCarrier.at(rifle()->slideObj->getAttachedPercent()), byHammer));
}

// It sits on the trigger's axis and turns with it, but gives way as the hammer passes.
void akBackSear::afterOnUpdate()
{
    const KalashnikovHammer *hammer = rifle()->hammerObj;
    const float pulled = rifle()->triggerObj->p_triggered;
    float givesWay = 0;
    if (!hammer->isOn(akHammer::Back) && rifle()->triggerObj->localAngles().y() <= 167)
        givesWay = std::clamp(0.5f * hammer->getHammer2BackSearPercent() - (pulled > 0.6f ? 1 - pulled : 0), 0.0f, 1.0f);
    setFromToAnglePercentRotation(1, rifle()->selectorObj->notch == akSelector::Single ? pulled - givesWay : 0);
}

void akStriker::afterOnUpdate()
{
    constexpr float Reach = 0.05f;
    const Node *face = hammer2strikerPusher;
    const bool isStruck = (face->worldPosition() - travel->worldPosition()).length() < Reach;
    setWorldPosition((isStruck ? face : travel)->worldPosition());
    keepInBounds(travel);
}
