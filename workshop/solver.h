// Plays like a patient user who finds a weapon in any state. It tries the usual movements; if a part does not move,
// it works the levers, puts parts back and tries again.
#pragma once
#include "hand/walkthrough.h"
#include <random>

using States = QMap<const Mover *, int>;
States startAndReadStates(Scene &scene); // of all parts as a game of taking apart begins

bool isDone(const WalkThrough &walk, const WalkThrough::Action &action); // nothing is left to do for it

class Solver {
public:
    Solver(Scene &scene, WalkThrough &walk, const States &usual)
        : m_scene(scene), m_game(*scene.find<GameController>()), m_walk(walk), m_usual(usual), m_hand(scene)
    {
    }
    bool tryToWin(); // the game, from its present state
    bool tryToFire(); // a shot, after putting the weapon together if necessary

private:
    using Action = WalkThrough::Action;
    bool isOver() const;
    bool isDone(const Action &action) const { return ::isDone(m_walk, action); }
    bool bringIntoView(Detail *part, float room);
    void perform(const Action &action);
    void turnOver(bool turnedOver);
    void reachAndPerform(const Action &action);
    // performs the actions that are not done yet; isCurious: finds out why one fails, instead of leaving it
    void performMissing(const std::vector<Action> &actions, bool isCurious);
    void findOut(const std::function<bool()> &isDone, const std::function<void()> &tryAgain);
    void workLevers(const std::function<bool()> &isDone, const std::function<void()> &tryAgain);
    void resetLevers();
    bool isAstray(const Detail *part) const; // a lever that is not in its usual state
    bool canWork(const Detail *part) const; // it is on the weapon, and a finger can take it now
    void fireIfLoaded();
    void putBack();
    void lookAt(QVector3D place);
    void tidy();
    void refill();

    Scene &m_scene;
    GameController &m_game;
    WalkThrough &m_walk;
    const States &m_usual;
    Hand m_hand;
    std::mt19937 m_dice;
    long m_givesUpAt = 0; // the tick at which it gives up
};
