// A weapon, two hands and its walk-through. Searches use it to try what a user might do.
#pragma once
#include "models/common/firing/projectile.h"
#include "hand/playing.h"
#include "solver.h"

using Action = WalkThrough::Action;

class Bench {
public:
    explicit Bench(Scene &scene) : scene(scene), game(*scene.find<GameController>()), usual(startAndReadStates(scene)), walk(scene)
    {
        findFirstShots();
    }
    void begin(GameModes::GameMode mode = GameModes::firing); // starts a game
    void load(); // performs all actions before the first shot
    // seconds of the weapon's time, which slow motion stretches
    void wait(float seconds) { hand.wait(int(seconds / TickTime / game.partSpeedScale)); }
    bool perform(const Action &action, const QVector3D *spot = nullptr);
    int pullTrigger(); // briefly; returns the number of shots
    bool holdTrigger(); // pulls it with the other hand, and keeps it pulled
    int shots() const { return fired ? fired->fireCount : 0; } // game.shots counts grenades, too
    bool turn(Detail *lever, const QString &to); // moves the lever into this state; the finger tries all directions
    // Calls `attempt` for each number below `count`, each in a copy of the process that continues from this moment.
    // The lines that it returns are added to `found`.
    void tryEach(int count, const std::function<QStringList(int)> &attempt);

    Scene &scene;
    GameController &game;
    const States usual;
    WalkThrough walk;
    Hand hand{scene}, other{scene, 2};
    const Projectile *fired = scene.find<Projectile>();
    std::vector<Action> loading; // the actions before the first shot
    std::optional<Action> firstShot; // draws the trigger
    std::vector<Action> cycle; // from there to the second shot
    QStringList found;

private:
    void findFirstShots();
};
