#include "muzzles.h"
#include "engine/scene.h"
#include "models/common/firing/flash.h"
#include <cmath>

constexpr float FireTime = 0.07f, SmokeTime = 1.4f; // s that they last

void Muzzles::show(const Scene *scene)
{
    m_all.clear();
    if (!scene) return;
    for (const Particles *each : scene->all<Particles>()) m_all.emplace_back(each, each->played, FireTime, SmokeTime);
}

std::vector<Burst> Muzzles::after(float time, float tempo, bool isUnderWater)
{
    std::vector<Burst> bursts;
    for (auto &[particles, shots, fire, smoke] : m_all) {
        fire += time; // over before the action has moved, so slow motion does not stretch it
        // in slow motion smoke clears faster than the rest moves, or it would block the view for half a minute
        smoke += time * std::max(tempo, 0.2f);
        if (std::exchange(shots, particles->played) != particles->played) {
            fire = 0;
            smoke = smoke < SmokeTime ? std::min(smoke, 0.15f) : 0; // the next shot adds to smoke that is still there
        }
        if (smoke < SmokeTime)
            bursts.push_back({.place = particles->worldPose(),
                              .fire = std::min(1.0f, fire / FireTime),
                              .smoke = 1 - std::pow(1 - smoke / SmokeTime, 2.0f), // fast at first
                              .size = particles->size,
                              .thickness = particles->smoke,
                              .seed = float(shots % 17) * 0.37f,
                              .isUnderWater = particles->isUnderWater || isUnderWater});
    }
    return bursts;
}
