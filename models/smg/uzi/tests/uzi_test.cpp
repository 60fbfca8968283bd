// What the scripted hand's game does not show.
#include "catalogue/translation.h"
#include "game/guicontroller.h"
#include "game/tutorial.h"
#include "hand/modeltest.h"

class Uzi : public ModelTest {
protected:
    Uzi() : ModelTest("uzi") {}
    Carrier *bolt = part<Carrier>("bolt");
    Detail *handle = part("handle");
    Feed *feed = part<Feed>("feed");
    void drawBehindTheMagazine()
    {
        start(GameModes::detaching);
        hand->overshoot = 0.3f;
        hand->grab(handle, {-0.42f, 0, 0.2f});
        hand->pull(bolt, back, Carrier::Midway);
        ASSERT_EQ(bolt->state(), Carrier::Midway) << "not as far as the sear";
        ASSERT_GT(bolt->back(), 0.5f);
    }
};

// Let go it flies home and fires; eased home on its handle it only chambers the round.
TEST_F(Uzi, DoesNotFireWhenItsBoltIsEasedHome)
{
    drawBehindTheMagazine();
    hand->lift();
    hand->wait(30);
    EXPECT_EQ(shots(), 1) << said;

    drawBehindTheMagazine();
    hand->pullToStop(handle, forward);
    hand->lift();
    hand->wait(30);
    EXPECT_EQ(feed->state(), Feed::Chambered) << said;
    EXPECT_EQ(shots(), 0) << said;
}

// Rounds taken out of the box go into the magazine that lies on the table. In the weapon it takes none, and a text says what to do.
TEST_F(Uzi, AFingerOnTheBoxOfRoundsFillsTheMagazine)
{
    start(GameModes::firing);
    auto *magazine = part<Magazine>("magazine");
    const auto tapTheBox = [&] {
        game->scene->input.point(game->scene->camera->toScreen(scene->find<AmmoSupply>()->worldPosition()).toVector2D());
        game->scene->input.press(Input::Left, true);
        hand->wait(2);
        game->scene->input.press(Input::Left, false);
        hand->wait(2); // it may have brought rounds to one magazine alone: that shows as it is lifted
        return game->gui->text;
    };
    magazine->stack->reload(3);
    EXPECT_EQ(tapTheBox(), Translation::text(Texts::TakeMagazineOut));
    EXPECT_EQ(magazine->stack->count, 3) << said;
    part<SlidingPart>("lower")->layOnTable(); // with the magazine in it
    EXPECT_EQ(tapTheBox(), Translation::text(Texts::TakeMagazineOut));
    EXPECT_EQ(magazine->stack->count, 3) << said;
    start(GameModes::firing);
    magazine->stack->reload(3);
    take(magazine);
    EXPECT_EQ(tapTheBox(), Translation::text(Texts::FullyLoaded));
    EXPECT_EQ(magazine->stack->count, magazine->stack->capacity) << said;
}

// By the system, or by a pause, also if it still rests there as the game goes on.
TEST_F(Uzi, AFingerThatIsTakenFromTheBoxOfRoundsFillsNothing)
{
    for (const bool isPaused : {false, true}) {
        start(GameModes::firing);
        auto *magazine = part<Magazine>("magazine");
        take(magazine);
        magazine->stack->reload(3);
        scene->input.touch(1, scene->camera->toScreen(scene->find<AmmoSupply>()->worldPosition()).toVector2D());
        hand->wait(2);
        isPaused ? game->pause() : scene->input.takeFingersAway();
        hand->wait(2);
        game->resume();
        scene->input.lift(1);
        hand->wait(2);
        EXPECT_EQ(magazine->stack->count, 3) << isPaused << said;
    }
}

TEST_F(Uzi, AFingerThatIsDrawnFromTheBoxOfRoundsToNowhereFillsNothing)
{
    start(GameModes::firing);
    auto *magazine = part<Magazine>("magazine");
    take(magazine);
    magazine->stack->reload(3);
    QVector2D finger = game->scene->camera->toScreen(scene->find<AmmoSupply>()->worldPosition()).toVector2D();
    for (int i = 0; i < 20; ++i, finger += QVector2D(-5, 0)) {
        game->scene->input.touch(1, finger);
        hand->wait(1);
    }
    game->scene->input.lift(1);
    hand->wait(2);
    EXPECT_EQ(magazine->stack->count, 3) << said;
}

// A hint leads on from where the hand holds its part: hooked in at its front, the cover only turns shut.
TEST_F(Uzi, TheHintOfAHeldCoverStaysOnItsHinge)
{
    start(GameModes::tutorial_attach);
    for (const char *each : {"lower", "lowerPin", "barrel", "barrelNut", "spring", "bolt"}) put(part(each));
    hand->wait(30);
    Detail *cover = part("cover");
    ASSERT_EQ(game->tutorial->movement()->taken, cover) << said;
    hand->grab(cover, walk->handlings[cover].spot);
    hand->carry(cover, walk->handlings[cover].seat());
    hand->pull(cover, down, 1);
    ASSERT_TRUE(cover->held && cover->isBetween()) << said;
    const auto hint = std::ranges::find_if(scene->nodes, [cover](const Node *node) {
        const auto *hint = qobject_cast<const Hint *>(node);
        return hint && hint->of == cover;
    });
    for (int tick = 0; tick < 150; ++tick) {
        hand->wait(1);
        ASSERT_LT(((*hint)->worldPosition() - cover->worldPosition()).length(), 0.1f) << tick;
    }
}
