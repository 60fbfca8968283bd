#include "game/tutorial.h"
#include "hand/modeltest.h"

class Pkm : public ModelTest {
protected:
    Pkm() : ModelTest("pkm") {}
    Detail *barrelLock = part("barrelLock"), *bolt = part("bolt"), *slide = part("slide");
};

// The bolt goes home by itself once the finger has let go: the lesson then shows the next movement.
TEST_F(Pkm, ItsLessonGoesOnFromAPartThatHasGoneHome)
{
    start(GameModes::tutorial_attach);
    put(part("barrel"));
    draw(barrelLock, {0, 0, 1});
    hand->wait(50);
    EXPECT_EQ(game->tutorial->movement()->taken, bolt) << said;
    put(bolt);
    hand->wait(50);
    EXPECT_EQ(game->tutorial->movement()->taken, slide) << said;
}
