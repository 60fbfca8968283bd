// What the scripted hand's round does not show.
#include "hand/modeltest.h"
#include "models/smg/pps43/pps43controller.h"

class Pps43 : public ModelTest<pps43GameCtrl> {
protected:
    Pps43() : ModelTest("pps43") {}
    int rounds() const { return gun->magazineObj->MagazineBulletsObj->ammo_size; }
};

TEST_F(Pps43, ComesApartAndTogetherAgainAndAgain) { comesApartAndTogetherAgainAndAgain(); }

TEST_F(Pps43, EmptiesItsMagazineAtEverySpeed) { emptiesItsMagazineAtEverySpeed(); }

// Only a bolt that its spring throws forward fires. A round that it left in the chamber must be drawn out again.
TEST_F(Pps43, DoesNotFireWhenItsBoltIsPushedHome)
{
    start(GameModes::detaching);
    auto drawBehindTheMagazine = [this] {
        hand->grab(gun->boltObj, {-0.27f, 0, 0.03f});
        hand->pull(gun->boltObj, back, pps43Bolt::attached);
        hand->pull(gun->boltObj, back, pps43Bolt::attached);
        ASSERT_EQ(gun->boltObj->state, pps43Bolt::attached) << "not as far as the sear";
    };
    drawBehindTheMagazine();
    hand->pullToStop(gun->boltObj, forward);
    hand->lift();
    hand->wait(30);
    EXPECT_EQ(gun->BulletEmmiterObj->state, BulletEmmiter::zatvor) << said;
    EXPECT_EQ(shots(), 0);
    take(gun->magazineObj);
    draw(gun->boltObj, back);
    EXPECT_EQ(said.count("whole round thrown out"), 1) << said;
    EXPECT_EQ(gun->penalty, 0) << said;

    start(GameModes::detaching);
    drawBehindTheMagazine();
    hand->lift();
    hand->wait(30);
    EXPECT_EQ(shots(), 1);
}

TEST_F(Pps43, IsHeldByItsSafetyAtBothEnds)
{
    start(GameModes::firing);
    draw(gun->safetyObj, forward);
    ASSERT_EQ(gun->safetyObj->state, pps43Safety::onSafety);
    draw(gun->boltObj, back);
    EXPECT_EQ(gun->boltObj->state, pps43Bolt::attached);
    draw(gun->safetyObj, back);
    draw(gun->boltObj, back);
    EXPECT_EQ(gun->boltObj->state, pps43Bolt::onSear);
    draw(gun->safetyObj, forward);
    draw(gun->triggerObj, back, 20);
    EXPECT_EQ(gun->boltObj->state, pps43Bolt::onSear);
    EXPECT_EQ(shots(), 0);
}

// Open, it can neither hold its bolt nor feed a round.
TEST_F(Pps43, TakesNoRoundWhileItIsOpen)
{
    start(GameModes::firing);
    EXPECT_TRUE(gun->lowerObj->isUnsetedTouchingLayer()) << "only its release opens it";
    draw(gun->boltObj, back);
    draw(gun->lowerReleaseObj, down);
    hand->wait(60);
    EXPECT_EQ(gun->lowerObj->state, pps43Lower::opened);
    EXPECT_EQ(gun->boltObj->state, pps43Bolt::predetached1);
    EXPECT_EQ(rounds(), 35);
    EXPECT_EQ(shots(), 0);
}

TEST_F(Pps43, TakesItsSpringOnlyBeforeTheBolt)
{
    start(GameModes::attaching);
    walk->perform({WalkThrough::Action::Put, gun->boltObj, {}, 0, {}}, *hand);
    ASSERT_EQ(gun->boltObj->state, pps43Bolt::predetached1) << said;
    EXPECT_EQ(gun->penalty, 0.5f);
    hand->grab(gun->recoilObj, {0.4f, 0, 0.055f});
    hand->carry(gun->recoilObj, gun->recoilObj->AttachedBounds->end()->worldPosition() + QVector3D(0, 0, -0.3f));
    hand->carry(gun->recoilObj, gun->recoilObj->AttachedBounds->end()->worldPosition());
    EXPECT_EQ(gun->recoilObj->state, pps43Recoil::detached);
    hand->lift();
}

TEST_F(Pps43, IsFilledAgainOnTheAmmunitionBox)
{
    start(GameModes::firing);
    SlidingMagazine *magazine = gun->magazineObj;
    take(magazine);
    magazine->MagazineBulletsObj->Reload(3);
    hand->grab(magazine, {-0.65f, 0, -0.7f});
    hand->carry(magazine, magazine->reloadObject->worldPosition() + QVector3D(0, 0, 0.2f));
    hand->lift();
    hand->wait(60);
    EXPECT_EQ(rounds(), 35) << said;
}
