// Records the scripted hand's movements as the clips that the tutorials show, one for each step.
#pragma once
#include "hand/walkthrough.h"

// Returns the number of clips written beside the scene.
int recordClips(Scene &scene, GameModes::GameMode tutorial);
