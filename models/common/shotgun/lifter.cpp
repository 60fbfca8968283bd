#include "lifter.h"

SCENE_TYPE(TubeMagazine)
SCENE_TYPE(Lifter)

void Lifter::onStart()
{
    TopLoadedStack::onStart();
    m_led = Curve::of(led);
    m_raised = raised.isEmpty() ? Curve{{0, 0}} : Curve::of(raised);
    m_way = liftsTo - localPosition();
}

void Lifter::onAllAttach()
{
    TopLoadedStack::onAllAttach();
    m_isCaught = m_hasTaken = false;
    m_lift = 0;
    m_arrived = 1;
}

void Lifter::take()
{
    m_arrived = 1;
    m_hasTaken = true;
    TopLoadedStack::take();
}

// A round that a finger pushes into the tube goes in under it, and lifts it out of the way.
void Lifter::rise()
{
    constexpr float Sinks = 0.03f; // at most, in a pass
    const float back = carrier->back();
    const bool wasCaught = m_isCaught;
    m_isCaught = back >= led[led.size() - 2] || (wasCaught && back > led[0]);
    if (m_isCaught && !wasCaught) makeRoom();
    if (back < led[0]) m_hasTaken = false;
    m_lift = std::max({m_arrived < 1 ? 0 : (m_isCaught ? m_led : m_raised).at(back), inLine ? 0 : tube->passing(), m_lift - Sinks});
}

void Lifter::onUpdate()
{
    const float arrives = 0.08f * (carrier->held ? float(game->timeScaleLevel + 1) : 1 / game->timeScale); // s; a hand that waits for it is never slowed
    if (m_arrived < 1) {
        m_arrived = std::min(1.0f, m_arrived + StepTime / GameController::UpdateMultiplier / arrives);
        tube->pressedIn = 1 - m_arrived; // the others follow it
        if (m_arrived == 1) soundCtrl->PlaySound("soundBulletIn");
    }
    if (!m_hasTaken && count == 0 && kept() && tube->count > 0 && takes()) {
        m_hasTaken = true;
        m_arrived = 0;
        tube->pressedIn = 1;
        tube->RemoveOne();
        AddOne();
        game->say(objectName() + ": a round comes out of the tube");
    }
    rise();
    TopLoadedStack::onUpdate();
}

Pose Lifter::placeOf(int above) const
{
    if (count > 1 && above == 0) return {over - localPosition(), {}};
    const QVector3D mouth = worldPose().inverse() * tube->worldPosition();
    const QVector3D pushedOn = inLine ? QVector3D(-pitch * tube->passing(), 0, 0) : QVector3D();
    return {mouth * (1 - m_arrived) + m_way * m_lift + pushedOn, QQuaternion::fromEulerAngles(liftedAngle * m_lift)};
}
