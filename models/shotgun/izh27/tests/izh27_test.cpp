// What the scripted hand's game does not show.
#include "hand/modeltest.h"
#include "models/common/revolver/chambers.h"

class Izh27 : public ModelTest {
protected:
    Izh27() : ModelTest("izh27") {}
    Detail *barrels = part("barrels");
    Chambers *rounds = part<Chambers>("rounds");
};

TEST_F(Izh27, ClosesOnlyBehindTheShellsThatItThrowsOut)
{
    start(GameModes::firing);
    game->setSlowMotionLevel(1); // a finger is quicker than they are
    draw(part("barrelsLock"), up);
    draw(barrels, down);
    while (barrels->state() > 0 && !said.contains("whole round comes out of chamber 0")) {
        draw(barrels, up);
        ASSERT_GT(barrels->state(), 0) << said;
    }
    hand->wait(200);
    draw(barrels, up);
    hand->wait(20);
    EXPECT_EQ(barrels->state(), 0) << said;
    EXPECT_EQ(rounds->state(), Chambers::Empty);
}
