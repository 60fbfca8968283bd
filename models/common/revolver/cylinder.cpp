#include "chambers.h"
#include "engine/curve.h"
#include "models/common/prop.h"
#include "models/common/slidingpart.h"

// A revolver's cylinder: turned by the lockwork's hand, chamber by chamber, or by a finger. Whatever holds it in the frame
// or on its crane, its stretches tell.
class Cylinder : public SlidingPart {
    Q_OBJECT
    SCENE_PART(Chambers*, chambers)
    SCENE_SHARE(hand, false) // how far that has come: 1 past the next chamber's place
    SCENE_OPTION(QList<qreal>, led, {}) // by that: value, share, value, share ...
    SCENE_WHEN(turns, true) // a finger can turn it, the way in which the hand does
    SCENE_OPTION(bool, toNext, false) // a finger turns it by one chamber, up or down, and no further: it has only two
    SCENE_WHEN(toGate, false) // something is to pass there: it turns on until a chamber does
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
        m_turned = m_speed = m_roll = m_metAt = m_takenAt = 0;
        m_turnedTo = m_leftAt = NAN;
        m_isTaken = m_isHeld = false;
        if (ammoBox) ammoBox->show(game->gameMode == GameController::firing);
    }
    void afterOnUpdate() override
    {
        SlidingPart::afterOnUpdate();
        if (state > Fitted) showTurned();
        if (!isHome()) return;
        const float before = std::floor(m_turned + 0.5f);
        if (spins()) {
            if (m_isHeld) m_speed = flung, m_leftAt = std::round(m_turned);
            m_isHeld = false;
            spin();
        } else {
            if (!m_isHeld) m_turned += std::round(left()); // it was shut too fast to come round
            m_isHeld = true;
            m_open = 0;
            turn();
        }
        if (std::floor(m_turned + 0.5f) != before) soundCtrl->PlaySound("cylinderClick");
        showTurned();
    }
private:
    // By which a finger turns it in this pass, in chambers: its near side goes along, whichever side that is.
    float fingerStep() const
    {
        const QVector3D near = QVector3D::crossProduct(right(), {0, 1, 0});
        return QVector3D::dotProduct(moveDelta, near) / grip * float(chambers->count) / (2 * float(M_PI));
    }
    // One hand brings a round to the gate or draws the rod, the other turns the chamber there that it is for.
    bool isAwaited() const { return chambers->hasGate() && chambers->passes() && turns() && chambers->isAwaited(); }
    // Let go, it comes to rest with a chamber under the hammer; once it has been turned, behind the open gate.
    float rest() const
    {
        const float whole = std::round(m_turned), gate = chambers->gateShare();
        const bool turned = chambers->hasGate() && chambers->passes() && (toGate() || isAwaited() || std::abs(m_turned - whole) > 0.001f);
        return turned ? std::round(m_turned - gate) + gate : whole;
    }
    float pushed() const { return led.isEmpty() ? hand.value() : Curve::of(led).at(hand.value()); }
    void turn()
    {
        const float hand = this->pushed(), pushed = hand > 0.998f ? 1 : hand; // or a slow hand would take the next chamber, too
        const float whole = std::floor(m_turned + 0.001f);
        if (pushed < 0.02f) m_isTaken = false;
        if (pushed <= 0) m_metAt = m_turned - whole;
        if (!held) m_takenAt = std::round(m_turned);
        const bool isTurnedOn = isAwaited() && !chambers->isNextMeant();
        if ((held && turns()) || isTurnedOn) {
            const float to = m_turned + (held ? fingerStep() : 0.1f);
            m_turned = toNext ? std::clamp(to, m_takenAt - 1, m_takenAt + 1) : std::max(to, whole);
            m_turnedTo = isTurnedOn ? std::floor(m_turned - pushed) + 1 : std::round(m_turned - pushed);
        } else if (pushed > 0 && !m_isTaken) {
            const float left = (std::isnan(m_turnedTo) ? whole : m_turnedTo) + std::max(pushed, m_metAt) - m_turned;
            if (std::abs(left) < 0.1f) m_turnedTo = NAN;
            m_turned += std::isnan(m_turnedTo) ? left : std::copysign(0.1f, left);
        } else {
            m_turned += std::clamp(rest() - m_turned, -0.1f, 0.1f);
            if (pushed <= 0 && std::abs(rest() - m_turned) < 0.01f) m_turnedTo = NAN; // merely touched, it must not lag behind a quick hand
        }
        if (pushed >= 1) m_isTaken = true;
    }
    // Chambers by which it must turn on, or back, for the hand to bring the one after the last that was fired.
    float left() const { return std::isnan(m_leftAt) ? 0 : std::remainder(m_leftAt - m_turned, float(chambers->count)); }
    // What swings it out. Its way tells whether that is being shut again.
    float open() const
    {
        const auto *crane = qobject_cast<const SlidingPart *>(fittedTo);
        return crane && crane->state == 1 ? crane->out() : 1;
    }
    // A flick turns it through several chambers. Who has spun it while it stood open gets what chance brings; else the hand
    // that swings it in turns it to where it was.
    void spin()
    {
        constexpr float Pass = StepTime / GameController::UpdateMultiplier;
        const float wasOpen = std::exchange(m_open, open());
        m_byFinger = held ? m_byFinger + std::abs(fingerStep()) : 0;
        if (std::exchange(m_isSpun, held && m_byFinger > 0.5f) && !held && m_open == 1) m_leftAt = NAN;
        if (m_open < wasOpen && !std::isnan(m_leftAt)) {
            m_speed = 0;
            m_turned += std::clamp(left(), -0.15f, 0.15f);
            return;
        }
        m_speed = held ? fingerStep() / Pass : m_speed * (1 - 2 * Pass);
        m_turned += m_speed * Pass;
        if (!held && std::abs(m_speed) < 0.5f) m_turned += (rest() - m_turned) * 0.1f;
    }
    void showTurned()
    {
        const float rolled = rolls && state > Fitted ? out() : 0;
        const float roll = std::fmod((m_turned + rolled) * 360 / float(chambers->count), 360.0f);
        const float pressed = forward > 0 && isHome() ? pushed() : 0;
        if (roll == m_roll && pressed == m_pressed) return;
        m_roll = roll;
        m_pressed = pressed;
        show();
        if (pressed > 0) setWorldPosition(worldPosition() - right() * pressed * forward);
    }
    float m_turned = 0;     // chambers gone by; the next one is on its way
    float m_pressed = 0;    // share of that
    float m_metAt = 0;      // share of the way to the next one, at which the hand met it
    float m_takenAt = 0;    // by a finger: the chamber that then stood there
    float m_turnedTo = NAN; // by a finger, at half cock: the chamber to which it then goes on, or back
    float m_speed = 0;      // chambers a second
    float m_leftAt = NAN;   // where the lockwork had it as it was swung out; NAN: it has been spun since
    float m_open = 0;       // share, in the last pass
    float m_byFinger = 0;   // chambers by which that has turned it, once it stands open
    bool m_isSpun = false;  // so far that it is no accident
    bool m_isTaken = false; // the hand has turned it, and must first come back
    bool m_isHeld = false;  // by its lockwork, in the last pass
};

SCENE_TYPE(Cylinder)
#include "cylinder.moc"
