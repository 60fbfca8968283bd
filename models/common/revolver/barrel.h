// One of several barrels, with its own hammer and bullet; its round is in the Chambers of all.
#pragma once
#include "chambers.h"

class Barrel : public Fireable {
    Q_OBJECT
    SCENE_NEIGHBOUR(Chambers *, chambers)
    SCENE_OPTION(int, chamber, 0) // the number of its chamber
    SCENE_NEIGHBOUR(Projectile *, bullet)
    SCENE_TELLS(float, roundOut, chambers->roundIn(chamber) ? chambers->roundIn(chamber)->out() : 0) // how far its round stands out: 0 .. 1
public:
    void strike() override { chambers->fire(chamber, bullet); }
};
