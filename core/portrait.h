// How a weapon stands for its pictures in the menus.
#pragma once
#include "gamecontroller.h"

void poseForPortrait(Scene &scene); // assembled and loaded, with nothing beside it
void restOnTable(Scene &scene); // lays the weapon on the table, on what it really rests on
