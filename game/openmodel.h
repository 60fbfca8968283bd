#pragma once
#include "gamecontroller.h"

// Opens the scene of the model with this name; whoever wants to play it then starts a game. Returns null when the scene has errors,
// after reporting them.
std::unique_ptr<Scene> openModel(const QString &name);

void poseForPortrait(Scene &scene); // as its weapon stands in the menus' pictures: assembled and loaded, with nothing beside it
