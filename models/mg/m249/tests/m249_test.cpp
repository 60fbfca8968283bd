#include "catalogue/translation.h"
#include "game/guicontroller.h"
#include "engine/footprint.h"
#include "engine/visiblebounds.h"
#include "hand/modeltest.h"

class M249 : public ModelTest {
protected:
    M249() : ModelTest("m249") {}
};

TEST_F(M249, TellsToDrawItsHandle)
{
    start(GameModes::firing);
    draw(part("trigger"), back, 40);
    EXPECT_EQ(game->gui->text, Translation::textAbout(Texts::NotReady, "Charging handle")) << said;
}

// A full box is not enough: its belt has to lie in the closed feed.
TEST_F(M249, TellsToLayTheBeltIn)
{
    start(GameModes::firing);
    Detail *cover = part("cover");
    draw(cover, up);
    draw(part("belt"), up);
    draw(cover, back + down);
    draw(part("handle"), back);
    draw(part("trigger"), back, 40);
    EXPECT_EQ(game->gui->text, Translation::text(Texts::NoBeltInFeed)) << said;
    EXPECT_EQ(shots(), 0);
}

// Pushed down on a belt over the closed bolt, the cover tells what to do first.
TEST_F(M249, TellsToDrawTheBoltBackUnderTheCover)
{
    start(GameModes::firing);
    Detail *cover = part("cover");
    draw(cover, up);
    EXPECT_EQ(game->gui->text, QString()) << said;
    draw(cover, back + down);
    EXPECT_EQ(game->gui->text, Translation::text(Texts::BoltForward)) << said;
    draw(part("handle"), back);
    draw(cover, back + down);
    EXPECT_EQ(cover->state(), DetailDetachable::On) << said;
    EXPECT_EQ(game->gui->text, QString()) << said;
}

// The full magazine that lies beside the gun has no say while its box needs the rounds.
TEST_F(M249, TellsToTakeTheEmptyBoxOff)
{
    start(GameModes::firing);
    auto *box = part<Magazine>("box");
    box->stack->reload(0);
    game->scene->input.point(game->scene->camera->toScreen(scene->find<AmmoSupply>()->worldPosition()).toVector2D());
    game->scene->input.press(Input::Left, true);
    hand->wait(2);
    game->scene->input.press(Input::Left, false);
    hand->wait(2);
    EXPECT_EQ(game->gui->text, Translation::text(Texts::TakeMagazineOut)) << said;
}

// Laid down on its narrow side, the collar tips over a second later.
TEST_F(M249, APartThatTipsOverCoversNoOther)
{
    start(GameModes::attaching);
    Detail *collar = part("gasCollar"), *grip = part("grip");
    for (const float z : {-1.4f, -1.3f, -1.2f}) {
        hand->grab(collar, walk->handlings[collar].spot);
        hand->carry(collar, {-0.75f, 0, z});
        hand->lift();
        hand->wait(100);
        EXPECT_FALSE(Footprint(*scene, shapesOn(collar)).meets({*scene, shapesOn(grip)})) << z;
    }
}
