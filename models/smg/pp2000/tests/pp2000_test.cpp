// What the scripted hand's game does not show.
#include "hand/modeltest.h"

class Pp2000 : public ModelTest {
protected:
    Pp2000() : ModelTest("pp2000") {}
    void carryToButt(Magazine *magazine)
    {
        ASSERT_TRUE(hand->grab(magazine, walk->handlings[magazine].spot)) << hand->failures;
        hand->carry(magazine, game->rootDetail->planToWorld() * QVector3D(1.25f, 0, -0.02f));
        hand->pull(magazine, {-1, 0, 0}, 0);
        hand->lift();
        hand->wait(20);
    }
};

// With the stock off, a spare magazine takes its place; the weapon fires from the other one all the same.
TEST_F(Pp2000, SpareMagazineServesAsButt)
{
    start(GameModes::firing);
    auto *spare = part<Magazine>("longMagazine"), *magazine = part<Magazine>("magazine");
    carryToButt(spare);
    EXPECT_FALSE(spare->property("elsewhere").toBool()) << "the stock is still on";
    hand->failures.clear();
    take(part("stockRoot"));
    carryToButt(spare);
    ASSERT_TRUE(spare->property("elsewhere").toBool()) << said << hand->failures;
    EXPECT_EQ(spare->state(), SlidingPart::Off);
    EXPECT_EQ(magazine->state(), SlidingPart::On);
    draw(part("slide"), back);
    draw(part("trigger"), back);
    EXPECT_GT(shots(), 0) << said;
    EXPECT_EQ(spare->stack->count, spare->stack->capacity);

    const QVector3D inPlan = game->rootDetail->planToWorld().inverse() * spare->worldPosition();
    ASSERT_TRUE(hand->grab(spare, walk->handlings[spare].spot)) << hand->failures;
    game->turnOver();
    hand->lift(50);
    EXPECT_LT((game->rootDetail->planToWorld().inverse() * spare->worldPosition() - inPlan).length(), 0.01f)
        << "it turns over with the weapon";
}

// The catch lets go of whichever magazine is in the well, and a new game begins with the short one again.
TEST_F(Pp2000, CatchFreesTheLongMagazine)
{
    start(GameModes::firing);
    auto *spare = part<Magazine>("longMagazine"), *magazine = part<Magazine>("magazine");
    take(magazine);
    put(spare);
    ASSERT_EQ(spare->state(), SlidingPart::On) << said << hand->failures;
    draw(part("slide"), back);
    draw(part("trigger"), back);
    EXPECT_GT(shots(), 0) << said;
    ASSERT_TRUE(hand->grab(part("magazineCatch"), walk->handlings[part("magazineCatch")].spot)) << hand->failures;
    hand->wait(40);
    hand->lift();
    EXPECT_NE(spare->state(), SlidingPart::On) << said;
    start(GameModes::firing);
    draw(part("slide"), back);
    draw(part("trigger"), back);
    EXPECT_GT(shots(), 0) << said;
}
