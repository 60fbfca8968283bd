#include "loosefiringpin.h"
#include "core/gamecontroller.h"

SCENE_TYPE(LooseFiringPin)
SCENE_TYPE(RetainingPin)

void LooseFiringPin::afterOnUpdate()
{
    constexpr float Reach = 0.08f; // units: of the hammer
    SlidingPart::afterOnUpdate();
    if (!isHome()) return;
    const bool isStruck = (hammerFace->worldPosition() - struck->worldPosition()).length() < Reach;
    if (isStruck) keepInBounds(struck, hammerFace);
    else rest(0);
}

void RetainingPin::afterOnUpdate()
{
    if (AttachedPhase == Loose && held) freeMove(toAngle);
    if (AttachedPhase != Seated) return;
    if (firingPin->isHome()) springMoveStopOnStart(-up() * 0.25f * StepTime, fromAngle, attachedBounds);
    else springMove(up() * 0.5f * StepTime, fromAngle, attachedBounds);
}

void RetainingPin::onCheckState()
{
    const bool isPinIn = firingPin->isHome();
    if (AttachedPhase == Seated && !isPinIn && isAtEnd(attachedBounds)) Detach();
    if (AttachedPhase == Loose && isPinIn) {
        AttachPhase(Seated);
        place(attachedBounds->end(), fromAngle);
    }
}
