// A hammer that the carrier or a thumb pushes back, or a striker that its spring drives straight ahead. The scene lists its sears inside
// it. Each catches the hammer at its own angle, and holds it for as long as the sear's condition holds. A revolver's hammer has no carrier:
//
//     raisedBy: trigger; fires: rounds
//     Sear { state: Hammer.Fallen; at: 25; when: !trigger.trips || trigger.pulled < 0.5; lifts: true } // keeps it off the firing pin
//     Sear { state: Hammer.Cocked; at: 63; when: !trigger.trips }
#pragma once
#include "models/common/moving/carrier.h"
#include "fireable.h"
#include "trigger.h"

// Catches the hammer that it is listed in: `Sear { state: Hammer.Cocked; at: 258; when: trigger.pulled < 0.6 }`
class Sear : public QObject {
    Q_OBJECT
    SCENE_STANDS_IN("Hammer")
    SCENE_REQUIRED(int, state) // the state of a hammer that rests on this sear
    SCENE_REQUIRED(float, at) // where the sear catches: the hammer's angle in degrees, or the striker's distance from home in units
    SCENE_WHEN(when, true) // the sear is in the hammer's way while this holds
    SCENE_OPTION(Mover *, part, nullptr) // the visible piece of the sear. homeAngles: clear of the hammer; endAngles: in its way
    SCENE_OPTION(Trigger *, drawnBy, nullptr) // the trigger whose pull moves the visible piece most of its way before the hammer falls
    SCENE_OPTION(QString, sound, "soundCock")
    SCENE_OPTION(bool, takesOver, false) // the hammer passes between this sear and another one without a second click
    SCENE_OPTION(bool, lifts, false) // the sear also pushes a fallen hammer back to its place: a rebound
    SCENE_OPTION(bool, stands, false) // in the weapon, not in the bolt, which runs on past it as it closes, and so cocks the striker
public:
    bool holds = false;
};

