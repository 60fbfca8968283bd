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
    const bool isTurned = (turnsWhen() || spinsWhen()) && 2 * along * along < finger.drawn.lengthSquared(); // over 45 degrees off its axis
    return !isTurned && SlidingPart::isDrawn();
}

void Cylinder::resetInPlace()
{
    m_chamber = m_past = m_speed = m_roll = 0;
    m_canPush = m_isFree = false;
    m_isSpinning = true; // not flung: one that begins swung out lies still
    SlidingPart::resetInPlace();
}

void Cylinder::onMove()
{
    SlidingPart::onMove();
    if (isOff()) return;
    if (isFitted()) {
        const bool wasSpinning = std::exchange(m_isSpinning, spinsWhen());
        if (m_isSpinning && !wasSpinning) m_speed = flung;
        m_isSpinning ? spin() : turn();
    }
    const float rolled = rolls && m_stage > On ? out() : 0;
    const float roll = std::fmod((m_chamber + m_past + rolled) * 360 / float(chambers->count), 360.0f);
    if (std::exchange(m_roll, roll) != roll) updatePose();
}

// --- in the frame, from chamber to chamber ---

// A finger turns it on from where the lockwork has pushed it, but not back past that.
void Cylinder::turn()
{
    const float turned = turnedByLockwork();
    if (turned == 0) m_canPush = true; // after the hand has taken it to the next chamber, it must first come all the way back
    const float pushed = m_canPush ? turned : 0;
    if (pushed > 0) m_isFree = false;
    if (held && turnsWhen()) {
        const float drawn = turnsBack ? std::min(chambersDrawn(), 0.0f) : chambersDrawn();
        m_isFree |= drawn != 0;
        m_past += drawn;
    } else settle(pushed);
    const bool canTurnBack = turnsBack && pushed == 0;
    m_past = std::clamp(m_past, canTurnBack ? -1 : pushed, 1.0f);
    if (std::abs(m_past) == 1) arrive();
}

float Cylinder::turnedByLockwork() const
{
    const float share = led.isEmpty() ? hand.value() : valueAt(led, hand.value());
    if (share > 0.99f) return 1; // the cylinder's stop snaps in
    return share < 0.02f ? 0 : share;
}

void Cylinder::settle(float pushed)
{
    constexpr float Settles = 0.1f; // chambers in a pass
    const float most = pushed > 0 ? 1 : Settles; // the hand takes it there at once
    m_past += std::clamp(restsAt(pushed) - m_past, -most, most);
}

// Turned by a finger, it goes on to the nearest chamber; a pull that was not finished takes it back.
float Cylinder::restsAt(float pushed) const
{
    if (pushed > 0) return pushed;
    return m_isFree ? std::round(m_past) : 0;
}

void Cylinder::arrive()
{
    const bool isPushedHome = turnedByLockwork() == 1;
    if (isPushedHome && isHandEngaged()) return;
    if (isPushedHome) m_canPush = false;
    if (toNext) dropFinger();
    countPassed();
}

// The finger's turn in this pass, in chambers. The side that faces the user follows it.
float Cylinder::chambersDrawn()
{
    if (!fingerWay.isNull()) return finger.shareDrawn();
    const QVector3D across = QVector3D::crossProduct(right(), {0, 1, 0});
    return QVector3D::dotProduct(finger.drawn, across) / grip * float(chambers->count) / (2 * float(M_PI)); // from radians
}

// --- swung out ---

// A flick of the finger turns it by several chambers.
void Cylinder::spin()
{
    m_isFree = true;
    m_speed = held ? chambersDrawn() / inPass(1, Unslowed) : m_speed * (1 - inPass(2, Unslowed));
    m_past += inPass(m_speed, Unslowed);
    if (m_past < 0 || m_past >= 1) countPassed();
}

void Cylinder::countPassed()
{
    const float passed = std::floor(m_past);
    m_chamber += passed;
    m_past -= passed;
    audio->play("cylinderClick");
}
