#include "models/common/moving/notchscale.h"
#include <gtest/gtest.h>

TEST(NotchScale, CountsPlacesInNotches)
{
    const NotchScale lever({56, 30, 10}, 0), dial({45, 135, 225, 315}, 360);
    struct Case {
        const NotchScale &scale;
        float place, notch;
    };
    const Case cases[] = {{lever, 56, 0},   {lever, 43, 0.5f}, {lever, 20, 1.5f}, {lever, 10, 2}, {dial, 315, 3},
                          {dial, 0, -0.5f}, {dial, 360, 3.5f}, {dial, 405, 4},    {dial, -45, -1}};
    for (const Case &each : cases) {
        EXPECT_FLOAT_EQ(each.scale.notchAt(each.place), each.notch) << each.place;
        EXPECT_FLOAT_EQ(each.scale.placeAt(each.notch), each.place) << each.notch;
    }
    EXPECT_FLOAT_EQ(dial.wrapped(-0.5f), 3.5f);
}
