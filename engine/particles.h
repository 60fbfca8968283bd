// Muzzle fire and smoke, which fly along the node's x axis. The view paints them.
#pragma once
#include "node.h"

class Particles : public Node {
    Q_OBJECT
    Q_PROPERTY(float size MEMBER size) // 1: at a rifle's muzzle
    Q_PROPERTY(float smoke MEMBER smoke) // how much smoke hangs in the air for a moment
    Q_PROPERTY(bool isUnderWater MEMBER isUnderWater)
public:
    void play() { ++played; }
    float size = 1, smoke = 1;
    bool isUnderWater = false; // bubbles instead of fire
    int played = 0; // number of calls to play(), so that the view paints even a flash that ends before the next frame
};
