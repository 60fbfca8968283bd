// What the scripted hand's games do not show.
#include "hand/modeltest.h"
#include "models/common/revolver/chambers.h"

class Landstad1900 : public ModelTest {
protected:
    Landstad1900() : ModelTest("landstad1900") {}
    Chambers *chambers = part<Chambers>("rounds");
    Detail *slide = part("slide"), *trigger = part("trigger");
};

TEST_F(Landstad1900, ComesApartAndTogetherAgainAndAgain) { comesApartAndTogetherAgainAndAgain(); }

TEST_F(Landstad1900, FiresItsMagazineRoundByRoundAtEverySpeed)
{
    for (const int slow : {0, 1, 2}) {
        start(GameModes::firing);
        part<Magazine>("magazine")->stack->reload(3);
        draw(slide, back);
        game->setSlowMotionLevel(slow);
        for (int pull = 1; pull <= 5; ++pull) {
            draw(trigger, back, slow ? 900 : 30);
            hand->wait(slow ? 900 : 30);
            EXPECT_EQ(shots(), std::min(pull, 3)) << slow << said;
        }
        EXPECT_EQ(said.count("case thrown out"), 3) << slow << said;
        EXPECT_EQ(chambers->state(), Chambers::Empty) << slow;
    }
}

// The slide takes the upper round along; unless it is drawn far enough to throw that out, it brings it back.
TEST_F(Landstad1900, GivesBackARoundThatIsNotThrownOut)
{
    start(GameModes::detaching);
    draw(trigger, back);
    const int upper = chambers->chamberAt(0);
    ASSERT_TRUE(chambers->roundIn(upper)) << said;
    ASSERT_TRUE(hand->grab(slide, walk->handlings[slide].spot));
    hand->overshoot = 0.2f;
    hand->pull(slide, back, slide->state());
    EXPECT_FALSE(chambers->roundIn(upper)) << said;
    hand->lift();
    hand->wait(50);
    ASSERT_TRUE(chambers->roundIn(upper)) << said;
    EXPECT_FALSE(chambers->roundIn(upper)->isFired());
}