// homeAngles: fallen; endAngles: fully back. With a way of its own it is a striker, which slides from home to fully back
class Hammer : public DetailFixed {
    Q_OBJECT
    // --- what it strikes ---
    SCENE_NEIGHBOUR(Fireable *, fires)
    SCENE_WHEN(strikesWhen, true) // the falling hammer reaches the firing pin only while this holds
    SCENE_OPTION(float, firesFrom, 0.3f) // drawn back by more than this fraction of its way and let go short of its notch, it still fires
    SCENE_WHEN(loweredWhen, false) // while this holds, a lever lets the hammer down without a blow
    // its spring drives it; else it stays where it is let go. `cover.On || 0.1`: with the cover off, it falls at a tenth of its speed
    SCENE_FRACTION(sprungWhen, true)
    // --- what draws it back: the carrier ---
    SCENE_NEIGHBOUR_IF_ANY(Carrier *, carrier)
    // how far the carrier pushes it back: fraction of the carrier's way, degrees (of a striker: units), fraction ...
    SCENE_OPTION(QList<qreal>, cam, {})
    SCENE_WHEN(carrierReachesWhen, true) // while this does not hold, it is cocked: fallen, it would stand in the carrier's way
    SCENE_WHEN(passedOverWhen, false) // the carrier runs clear above it while this holds, and neither cocks it nor needs it cocked
    // --- a trigger, a lever, a finger ---
    SCENE_OPTION(Trigger *, raisedBy, nullptr) // the trigger whose pull also raises the hammer and lets it fall
    SCENE_OPTION(Trigger *, drawnBackBy, nullptr) // the trigger whose pull draws the cocked hammer fully back, until it slips off the sear
    SCENE_FRACTION(leverPressed, false) // how far a lever outside the weapon is pressed that cocks the hammer: `cocker.pressed`
    SCENE_OPTION(float, leverLifts, 1) // fraction of the hammer's way by which the fully pressed lever draws it
    // a finger can't cock it while this holds; with `safety.Safe && 0.4` it can draw it, but not over the last 0.4 of its way
    SCENE_FRACTION(blocked, false)
    // --- where it is when a game begins ---
    SCENE_OPTION(bool, startsCocked, false) // the hammer is cocked when a game begins with an assembled weapon
    SCENE_OPTION(bool, firingCocked, false) // it is cocked when firing mode begins, too
    SCENE_OPTION(int, apart, -1) // its state in a weapon taken apart; default: cocked, as the carrier leaves it, or fallen without one
    // --- bursts ---
    SCENE_VALUE(int, strokes, 0) // how often the action has drawn it back since the trigger's sear let it go, for bursts
    SCENE_WHEN(countsWhen, true) // else none is counted: a burst's ratchet stands still in the selector's other positions
    SCENE_WHEN(countsOnWhen, false) // `strokes` is not reset while this holds: an interrupted burst goes on with the next pull
    // --- what conditions can ask ---
    SCENE_TELLS(bool, actionOpen, carrier && carrier->state() != Carrier::Closed) // the carrier is not closed yet
    SCENE_TELLS(float, back, m_back) // 0 fallen .. 1 fully back
    // how far a finger or the lever has cocked it: 0 .. 1 at its notch, where it stays 1
    SCENE_TELLS(float, cockedFraction, isCockedByHand() ? towardNotch() : 0)
    SOUND_OPTION(soundMisFire)
    // The sear on which it rests. Fallen: none, or a rebound, onto which a hammer that slips from the finger falls with a click;
    // UntilLocked: one that lets it go when the bolt has locked; Disconnected: one that holds it until the trigger is let go; HalfCocked:
    // the notch that keeps it off the firing pin; Cocked: the trigger's; Notched, Safe: others that this weapon has
    SCENE_STATES(Fallen, UntilLocked, Disconnected, HalfCocked, Cocked, Notched, Safe)
    void onRead() override;
    QString fault() const override;
    Texts::TextLine whyNoShot() const override;
    bool isCaught() const override { return state() == Cocked; }
    void onAllBegun() override; // its sears see where triggers and safeties stand

protected:
    float drawnByFinger(); // the movement by a finger in this update pass
    void resetInPlace() override
    {
        m_strokes = 0;
        putOnSears(startsCocked ? Any : Fallen);
    }
    void onMove() override;
    void onCheckState() override;
private:
    // and has not struck yet: until then no sear lifts it, however soon the trigger is let go
    bool isFalling() const { return m_isArmed && m_state == Fallen; }
    bool isCockedByHand() const { return held || leverPressed.value() > 0 || m_state == Cocked; }
    void putOnSears(StateSet on);
    // in degrees; a striker's in units
    float travel() const { return ownWay ? (ownWay->to - ownWay->from).length() : endAngles.y() - homeAngles.y(); }
    float fractionAt(float at) const { return (ownWay ? at : at - homeAngles.y()) / travel(); } // on the scale of its sears
    float uncockedAt() const { return m_firstNotch < m_cockedNotch ? m_firstNotch : 0; } // a rebound keeps it off the firing pin
    float towardNotch() const { return std::clamp((m_back - uncockedAt()) / (m_cockedNotch - uncockedAt()), 0.0f, 1.0f); }
    // where the sear catches it: a striker runs back with its carrier past one that stands in the weapon
    float placeOf(const Sear *sear) const { return fractionAt(sear->stands ? sear->at - carrier->travelled() : sear->at); }
    float pushedTo() const;
    // how far each of these holds it back, 0 .. 1
    float triggerRaisesTo() const; // `raisedBy`, from where it has fallen
    float carrierPushesTo() const;
    float searsHoldAt() const;
    float fingerDrawsTo(float least);
    void soundLanding(bool wasMoving);
    void updateSear(Sear *sear);
    bool isOutOfTriggersReach() const;
    const Sear *restsOn() const; // of the sears that hold it, the one furthest back; or null
    void settle(const Sear *before);
    void countStrokes(bool wasFallen);
    bool isReleased() const;
    void strike();
    QList<Sear *> m_sears;
    bool m_isArmed = false; // its next fall can fire: a sear has held it, or it was let slip from far enough back
    // --- 0 fallen .. 1 fully back ---
    float m_back = 0; // where it is
    float m_stopsAt = 0; // where something keeps it from falling further: a sear, the carrier, a finger
    float m_heldAt = 0; // where a finger let it go, until it has landed; 0: none did
    float m_firstNotch = INFINITY, m_cockedNotch = 0; // where the sear nearest to home catches it, and the trigger's
};
