// The finger that holds a part: how it has taken that, and how far it draws it in this pass, also when something stops the part. For each
// finger that takes the part, all of this begins anew.
#pragma once
#include "engine/way.h"

class Detail;

class Finger {
public:
    explicit Finger(const Detail *part) : m_part(part) {} // none holds it
    Finger(const Detail *part, QVector3D place, QVector3D grabbedAt, int number); // takes it now: see Detail::onTouchDown
    void moveTo(QVector3D place); // in every tick

    // --- how it has taken the part ---
    int number = 0; // the first or the second: its place among the MultiTouchController's
    float takenAt = 0; // scene time
    bool isHandedOn = false; // by another part, which it had taken
    bool tookLoose = false; // from the table
    bool tookFitted = false; // from its place in the weapon
    Pose partWas; // at that moment

    // --- where it is ---
    QVector3D at; // the place under it
    QVector3D from; // where it has taken the part, or has brought it into its seat
    QVector3D offset() const; // from there to where it is, on the axes of the weapon's plan
    bool hasMoved = false; // so this is no click
    float carriedFar = 0; // units: how far from there it has been with the loose part
    void startHere() { from = at, carriedFar = 0; }
    void grabAt(QVector3D place); // it touches the part there
    QVector3D grabPoint() const; // of the part, wherever that is now

    // --- how far it draws the part in this pass ---
    QVector3D drawn; // on the table's axes
    QVector3D drawnOnWeapon() const; // on those of the weapon's plan
    float drawnAlong(const Way *way) const; // in units; positive toward the way's end
    float fractionDrawn(const Way *way) const { return drawnAlong(way) / way->span().length(); } // 0.1: a tenth of the way
    float fractionDrawn(QVector3D way) const; // of a movement for which a finger must go this way, on the axes of the weapon's plan
    float fractionDrawn() const; // of the part's single movement, whether it slides, turns or is pressed
    float degreesDrawn() const; // about the part's origin: for what turns without ends, or between several
    QVector3D flung() const; // units a second, as it lets go
private:
    const Detail *m_part;
    QVector3D m_grab; // the grab point, in the part's coordinates
    QVector3D m_drawnBefore; // `drawn` in the tick before this one
};
