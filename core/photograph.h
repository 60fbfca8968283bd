// Pictures of a whole weapon: icons, diagrams, what a stranger is to name.
#pragma once
#include "gamecontroller.h"

void poseForIcon(Scene &scene); // whole and loaded, with nothing beside it
void layDown(Scene &scene);     // on the table, as one puts it there

// From where a picture is taken.
struct Standpoint {
    float lean = 0;         // degrees from straight above toward who stands at the table; below 0 beyond the sights
    float aside = 0;        // degrees round the table, toward the muzzle
    float fieldOfView = 16; // a long lens: from near, what faces the middle swells
};
void photograph(Scene &scene, QSizeF picture, float margin, const Standpoint &from);
