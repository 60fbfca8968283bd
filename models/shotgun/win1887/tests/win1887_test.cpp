// What the scripted hand's game does not show.
#include "game/tutorial.h"
#include "hand/modeltest.h"

class Win1887 : public ModelTest {
protected:
    Win1887() : ModelTest("win1887")
    {
        part<Mover>("farewell")->setProperty("chance", 1);
        Sound::played = [this](const QString &sound, float) {
            if (sound == "hastaLaVista" || sound == "baby") heard += sound;
        };
    }
    ~Win1887() override { Sound::played = nullptr; }
    void swing()
    {
        draw(lever, down + forward);
        walk->perform({WalkThrough::Action::Move, lever, {{forward}}}, *hand);
        hand->wait(100);
    }
    Detail *lever = part("lever"), *trigger = part("trigger");
    QStringList heard;
};

TEST_F(Win1887, ComesApartAndTogetherAgainAndAgain) { comesApartAndTogetherAgainAndAgain(); }

TEST_F(Win1887, LiesWhereItLayOnceItsLeverIsLetGo)
{
    start(GameModes::firing);
    const QVector3D lay = game->rootDetail->localPosition();
    draw(lever, down + forward);
    hand->wait(100);
    EXPECT_LT((game->rootDetail->localPosition() - lay).length(), 0.001f);
    swing();
    EXPECT_LT((game->rootDetail->localPosition() - lay).length(), 0.001f);
}

TEST_F(Win1887, CanBeTurnedOverAsItSwings)
{
    start(GameModes::firing);
    game->turnOver();
    const QVector3D lies = game->rootDetail->localPosition();
    game->turnOver();
    hand->onFrame = [this] {
        const bool isHalfRound = lever->property("spins").toBool() && lever->property("out").toFloat() < 0.5f;
        if (isHalfRound && !game->rootDetail->turnedOver) game->turnOver();
    };
    swing();
    ASSERT_TRUE(game->rootDetail->turnedOver) << said;
    EXPECT_LT((game->rootDetail->localPosition() - lies).length(), 0.05f) << "the open lever covers a little more";
}

TEST_F(Win1887, SaysFarewellOnceItIsSwungAndEndsItAfterTheShot)
{
    start(GameModes::firing);
    swing();
    EXPECT_EQ(heard, QStringList("hastaLaVista")) << said;
    draw(trigger, back);
    EXPECT_EQ(shots(), 1) << said;
    EXPECT_EQ(heard.size(), 1) << "a moment later";
    hand->wait(100);
    EXPECT_EQ(heard, QStringList({"hastaLaVista", "baby"}));

    draw(lever, down + forward); // closed by hand: nothing to say
    draw(lever, up + back);
    draw(trigger, back);
    hand->wait(100);
    EXPECT_EQ(shots(), 2) << said;
    EXPECT_EQ(heard.size(), 2);
}

TEST_F(Win1887, SaysNothingInSlowMotion)
{
    start(GameModes::firing);
    game->setSlowMotionLevel(1);
    swing();
    hand->wait(900);
    EXPECT_TRUE(said.filter("swings round").size() == 1 && lever->state() == 0) << said;
    EXPECT_EQ(heard, QStringList());
}
