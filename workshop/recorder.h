// Keeps the scripted hand's motions as the clips that the tutorials show: one for each step.
#pragma once
#include "hand/walkthrough.h"

// The number of clips written beside the scene.
int recordClips(Scene &scene, GameModes::GameMode tutorial);
