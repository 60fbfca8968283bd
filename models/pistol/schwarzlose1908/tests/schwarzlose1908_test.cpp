// What the scripted hand's games do not show.
#include "hand/modeltest.h"

class Schwarzlose1908 : public ModelTest {
protected:
    Schwarzlose1908() : ModelTest("schwarzlose1908") {}
    Carrier *barrel = part<Carrier>("barrel");
    Feed *feed = part<Feed>("feed");
    int rounds() const { return part<Magazine>("magazine")->stack->count; }
    void lead(QVector3D way, float until) // a held barrel, until it is so far forward
    {
        hand->overshoot = 0;
        for (int step = 0; step < 200 && (way.x() < 0 ? barrel->back() < until : barrel->back() > until); ++step)
            hand->carry(barrel, barrel->worldPosition() + way * 0.02f);
    }
};

TEST_F(Schwarzlose1908, ARoundHalfWayUpIsThrownOutWholeOnceTheBarrelGoesForwardAgain)
{
    start(GameModes::firing);
    ASSERT_TRUE(hand->grab(barrel, walk->handlings[barrel].spot));
    lead(forward, 0.95f);
    lead(back, 0.2f);
    ASSERT_EQ(feed->state(), Feed::Feeding) << said;
    lead(forward, 0.95f);
    EXPECT_EQ(said.count("whole round thrown out"), 1) << said;
    EXPECT_EQ(rounds(), 6);
    hand->lift();
    hand->wait(60);
    EXPECT_EQ(feed->state(), Feed::Chambered) << "the next one is loaded " << said;
    EXPECT_EQ(rounds(), 5);
}

TEST_F(Schwarzlose1908, AShotThrowsTheBarrelOffWithoutASpringToBringItHome)
{
    start(GameModes::firing);
    draw(barrel, forward);
    for (const auto &action : walk->actions(GameModes::detaching))
        if (action.text == "move recoilLock down > Locked") walk->perform(action, *hand);
    draw(part("trigger"), back);
    hand->wait(60);
    EXPECT_EQ(shots(), 1);
    EXPECT_EQ(barrel->state(), -1) << said;
}
