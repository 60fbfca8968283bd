#include "chambers.h"
#include "engine/curve.h"
#include "models/common/scene/prop.h"

// A revolver's cylinder. The lockwork's hand turns it chamber by chamber, or a finger does. Its stretches say how it comes off.
class Cylinder : public SlidingPart {
    Q_OBJECT
    SCENE_NEIGHBOUR(Chambers *, chambers)
    SCENE_SHARE(hand, false) // how far the lockwork's hand has turned it toward the next chamber; 1: that is under the hammer
    SCENE_OPTION(QList<qreal>, led, {}) // how far the hand turns the cylinder: value, share, value, share ...
    SCENE_WHEN(turnsWhen, true) // a finger can turn the cylinder, in the direction in which the hand does
    SCENE_OPTION(bool, turnsBack, false) // `turnsWhen` then allows only the other direction
    SCENE_TELLS(float, pastChamber, m_past) // share of its turn to the next one
    SCENE_OPTION(bool, toNext, false) // a finger turns the cylinder by one chamber at a time, and must then take it again
    SCENE_OPTION(bool, stays, false) // let go between two chambers, it stays there
    // a cylinder turned by a finger comes to rest with a chamber at the gate, not under the hammer; the trigger takes its own back again
    SCENE_WHEN(toGateWhen, false)
    SCENE_WHEN(spinsWhen, false) // the cylinder turns freely in both directions, and goes on turning when it is let go
    SCENE_OPTION(float, flung, 0) // the speed at which it begins to spin when `spinsWhen` becomes true, in chambers a second
    SCENE_OPTION(float, forward, 0) // distance by which the hand also presses the cylinder forward, over the end of the barrel, in units
    SCENE_OPTION(bool, rolls, false) // the cylinder turns by one chamber while it is taken out of the frame
    SCENE_OPTION(float, grip, 0.2f) // the radius at which a finger turns it
    SCENE_OPTION(Prop *, ammoBox, nullptr) // a cylinder dropped on the box is filled again
public:
    bool isLocked() const override { return Detail::isLocked(); } // a finger may always turn it
    void onLooseContact(const Contact &contact) override
    {
        if (!game->isFiring() || !ammoBox || contact.other != ammoBox || !chambers->fill()) return;
        layOnTable();
        audio->play("soundReload");
    }
protected:
    // The finger must move clearly along the axis to draw the cylinder out, or else it only turns it.
    bool isDrawn() const override
    {
        const QVector3D moved = drawnLocally(); // on the axes of the part that carries the cylinder
        return SlidingPart::isDrawn() &&
               (std::abs(moved.x()) > std::hypot(moved.y(), moved.z()) || moved.isNull() || !(turnsWhen() || spinsWhen()));
    }
    void resetInPlace() override
    {
        m_chamber = m_past = m_speed = m_roll = 0;
        m_isHandBack = m_isAtGate = m_isSpinning = m_isByFinger = false;
        if (ammoBox) ammoBox->show(game->isFiring());
        SlidingPart::resetInPlace();
    }
    void onMove() override
    {
        SlidingPart::onMove();
        if (isFitted() && spinsWhen()) spin();
        else if (isFitted()) turn();
        if (!isOff()) showTurned();
    }
private:
    // The finger's turn in this pass, in chambers. The side that faces the user follows it.
    float chambersDrawn()
    {
        if (!fingerWay.isNull()) return shareDrawn();
        const QVector3D near = QVector3D::crossProduct(right(), {0, 1, 0});
        return QVector3D::dotProduct(drawn, near) / grip * float(chambers->count) / (2 * float(M_PI));
    }
    float turnedByLockwork() const // toward the next chamber
    {
        const float share = led.isEmpty() ? hand.value() : valueAt(led, hand.value());
        return share > 0.99f ? 1 : share; // the cylinder's stop snaps in
    }
    // In the frame: the hand takes the cylinder to the next chamber, and must come back before it can move it again.
    void turn()
    {
        m_isSpinning = false;
        const bool isTurned = held && turnsWhen();
        const float byFinger = !isTurned ? 0 : turnsBack ? std::min(chambersDrawn(), 0.0f) : chambersDrawn();
        m_isAtGate = toGateWhen() && (m_isAtGate || byFinger != 0);
        const float byLockwork = turnedByLockwork();
        if (byLockwork < 0.02f) m_isHandBack = true;
        const float pushed = m_isHandBack ? byLockwork : 0;
        m_isByFinger = byFinger != 0 || (m_isByFinger && pushed < 0.02f);
        const float least = turnsBack && pushed < 0.02f ? -1 : pushed;
        m_past += isTurned ? byFinger : std::clamp(restsAt(least) - m_past, least > 0 ? -1 : -0.1f, 0.1f);
        m_past = std::clamp(m_past, least, 1.0f);
        if (m_past < 1 && (m_past > -1 || !turnsBack)) return;
        if (byLockwork == 1 && toGateWhen()) return; // an open gate keeps the hand engaged: it takes the cylinder back
        if (byLockwork == 1) m_isHandBack = false;
        if (toNext) dropFinger();
        passChamber();
    }
    float restsAt(float least) const // while no finger turns it
    {
        const float gate = m_isAtGate ? chambers->gateShare() : 0;
        if (stays) return std::max(m_past, least);
        if (least > 0) return least;
        return m_isByFinger || m_isAtGate ? std::round(m_past - gate) + gate : 0; // a pull that was not finished takes it back
    }
    // Swung out: a flick of the finger turns the cylinder by several chambers.
    void spin()
    {
        if (!std::exchange(m_isSpinning, true)) m_speed = flung;
        m_speed = held ? chambersDrawn() / inPass(1, Unslowed) : m_speed * (1 - inPass(2, Unslowed));
        m_past += inPass(m_speed, Unslowed);
        if (!held && std::abs(m_speed) < 0.5f) m_past += (std::round(m_past) - m_past) * 0.1f;
        if (m_past < 0 || m_past >= 1) passChamber();
    }
    void passChamber()
    {
        const float passed = std::floor(m_past);
        m_chamber += passed;
        m_past -= passed;
        audio->play("cylinderClick");
    }
    void showTurned()
    {
        const float rolled = rolls && m_stage > On ? out() : 0;
        const float roll = std::fmod((m_chamber + m_past + rolled) * 360 / float(chambers->count), 360.0f);
        const float pressed = forward > 0 && isFitted() ? turnedByLockwork() : 0;
        if (roll == m_roll && pressed == m_pressed) return;
        m_roll = roll;
        m_pressed = pressed;
        updatePose();
        if (pressed > 0) setWorldPosition(worldPosition() - right() * pressed * forward);
    }
    float m_chamber = 0; // the number of the chamber under the hammer, counted on past a full turn
    float m_past = 0; // share of the way from that chamber to the next
    float m_speed = 0; // chambers a second
    float m_pressed = 0; // how far the cylinder is shown pressed forward, 0 .. 1
    bool m_isHandBack = false; // the lockwork's, and can move the cylinder to the next chamber
    bool m_isAtGate = false, m_isSpinning = false;
    bool m_isByFinger = false; // a finger has turned it last, and not the lockwork
};

SCENE_TYPE(Cylinder)
#include "cylinder.moc"
