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
    m_chamber = m_past = m_handAt = m_speed = 0;
    SlidingPart::resetInPlace();
}

void Cylinder::onMove()
{
    SlidingPart::onMove();
    const float handTo = handGoesTo();
    if (isFitted()) spinsWhen() ? spin() : turn(handTo);
    m_handAt = handTo;
    if (isOff()) return;
    const float rolled = rolls && m_stage > On ? out() : 0;
    const float roll = std::fmod((m_chamber + m_past + rolled) * 360 / float(chambers->count), 360.0f);
    if (std::exchange(m_turned, {roll, 0, 0}).x() != roll) updatePose();
}

// --- in the frame, from chamber to chamber ---

// The lockwork's hand pushes the cylinder on, and a finger turns it on from there, but not back past the hand. Once the next chamber has
// come, the hand stands ahead of it, and must come back behind it to push again.
void Cylinder::turn(float handTo)
{
    m_speed = flung; // with which it begins to spin
    const bool isHandBehind = m_handAt == 0 || m_handAt <= m_past;
    const float pushed = isHandBehind ? handTo : 0;
    if (!held || !turnsWhen()) settle(pushed);
    else m_past += turnsBack ? std::min(chambersDrawn(), 0.0f) : chambersDrawn();
    const bool canTurnBack = turnsBack && pushed == 0;
    m_past = std::clamp(m_past, canTurnBack ? -1 : pushed, 1.0f);

    const bool isKept = handTo == 1 && isHandEngaged();
    if (std::abs(m_past) < 1 || isKept) return;
    countPassed();
    if (handTo < 1) m_past = pushed; // turned on by a finger, to where the hand already stands behind the next chamber
    if (toNext) dropFinger();
}

float Cylinder::handGoesTo() const
{
    const float fraction = led.isEmpty() ? hand.value() : valueAt(led, hand.value());
    if (fraction > 0.99f) return 1; // the cylinder's stop snaps in
    return fraction < 0.02f ? 0 : fraction;
}

// A hand that turns back half way takes it along. From where a finger has left it, it goes to the nearest chamber.
void Cylinder::settle(float pushed)
{
    if (m_past == m_handAt) m_past = pushed;
    else goToward(pushed > 0 ? pushed : std::round(m_past));
}

void Cylinder::goToward(float place)
{
    const float most = inPass(10, Unslowed); // chambers a second
    m_past += std::clamp(place - m_past, -most, most);
}

// The finger's turn in this pass, in chambers. The side that faces the user follows it.
float Cylinder::chambersDrawn()
{
    if (!fingerWay.isNull()) return finger.fractionDrawn();
    const QVector3D across = QVector3D::crossProduct(right(), {0, 1, 0});
    return QVector3D::dotProduct(finger.drawn, across) / grip * float(chambers->count) / (2 * float(M_PI)); // from radians
}

// --- swung out ---

// A flick of the finger turns it by several chambers.
void Cylinder::spin()
{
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
