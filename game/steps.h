// The steps of taking a weapon apart and of putting it together, as tables with a row for each. The same rows judge a step, say what it
// still waits for, and can be walked by tests and tools. A scene writes them inside its controller:
//
//     TakeApart {                                                             right with   magazine  feed   bolt     pin
//         Step { brings: magazine.Off }                                                    Off              On       On
//         Step { name: "chamber checked"; reaches: feed.Empty && bolt.FarBack }            Off       Empty  FarBack  On
//         Step { brings: pin.Off }                                                         Off              On       Off
//         Step { brings: bolt.Off; still: feed.Empty }                                     Off       Empty  Off      Off
//     }
//     PutTogether { ... }
//
// A step is done as soon as all that it `brings` and `reaches` is so. It is right if the parts are then as it asks itself; those that it
// does not name, as its table's `still` asks; and all others, as the steps before have left them. What a step `brings` stays so until
// another one changes it. What it `reaches` need not, though a part stays on the weapon; nor what it `ignores`. The first step finds the
// weapon as the opposite game leaves it.
#pragma once
#include "core/detaildetachable.h"
#include <algorithm>

// That a part is in one of these states.
struct Requirement {
    Mover *part;
    StateSet allowed;
    bool operator==(const Requirement &) const = default;
    bool isMet() const { return allowed.accepts(part->state()); }
    // The same, but a part that shall be in its place may also move there: an open bolt will do for a closed one.
    bool isInPlace() const { return isMet() || (part->comesOff() && part->isFitted() && allowed.accepts(DetailDetachable::On)); }
};
inline bool allMet(const QList<Requirement> &all) { return std::ranges::all_of(all, &Requirement::isMet); }
inline bool asksFor(const QList<Requirement> &all, const Mover *part) { return std::ranges::count(all, part, &Requirement::part) > 0; }

class Step;

// A Step, with what scenes have added under the same name.
struct StepRow {
    QString name;
    QList<Requirement> brings = {}, reaches = {}, still = {}; // as in a Step
    QList<Mover *> shows = {}; // the parts that the tutorial moves; default: those named in `brings` and `reaches`
    When judgedWhen = false; // the step is judged as soon as this holds, done or not
    QList<Node *> through = {}; // turn to glass while this step is next, so that fingers reach through them
    const Step *writtenIn = nullptr; // the last one that has added to it

    QList<Requirement> toBeDone() const { return reaches + brings; }
    bool isDone() const { return allMet(reaches) && allMet(brings); }
    QList<Requirement> toBeRight = {}; // if all are met as it is done, it is right: no other part has left or taken its place too early
    QString faults() const; // what is not right, in words
};

struct StepTable {
    std::vector<StepRow> rows; // in order, step 1 first
    QList<Requirement> still; // at every step that says nothing else of the same part
    QList<Requirement> endsAs; // all of these are met after the last step
    void add(const StepRow &row); // a row of the same name is extended: so scenes add to shared tables
    // Once all rows are there: fills in what the scene has left open, `toBeRight` and `endsAs`.
    void complete(const StepTable &opposite);
    bool moves(const Mover *part) const;
    bool isAchieved() const { return allMet(endsAs) && rows.back().isDone(); } // the last step may only reach something
    // The same, but a bolt may stand anywhere on its stroke; and on parts that the condition names, it alone decides.
    bool isAssembled(const When &assembledWhen) const;
};

// A step of taking apart or putting together. It counts as soon as all that it brings about is so, whichever part comes last.
class Step : public QObject {
    Q_OBJECT
    SCENE_STANDS_IN("TakeApart or PutTogether")
    // default: the parts that it moves. If another step has been given the same name, that one gets these conditions
    SCENE_OPTION(QString, name, {})
    SCENE_WHEN(brings, true) // comes true with this step, and stays so
    SCENE_WHEN(reaches, true) // comes true with this step, too, but need not stay so
    SCENE_WHEN(still, true) // must hold as the step is done
    SCENE_WHEN(judgedWhen, false) // as soon as this holds, the step is judged, done or not: a shot, or the part that finishes it
    // of these parts it asks nothing, whatever its table asks; nor do the steps after it, until one of them names the part
    SCENE_OPTION(QQmlScriptString, ignores, {})
    SCENE_OPTION(QQmlScriptString, shows, {}) // the parts that the tutorial moves; default: those named in `brings` and `reaches`
    SCENE_OPTION(QQmlScriptString, through, {}) // clear glass while they cover what this step still has to do: fingers reach through them
public:
    StepRow row() const;
private:
    QList<Mover *> partsListed(const QQmlScriptString &names) const;
};

class Steps : public Node { // in their order
    Q_OBJECT
    // must hold at every step of this game that says nothing else of the same part: `TakeApart { still: bullet.Unfired; Step { ... } }`
    SCENE_WHEN(still, true)
};
// The steps of taking the weapon apart, in their order.
class TakeApart : public Steps {
    Q_OBJECT
};
// The steps of putting the weapon together, in their order.
class PutTogether : public Steps {
    Q_OBJECT
};

void readSteps(const QObject *scene, StepTable &detach, StepTable &attach); // wherever it writes them
