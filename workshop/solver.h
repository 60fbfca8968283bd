// A patient user who finds a weapon in any state: goes through the usual movements, and where something does not give
// way, works the levers, puts things back and tries again.
#pragma once
#include "hand/walkthrough.h"
#include <random>

using Phases = QMap<const DetailController *, int>;
Phases phasesOf(Scene &scene); // of each part, as the weapon usually is

class Solver {
public:
    Solver(Scene &scene, WalkThrough &walk, const Phases &usual) : m_scene(scene), m_game(*scene.find<GameController>()), m_walk(walk), m_usual(usual), m_hand(scene) {}
    bool wins();  // the round as it stands
    bool fires(); // puts together what it needs for that

private:
    using Action = WalkThrough::Action;
    bool isOver() const;
    bool isDone(const Action &action) const;
    bool lookFor(const DetailController *part, float room);
    void perform(const Action &action);
    void turnOver(bool flipped);
    void reachAndPerform(const Action &action);
    void work(const std::vector<Action> &actions, bool isCurious); // those that are not done yet
    void findOut(const std::function<bool()> &isDone, const std::function<void()> &tryAgain);
    void makeSafe();
    bool isAstray(const DetailController *part) const; // a lever that stands elsewhere than usual
    void drawBack(DetailController *lever);
    void unfold();
    void fireIfLoaded();
    void rodThrough(const DetailController *rod, const std::function<void()> &push);
    void putBack();
    void lookBetween(QVector3D part, QVector3D place);
    void tidy();
    void refill();
    bool isLever(const DetailController *part) const;

    Scene &m_scene;
    GameController &m_game;
    WalkThrough &m_walk;
    const Phases &m_usual;
    Hand m_hand;
    std::mt19937 m_dice;
    long m_patience = 0; // steps: then it gives up
};
