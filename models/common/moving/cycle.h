// How a carrier runs back and home again between two shots, so that the weapon fires at its rate.
#pragma once
#include <algorithm>
#include <cmath>

class Cycle {
public:
    explicit Cycle(float due) : time(Usual * due) {}
    float time; // s for the whole way, back and home

    // `due`: the time from shot to shot, in s, that the rate asks for. Hammer and feed need some of it, and passes are coarse: if this shot
    // came too late, the next cycle is shorter.
    void onShot(float now, float due)
    {
        const float gap = now - m_shotAt;
        const bool isBurst = gap < 1.5f * due; // quick clicks come further apart
        time = isBurst ? std::clamp(time + due - gap, due / 4, due) : Usual * due;
        m_shotAt = now;
    }

    // How far back it is after a part of its run: `fraction` of the whole run from the rear to the front or, below 0, of that to the rear.
    // It is fastest in front and slowest at the rear: the square root of its distance from there changes evenly.
    static float run(float back, float rear, float fraction)
    {
        const float root = back < rear ? std::sqrt(1 - back / rear) : 0;
        const float next = std::max(0.0f, root + fraction);
        return rear * (1 - next * next);
    }
private:
    static constexpr float Usual = 0.8f; // about the fraction that hammer and feed leave it
    float m_shotAt = -10; // game time, s
};
