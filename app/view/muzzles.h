// The muzzles of a scene, with the fire and the smoke of their last shots.
#pragma once
#include "picture.h"

class Particles;
class Scene;

class Muzzles {
public:
    void show(const Scene *scene); // or none
    void pass(float time, float tempo); // time: s; tempo: of the parts, below 1 in slow motion
    std::vector<Burst> now(bool isUnderWater) const;

private:
    struct Muzzle {
        const Particles *particles;
        int shots; // that have been seen
        float fire, smoke; // s since the last one
    };
    std::vector<Muzzle> m_all;
};
