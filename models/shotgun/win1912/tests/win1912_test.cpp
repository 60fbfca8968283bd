// What the scripted hand's game does not show.
#include "hand/modeltest.h"
#include "models/common/feeding/toploadedstack.h"
#include "models/common/firing/trigger.h"

class Win1912 : public ModelTest {
protected:
    Win1912() : ModelTest("win1912") {}
};

TEST_F(Win1912, ComesApartAndTogetherAgainAndAgain) { comesApartAndTogetherAgainAndAgain(); }

// One finger keeps the trigger back while another works the fore-end: it fires whenever the action closes.
TEST_F(Win1912, FiresAsItClosesWhileTheTriggerIsHeld)
{
    start(GameModes::firing);
    auto *foreEnd = part<Carrier>("foreEnd");
    auto *trigger = part<Trigger>("trigger");
    const auto pixel = [&](QVector3D drawn) { return scene->camera->toScreen(game->rootDetail->planToWorld() * drawn).toVector2D(); };
    for (float pulled = 0; pulled < 0.15f; pulled += 0.01f) {
        scene->input.touch(2, pixel({1.245f + pulled, 0, -0.19f}));
        scene->frame();
    }
    ASSERT_GT(trigger->pulled, 0.9f) << said;
    for (int shot = 1; shot <= 3; ++shot) {
        draw(foreEnd, back);
        draw(foreEnd, forward);
        EXPECT_EQ(shots(), shot) << said;
    }
    scene->input.lift(2);
}

// Shells that were loaded lie on the table again once the fore-end was back: still none stays in the tube for good, where it
// would keep the guard off.
TEST_F(Win1912, AFullTubeCanBeEmptiedByHand)
{
    start(GameModes::firing);
    auto *tube = part<TopLoadedStack>("tube");
    put(part("round1"));
    ASSERT_TRUE(tube->full()) << said;
    take(part("guardScrew"));
    take(part("guard"));
    draw(part("foreEnd"), back);
    draw(part("foreEnd"), forward);
    for (int shell = 0; shell < tube->capacity; ++shell) draw(tube, down);
    EXPECT_EQ(tube->count, 0) << said;
}
