#include "core/game.h"
#include "engine/curve.h"

// A small piece that moves itself as others do: a sear, lever, pawl, latch, link, the free end of a coil. It turns from homeAngles to
// endAngles, or slides along its own way. A finger that touches it takes the part that carries it.
//
//     Driven { by: slide.back; led: [0.14,0, 0.87,1] }    // moved by a value, and how far: value, fraction, value, fraction ...
//     Driven { by: cover.held }                    // moved by a condition: it snaps over and back
//     Driven { follows: springSeat }               // goes with what is on the same weapon; a piece that turns points toward it
class Driven : public Piece {
    Q_OBJECT
    SCENE_FRACTION(by, true)
    SCENE_OPTION(QList<qreal>, led, {})
    SCENE_OPTION(QList<qreal>, ledBack, {}) // the same on the way back, from the end of `led` to its start: a cam with two tracks
    SCENE_OPTION(QString, soundBack, {}) // played when the way back begins
    SCENE_OPTION(Node *, follows, nullptr)
    SCENE_WHEN(followsWhen, true) // else it goes home, or as `by` says
    SCENE_OPTION(float, returnsIn, 0) // s that its own spring takes to bring it home; on the way out it follows `by` at once
    SCENE_WHEN(when, true) // while this does not hold, the piece stays where it is; one that no game has moved yet is at home
    SCENE_VALUE(float, moved, 0) // fraction of its way
public:
    void onRead() override { Piece::onRead(), m_inPlan = localPosition(); }
    QString fault() const override { return led.isEmpty() && !ledBack.isEmpty() ? "it needs led, too, where it has ledBack" : ""; }
    void resetInPlace() override // without a movement: it stands as in the assembled weapon
    {
        m_moved = 0;
        m_isPlaced = m_isReturning = false;
        if (!follows && !ownWay) onMove(); // the scene gives its shapes at the angle at which it stands then
    }
    void onMove() override
    {
        if (m_isPlaced && !when()) return;
        if (follows && followsWhen() && Detail::areTogether(this, follows)) return follow();
        const bool isAtHome = !when() || (follows && !by.isGiven());
        const float value = isAtHome ? 0 : by.value();
        const float to = led.isEmpty() ? snapped(value) : onTrack(value);
        const bool isSprungHome = returnsIn > 0 && to < moved;
        const float at = isSprungHome ? std::max(to, moved - inPass(1 / returnsIn)) : to;
        if (at != moved || !m_isPlaced) setFraction(m_moved = at);
        m_isPlaced = true;
    }
private:
    void follow()
    {
        const auto *part = qobject_cast<const Detail *>(follows);
        if (!ownWay) setWorldRotation(QQuaternion::fromDirection(follows->worldPosition() - worldPosition(), hangsOn()->up()));
        else putOnWay(part ? part->planToWorld() * m_inPlan : follows->worldPosition()); // as if fixed to the part; or toward the point
        m_moved = ownWay ? fraction() : 1;
        m_isPlaced = true;
    }
    float snapped(float value) // after a sudden change of `by`, mostly by a hand, it moves there fast, but not at once
    {
        const float step = inPass(8, Unslowed); // fractions of its way a second
        const float left = std::abs(value - moved);
        m_snaps = m_isPlaced && left > step && (m_snaps || left > 0.5f);
        return m_snaps ? moved + std::copysign(step, value - moved) : value;
    }
    float onTrack(float value) // the way back begins at the end of `led`, and ends at the start of `ledBack`
    {
        const float at = valueAt(m_isReturning ? ledBack : led, value);
        if (ledBack.isEmpty()) return at;
        const float turnsBackAt = float(led[led.size() - 2]), turnsOutAt = float(ledBack[0]); // values of `by`
        const bool turnsBack = !m_isReturning && value >= turnsBackAt;
        m_isReturning = turnsBack || (m_isReturning && value > turnsOutAt);
        if (turnsBack && m_isPlaced) audio->play(soundBack);
        return at;
    }
    QVector3D m_inPlan; // its place in the plan
    bool m_isPlaced = false; // in this game; until then the piece is at home, and jumps to where it belongs without a sound
    bool m_snaps = false; // the piece is still moving after a sudden change of `by`
    bool m_isReturning = false;
};

SCENE_TYPE(Driven)
#include "driven.moc"
