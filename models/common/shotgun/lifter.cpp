#include "models/common/carrier.h"
#include "engine/curve.h"
#include "models/common/toploadedstack.h"

// A tube under the barrel, in which the rounds lie one behind the other. The newest is at its mouth. A finger pushes them
// in past the latch, and draws them out again: touched, the tube lets the first one go.
class TubeMagazine : public TopLoadedStack {
    Q_OBJECT
    SCENE_WHEN(heldBack, false) // its column rests on the second latch, a little further in
public:
    bool canTake() const override { return open() && kept(); } // a full one stops the round on its way in
    bool isLocked() const override { return DetailController::isLocked() || !open() || pressedIn > 0; }
    void onTaken() override { if (count > 0) TopLoadedStack::onTaken(); } // an empty one may hand the finger on
protected:
    float columnPressed() const override { return std::max(TopLoadedStack::columnPressed(), heldBack() ? 0.035f : 0); }
    Pose place(float depth, float) const override { return {{-depth * pitch, 0, 0}, {}}; }
};

// Lifts the round that the tube lets go. The action catches it at the rear of its way, and coming home brings it up to
// where the bolt takes the round. Whoever turns back before that finds the round on the lifter again.
class Lifter : public TopLoadedStack { // its own position: the base of the round that lies on it
    Q_OBJECT
    SCENE_PART(TubeMagazine*, tube)
    SCENE_PART(Carrier*, carrier)
    SCENE_FIELD(QList<qreal>, led) // share of the carrier's way, share of the lift, share, share ...; caught at the last of them, free before the first
    SCENE_FIELD(QVector3D, liftsTo) // where the round's base then is
    SCENE_OPTION(QList<qreal>, raised, QList<qreal>({0, 0})) // likewise, where the opening action already lifts it
    SCENE_OPTION(QVector3D, liftedAngle, {})
    SCENE_OPTION(QVector3D, over, {}) // of two that it can hold, the base of the upper one, before the chamber
    SCENE_OPTION(bool, inLine, false) // a round pushed into the tube comes to lie on it, and pushes the one there on
    SCENE_WHEN(takes, true) // the tube lets one go onto it, one a stroke
    SCENE_VALUE(float, lift, 0) // what is seen of it asks for that: 0 down .. 1
    SCENE_STATES(Empty, Loaded, Arriving)
    Lifter() { capacity = 1; pitch = 0; loaded = 0; }
    int phase() const override { return TopLoadedStack::phase() == 0 ? Empty : m_arrived < 1 ? Arriving : Loaded; }
    bool isLocked() const override { return TopLoadedStack::isLocked() || m_arrived < 1; }
    int supply() const override { return count + tube->count; }
    void onRead() override
    {
        TopLoadedStack::onRead();
        liftsTo -= localPosition();
        over -= localPosition();
    }
    void onAllAttach() override
    {
        TopLoadedStack::onAllAttach();
        m_isCaught = m_hasTaken = false;
        lift = 0;
        m_arrived = 1;
    }
    void onUpdate() override
    {
        if (m_arrived < 1) arrive();
        if (!m_hasTaken && count == 0 && kept() && tube->count > 0 && takes()) {
            m_hasTaken = true;
            m_arrived = 0;
            tube->pressedIn = 1;
            const bool isCase = tube->top()->isBulletFired;
            tube->RemoveOne();
            AddOne();
            top()->show(isCase);
            game->say(objectName() + ": a round comes out of the tube");
        }
        rise();
        TopLoadedStack::onUpdate();
    }
    void take(bool isCase) override
    {
        m_arrived = 1;
        m_hasTaken = true;
        TopLoadedStack::take(isCase);
    }
protected:
    float columnPressed() const override { return 0; }
    Pose placeOf(int above) const override
    {
        if (count > 1 && above == 0) return {over, {}};
        const QVector3D mouth = worldPose().inverse() * tube->worldPosition();
        const QVector3D pushedOn = inLine ? QVector3D(-pitch * tube->passing(), 0, 0) : QVector3D();
        return {mouth * (1 - m_arrived) + liftsTo * lift + pushedOn, QQuaternion::fromEulerAngles(liftedAngle * lift)};
    }
private:
    void arrive()
    {
        const float takes = 0.08f * (carrier->touchedDown ? float(game->timeScaleLevel + 1) : 1 / game->TimeScale); // s; a hand that waits for it is never slowed
        m_arrived = std::min(1.0f, m_arrived + StepTime / GameController::UpdateMultiplier / takes);
        tube->pressedIn = 1 - m_arrived; // the others follow it
        if (m_arrived == 1) soundCtrl->PlaySound("soundBulletIn");
    }
    // A round that a finger pushes into the tube goes in under it, and lifts it out of the way.
    void rise()
    {
        constexpr float Sinks = 0.03f; // at most, in a pass
        const float back = carrier->back();
        const bool wasCaught = m_isCaught;
        m_isCaught = back >= led[led.size() - 2] || (wasCaught && back > led[0]);
        if (m_isCaught && !wasCaught) makeRoom();
        if (back < led[0]) m_hasTaken = false;
        lift = std::max({m_arrived < 1 ? 0 : Curve::of(m_isCaught ? led : raised).at(back), inLine ? 0 : tube->passing(), lift - Sinks});
    }
    bool m_isCaught = false, m_hasTaken = false; // in this stroke
    float m_arrived = 1;
};

SCENE_TYPE(TubeMagazine)
SCENE_TYPE(Lifter)
#include "lifter.moc"
