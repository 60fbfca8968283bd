// The workshop's commands, each in a file of its own, and what they share. Those that return an int return the program's exit code.
#pragma once
#include "engine/report.h"
#include "game/cameracontroller.h"
#include "game/openmodel.h"
#include "hand/walkthrough.h"

constexpr float LessonPace = 0.05f; // of the hand that shows lessons, in units a tick: fairly fast, so that users need not wait

QStringList checkModel(const QString &model); // what is wrong with it, a sentence for each fault
// Plays the lines that scenario.txt explains. Returns the failures with their lines.
QStringList playScenario(
    Scene &scene, QIODevice &lines, const QString &name,
    const std::function<void(const QString &line)> &afterLine = [](const QString &) {});
int createModel(const QString &model);
int recordModel(Scene &scene);
int playMonkey(Scene &scene, int runs, int from); // a single run is told in detail
int tryFingers(Scene &scene, int spots, const QString &only); // only: the part whose movements it tries; all if that is empty
int tryLessons(Scene &scene); // what becomes of them after a slip
int drawSheet(Scene &scene, const QString &file);
int drawShot(Scene &scene, const QString &file, const QString &part); // from near the part, if one is named
QImage inscribed(QImage picture, const QString &text); // at its top
int takeStill(const QString &name, const QString &file, const QStringList &settings);
int printModel(Scene &scene);
int listTypes();
int describeType(const QString &name);

// solver.cpp, which plays on from any state of a game
using States = QMap<const Mover *, int>;
States startAndReadStates(Scene &scene); // of all parts as a game of taking apart begins
bool isDone(const WalkThrough &walk, const WalkThrough::Action &action); // nothing is left to do for it
bool canStillWin(Scene &scene, WalkThrough &walk, const States &usual); // in firing mode: it can still fire a shot

struct Manner { // how calmly or clumsily a finger moves
    const char *name;
    float pace, tremble, overshoot;
    void guide(Hand &hand) const { hand.pace = pace, hand.tremble = tremble, hand.overshoot = overshoot; }
};
extern const std::vector<Manner> manners; // the first one is calm

inline int refuse(const QString &why) // the exit code of a command that cannot be carried out
{
    report(why);
    return 2;
}

inline int number(const QString &word) // below 0 if it is none, or above a billion, so that two can be added
{
    bool isNumber = false;
    const int number = word.toInt(&isNumber);
    return isNumber && number <= 1'000'000'000 ? number : -1;
}

// Opens a model that a scripted hand can play. Returns null if its scene or its walk-through has faults, after reporting them.
inline std::unique_ptr<Scene> openToPlay(const QString &model)
{
    std::unique_ptr<Scene> scene = openModel(model);
    return scene && !WalkThrough(*scene).faults ? std::move(scene) : nullptr;
}

inline void runTicks(Scene &scene, int count)
{
    while (count--) scene.frame();
}

inline void resetView(GameController &game) // as a game first begins: at normal speed, solid, and with all parts in sight
{
    game.setSlowMotionLevel(0);
    game.setSeeThroughLevel(0);
    game.cameraController->backToStart();
    game.cameraController->showAllSoon();
}
