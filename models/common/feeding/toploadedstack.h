// Rounds that go in from above through the open action, by clip or by hand. Touching the top one takes it out again. The follower of an
// empty magazine can block the bolt until a finger presses it down: `Catch { at: 0.76; when: rounds.stops }`.
#pragma once
#include "roundstack.h"

class LooseRound;

class TopLoadedStack : public RoundStack {
    Q_OBJECT
    SCENE_WHEN(openWhen, true) // rounds can go in and out only while this holds: the bolt is out of the way
    SCENE_WHEN(keptWhen, true) // the magazine is closed below; while this does not hold, its rounds fall out
    SCENE_OPTION(bool, fallsThrough, false) // a round also goes into the magazine while that is open below; else it is refused
    SCENE_OPTION(Node *, outlet, nullptr) // the rounds fall out here, along the z axis of this node
    SCENE_OPTION(int, firingWith, 5) // number of rounds in it when firing mode begins
    SCENE_OPTION(int, startsWith, 0) // number of rounds in it when any other mode begins with an assembled weapon
    SCENE_OPTION(bool, stopsBolt, false) // the follower of the empty magazine blocks the bolt
    SCENE_TELLS(bool, stops, state() == Empty && stopsBolt && openWhen() && keptWhen() && !m_isHeldDown) // now
    SCENE_WHEN(restocksWhen, false) // as soon as this holds, rounds that have been loaded appear on the table again, and clips are full
    SCENE_TELLS(bool, full, count >= capacity)
    Q_PROPERTY(float passing READ passing) // how far a loose round has gone in or out: 0 outside .. 1 in
    SCENE_STATES(Empty) // any other state is the number of rounds
    TopLoadedStack() { touchable = true; }
    QString fault() const override;
    bool isLocked() const override
    {
        const bool canTouch = hasTop() || stops(); // the top round, or the follower
        return RoundStack::isLocked() || !openWhen() || !canTouch || isUnderClip() || pressedIn() > 0;
    }
    void onPortrait() override {} // stays empty in icons: rounds in an open action would seem to hang in the air
    void resetInPlace() override;
    void onTaken() override;
    void onMove() override;
    int state() const override { return count + isUnderWay(); }

    virtual bool letsRoundIn() const // also beside the round that another finger is bringing or taking out
    {
        return openWhen() && (keptWhen() || fallsThrough) && count + isUnderWay() < capacity;
    }
    float passing() const;
    bool isUnderWay() const { return passing() > 0; } // a loose round is going in or out; it is counted until it is out
    virtual void takeIn(bool isFired = false); // a round that has been pressed in
    virtual float pressedIn() const; // how far the next round has been pressed in, 0 .. 1
    bool isUnderClip() const { return std::ranges::any_of(clips, &DetailDetachable::isFitted); }
    bool isRestocked = false; // `restocksWhen` has just come true

    // --- written by what brings rounds ---
    QList<const LooseRound *> looseRounds; // that can go in
    QList<const DetailDetachable *> clips; // that can lie over it
    float pressedByClip = 0; // how far one of them has pressed the next round in, 0 .. 1

protected:
    float columnPressed() const override { return std::max(pressedIn(), RoundStack::columnPressed()); }
    virtual bool keepsTop() const { return false; } // the top round stays when the others fall out
    float followerPressed() const override { return m_isHeldDown ? 1 : RoundStack::followerPressed(); }
private:
    void fallOut();
    bool m_couldRestock = false; // in the last pass
    int m_fallsIn = 0; // update passes until the next round falls out
    bool m_isHeldDown = false; // a finger has pressed the follower down; it stays there until the bolt has moved over it
};
