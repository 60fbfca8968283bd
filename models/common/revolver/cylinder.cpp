#include "cylinder.h"
#include "engine/curve.h"

SCENE_TYPE(Cylinder)

void Cylinder::fill()
{
    chambers->fill();
    audio->play("soundReload");
}

// The finger must move clearly along its axis, however the barrel hangs, to draw the cylinder out, or else it only turns it.
bool Cylinder::isDrawn() const
{
    const float along = QVector3D::dotProduct(finger.drawn, right());
    const bool isTurned = (turnsWhen() || spinsWhen()) && 2 * along * along < finger.drawn.lengthSquared();
    return !isTurned && SlidingPart::isDrawn();
}

void Cylinder::resetInPlace()
{
    m_chamber = m_past = m_speed = m_roll = 0;
    m_isHandBack = m_isSpinning = m_isFree = false;
    SlidingPart::resetInPlace();
}

void Cylinder::onMove()
{
    SlidingPart::onMove();
    if (isFitted() && spinsWhen()) spin();
    else if (isFitted()) turn();
    if (!isOff()) showTurned();
}

// The finger's turn in this pass, in chambers. The side that faces the user follows it.
float Cylinder::chambersDrawn()
{
    if (!fingerWay.isNull()) return finger.shareDrawn();
    const QVector3D near = QVector3D::crossProduct(right(), {0, 1, 0});
    return QVector3D::dotProduct(finger.drawn, near) / grip * float(chambers->count) / (2 * float(M_PI));
}

float Cylinder::turnedByLockwork() const
{
    const float share = led.isEmpty() ? hand.value() : valueAt(led, hand.value());
    if (share > 0.99f) return 1; // the cylinder's stop snaps in
    return share < 0.02f ? 0 : share;
}

// In the frame: the hand takes the cylinder to the next chamber, and must come back before it can move it again.
void Cylinder::turn()
{
    m_isSpinning = false;
    const float byLockwork = turnedByLockwork();
    if (byLockwork == 0) m_isHandBack = true;
    turnTowardNext(m_isHandBack ? byLockwork : 0);
    if (std::abs(m_past) < 1 || (byLockwork == 1 && isHandEngaged())) return;
    if (byLockwork == 1) m_isHandBack = false;
    if (toNext) dropFinger();
    passChamber();
}

// A finger turns it on from where the lockwork has pushed it, but not back past that.
void Cylinder::turnTowardNext(float pushed)
{
    if (pushed > 0) m_isFree = false;
    if (held && turnsWhen()) {
        const float byFinger = turnsBack ? std::min(chambersDrawn(), 0.0f) : chambersDrawn();
        m_isFree |= byFinger != 0;
        m_past += byFinger;
    } else {
        constexpr float Settles = 0.1f; // chambers in a pass
        m_past += std::clamp(restsAt(pushed) - m_past, pushed > 0 ? -1 : -Settles, Settles);
    }
    m_past = std::clamp(m_past, pushed == 0 && turnsBack ? -1 : pushed, 1.0f);
}

// Turned by a finger, it goes on to the nearest chamber; a pull that was not finished takes it back.
float Cylinder::restsAt(float pushed) const { return pushed > 0 ? pushed : m_isFree ? std::round(m_past) : 0; }

// Swung out: a flick of the finger turns the cylinder by several chambers.
void Cylinder::spin()
{
    if (!std::exchange(m_isSpinning, true)) m_speed = flung;
    m_isFree = true;
    m_speed = held ? chambersDrawn() / inPass(1, Unslowed) : m_speed * (1 - inPass(2, Unslowed));
    m_past += inPass(m_speed, Unslowed);
    if (m_past < 0 || m_past >= 1) passChamber();
}

void Cylinder::passChamber()
{
    const float passed = std::floor(m_past);
    m_chamber += passed;
    m_past -= passed;
    audio->play("cylinderClick");
}

void Cylinder::showTurned()
{
    const float rolled = rolls && m_stage > On ? out() : 0;
    const float roll = std::fmod((m_chamber + m_past + rolled) * 360 / float(chambers->count), 360.0f);
    if (std::exchange(m_roll, roll) != roll) updatePose();
}
