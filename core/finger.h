// What the finger does that holds a part, and how far it draws that in this pass, also when something stops the part.
#pragma once
#include "engine/way.h"

class Detail;

class Finger {
public:
    explicit Finger(const Detail &part) : m_part(part) {}
    // `place`: under the finger, at the height of the weapon's middle; `grabbedAt`: the point of the part that it touches
    void take(QVector3D place, QVector3D grabbedAt, int which);
    void moveTo(QVector3D place); // in every tick
    void letGo();

    // --- where it is ---
    int number = 0; // the first or the second: its place among the MultiTouchController's
    QVector3D at; // the place under it
    QVector3D from; // where it has taken the part, or has brought it into its seat
    QVector3D offset() const; // from there to where it is, on the axes of the weapon's plan
    bool hasMoved = false; // so this is no click
    float takenAt = 0; // scene time
    void grabAt(QVector3D place); // it touches the part there
    QVector3D grabPoint() const; // of the part, wherever that is now

    // --- how far it draws the part in this pass ---
    QVector3D drawn; // on the table's axes
    QVector3D drawnOnWeapon() const; // on those of the weapon's plan
    float drawnAlong(const Way *way) const; // in units; positive toward the way's end
    float shareDrawn(const Way *way) const { return drawnAlong(way) / way->span().length(); } // 0.1: a tenth of the way
    float shareDrawn(QVector3D way) const; // of a movement for which a finger must go this way, on the axes of the weapon's plan
    float shareDrawn() const; // of the part's single movement, whether it slides, turns or is pressed
    float degreesDrawn() const; // about the part's origin: for what turns without ends, or between several
    QVector3D flung() const; // units a second, as it lets go
private:
    const Detail &m_part;
    QVector3D m_grab; // the grab point, in the part's coordinates
    QVector3D m_drawnBefore; // `drawn` in the tick before this one
};
