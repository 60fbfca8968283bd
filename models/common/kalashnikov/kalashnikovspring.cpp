#include "models/common/moving/slidingpart.h"

// The return spring on its rod, whose end sits in a groove at the receiver's rear. Pushed out of that it tilts up, and the rod comes out.
class KalashnikovSpring : public SlidingPart {
    Q_OBJECT
    SCENE_OPTION(SlidingPart *, cover, nullptr) // the receiver cover, which holds the rod's rear end
    SCENE_NEIGHBOUR(Mover *, rod) // its own way is the travel of the spring
    SCENE_NEIGHBOUR(Node *, pusher) // the point on the carrier that pushes the spring
    SCENE_STATES(Off = -1, Seated, Pressed, Tilting, Sliding)
protected:
    void onMove() override
    {
        SlidingPart::onMove();
        if (isFitted() && cover) setOut(pressedByCover());
        constexpr float Squeezed = 0.7f; // how far the hand that takes the spring out compresses it
        if (m_stage == Off) rod->setShare(0);
        else if (m_stage == Tilting) rod->setShare(out() * Squeezed);
        else if (m_stage == Sliding) rod->setShare((1 - out()) * Squeezed);
        else rod->putOnWay(pusher->worldPosition());
    }
private:
    float pressedByCover() const // how far that presses the rod's end in: a share of the first stretch
    {
        constexpr float Fitted = 0.17f, UnderHand = 0.33f, Closing = 0.6f;
        constexpr float Pushes = 0.2f; // share of a closing cover's way on which it does
        if (cover->isFitted()) return cover->held ? UnderHand : Fitted;
        return cover->state() == 1 ? Closing * std::max(0.0f, 1 - cover->out() / Pushes) : 0;
    }
};

SCENE_TYPE(KalashnikovSpring)
#include "kalashnikovspring.moc"
