// A weapon, two hands, and what the walk-through knows of both: where searches try what a user might do.
#pragma once
#include "models/common/bulletfired.h"
#include "solver.h"

using Action = WalkThrough::Action;

class Bench {
public:
    explicit Bench(Scene &scene) : scene(scene), game(*scene.find<GameController>()), usual(phasesOf(scene)), walk(scene)
    {
        findFirstShots();
    }
    void begin(GameModes::GameMode mode = GameModes::firing); // a round
    void load();                               // all that comes before its first shot
    void setSpeed(int level) { while (game.timeScaleLevel != level) game.ToggleTimeScale(); }
    void wait(float seconds) { hand.wait(int(seconds / StepTime / game.TimeScale)); } // of the weapon's own time
    bool perform(const Action &action, const QVector3D *spot = nullptr);
    int pull();                                // the trigger: so many shots
    bool holdTrigger();                        // with the other hand
    int shots() const { return fired ? fired->fireCount : 0; }
    bool turn(DetailController *lever, const QString &to); // by a finger that tries all ways
    // Each n in a copy of the process, from this very moment; what it returns is found.
    void tryEach(int count, const std::function<QStringList(int)> &attempt);

    Scene &scene;
    GameController &game;
    const Phases usual;
    WalkThrough walk;
    Hand hand{scene}, other{scene, 2};
    const BulletFired *fired = scene.find<BulletFired>();
    std::vector<Action> loading, shooting, cycle; // up to its first shot, that shot, and from there to the second
    QStringList found;

private:
    void findFirstShots();
};
