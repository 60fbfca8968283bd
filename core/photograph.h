// Pictures of a whole weapon, for icons and diagrams.
#pragma once
#include "gamecontroller.h"

void poseForIcon(Scene &scene); // assembled and loaded, with nothing beside it
void restOnTable(Scene &scene); // lays the weapon on the table, on what it really rests on

// The camera's position for a picture.
struct Standpoint {
    float lean = 0; // degrees from straight above, toward a person standing at the table
    float aside = 0; // degrees round the table, toward the muzzle
    float fieldOfView = 16; // small, like a long lens: it distorts less
};
void photograph(Scene &scene, QSizeF picture, float margin, const Standpoint &from);
