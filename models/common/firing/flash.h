// The flash and sound of a shot.
#pragma once
#include "core/mover.h"
#include "engine/particles.h"

class Flash : public Mover { // its effects appear at the muzzle
    Q_OBJECT
    SCENE_OPTION(Particles *, bare, nullptr)
    SCENE_OPTION(Particles *, braked, nullptr)
    SCENE_OPTION(Particles *, silenced, nullptr)
    SCENE_OPTION(Particles *, atChamber, nullptr)
    SCENE_SHARE(loudness, true) // volume of its sounds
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
