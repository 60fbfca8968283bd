// What the scripted hand's round does not show.
#include "hand/modeltest.h"
#include "models/ar/ak/akcontroller.h"

class Ak : public ModelTest<AKGameController> {
protected:
    Ak() : ModelTest("ak") {}
    void select(akSelector::Phase notch) // by single clicks: each drops the finger
    {
        for (int clicks = 0; gun->selectorObj->notch != notch && clicks < 2; ++clicks)
            draw(gun->selectorObj, gun->selectorObj->notch < notch ? down : up);
    }
};

TEST_F(Ak, ComesApartAndTogetherAgainAndAgain) { comesApartAndTogetherAgainAndAgain(); }

TEST_F(Ak, IsHeldShutBySafeUnlessItsHammerIsCocked)
{
    start(GameModes::firing);
    auto reaches = [this] {
        hand->grab(gun->slideObj, {0.03f, -0.2f, 0.115f});
        hand->pullToStop(gun->slideObj, back);
        const float percent = gun->slideObj->getHammeredPercent();
        hand->lift();
        hand->wait(20);
        return percent;
    };
    EXPECT_LT(reaches(), 0.2f);
    EXPECT_EQ(gun->BulletEmmiterObj->state, BulletEmmiter::emmited) << "no round comes in";
    draw(gun->triggerObj, back);
    EXPECT_FALSE(gun->triggerObj->isPushed);
    select(akSelector::Auto);
    EXPECT_GT(reaches(), 0.95f);
    EXPECT_EQ(gun->BulletEmmiterObj->state, BulletEmmiter::zatvor);
    select(akSelector::Safe);
    EXPECT_GT(reaches(), 0.4f);
    draw(gun->triggerObj, back, 20);
    EXPECT_EQ(shots(), 0) << said;
}

TEST_F(Ak, FiresOnceOrForAsLongAsItIsAsked)
{
    struct Case { akSelector::Phase notch; int slow, hold, least, most; };
    for (const Case &c : {Case{akSelector::Single, 0, 60, 1, 1}, {akSelector::Auto, 0, 60, 11, 15}, {akSelector::Single, 1, 600, 1, 1}, {akSelector::Auto, 2, 3000, 5, 20}}) {
        start(GameModes::firing);
        select(c.notch);
        draw(gun->slideObj, back);
        while (gun->timeScaleLevel != c.slow)
            gun->ToggleTimeScale();
        draw(gun->triggerObj, back, c.hold);
        EXPECT_GE(shots(), c.least) << c.notch << c.slow << said;
        EXPECT_LE(shots(), c.most) << c.notch << c.slow;
        EXPECT_EQ(said.count("case thrown out"), shots()) << c.slow;
    }
}

TEST_F(Ak, TearsItsHandleOutOfTheHand)
{
    start(GameModes::firing);
    select(akSelector::Single);
    draw(gun->slideObj, back);
    scene->input.touch(2, scene->camera->toScreen(gun->slideObj->worldPose() * gun->slideObj->drawing * QVector3D(0.03f, -0.2f, 0.115f)).toVector2D());
    scene->step();
    ASSERT_TRUE(gun->slideObj->touchedDown);
    draw(gun->triggerObj, back, 5);
    EXPECT_EQ(shots(), 1) << said;
    EXPECT_FALSE(gun->slideObj->touchedDown);
    EXPECT_TRUE(said.contains("case thrown out")) << said;
}

TEST_F(Ak, RefusesAllStepsAfterAShot)
{
    start(GameModes::detaching);
    select(akSelector::Auto);
    draw(gun->triggerObj, back); // the hammer is down: nothing happens
    EXPECT_EQ(shots(), 0);
    draw(gun->slideObj, back);   // throws the round out and takes the magazine's last one in
    draw(gun->triggerObj, back);
    EXPECT_EQ(shots(), 1) << said;
    take(gun->magObj);
    EXPECT_GE(gun->penalty, 0.5f) << said;
}

// The carrier is held half way, a second finger takes the magazine.
TEST_F(Ak, LeavesARoundAtTheLipsToItsMagazine)
{
    start(GameModes::firing);
    select(akSelector::Auto);
    auto handle = [this](float x) {
        scene->input.touch(2, scene->camera->toScreen(gun->AKRoot->worldPose() * QVector3D(x, -0.2f, 0.115f)).toVector2D());
        scene->step();
    };
    for (float x = 0.03f; x < 0.75f; x += 0.02f)
        handle(x);
    for (float x = 0.75f; x > 0.45f; x -= 0.02f)
        handle(x);
    ASSERT_EQ(gun->BulletEmmiterObj->state, BulletEmmiter::magazin) << gun->slideObj->getHammeredPercent();
    take(gun->magObj);
    scene->input.lift(2);
    hand->wait(30);
    EXPECT_EQ(gun->magObj->AttachedPhase, akMagazine::Loose) << said;
    EXPECT_EQ(gun->magObj->MagazineBulletsObj->ammo_size, 30);
    EXPECT_TRUE(gun->slideObj->isAtStart(gun->slideObj->AttachedBounds));
    EXPECT_EQ(gun->BulletEmmiterObj->state, BulletEmmiter::emmited) << "the bolt closes on nothing";
}

TEST_F(Ak, GivesAForgottenKitCaseBack)
{
    start(GameModes::detaching);
    take(gun->magObj);
    select(akSelector::Auto);
    draw(gun->slideObj, back);
    draw(gun->triggerObj, back);
    take(gun->coverObj);
    take(gun->recoilObj); // out of order
    take(gun->penalObj);
    EXPECT_EQ(gun->penalObj->phase(), -1) << said;
}

// Rocked forward on a level line, then straight down, in one sweep.
TEST_F(Ak, LetsGoOfItsMagazineInOneSweep)
{
    start(GameModes::detaching);
    ASSERT_TRUE(hand->grab(gun->magObj, {-0.05f, 0, -0.7f}));
    hand->pull(gun->magObj, forward, akMagazine::Rocking);
    hand->pull(gun->magObj, down, akMagazine::Loose);
    hand->lift();
    EXPECT_EQ(gun->magObj->phase(), -1) << said;
}

TEST_F(Ak, HasRoomForBayonetOrRod)
{
    start(GameModes::detaching);
    EXPECT_FALSE(gun->bayonetObj->visible);
    start(GameModes::firing);
    EXPECT_TRUE(gun->bayonetObj->visible);
    put(gun->bayonetObj);
    EXPECT_EQ(gun->bayonetObj->phase(), 0) << said;
    EXPECT_FALSE(hand->grab(gun->ramrodObj, {-1.6f, 0, -0.072f})) << "it lies under the bayonet";
    take(gun->bayonetObj);
    EXPECT_EQ(gun->bayonetObj->phase(), -1) << said;
    hand->grab(gun->ramrodObj, {-1.6f, 0, -0.072f});
    hand->pull(gun->ramrodObj, forward, akRamrod::Sliding);
    hand->lift();
    put(gun->bayonetObj);
    EXPECT_EQ(gun->bayonetObj->phase(), -1) << "the rod is half out";
}

TEST_F(Ak, KeepsItsGasTubeWhileTheCarrierIsIn)
{
    start(GameModes::detaching);
    draw(gun->gasTubeLockObj, up);
    EXPECT_EQ(gun->gasTubeLockObj->phase(), akGasTubeLock::Open);
    draw(gun->gasTubeObj, up);
    EXPECT_EQ(gun->gasTubeObj->phase(), akGasTube::Fitted);
}
