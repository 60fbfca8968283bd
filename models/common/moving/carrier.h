// What runs back and forth in a weapon: bolt, bolt carrier or slide. A shot throws it back, its spring closes it, and the nearest stop
// whose condition holds ends its way: a sear, for an open bolt. As a part that comes off, it is On anywhere on its stroke, and leaves
// that, and enters it, at `fittedAt`; it is home only when it is closed. Let go half off, it goes where its spring and its stroke take it:
// of its stretches' `letGo` only Onward and Nearer count, and `time` is always the same.
#pragma once
#include "slidingpart.h"

// The scene lists them inside the carrier: `FrontStop { at: 0.95; when: boltCatch.Up }`. Those that it has passed have no effect,
// and a sear or catch that has let it go holds it again only once it has been drawn back behind that.
class CarrierStop : public QObject {
    Q_OBJECT
    SCENE_OPTION(float, at, 0) // the x coordinate of the carrier's origin, in the plan, when it rests against the stop
    SCENE_OPTION(Node *, on, nullptr) // used instead of `at`: a point on another part, which pushes the carrier along
    SCENE_WHEN(when, true)
};
class FrontStop : public CarrierStop { // stops the carrier on its way forward
    Q_OBJECT
    SCENE_OPTION(bool, catches, true) // the stop catches the carrier, as a sear does, and `caught` is then true
public:
    bool holds = false; // the carrier has not passed it; a catch must also have taken hold of it, and not let go since
};
class RearStop : public CarrierStop { // stops the carrier on its way back
    Q_OBJECT
    SCENE_OPTION(QString, sound, {}) // as a finger draws the carrier against it
};

class Carrier : public SlidingPart {
    Q_OBJECT
    // --- how it runs ---
    SCENE_REQUIRED(Way *, stroke) // from the closed position to the rear end of its travel
    SCENE_NEIGHBOUR_IF_ANY(Detail *, handle) // by which users draw it; without one they draw the carrier itself
    // the spring closes the carrier only while this holds; `recoil.On || 0.2`: unlatched, at a fifth of its speed
    SCENE_SHARE(sprungWhen, true)
    // --- what a shot does ---
    SCENE_OPTION(float, rate, 700) // rate of fire, rounds a minute. The carrier's speed follows from it
    SCENE_WHEN(changesRateWhen, false) // something makes the weapon fire faster or slower: the rate is then this one
    SCENE_OPTION(float, changedRate, 700)
    SCENE_ABOVE_0(rate)
    SCENE_ABOVE_0(changedRate)
    SCENE_WHEN(thrownBackWhen, true) // a shot throws the carrier back only while this holds
    SCENE_OPTION(float, thrownBackIn, 0.3f) // the share of a cycle in which it does; in the rest the spring closes the carrier
    SCENE_WHEN(balancedWhen, false) // a part of the same momentum runs the other way, so the weapon does not kick
    SCENE_OPTION(bool, leavesAfterShot, false) // thrown back by a shot, it leaves by itself as soon as it can
    // --- what is heard ---
    SOUND_OPTION(soundFront)
    SOUND_OPTION(soundBack)
    SCENE_OPTION(QString, soundCaught, "soundOnSlideStop")
    // --- what conditions can ask ---
    // 0 closed, or not built yet, .. 1 at the rear, or off
    SCENE_TELLS(float, back, isFitted() ? backOnStroke() : isOff() ? 1 : leavesAt())
    SCENE_VALUE(bool, fliesBack, false) // a shot has thrown the carrier back, and it has not reached the rear yet
    SCENE_VALUE(bool, hitsRear, false) // a shot has just thrown the carrier against its rear stop
    SCENE_VALUE(bool, caught, false) // the carrier rests on a sear or a catch
    // Leaving and AlmostOut: on its first and its second stretch, whose numbers they must have. FarBack: at its first front stop or behind
    // it; without such a stop, beyond 0.6 of its stroke. Conditions can also ask whether it is Open, Midway or FarBack
    SCENE_STATES(Off = -1, Closed, Leaving, AlmostOut, Midway, FarBack)
    Carrier() { freeWhen = false, givesWay = 0.05f; } // it comes off only where the scene says when
    QString fault() const override { return m_stretches.size() > 2 ? "it can have only two stretches" : SlidingPart::fault(); }
    std::vector<Pose> ends() const override;
    void onTouchUp() override;
    int state() const override;
    bool isCaught() const override { return isFitted() && caught; }
    QString stateName(int state) const override { return Detail::stateName(state); } // of its own: its stretches need no names
    QMap<QString, StateSet> states() const override;
    bool isLocked() const override { return Detail::isLocked() || fliesBack; } // where it can't leave, it still runs
    float travelled() const { return back() * stroke->span().length(); } // distance from the closed position, in units
    void pressBack(float to) { m_pressedTo = isFitted() ? to : 0; } // by a piston that a finger presses in
    void onShot(); // called for each shot
    virtual bool isOpenBolt() const { return false; } // it fires as it closes

protected:
    void useSounds(const QString &away, const QString &home) override { soundBack = away, soundFront = home; }
    struct Limits { // how far it can move
        float front = 0, rear = 1; // shares of its stroke
        bool caught = false, isPushed = false; // caught by a sear or catch in front; pushed along by another part
        bool isLedHome = false; // by a handle in the user's hand
        QString knock = {}; // of the stop behind it
    };
    virtual Limits limits() const;
    // told when it is drawn back in vain
    virtual Texts::TextLine whyNotBack() const { return Texts::ActionIsLocked; }

    bool isOverWay() const override { return SlidingPart::isOverWay() || isOver(stroke, homeAngles, homeAngles); } // or over its stroke
    Stretch::LetGo goesWhenLetGo() const override;
    float shareDrawnOn(int stage) const override { return stage == 1 ? finger.shareDrawn(m_outward) : SlidingPart::shareDrawnOn(stage); }
    void setUp() override;
    void resetInPlace() override;
    void moveFitted() override;
    bool isHeldAtHome() const override { return true; }
    bool isPushedOut() const override;
    bool isDrawn() const override;
    void onCheckState() override;

    bool isClosed() const { return isAt(stroke); }
    bool isLedHome() const; // it follows its handle, which is in the user's hand
private:
    float caughtAt() const; // share of its stroke: at its first sear or catch
    void keepRate();
    void updateFrontStops();
    float runsTo() const;
    float placeOf(const CarrierStop &stop) const; // share of its stroke
    float strokeShare(float at) const { return (at - stroke->from.x()) / (stroke->to.x() - stroke->from.x()); } // of an x in the plan
    bool isAtRear() const { return back() > m_limits.rear - 0.001f; } // as far back as it can go now
    void actWhereItIs();
    void soundArrival();
    // --- where it comes off ---
    float backOnStroke() const { return stroke->end ? shareOn(stroke) : 0; }
    float leavesAt() const { return strokeShare(fittedAt.x()); } // share of its stroke
    bool springsOut() const { return leavesAt() < 0.01f && sprungWhen(); } // at the front: its spring pushes it out there
    bool m_leavesAside = false; // not along its stroke
    QVector3D m_outward; // the finger's way that draws it off its stroke

    QList<FrontStop *> m_frontStops;
    QList<RearStop *> m_rearStops;
    Limits m_limits; // in this pass
    float m_pressedTo = 0; // in this pass: share of its stroke
    float m_cycle = 0.1f, m_shotTime = -10; // s for a whole cycle; game time of the last shot
    float m_lastRate = 0; // the rate of fire at the last shot
    bool m_leavesNext = false; // a shot has thrown it back: it leaves as soon as it is where it comes off
};
