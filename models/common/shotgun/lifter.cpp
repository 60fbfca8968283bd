#include "engine/curve.h"
#include "models/common/feeding/feed.h"
#include "models/common/feeding/toploadedstack.h"

// Lifts the round that the tube releases to where the bolt takes it, as the action closes. Engaged only when that was fully open.
class Lifter : public TopLoadedStack { // its position is that of the base of the round that lies on it
    // pitch: how far the round on it is pushed on, into the tube, by the next one that a finger pushes in; 0: the next one passes below
    Q_OBJECT
    SCENE_NEIGHBOUR(TopLoadedStack *, tube)
    SCENE_NEIGHBOUR(Carrier *, carrier)
    // how far the closing action lifts: fraction of the carrier's way, fraction of the lift, fraction, fraction ... Opened as far as the
    // last of these fractions of its way, the action engages the lifter; closed as far as the first, it lets go of it
    SCENE_REQUIRED(QList<qreal>, led)
    SCENE_REQUIRED(QVector3D, liftsTo) // where the base of the lifted round is
    SCENE_OPTION(QList<qreal>, raised, {}) // the same for the opening action, if that already lifts the round
    SCENE_OPTION(QVector3D, liftedAngle, {})
    SCENE_WHEN(takesWhen, true) // the tube can release a round onto the lifter while this holds, one in each stroke
    SCENE_VALUE(float, lift, 0) // 0 down .. 1 up; the visible pieces follow this value
    SCENE_STATES(Empty, Loaded, Arriving)
    Lifter() { firingWith = 0; }
    int state() const override { return TopLoadedStack::state() == 0 ? Empty : m_arrived < 1 ? Arriving : Loaded; }
    bool isLocked() const override { return TopLoadedStack::isLocked() || m_arrived < 1; }
    float awaits() const { return 1 - m_arrived; } // how far the round from the tube still has to come, 1 .. 0
    void setUp() override
    {
        TopLoadedStack::setUp();
        liftsTo -= localPosition();
        m_beforeChamber = feed->ramp - localPosition();
    }
    void resetInPlace() override
    {
        TopLoadedStack::resetInPlace();
        m_isEngaged = m_hasTaken = false;
        m_lift = 0;
        m_arrived = 1;
    }
    void onMove() override
    {
        if (m_arrived < 1) arrive();
        if (!m_hasTaken && state() == Empty && keptWhen() && tube->count > 0 && takesWhen()) takeFromTube();
        rise();
        TopLoadedStack::onMove();
    }
    void takeIn(bool isFired) override
    {
        m_arrived = 1;
        m_hasTaken = true;
        TopLoadedStack::takeIn(isFired);
    }
protected:
    float columnPressed() const override { return 0; }
    Pose placeOf(int above) const override
    {
        if (count > 1 && above == 0) return {m_beforeChamber, {}}; // the upper one of two
        const QVector3D mouth = worldPose().inverse() * tube->worldPosition();
        const QVector3D pushedOn(-pitch * tube->passing(), 0, 0);
        return {mouth * (1 - m_arrived) + liftsTo * lift + pushedOn, QQuaternion::fromEulerAngles(liftedAngle * lift)};
    }
private:
    void takeFromTube()
    {
        m_hasTaken = true;
        m_arrived = 0;
        const bool isFired = tube->top()->isFired;
        tube->removeOne();
        addOne();
        top()->show(isFired);
        game->trace(objectName() + ": a round comes out of the tube");
    }
    void arrive()
    {
        constexpr float Arrives = 12.5f; // fractions of its way a second
        m_arrived = std::min(1.0f, m_arrived + inPass(Arrives, carrier->held ? Unslowed : Slowed));
        if (m_arrived == 1) audio->play("soundBulletIn");
    }
    void rise()
    {
        const float back = carrier->back();
        const qreal engagesAt = led[led.size() - 2], letsGoAt = led[0]; // fractions of the carrier's way
        const bool engages = back >= engagesAt;
        if (engages) feed->giveBack(); // the round that the bolt had begun to push lies on the lifter again
        m_isEngaged = engages || (m_isEngaged && back > letsGoAt);
        if (back < letsGoAt) m_hasTaken = false;
        const float byAction = m_arrived < 1 ? 0 : valueAt(m_isEngaged ? led : raised, back);
        const float byNextRound = pitch > 0 ? 0 : tube->passing(); // pushed into the tube, it passes below
        const float sinking = lift - inPass(3, Unslowed);
        m_lift = std::max({byAction, byNextRound, sinking});
    }
    QVector3D m_beforeChamber; // where a round lies on the feed's ramp
    bool m_isEngaged = false, m_hasTaken = false; // in this stroke: the action has engaged the lifter; the tube has released a round
    float m_arrived = 1; // how far the round from the tube has come, 0 .. 1 on the lifter
};

// A tube under the barrel. A finger pushes rounds in past the latch, or takes them out: touching the tube releases the first.
class TubeMagazine : public TopLoadedStack {
    Q_OBJECT
    SCENE_NEIGHBOUR(Lifter *, lifter)
    SCENE_WHEN(heldBackWhen, false) // the rounds rest on the second latch, a little further in
public:
    bool letsRoundIn() const override { return openWhen() && keptWhen(); } // a full tube stops the round on its way in
    bool isLocked() const override { return Detail::isLocked() || !openWhen() || pressedIn() > 0; }
    float pressedIn() const override { return std::max(TopLoadedStack::pressedIn(), lifter->awaits()); } // the other rounds move up
protected:
    float columnPressed() const override { return std::max(TopLoadedStack::columnPressed(), heldBackWhen() ? 0.035f : 0); }
    Pose place(float depth, float) const override { return {{-depth * pitch, 0, 0}, {}}; }
};

SCENE_TYPE(TubeMagazine)
SCENE_TYPE(Lifter)
#include "lifter.moc"
