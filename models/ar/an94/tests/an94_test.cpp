// What the scripted hand's games do not show.
#include "hand/modeltest.h"

class An94 : public ModelTest {
protected:
    An94() : ModelTest("an94") {}
    Carrier *carrier = part<Carrier>("carrier");
    // The slide, drawn slowly and let go there.
    void drawAsFarAs(float fraction)
    {
        hand->pace = 0.005f;
        hand->onFrame = [this, fraction] {
            if (carrier->back() > fraction) carrier->dropFinger();
        };
        draw(carrier, back);
        hand->onFrame = [] {};
        hand->pace = 0.03f;
    }
};

TEST_F(An94, OnlyTheFirstTwoRoundsOfAPullAreFast)
{
    start(GameModes::firing);
    draw(carrier, back);
    draw(part("trigger"), back, 40);
    const QStringList shots = said.filter("a minute");
    ASSERT_GT(shots.size(), 2) << said;
    EXPECT_EQ(shots[0], "shot 2, 1800 a minute");
    EXPECT_LT(shots[1].section(' ', 2, 2).toInt(), 1300) << "the mean of a fast round and a slow one";
}

TEST_F(An94, FiresTwiceWithinOneRecoilAtEverySpeed)
{
    const Detail *unit = part("firingUnit");
    for (const int slow : {0, 1, 2}) {
        start(GameModes::firing);
        draw(carrier, back);
        game->setSlowMotionLevel(slow);
        float atSecond = -1; // fraction of its recoil
        hand->onFrame = [&] {
            if (shots() == 2 && atSecond < 0) atSecond = unit->property("recoiled").toFloat();
        };
        draw(part("trigger"), back, 10);
        hand->onFrame = [] {};
        EXPECT_GT(atSecond, 0.5f) << slow;
    }
}

TEST_F(An94, ASlideLetGoHalfWayJamsTheNextShot)
{
    start(GameModes::firing);
    draw(carrier, back);
    drawAsFarAs(0.87f);
    draw(part("trigger"), back, 40);
    EXPECT_EQ(shots(), 1) << said;
    EXPECT_FALSE(said.contains("case thrown out")) << "it recoils a little only";
    draw(carrier, back);
    EXPECT_FALSE(said.contains("case thrown out")) << "the round on the feeder stands in the way of the next one";
    take(part("magazine"));
    draw(carrier, back);
    EXPECT_TRUE(said.contains("case thrown out")) << said;
    draw(part("trigger"), back, 40);
    EXPECT_EQ(shots(), 2) << "the round on the feeder has come up: " << said;
}

TEST_F(An94, TheCleaningKitIsTakenWhereverItShowsInTheButt)
{
    start(GameModes::detaching);
    take(part("magazine"));
    draw(carrier, back);
    draw(carrier, back);
    Detail *kit = part("kitCase");
    const QVector2D middle = scene->camera->toScreen(kit->worldMiddle()).toVector2D();
    EXPECT_EQ(game->fingers->partUnder(middle).part, kit) << "and not the butt, which would fold";
}
