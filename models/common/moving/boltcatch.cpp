#include "models/common/feeding/feed.h"

// Holds the carrier open: one of its stops asks whether this catch is up. An empty magazine's follower or a finger raises it, and the
// carrier that rests on it keeps it up. A finger that presses it, or draws the carrier back, releases the carrier.
class BoltCatch : public DetailFixed { // it turns: homeAngles is down, endAngles up. With a way of its own it slides from down to up
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, carrier)
    SCENE_NEIGHBOUR(Feed *, feed)
    SCENE_WHEN(liftedWhen, false) // raises the catch; default: the follower of the feed's empty magazine does
    SCENE_OPTION(float, underCarrier, 0.3f) // how far the catch can rise while the carrier is above it, as a fraction of its way
    SCENE_WHEN(coveredWhen, true) // a carrier in its place can be above the catch: not while the receivers stand apart
    SCENE_OPTION(bool, drawnByCarrier, false) // a finger that holds the carrier back also raises the catch, when it moves up
    SCENE_OPTION(bool, staysUp, false) // raised by a finger under a carrier that is held back, it waits there for that
    // a finger on it has moved down, and has not just let the carrier go by that
    SCENE_TELLS(bool, heldDown, isDrawnDown() && m_task != LetsGo)
public:
    SCENE_STATES(Down, Up)
    int state() const override { return m_raised > 0.4f ? Up : Down; }
    void onTaken() override // a touch presses a button, a click or a movement down a lever
    {
        if (isPushButton()) press();
    }
    void onClick() override
    {
        if (!isPushButton()) press();
    }

protected:
    void resetInPlace() override
    {
        setFraction(m_raised = 0);
        m_state = Down;
        m_task = None;
    }
    void onMove() override
    {
        if (isDrawnDown()) press();
        const bool canBeDrawnUp = drawnByCarrier && isCarrierBehind() && !isLocked();
        m_drawnUp = canBeDrawnUp ? m_drawnUp + carrier->finger.drawnOnWeapon().z() : 0;
        const bool hasLetGo = m_raised == 0 && !held && !isCarrierLeaving();
        if (m_task == LetsGo && !hasLetGo) return move(false);
        const bool rises = held ? !isDrawnDown() : isKeptUp();
        const bool isRaisedByFinger = rises && (held || m_task == Waits);
        m_task = staysUp && isRaisedByFinger && isCarrierBehind() ? Waits : None;
        move(rises);
    }
private:
    void press() // if the carrier rests on it, it goes all the way down, and stays there until that has got past
    {
        if (carrier->caught) m_task = LetsGo;
    }
    bool isDrawnDown() const { return finger.offset().z() < -0.01f; } // units: a trembling finger does not press it
    bool isCarrierBehind() const { return carrier->state() == Carrier::FarBack && !carrier->caught; }
    // The carrier is still moving off the catch: that takes it some passes in slow motion, and when a hand moves it that has no spring.
    bool isCarrierLeaving() const { return isCarrierBehind() && !(carrier->held && carrier->sprungWhen()); }
    bool isKeptUp() const
    {
        constexpr float Way = 0.03f; // units
        const bool isUnderCarrier = carrier->caught && state() == Up;
        const bool isLifted = liftedWhen.isGiven() ? liftedWhen() : feed->ranDry();
        return isLifted || isUnderCarrier || m_task == Waits || m_drawnUp > Way;
    }
    void move(bool up)
    {
        constexpr float Step = 0.5f; // fraction of its way in a pass; also in slow motion: it must be up before the carrier comes back
        const bool isCovered = coveredWhen() && carrier->isFitted() && carrier->state() != Carrier::FarBack;
        setFraction(m_raised = std::clamp(m_raised + (up ? Step : -Step), 0.0f, isCovered ? underCarrier : 1));
        if (state() != m_state) enter(state(), "latchLight");
    }
    enum Task {
        None, // it is up while something keeps it up
        Waits, // raised by a finger, it stays up until the carrier comes to rest on it
        LetsGo // pressed while the carrier rested on it, it stays down until that has left
    } m_task = None;
    float m_raised = 0; // fraction of its way
    float m_drawnUp = 0; // how far the finger that holds the carrier back has moved up, in units
};

SCENE_TYPE(BoltCatch)
#include "boltcatch.moc"
