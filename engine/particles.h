// Muzzle fire and smoke, which fly along the node's x axis. The view paints them.
#pragma once
#include "node.h"

class Particles : public Node {
    Q_OBJECT
    SCENE_OPTION(float, size, 1) // 1: at a rifle's muzzle
    SCENE_OPTION(float, smoke, 1) // how much smoke hangs in the air for a moment
    SCENE_OPTION(bool, isUnderWater, false) // bubbles instead of fire
    void play() { ++played; }
    int played = 0; // number of calls to play(), so that the view paints even a flash that ends before the next frame
};
