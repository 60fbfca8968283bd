// What the scripted hand's games do not show.
#include "hand/modeltest.h"

class BenelliM4 : public ModelTest {
protected:
    BenelliM4() : ModelTest("BenelliM4") {}
};

// Loaded and cocked, it can fire at once.
TEST_F(BenelliM4, BeginsANewBurstWithEachGame)
{
    for (int round = 0; round < 2; ++round) {
        start(GameModes::firing);
        draw(part("trigger"), back);
        EXPECT_EQ(shots(), 1) << said;
        EXPECT_TRUE(said.filter(" a minute").isEmpty()) << said;
    }
}
