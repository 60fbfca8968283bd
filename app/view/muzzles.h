// The muzzles of a scene, with the fire and the smoke of their last shots.
#pragma once
#include "picture.h"

class Particles;
class Scene;

class Muzzles {
public:
    void show(const Scene *scene); // or none
    std::vector<Burst> after(float time, float tempo, bool isUnderWater); // s; tempo: of the parts, below 1 in slow motion

private:
    struct Muzzle {
        const Particles *particles;
        int shots; // that have been seen
        float fire, smoke; // s since the last one
    };
    std::vector<Muzzle> m_all;
};
