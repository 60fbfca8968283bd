#include "models/common/moving/cycle.h"
#include <gtest/gtest.h>

TEST(Cycle, KeepsTheRateWhateverHammerAndFeedTake)
{
    constexpr int Shots = 40;
    constexpr float Pass = 0.01f; // s
    for (const float others : {0.0f, 0.012f, 0.03f}) {
        Cycle cycle(0.1f);
        float now = 5;
        for (const float due : {0.1f, 0.06f}) { // the rate changes within the burst
            const float began = now;
            for (int shot = 0; shot < Shots; ++shot) {
                cycle.onShot(now, due);
                now += std::ceil((cycle.time + others) / Pass) * Pass;
            }
            EXPECT_NEAR((now - began) / Shots, due, 0.03f * due) << others;
        }
    }
}
