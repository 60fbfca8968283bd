#include "cylinder.h"
#include "engine/curve.h"

SCENE_TYPE(Cylinder)

void Cylinder::onLooseContact(const Contact &contact)
{
    if (!game->isFiring() || !ammoBox || contact.other != ammoBox || !chambers->fill()) return;
    layOnTable();
    audio->play("soundReload");
}

// The finger must move clearly along the axis to draw the cylinder out, or else it only turns it.
bool Cylinder::isDrawn() const
{
    const QVector3D moved = drawnOnWeapon();
    return SlidingPart::isDrawn() &&
           (std::abs(moved.x()) > std::hypot(moved.y(), moved.z()) || moved.isNull() || !(turnsWhen() || spinsWhen()));
}

void Cylinder::resetInPlace()
{
    m_chamber = m_past = m_speed = m_roll = 0;
    m_isHandBack = m_isSpinning = m_isByFinger = false;
    if (ammoBox) ammoBox->show(game->isFiring());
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
    if (!fingerWay.isNull()) return shareDrawn();
    const QVector3D near = QVector3D::crossProduct(right(), {0, 1, 0});
    return QVector3D::dotProduct(drawn, near) / grip * float(chambers->count) / (2 * float(M_PI));
}

float Cylinder::turnedByLockwork() const
{
    const float share = led.isEmpty() ? hand.value() : valueAt(led, hand.value());
    return share > 0.99f ? 1 : share; // the cylinder's stop snaps in
}

// In the frame: the hand takes the cylinder to the next chamber, and must come back before it can move it again.
void Cylinder::turn()
{
    m_isSpinning = false;
    const bool isTurned = held && turnsWhen();
    const float byFinger = !isTurned ? 0 : turnsBack ? std::min(chambersDrawn(), 0.0f) : chambersDrawn();
    const float byLockwork = turnedByLockwork();
    if (byLockwork < 0.02f) m_isHandBack = true;
    const float pushed = m_isHandBack ? byLockwork : 0;
    m_isByFinger = byFinger != 0 || (m_isByFinger && pushed < 0.02f);
    const float least = turnsBack && pushed < 0.02f ? -1 : pushed;
    m_past += isTurned ? byFinger : std::clamp(restsAt(least) - m_past, least > 0 ? -1 : -0.1f, 0.1f);
    m_past = std::clamp(m_past, least, 1.0f);
    if ((m_past < 1 && (m_past > -1 || !turnsBack)) || (byLockwork == 1 && isHandEngaged())) return;
    if (byLockwork == 1) m_isHandBack = false;
    if (toNext) dropFinger();
    passChamber();
}

float Cylinder::restsAt(float least) const
{
    if (stays) return std::max(m_past, least);
    return least > 0 ? least : m_isByFinger ? std::round(m_past) : 0; // a pull that was not finished takes it back
}

// Swung out: a flick of the finger turns the cylinder by several chambers.
void Cylinder::spin()
{
    if (!std::exchange(m_isSpinning, true)) m_speed = flung;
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
