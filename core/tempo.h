// Slow motion slows the parts, and what physics moves. Water slows only what physics moves, and a bolt a little. Neither of them slows the
// clock, or what a hand moves.
#pragma once
#include "partaudio.h"
#include <vector>

class Physics;

class Tempo {
public:
    void change(Physics &physics, int slowMotionLevel, bool isUnderWater); // also as the scene opens

    int slowMotionLevel = 0; // to 2
    bool isUnderWater = false;
    static constexpr float partSpeeds[] = {1, 0.05f, 0.015f}; // at the levels of slow motion
    float ofParts = 1; // a factor for the speed of every part
    float ofPhysics = 1; // a factor for the speed of what physics moves, and of the recoil; less in water
    std::vector<PartAudio *> sounds; // of the parts: their pitch and filter follow
};
