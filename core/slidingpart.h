// A part that comes off along a row of stretches, and goes back on along them: covers, barrels, pins, butts. The scene describes it:
//
//     SlidingPart {
//         id: cover
//         fittedAt: "-0.3,0,0.17"; homeAngles: "0,270,0"; handAngles: "0,270,270"
//         Stretch { name: "Tilting"; turnsTo: "0,258,0" }                 // from home outward
//         Stretch { name: "Sliding"; to: "0.03,0,0.42"; letGo: Stretch.Onward }
//         leavesWhen: !carrier.FarBack; fitsWhen: spring.On || spring.Off; closesWhen: spring.On
//     }
//
// Its stages are Off, On, and its stretches, counted from 1 (m_stage). Its state, for which conditions ask, is the same; but a Carrier also
// tells where on its stroke it is, and a CockingHandle is On while it is drawn back. In each pass the part moves (onMove), and may then go
// from one stage to the next (onCheckState):
// - On, in its place: a finger that draws it or a spring that pushes it takes it onto its first stretch.
// - On a stretch: a Push moves it along that, and over its ends, as stretch.h tells. A finger gives that push or, let go, its `letGo`.
// - Off, loose: a finger that brings it to the outer end of its last stretch, or lets it go over its way, puts it in there.
#pragma once
#include "catalogue/textlines.h"
#include "fittingpart.h"

class SlidingPart : public FittingPart {
    Q_OBJECT
    // --- how it leaves its place, and closes again ---
    SCENE_OPTION(float, givesWay, 0.1f) // fraction of the first stretch by which the part jumps when it leaves home
    SCENE_WHEN(closesWhen, true) // the part can close completely only while this holds
    SCENE_OPTION(float, stopsAt, 0) // fraction of the first stretch at which the part stops while it can't close; at least givesWay
    SCENE_OPTION(Texts::TextLine, stoppedText, Texts::SomethingInTheWay) // told when it is pushed home in vain
    // while fitted, fingers always take it, and none behind it. If it cannot leave, it only gives a little, and the user is told
    SCENE_OPTION(bool, covers, false)
    // --- what moves it besides fingers: springs, shots, other parts ---
    // how far another part pushes it along its first stretch while it is home; below 0 the other way: a hammer that strikes it
    SCENE_FRACTION(pressed, false)
    SCENE_WHEN(pushedOutWhen, false) // a spring pushes the part out of its home position while this holds
    SCENE_WHEN(pushedHomeWhen, false) // another part pushes this one home while this holds
    SCENE_WHEN(refitsWhen, false) // the loose part goes back on by itself as soon as this holds: for two parts that go on together
    // the part flies off the weapon as soon as this holds. A shot does that: `bullet.leaves && silencer.Sliding`; or the carrier that it
    // has thrown back: `bolt.hitsRear && stockPin.Out`
    SCENE_WHEN(thrownOffWhen, false)
    Q_PROPERTY(QQmlListProperty<Mover> latches READ latches) // small pieces that open while the part is held or between its ends
    // --- where it is when a game begins ---
    // where it is in the assembled weapon: "On", or the stretch at whose end it is, such as a drawn out stock. Default: "On", but not for
    // an accessory
    SCENE_OPTION(QString, starts, {})
    // the same in a weapon taken apart. Default: on the table, unless it never comes off, or only in firing mode
    SCENE_OPTION(QString, apart, {})
    SCENE_OPTION(bool, captive, false) // it never comes off
    SCENE_OPTION(bool, accessory, false) // it is there only in firing mode, and lies beside the weapon unless `starts` is given
    // --- what is heard: as it leaves home, as it comes off, as it goes on again, and as it arrives at home ---
    SCENE_OPTION(QString, soundUnlock, "soundOut1")
    SOUND_OPTION(soundOut)
    SOUND_OPTION(soundIn)
    SCENE_OPTION(QString, soundHome, "soundIn2")
    // --- what conditions can ask ---
    SCENE_TELLS(float, out, m_stage == Off ? 1 : m_out) // how far it is on its stretch, or in its place on the first; 1 when it is off
    SCENE_TELLS(bool, drawnHome, (held && drawnOn(*stretches()[0]) < 0)) // a finger draws it homeward, also when it is there
public:
    QString fault() const override;
    bool comesOff() const override { return !captive; }
    bool comesByItself() const override { return m_stage != Off && std::ranges::all_of(stretches(), &Stretch::byItself); }
    bool isLocked() const override { return Detail::isLocked() || (m_stage == On && !covers && !canLeave()); }
    void begin() override;
    virtual void layOnTable(); // where the scene lays it out
    // when it is filled or replaced there in the middle of a game: beside what now lies in its place
    void layOnTableAnew() { layOnTable(), goAside(); }
    // From home onto its first stretch, where it jumps at least to this fraction: a catch that releases the part throws it out further
    void startLeaving(float by = 0) { enterStretch(1, std::max({by, m_out, givesWay}), soundUnlock); }
    void throwOff(); // and out of the hand

protected:
    // --- what some parts do in their own way ---
    virtual void moveFitted(); // while it is fitted: most only give a little, a Carrier runs on its stroke
    virtual bool isDrawn() const { return stretch().byItself || drawnOn(stretch()) > 0; } // out of home, by the finger that moves it
    virtual bool isPushedOut() const { return pushedOutWhen(); } // of home, without a finger
    virtual Stretch::LetGo usuallyGoes() const { return stretch().byItself ? Stretch::Home : Stretch::Stays; } // when it is let go
    virtual float hurry() const { return 1; } // how many times as fast as its stretches say it moves by itself
    // the finger that has pushed it home keeps it: levers, bolts, and what a spring pushes out again
    virtual bool isHeldAtHome() const { return captive || pushedOutWhen.isGiven(); }
    virtual void onFitted() {}
    // told when it is brought to its place in vain
    virtual Texts::TextLine whyNotOn() const { return m_stage == Off ? Texts::SomethingInTheWay : stoppedText; }
    void resetInPlace() override;
    void onTaken() override;
    void onLetGo() override;
    void onMove() override;
    void onCheckState() override;
    void useSounds(const QString &away, const QString &home) override { soundUnlock = away, soundHome = home; }

