// What the scripted hand's games do not show.
#include "hand/modeltest.h"
#include "models/common/firing/trigger.h"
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

// Let a little forward, the trigger has its next pull; but not while the slide has drawn a round out, which then goes back where it was.
TEST_F(Landstad1900, ARoundThatIsDrawnOutKeepsTheCylinderFromTurning)
{
    start(GameModes::detaching);
    auto *trigger = part<Trigger>("trigger");
    auto *slide = part<Carrier>("slide");
    const auto move = [&](Detail *each, float by, const auto &isThere) {
        for (int tick = 0; tick < 300 && !isThere(); ++tick) {
            each->finger.moveTo(each->finger.at + each->planAxes().rotatedVector({by, 0, 0}));
            scene->frame();
        }
        each->finger.moveTo(each->finger.at); // and rests there
    };
    trigger->onTouchDown({}, trigger->worldPosition(), 0);
    move(trigger, 0.02f, [&] { return trigger->isThrough(); });
    move(trigger, -0.005f, [&] { return trigger->pulled < 0.12f; });
    ASSERT_TRUE(trigger->held && trigger->isThrough()) << trigger->pulled;
    slide->onTouchDown({}, slide->worldPosition(), 1);
    move(slide, 0.01f, [&] { return slide->back() > 0.15f; });
    move(trigger, 0.01f, [&] { return trigger->pulled > 0.45f; });
    EXPECT_LT(trigger->pulled, 0.2f) << said;
    slide->dropFinger();
    hand->wait(50);
    EXPECT_EQ(slide->state(), Carrier::Closed) << said;
}
