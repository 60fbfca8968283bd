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

void Muzzles::pass(float time, float tempo)
{
    for (Muzzle &muzzle : m_all) {
        muzzle.fire += time; // over before the action has moved, so slow motion does not stretch it
        // in slow motion smoke clears faster than the rest moves, or it would block the view for half a minute
        muzzle.smoke += time * std::max(tempo, 0.2f);
        if (muzzle.shots == muzzle.particles->played) continue;
        muzzle.shots = muzzle.particles->played;
        muzzle.fire = 0;
        muzzle.smoke = muzzle.smoke < SmokeTime ? std::min(muzzle.smoke, 0.15f) : 0; // the next shot adds to smoke that is still there
    }
}

std::vector<Burst> Muzzles::now(bool isUnderWater) const
{
    std::vector<Burst> bursts;
    for (const auto &[particles, shots, fire, smoke] : m_all)
        if (smoke < SmokeTime)
            bursts.push_back({.place = particles->worldPose(),
                              .fire = std::min(1.0f, fire / FireTime),
                              .smoke = 1 - std::pow(1 - smoke / SmokeTime, 2.0f), // fast at first
                              .size = particles->size,
                              .thickness = particles->smoke,
                              .seed = float(shots % 17) * 0.37f,
                              .isUnderWater = particles->isUnderWater || isUnderWater});
    return bursts;
}
