// A place where a part fits, and the way that leads out of it, stretch by stretch. The scene describes it in the part itself:
//
//     SlidingPart { fittedAt: "-2.3,0,0"; fitsWhen: slide.On; Stretch { to: "-2.7,0,0" } }
//
// and a further place for the same part in there, too: `OtherSeat { fittedAt: "2.45,0,-0.5"; fittedTo: stock; Stretch { ... } }`
#pragma once
#include "stretch.h"

struct Seat {
    QVector3D at, angles; // of the part as it sits there, in the weapon's plan
    QVector3D handAngles; // of the part in a hand that brings it there
    Node *holder = nullptr; // takes the part along that is in it
    When fitsWhen = true; // the part can go in only while this holds
    QList<Stretch *> stretches; // from home outward
    int stretchesBefore = 0; // in the part's other seats: its states are counted on, so that conditions can tell them apart

    Way *firstWay() const { return stretches.front()->way; }
    Way *lastWay() const { return stretches.back()->way; } // at its outer end the part comes off
    void layWay(Node *part, float radius) const; // along its stretches, one after the other
    void hangOn(Node *newHolder);
};

class OtherSeat : public Node {
    Q_OBJECT
    SCENE_STANDS_IN("SlidingPart")
    SCENE_REQUIRED(QVector3D, fittedAt)
    SCENE_OPTION(QVector3D, homeAngles, {}) // the part's angles there, and while it is carried there
    SCENE_WHEN(fitsWhen, true)
    SCENE_OPTION(Node *, fittedTo, nullptr) // its holder, which takes the part along; default: that of the first seat
};
