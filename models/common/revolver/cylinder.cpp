#include "chambers.h"
#include "engine/curve.h"
#include "models/common/prop.h"
#include "models/common/slidingpart.h"

// A revolver's cylinder: turned by the lockwork's hand, chamber by chamber, or by a finger. Whatever holds it in the frame
// or on its crane, its stretches tell.
class Cylinder : public SlidingPart {
    Q_OBJECT
    SCENE_PART(Chambers*, chambers)
    SCENE_SHARE(hand, false) // how far that has brought the next chamber: 1 is under the hammer
    SCENE_OPTION(QList<qreal>, led, {}) // by that: value, share, value, share ...
    SCENE_WHEN(turns, true) // a finger can turn it, the way in which the hand does
    SCENE_OPTION(bool, toNext, false) // by one chamber, then the finger has to take it anew
    SCENE_WHEN(toGate, false) // turned by a finger, it then rests with a chamber there, not under the hammer
    SCENE_WHEN(spins, false) // both ways, and on by itself
    SCENE_OPTION(float, flung, 0) // chambers a second at which it starts to spin as soon as it can
    SCENE_OPTION(float, forward, 0) // units that it is pressed forward as well, over the end of the barrel
    SCENE_OPTION(bool, rolls, false) // out of its frame, by one chamber
    SCENE_OPTION(float, grip, 0.2f) // its radius, where a finger takes it
    SCENE_OPTION(Prop*, ammoBox, nullptr) // dropped on it, the cylinder is filled again
public:
    bool isLocked() const override { return DetailController::isLocked(); } // it can always be turned
    void OnCollision(const Contact &contact) override
    {
        if (game->gameMode != GameController::firing || !ammoBox || contact.other != ammoBox || !chambers->fill()) return;
        onAllDetach();
        soundCtrl->PlaySound("soundReload");
    }
protected:
    // Clearly along its axis, not merely turned, where it can be.
    bool isDrawn() override
    {
        const QVector3D way = getLocalMoveDirection(); // on the axes of what carries it, however that is turned
        return SlidingPart::isDrawn() && (std::abs(way.x()) > std::hypot(way.y(), way.z()) || way.isNull() || !(turns() || spins()));
    }
    void afterOnAllAttach() override
    {
        afterOnAllDetach();
        SlidingPart::afterOnAllAttach();
    }
    void afterOnAllDetach() override
    {
        m_chamber = m_past = m_speed = m_roll = 0;
        m_isArmed = m_isAtGate = m_isSpinning = false;
        if (ammoBox) ammoBox->show(game->gameMode == GameController::firing);
    }
    void afterOnUpdate() override
    {
        SlidingPart::afterOnUpdate();
        if (isHome() && spins()) spin();
        else if (isHome()) turn();
        if (!isOff()) showTurned();
    }
private:
    // By which a finger turns it in this pass, in chambers: its near side goes along, whichever side that is.
    float fingerStep()
    {
        if (!drag.isNull()) return taken();
        const QVector3D near = QVector3D::crossProduct(right(), {0, 1, 0});
        return QVector3D::dotProduct(moveDelta, near) / grip * float(chambers->count) / (2 * float(M_PI));
    }
    float pushed() const
    {
        const float share = led.isEmpty() ? hand.value() : Curve::of(led).at(hand.value());
        return share > 0.99f ? 1 : share; // its stop falls in
    }
    // In its frame: the hand takes it to the next chamber, and must come back before it can reach one more.
    void turn()
    {
        m_isSpinning = false;
        const float hand = pushed(), step = touchedDown && turns() ? fingerStep() : 0;
        if (hand < 0.02f) m_isArmed = true;
        m_isAtGate = toGate() && (m_isAtGate || step != 0);
        const float least = m_isArmed ? hand : 0, gate = m_isAtGate ? chambers->gateShare() : 0;
        const float rests = least > 0 ? least : std::round(m_past - gate) + gate;
        m_past += touchedDown && turns() ? step : std::clamp(rests - m_past, -0.1f, 0.1f);
        m_past = std::max(m_past, least);
        if (m_past < 1) return;
        if (hand == 1) m_isArmed = false;
        if (toNext) onTouchUp();
        count();
    }
    // Swung out: a flick turns it through several chambers.
    void spin()
    {
        constexpr float Pass = StepTime / GameController::UpdateMultiplier;
        if (!std::exchange(m_isSpinning, true)) m_speed = flung;
        m_speed = touchedDown ? fingerStep() / Pass : m_speed * (1 - 2 * Pass);
        m_past += m_speed * Pass;
        if (!touchedDown && std::abs(m_speed) < 0.5f) m_past += (std::round(m_past) - m_past) * 0.1f;
        if (m_past < 0 || m_past >= 1) count();
    }
    void count()
    {
        const float passed = std::floor(m_past);
        m_chamber += passed;
        m_past -= passed;
        soundCtrl->PlaySound("cylinderClick");
    }
    void showTurned()
    {
        const float rolled = rolls && AttachedPhase > Fitted ? out() : 0;
        const float roll = std::fmod((m_chamber + m_past + rolled) * 360 / float(chambers->count), 360.0f);
        const float pressed = forward > 0 && isHome() ? pushed() : 0;
        if (roll == m_roll && pressed == m_pressed) return;
        m_roll = roll;
        m_pressed = pressed;
        show();
        if (pressed > 0) setWorldPosition(worldPosition() - right() * pressed * forward);
    }
    float m_chamber = 0;    // under the hammer, counted on
    float m_past = 0;       // share of the way from there to the next
    float m_speed = 0;      // chambers a second
    float m_pressed = 0;    // forward, a share, as shown
    bool m_isArmed = false; // the hand reaches the next chamber
    bool m_isAtGate = false, m_isSpinning = false;
};

SCENE_TYPE(Cylinder)
#include "cylinder.moc"
