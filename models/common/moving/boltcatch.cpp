#include "models/common/feeding/magazine.h"

// Holds the carrier open: one of its stops asks whether this catch is up. An empty magazine's follower or a finger raises it, and the
// carrier that rests on it keeps it up. A finger that presses it, or draws the carrier back, releases the carrier.
class BoltCatch : public DetailFixed { // it turns: homeAngles is down, awayAngles up. With a way of its own it slides from down to up
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, carrier)
    SCENE_OPTION(Magazine *, magazine, nullptr) // its follower raises the catch; default: "magazine", unless `liftedWhen` is given
    SCENE_WHEN(liftedWhen, false) // raises the catch, when it is not an empty magazine that does
    SCENE_NEIGHBOUR(Feed *, feed)
    SCENE_OPTION(float, underCarrier, 0.3f) // how far the catch can rise while the carrier is above it, as a share of its way
    SCENE_WHEN(coveredWhen, true) // a carrier in its place can be above the catch: not while the receivers stand apart
    SCENE_OPTION(bool, drawnByCarrier, false) // a finger that holds the carrier back also raises the catch, when it moves up
    SCENE_OPTION(bool, staysUp, false) // raised by a finger under a carrier that is held back, it waits there for that
    SCENE_VALUE(bool, heldDown, false) // a finger on it has moved down, and has not just let the carrier go by that
public:
    void onRead() override
    {
        DetailFixed::onRead();
        if (!magazine && !liftedWhen.isGiven()) magazine = qobject_cast<Magazine *>(scene->find("magazine"));
    }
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
    void resetInPlace() override { raise(0); }
    void onMove() override
    {
        constexpr float Step = 0.5f; // share of its way in a pass; also in slow motion: it must be up before the carrier comes back
        constexpr float Way = 0.03f, Clearly = 0.01f; // units
        const bool isClear = carrier->state() == Carrier::FarBack && !carrier->caught; // the carrier is behind the catch, not on it
        m_drawn = isClear && drawnByCarrier && !isLocked() ? m_drawn + carrier->finger.drawnOnWeapon().z() : 0;
        // it is still moving off the catch: slowly in slow motion, or by hand if it has no spring
        const bool isLeaving = isClear && (!carrier->held || !carrier->sprungWhen());
        const bool isDrawnDown = held && finger.offset().z() < -Clearly;
        if (isDrawnDown) press();
        m_letsGo = m_letsGo && (held || isLeaving || m_raised > 0); // once pressed, the catch goes down completely
        heldDown = isDrawnDown && !m_letsGo;
        const bool isKeptUp = isLifted() || m_drawn > Way || m_waits || (carrier->caught && state() == Up);
        const bool rises = !m_letsGo && (held ? !heldDown : isKeptUp);
        const bool isCovered = coveredWhen() && carrier->isFitted() && carrier->state() != Carrier::FarBack;
        const float highest = isCovered ? underCarrier : 1;
        m_waits = staysUp && rises && (held || m_waits) && isClear;
        const int was = state();
        raise(std::clamp(m_raised + (rises ? Step : -Step), 0.0f, highest));
        if (state() != was) enter(state(), "latchLight");
    }
private:
    bool isLifted() const
    {
        return liftedWhen() || (magazine && magazine->isFitted() && magazine->stack->count == 0 && feed->state() != Feed::Feeding);
    }
    void press() { m_letsGo = m_letsGo || carrier->caught; }
    void raise(float to) { setShare(m_raised = to); }
    float m_raised = 0;
    float m_drawn = 0; // how far the finger on the carrier has moved up, in units
    bool m_waits = false; // a finger has raised it, and the carrier has not come to rest on it yet
    bool m_letsGo = false; // the catch was pressed while the carrier rested on it, and is going down
};

SCENE_TYPE(BoltCatch)
#include "boltcatch.moc"
