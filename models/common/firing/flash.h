// The flash and sound of a shot.
#pragma once
#include "core/mover.h"

// Fire and smoke, which fly along the node's x axis. The view paints them.
class Particles : public Node {
    Q_OBJECT
    SCENE_OPTION(float, size, 1) // 1: at a rifle's muzzle
    SCENE_OPTION(float, smoke, 1) // how much smoke hangs in the air for a moment
    SCENE_OPTION(bool, isUnderWater, false) // bubbles instead of fire
    void play() { ++played; }
    int played = 0; // number of calls to play(), so that the view paints even a flash that ends before the next frame
};

class Flash : public Mover { // its effects appear at the muzzle
    Q_OBJECT
    SCENE_OPTION(Particles *, bare, nullptr)
    SCENE_OPTION(Particles *, braked, nullptr)
    SCENE_OPTION(Particles *, silenced, nullptr)
    SCENE_OPTION(Particles *, atChamber, nullptr)
    SCENE_FRACTION(loudness, true) // volume of its sounds
    SCENE_WHEN(muffledWhen, false) // while this holds, it fires as with a silencer
    SOUND_OPTION(soundDefault)
    SOUND_OPTION(soundMuzzle)
    SOUND_OPTION(soundSilent)
public:
    enum Kind { Bare, Braked, Silenced }; // Silenced: under water, too
    void setUp() override;
    void fire();
    void fireChamber() { burn(atChamber, "soundChamber"); }
    bool burnsAhead(QVector3D bullet, QVector3D ahead) const; // the flash appears at a silencer's mouth that the bullet has not reached
    void hangOnBarrel(const Way *barrelWay);

    Kind kind = Bare;
private:
    void burn(Particles *fire, const QString &sound);
};
