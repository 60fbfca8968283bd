// A piece of the way on which a part comes off and goes back on: a straight line, a turn on it, or both at once.
#pragma once
#include "detail.h"

// What moves a part along its stretch in a pass: a finger, a spring, another part.
struct Push {
    float by = 0; // fraction of the stretch, outward; below 0: homeward
    bool goesOn = false; // the part does not wait at the outer end, but goes on to the next stretch
};

class Stretch : public QObject {
    Q_OBJECT
    SCENE_STANDS_IN("SlidingPart or OtherSeat")
public:
    enum LetGo { Usual, Home, Nearer, Stays, Onward, OuterEnd };
    Q_ENUM(LetGo)
    SCENE_OPTION(QString, name, "Sliding")
    // --- where it leads ---
    // the part's origin at the end of the stretch; default: as at its start. The part then only turns, and the way has the length 0
    SCENE_OPTION(QVector3D, to, Unset)
    SCENE_OPTION(QVector3D, turnsTo, Unset) // the part's angles there; default: as at its start
    // the finger's way from end to end, when the part's own can't be seen from above: that of a crane, or of what turns about its own
    // length
    SCENE_OPTION(QVector3D, fingerWay, {})
    // --- how a finger moves the part on it ---
    SCENE_WHEN(when, true) // the part can enter this stretch from the one before only while this holds
    SCENE_WHEN(returnsWhen, true) // the part can move back toward home on this stretch only while this holds
    // the part moves outward by itself while a finger rests on it: screws, pins. At the end it waits until the finger draws it on
    SCENE_OPTION(bool, byItself, false)
    // the part does not wait to be drawn onto this stretch, but jumps to this fraction of it: off the end of its thread, or on a spring
    SCENE_OPTION(float, jumpsTo, 0)
    SCENE_FRACTION(barred, false) // fraction of the stretch that another part bars, from its outer end: a silencer in front of the slide
    // at the end the part clicks into place, from either side, and drops the finger, which must take it again to move it on: stocks
    SCENE_WHEN(clicksWhen, false)
    // --- how the part moves when no finger holds it ---
    // where it goes when it is let go, as in `letGo: Stretch.Onward`: whenLetGo() has the table. Default: Stays, but Home with byItself,
    // and a Carrier goes where its spring takes it. A part that was being put on goes home even with Stays or Onward, and from its last
    // stretch always
    SCENE_OPTION(LetGo, letGo, Usual)
    // while this holds, the part stays wherever it is let go; being put on, one that goes Onward or Stays still goes home
    SCENE_WHEN(staysWhen, false)
    SCENE_OPTION(float, time, 0.2f) // s from end to end; a Carrier on its strong spring takes half of it
    SCENE_ABOVE_0(time)

    // The push, in whole stretches, of a part that has been let go at `out`. It closes if nothing keeps it from going home.
    //
    //                  closes                 does not close
    //     Home         homeward               outward and on, off the weapon
    //     Nearer       to the nearer end      to the outer end
    //     Stays        nowhere                nowhere
    //     OuterEnd     to the outer end       to the outer end
    //     Onward       outward and on         outward and on
    static Push whenLetGo(LetGo goes, float out, bool closes);

    // The stage to which a push takes a part that it has moved to `out`. The stretches of its way are the stages 1 to `last`.
    //
    //                          pushed homeward                          pushed outward
    //     at the inner end     the stretch before; from the first On    the same
    //     at the outer end     the same                                 the stretch after, if the push goes on; from the last Off
    //     anywhere else        the same                                 the same
    static int nextStage(int stage, int last, float out, Push push);

    // --- its geometry, once it is laid into the weapon; fractions count from its inner end ---
    Way *way = nullptr; // it hangs on the seat's holder
    QVector3D turnsFrom; // the part's angles at its start
    QVector3D placeAt(float fraction) const { return way->worldPosition() + way->span() * fraction; }
    QVector3D anglesAt(float fraction) const { return turnsFrom + (turnsTo - turnsFrom) * fraction; }
};
