#include "models/common/moving/slidingpart.h"

// The return spring on its rod, whose end sits in a groove at the receiver's rear. Pushed out of that it tilts up, and the rod comes out.
class KalashnikovSpring : public SlidingPart {
    Q_OBJECT
    SCENE_OPTION(SlidingPart *, cover, nullptr) // the receiver cover, which holds the rod's rear end
    SCENE_OPTION(float, underCover, 0) // share of the first stretch by which the fitted cover presses the rod's end in
    SCENE_OPTION(float, underHand, 0.5f) // the same while a finger holds the cover
    SCENE_NEIGHBOUR(Mover *, rod) // its own way is the travel of the spring
    SCENE_NEIGHBOUR(Node *, pusher) // the point on the carrier that pushes the spring
    SCENE_STATES(Off = -1, Seated, Pressed, Tilting, Sliding)
protected:
    void onMove() override
    {
        SlidingPart::onMove();
        constexpr float Pushes = 0.2f, Most = 0.6f; // shares: of a closing cover's way, on which it presses the end in; how far it does
        const float closing = cover && cover->state() == 1 ? Most * std::max(0.0f, 1 - cover->out() / Pushes) : 0;
        const float closed = cover && cover->held ? underHand : underCover;
        if (isFitted() && cover) setOut(cover->isFitted() ? closed : closing);
        constexpr float Squeezed = 0.7f; // how far the hand that takes the spring out compresses it
        if (m_stage == Off) rod->setShare(0);
        else if (m_stage == Tilting) rod->setShare(out() * Squeezed);
        else if (m_stage == Sliding) rod->setShare((1 - out()) * Squeezed);
        else rod->putOnWay(pusher->worldPosition());
    }
};

SCENE_TYPE(KalashnikovSpring)
#include "kalashnikovspring.moc"
