#include "models/common/slidingpart.h"

// A firing pin that lies loose in bolt and carrier, and the pin that keeps it there.
class LooseFiringPin : public SlidingPart { // hangs on the carrier
    Q_OBJECT
    SCENE_FIELD(Segment*, struck) // at rest .. struck
    SCENE_PART(Node*, hammerFace)
protected:
    void afterOnUpdate() override
    {
        constexpr float Reach = 0.08f; // units: of the hammer
        SlidingPart::afterOnUpdate();
        if (!isHome()) return;
        const bool isStruck = (hammerFace->worldPosition() - struck->worldPosition()).length() < Reach;
        if (isStruck) keepInBounds(struck, hammerFace);
        else rest(0);
    }
};

// It drops out as the firing pin is drawn to the rear, and is back with that. No finger moves it.
class RetainingPin : public DetailDetachable { // its y axis points where it drops out
    Q_OBJECT
    SCENE_PART(SlidingPart*, firingPin)
    SCENE_FIELD(Segment*, attachedBounds) // in .. out
    SCENE_STATES(Loose = -1, Seated)
protected:
    void afterOnAllAttach() override { place(attachedBounds, fromAngle); }
    void onCheckState() override
    {
        const bool isPinIn = firingPin->isHome();
        if (AttachedPhase == Seated && !isPinIn && isAtEnd(attachedBounds)) Detach();
        if (AttachedPhase == Loose && isPinIn) {
            AttachPhase(Seated);
            place(attachedBounds->end(), fromAngle);
        }
    }
    void afterOnUpdate() override
    {
        if (AttachedPhase == Loose && held) freeMove(toAngle);
        if (AttachedPhase != Seated) return;
        if (!firingPin->isHome()) springMove(up() * 0.5f * StepTime, fromAngle, attachedBounds);
        else if (!isAtStart(attachedBounds)) springMove(-up() * 0.25f * StepTime, fromAngle, attachedBounds);
    }
};

SCENE_TYPE(LooseFiringPin)
SCENE_TYPE(RetainingPin)
#include "loosefiringpin.moc"
