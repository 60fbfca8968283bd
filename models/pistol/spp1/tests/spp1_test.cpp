// What the scripted hand's games do not show.
#include "game/guicontroller.h"
#include "hand/modeltest.h"

class Spp1 : public ModelTest {
protected:
    Spp1() : ModelTest("spp1") {}
    Detail *clip = part("clip");
    Mover *striker = part<Mover>("striker");
    Projectile *bullet = part<Projectile>("bullet");
    QList<bool> darts() const
    {
        QList<bool> left;
        for (const Node *dart : scene->find("darts")->childNodes()) left += dart->visible;
        return left;
    }
    QStringList play(const QString &line)
    {
        hand->failures.clear();
        for (const auto &action : walk->actions(GameModes::firing))
            if (action.text == line) {
                walk->perform(action, *hand);
                hand->wait(30);
                return hand->failures;
            }
        return {"no such line: " + line};
    }
};

TEST_F(Spp1, EachPullTurnsTheStrikerToTheNextBarrel)
{
    start(GameModes::firing);
    QList<bool> left{true, true, true, true};
    for (const int barrel : {1, 2, 3, 0}) {
        play("draw trigger back");
        left[barrel] = false;
        EXPECT_EQ(striker->state(), barrel);
        EXPECT_EQ(darts(), left);
    }
}

TEST_F(Spp1, ATouchOfTheRoundsFillsTheLooseClip)
{
    start(GameModes::firing);
    emit game->bringsRounds(nullptr, true);
    play("draw trigger back");
    play("move safety down > Safe");
    play("draw safety down hold 20");
    ASSERT_EQ(play("take clip"), QStringList());
    EXPECT_EQ(darts().count(true), 3);
    emit game->bringsRounds(nullptr, true);
    EXPECT_EQ(darts().count(true), 4);
}

TEST_F(Spp1, OneSpentBarrelAmongOthersIsToldOf)
{
    start(GameModes::firing);
    scene->find("darts")->childNodes()[1]->visible = false;
    draw(part("trigger"), back, 30);
    EXPECT_EQ(bullet->fireCount, 0) << said;
    EXPECT_EQ(game->gui->text, Translation::textAbout(Texts::NotReady, "Trigger")) << "the next pull fires";
    draw(part("trigger"), back, 30);
    EXPECT_EQ(bullet->fireCount, 1) << said;
}

// A finger that rests on the rounds as another game begins is lifted unseen.
TEST_F(Spp1, OnlyAFingerThatTouchesTheRoundsIsAnswered)
{
    start(GameModes::firing);
    const QVector3D rounds = scene->find<AmmoSupply>()->worldPosition();
    const auto touch = [this](QVector3D place) {
        scene->input.touch(1, scene->camera->toScreen(place).toVector2D());
        hand->wait(2);
    };
    const auto lift = [this] {
        game->showsText({});
        scene->input.lift(1);
        hand->wait(2);
        return game->gui->text;
    };
    touch(rounds);
    start(GameModes::detaching);
    lift();
    start(GameModes::firing);
    touch(rounds + QVector3D(0, 0, 1));
    EXPECT_EQ(lift(), "");
    touch(rounds);
    EXPECT_NE(lift(), "");
}

TEST_F(Spp1, ASpentClipLaidOnTheRoundsIsFilledAndFiresAgain)
{
    start(GameModes::firing);
    play("draw trigger back");
    play("move safety down > Safe");
    play("draw safety down hold 20");
    ASSERT_EQ(play("take clip"), QStringList());
    EXPECT_EQ(darts().count(true), 3);
    ASSERT_TRUE(hand->grab(clip, walk->handlings[clip].spot)) << hand->failures;
    hand->carry(clip, scene->find<AmmoSupply>()->worldPosition() + QVector3D(0.7f, 0, 0));
    hand->lift();
    hand->wait(60);
    EXPECT_EQ(darts().count(true), 4);
    EXPECT_EQ(play("put clip"), QStringList()) << "it lies in its place again";
    EXPECT_EQ(play("draw barrel up"), QStringList());
    play("draw safety up");
    play("draw trigger back");
    EXPECT_EQ(bullet->fireCount, 2);
}
