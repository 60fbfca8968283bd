#include "app/view/mesh.h"
#include <gtest/gtest.h>

TEST(Mesh, CheckersAPinHoweverLongItIs)
{
    for (const float length : {0.02f, 0.1f, 0.5f}) {
        Pin pin;
        pin.material = "steel";
        pin.checkered = true;
        pin.radius = 0.02f;
        pin.length = length;
        const Mesh mesh({&pin}, &pin, true);
        const auto [least, most] = std::ranges::minmax(mesh.corners, {}, [](const Mesh::Corner &corner) { return corner.pattern.x(); });
        EXPECT_NEAR(most.pattern.x() - least.pattern.x(), 2 * pin.radius, 0.001f) << length;
    }
}
