// What runs back and forth in a weapon: bolt, bolt carrier or slide. A shot throws it back, its spring closes it, and `Stops` end its way.
//
// As a part that comes off, it is On anywhere on its stroke, and leaves that, and enters it, at `fittedAt`.
#pragma once
#include "cycle.h"
#include "core/slidingpart.h"
#include "stops.h"

class Carrier : public SlidingPart {
    Q_OBJECT
    // --- how it runs ---
    SCENE_OPTION(Way *, stroke, nullptr) // from the closed position to the rear end of its travel
    SCENE_NEEDED(stroke)
    Q_PROPERTY(QVector3D fingerWay MEMBER fingerWay) // the finger's way for the whole stroke, if it does not go along that
    SCENE_NEIGHBOUR_IF_ANY(Detail *, handle) // by which users draw it; without one they draw the carrier itself
    // the spring closes the carrier only while this holds; `recoil.On || 0.2`: unlatched, at a fifth of its speed
    SCENE_FRACTION(sprungWhen, true)
    // --- what a shot does ---
    SCENE_OPTION(float, rate, 700) // rate of fire, rounds a minute. The carrier's speed follows from it
    SCENE_WHEN(changesRateWhen, false) // something makes the weapon fire faster or slower: the rate is then this one
    SCENE_OPTION(float, changedRate, 700)
    SCENE_ABOVE_0(rate)
    SCENE_ABOVE_0(changedRate)
    SCENE_WHEN(thrownBackWhen, true) // a shot throws the carrier back only while this holds
    SCENE_OPTION(float, thrownBackIn, 0.3f) // the fraction of a cycle in which it does; in the rest the spring closes the carrier
    SCENE_WHEN(balancedWhen, false) // a part of the same momentum runs the other way, so the weapon does not kick
    // --- what is heard ---
    SOUND_OPTION(soundFront)
    SOUND_OPTION(soundBack)
    SCENE_OPTION(QString, soundCaught, "soundOnSlideStop")
    SCENE_OPTION(Texts::TextLine, lockedText, Texts::ActionIsLocked) // told when it is drawn back in vain
    // --- what conditions can ask ---
    SCENE_TELLS(float, back, isOff() ? 1 : stroke->fractionAt(placeOnStroke())) // 0 closed .. 1 at the rear, or off
    SCENE_VALUE(bool, fliesBack, false) // a shot has thrown the carrier back, and it has not reached the rear yet
    SCENE_VALUE(bool, hitsRear, false) // a shot has just thrown the carrier against its rear stop
    SCENE_VALUE(bool, caught, false) // a Catch holds the carrier open
    // Leaving: on its first stretch; AlmostOut: further out. FarBack: where its first Catch holds it open, or behind that. Conditions can
    // also ask whether it is Open: Midway or FarBack
    SCENE_STATES(Off = -1, Closed, Leaving, AlmostOut, Midway, FarBack)
    Carrier() { freeWhen = false, givesWay = 0.05f; } // it comes off only where the scene says when
    int state() const override;
    QString stateName(int state) const override { return Detail::stateName(state); } // of its own: its stretches need no names
    QMap<QString, StateSet> states() const override;
    bool isCaught() const override { return caught; }
    bool isLocked() const override { return Detail::isLocked() || fliesBack; } // where it can't leave, it still runs
    std::vector<Pose> ends() const override;
    Texts::TextLine whyNoShot() const override
    {
        if (caught) return Texts::NotReady;
        return state() == Closed ? Texts::NoText : Texts::StandsOpen;
    }

    void onShot(); // called for each shot
    void pressBack(float to) { m_pressedTo = isFitted() ? to : 0; } // by a piston that a finger presses in, in this pass: fraction
    float travelled() const { return back() * stroke->span().length(); } // distance from the closed position, in units
    bool isBarred() const { return isFitted() && m_stops.rear.at < Play && m_stops.rear.stop && !m_stops.rear.stop->on; } // by a lock
    virtual bool isOpenBolt() const { return false; } // it fires as it closes

protected:
    void setUp() override;
    void resetInPlace() override;
    void moveFitted() override;
    void onLetGo() override;
    void onCheckState() override;
    virtual void updateStops() { m_stops.update(*stroke, back(), std::exchange(m_pressedTo, 0)); }
    virtual Texts::TextLine whyNotBack() const { return lockedText; }
    void useSounds(const QString &away, const QString &home) override { soundBack = away, soundFront = home; }
    bool isClosed() const { return isAt(stroke); }
    static constexpr float Play = 0.15f; // the fraction of its stroke that a lock or a safety leaves it
    Stops m_stops;

    // --- how it leaves its stroke ---
    bool isOverWay(const Seat &seat) const override { return SlidingPart::isOverWay(seat) || isOver(stroke, homeAngles, homeAngles); }
    bool isHeldAtHome() const override { return true; }
    bool isStoppedBySafety() const;
    bool isDrawn() const override;
    bool isPushedOut() const override;
    Stretch::LetGo usuallyGoes() const override;
    float hurry() const override { return 2; }
private:
    QVector3D placeOnStroke() const { return isFitted() ? worldPosition() : firstWay()->worldPosition(); } // or where it has left that
    float runsTo() const;
    void soundArrival(float from);
    float leavesAt() const { return stroke->fractionAt(firstWay()->worldPosition()); } // fraction of its stroke
    bool springsOut() const { return leavesAt() < 0.01f && sprungWhen(); } // at the front: its spring pushes it out there
    bool m_leavesAside = false; // not along its stroke
    float m_pressedTo = 0; // fraction of its stroke
    Cycle m_cycle{0.1f};
};