    // --- what they use for that ---
    void setOut(float out) { m_out = out, updatePose(); } // moves the part along its current stretch without changing its state
    void enterStretch(int stage, float out, const QString &sound = {}) { enter(stage, sound), setOut(out); } // or home
    void updatePose();
private:
    QQmlListProperty<Mover> latches() { return {this, &m_latches}; }
    void moveLatches();
    QList<Mover *> m_latches;

    // --- how it moves ---
    // the one that it is on. In its place, that is the first: on that it gives a little, or another part presses it
    const Stretch &stretch() const { return *stretches()[std::max(1, m_stage) - 1]; }
    const Stretch *nextStretch() const { return stretches().value(m_stage); } // null on the last one
    void moveOnStretch();
    Push pushOfRestingFinger();
    Push pushOfDrawingFinger();
    Push pushOfItself() const;
    float fractionAlone() const { return inPass(hurry() / stretch().time, Unslowed); } // by which it moves by itself in a pass
    bool canClose() const;
    float ajar() const { return std::max(givesWay, stopsAt); } // fraction of the first stretch at which it stops while it can't close

    // --- how it comes to the next stage ---
    void checkOff();
    void checkBetween();
    bool canGoTo(int next) const;
    bool clickIn(); // where its stretch has it click; returns whether it did
    void becomeFitted();
    void comeOff();
    void enterSeat(const Seat &seat);
    void dropFingers();
    bool isCarriedPast() const;
    bool isStoppedOnItsWay() const;

    float m_out = 0; // how far it is on stretch(), from the inner end: a fraction
    bool m_isPutOn = false; // it has come from the table, and nothing has turned it back yet: let go, it goes on home
    Push m_push; // of this pass, also if something stops the part
    float m_ahead = 0; // while it moves by itself, the finger may already draw it on: by this fraction of its next stretch
};
