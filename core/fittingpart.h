// A part and its seats: into which it goes, whether it may, and whether a finger has brought it there. How it moves on the way is for a
// SlidingPart to say.
#pragma once
#include "game.h"
#include "seat.h"

class FittingPart : public DetailDetachable {
    Q_OBJECT
    Q_PROPERTY(QVector3D fingerWay MEMBER fingerWay CONSTANT) // each Stretch has its own
    SCENE_OPTION(QVector3D, fittedAt, Unset) // where its origin is when it is fitted
    SCENE_NEEDED(fittedAt)
    // for what goes on whichever side of the weapon is up: how much further it is turned on the left one; 0,0,0: it also comes off to
    // either side
    SCENE_OPTION(QVector3D, turnsOnLeft, Unset)
    SCENE_OPTION(float, seatRadius, 0.15f) // radius around the outer end of the last stretch within which the loose part finds its way in
    SCENE_ABOVE_0(seatRadius)
    SCENE_WHEN(freeWhen, true) // the part can leave its place, and go back there, only while this holds
    SCENE_WHEN(leavesWhen, true) // for leaving, this must hold, too: else fingers can't take the fitted part
    SCENE_WHEN(fitsWhen, true) // for going back, this must hold, too
    SCENE_OPTION(Detail *, drawnBy, nullptr) // a finger that moves that part moves this one, too
    SCENE_TELLS(Way *, otherSeat, m_seats.size() > 1 ? m_seats.back().lastWay() : nullptr) // for walk-throughs: the way into that
    SCENE_TELLS(bool, elsewhere, m_stage != Off && m_seat != &m_seats.front()) // it is in an OtherSeat, or on its way into it or out of it
public:
    void onRead() override;
    QString fault() const override;
    int state() const override { return stage() > 0 ? stage() + m_seat->stretchesBefore : stage(); }
    QString stateName(int state) const override;
    std::vector<Pose> ends() const override;
    bool canLeave() const { return freeWhen() && leavesWhen(); }
    const QList<Stretch *> &stretches() const { return m_seat->stretches; } // out of the seat in which it is, or into which it goes next
    const Way *firstWay() const { return m_seat->firstWay(); }
    Way *lastWay() const { return m_seat->lastWay(); }
    Node *holder() const override { return m_seat->holder; }

protected:
    void setUp() override;
    void resetInPlace() override;
    QVector3D anglesInHand() const override { return m_seat->handAngles + m_turned; }
    virtual bool canFit(const Seat &seat) const { return freeWhen() && seat.fitsWhen(); }
    int stageCalled(const QString &name) const; // the number of that stretch; On: it has none

    // --- drawn by a finger ---
    bool isMovedByFinger() const { return held || (drawnBy && drawnBy->held); }
    const Finger &drawingFinger() const { return held || !drawnBy ? finger : drawnBy->finger; } // on the part itself, or on what draws it
    virtual float drawnOn(const Stretch &stretch) const; // fraction of that by which it draws the part outward in this pass

    // --- brought by a finger ---
    void chooseSeat(); // while it is carried
    void lieOnSide(bool left); // of the weapon, if it fits on both
    bool isBroughtTo(const Seat &seat) const;
    virtual bool isOverWay(const Seat &seat) const; // let go here, it goes in there
    const Seat *seatBelow() const; // over whose way it is, if there is one
    // as the camera sees it, it covers a place on this way. `from` and `to` are its angles at the way's ends
    bool isOver(const Way *way, QVector3D from, QVector3D to) const;

    std::vector<Seat> m_seats; // first the one that its own fields describe
    const Seat *m_seat = nullptr; // in which it is, or into which it goes next
    bool m_isOnLeft = false; // of the weapon
    QVector3D m_turned; // how much further it is turned than its seat says: on that side, or as a cylinder from chamber to chamber
};
