#include "models/common/moving/notchscale.h"
#include <gtest/gtest.h>

TEST(NotchScale, CountsPlacesInNotches)
{
    const NotchScale lever({56, 30, 10}, 0), dial({45, 135, 225, 315}, 360), screw({0, 0.25f}, 1);
    struct Case {
        const NotchScale &scale;
        float place, notch;
    };
    const Case cases[] = {{lever, 56, 0},   {lever, 43, 0.5f}, {lever, 20, 1.5f}, {lever, 10, 2},  {dial, 315, 3},
                          {dial, 0, -0.5f}, {dial, 360, 3.5f}, {dial, 405, 4},    {dial, -45, -1}, {screw, 0.625f, 1.5f}};
    for (const Case &each : cases) {
        EXPECT_FLOAT_EQ(each.scale.notchAt(each.place), each.notch) << each.place;
        EXPECT_FLOAT_EQ(each.scale.placeAt(each.notch), each.place) << each.notch;
    }
    EXPECT_FLOAT_EQ(dial.wrapped(-0.5f), 3.5f);
}

// From the last notch a dial turns on to the first; a screw with two of them a quarter apart turns back.
TEST(NotchScale, TakesTheShorterWayRound)
{
    const NotchScale dial({45, 135, 225, 315}, 360), screw({0, 0.25f}, 1);
    EXPECT_FLOAT_EQ(dial.nearTo(0, 3), -1);
    EXPECT_FLOAT_EQ(dial.nearTo(3, 0), 4);
    EXPECT_FLOAT_EQ(screw.nearTo(0, 1), 1);
}
