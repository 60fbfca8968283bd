// Fire and smoke; the view draws them. Their own x axis points where they fly.
#pragma once
#include "node.h"

class Particles : public Node {
    Q_OBJECT
    Q_PROPERTY(float size MEMBER size)       // 1: a rifle's muzzle
    Q_PROPERTY(float smoke MEMBER smoke)     // how much of it stays in the air for a moment
    Q_PROPERTY(bool isUnderWater MEMBER isUnderWater)
public:
    void Play() { isPlaying = true; ++played; }
    void Stop() { isPlaying = false; }
    float size = 1, smoke = 1;
    bool isUnderWater = false; // bubbles instead of fire
    bool isPlaying = false;
    int played = 0; // so that the view notices every flash, however short
};
