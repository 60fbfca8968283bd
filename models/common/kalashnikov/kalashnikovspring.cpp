#include "kalashnikovspring.h"

SCENE_TYPE(KalashnikovSpring)

void KalashnikovSpring::afterOnUpdate()
{
    SlidingPart::afterOnUpdate();
    constexpr float Pushes = 0.2f, Most = 0.6f; // the last part of a closing cover's way; how far it presses the end in
    if (AttachedPhase == Fitted && cover) rest(!cover->isHome() ? Most * std::max(0.0f, 1 - cover->out() / Pushes) * (cover->AttachedPhase == 1) : cover->held ? underHand : underCover);
    UpdateSpring();
}

void KalashnikovSpring::UpdateSpring()
{
    constexpr float Squeezed = 0.7f; // by the hand that takes it out
    if (AttachedPhase == Loose) rod->setInCurrentBoundsPercentPosition(0);
    else if (AttachedPhase == Tilting) rod->setInCurrentBoundsPercentPosition(out() * Squeezed);
    else if (AttachedPhase == Sliding) rod->setInCurrentBoundsPercentPosition((1 - out()) * Squeezed);
    else rod->keepInBounds({}, pusher);
}
