#include "models/common/slidingpart.h"

// The return spring on its guide rod. Its end sits in a groove at the receiver's rear: pushed forward out of
// it, the end tilts up and the rod comes out of the carrier.
class KalashnikovSpring : public SlidingPart {
    Q_OBJECT
    SCENE_OPTION(SlidingPart*, cover, nullptr) // holds its end
    SCENE_OPTION(float, underCover, 0) // share of its first stretch by which the fitted cover presses its end in,
    SCENE_OPTION(float, underHand, 0.5f) // share of its first stretch by which the hand on the cover does
    SCENE_PART(DetailController*, rod) // its own bounds are the spring's travel
    SCENE_PART(Node*, pusher) // on the carrier
    SCENE_STATES(Loose = -1, Seated, Pressed, Tilting, Sliding)
protected:
    void afterOnUpdate() override
    {
        SlidingPart::afterOnUpdate();
        constexpr float Pushes = 0.2f, Most = 0.6f; // the last part of a closing cover's way; how far it presses the end in
        if (AttachedPhase == Fitted && cover) rest(!cover->isHome() ? Most * std::max(0.0f, 1 - cover->out() / Pushes) * (cover->AttachedPhase == 1) : cover->touchedDown ? underHand : underCover);
        UpdateSpring();
    }
private:
    void UpdateSpring()
    {
        constexpr float Squeezed = 0.7f; // by the hand that takes it out
        if (AttachedPhase == Loose) rod->setInCurrentBoundsPercentPosition(0);
        else if (AttachedPhase == Tilting) rod->setInCurrentBoundsPercentPosition(out() * Squeezed);
        else if (AttachedPhase == Sliding) rod->setInCurrentBoundsPercentPosition((1 - out()) * Squeezed);
        else rod->keepInBounds({}, pusher);
    }
};

SCENE_TYPE(KalashnikovSpring)
#include "kalashnikovspring.moc"
