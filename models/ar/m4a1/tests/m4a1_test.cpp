// What the scripted hand's round does not show.
#include "catalogue/menusession.h"
#include "hand/modeltest.h"
#include "models/ar/m4a1/m4a1controller.h"

class M4a1 : public ModelTest<m4a1GameController> {
protected:
    M4a1() : ModelTest("m4a1") {}
    void turn(m4a1Selector::Notch notch) // by single clicks: each drops the finger
    {
        for (int clicks = 0; gun->selectorObj->notch != notch && clicks < 2; ++clicks)
            draw(gun->selectorObj, gun->selectorObj->notch != m4a1Selector::Single ? up : notch == m4a1Selector::Safe ? forward : back);
    }
};

TEST_F(M4a1, ComesApartAndTogetherAgainAndAgain) { comesApartAndTogetherAgainAndAgain(); }

TEST_F(M4a1, StaysOpenOnAnEmptyMagazineAtEverySpeed)
{
    for (const int slow : {0, 1, 2}) {
        start(GameModes::firing);
        draw(gun->handlerObj, back);
        gun->magazineObj->MagazineBulletsObj->Reload(2);
        while (gun->timeScaleLevel != slow)
            gun->ToggleTimeScale();
        draw(gun->triggerObj, back, slow == 2 ? 4000 : slow == 1 ? 1500 : 100);
        EXPECT_EQ(shots(), 3) << slow << said;
        EXPECT_EQ(said.count("case thrown out"), 3) << slow;
        EXPECT_TRUE(gun->slideObj->isHoldingSlideStop()) << slow << said;
    }
}

// A press lets the carrier go, and it takes a round along.
TEST_F(M4a1, ObeysItsBoltCatch)
{
    start(GameModes::firing);
    gun->magazineObj->MagazineBulletsObj->Reload(0);
    draw(gun->handlerObj, back);
    ASSERT_TRUE(gun->slideObj->isHoldingSlideStop()) << said;
    gun->magazineObj->MagazineBulletsObj->Reload(5);
    gun->FlipRootDetail();
    hand->wait(5);
    hand->grab(gun->slideStopObj, {0.46f, 0, -0.16f});
    hand->wait(5);
    hand->lift();
    hand->wait(20);
    EXPECT_TRUE(gun->slideObj->isOnFirePosition()) << said;
    EXPECT_EQ(gun->BulletEmmiterObj->state, BulletEmmiter::zatvor);
}

// The hammer stops on the carrier until it is home: pushed there, or thrown there anew.
TEST_F(M4a1, JamsAndIsCleared)
{
    for (const bool byForwardAssist : {true, false}) {
        start(GameModes::firing);
        draw(gun->handlerObj, back);
        MenuSession::wasJamed = false;
        gun->slideObj->jamCondition = 4;
        draw(gun->triggerObj, back, 80);
        EXPECT_EQ(said.filter("shot ").size(), 5) << "it jams on the first above four" << said;
        EXPECT_TRUE(gun->slideObj->isJamed && MenuSession::wasJamed) << said;
        EXPECT_EQ(shots(), 0) << "and counts from there";
        EXPECT_LE(gun->slideObj->jamCondition, 75);
        EXPECT_NEAR(gun->slideObj->getAttachedPercent(), 0.86f, 0.01f);
        EXPECT_EQ(gun->BulletEmmiterObj->state, BulletEmmiter::magazin) << "half way up the ramp";

        int pushes = 0;
        if (!byForwardAssist) draw(gun->handlerObj, back);
        for (; gun->slideObj->isJamed && pushes < 9; ++pushes)
            draw(gun->forwardAssistObj, forward);
        EXPECT_EQ(pushes, byForwardAssist ? 4 : 0) << said;
        EXPECT_TRUE(gun->slideObj->isOnFirePosition());
        gun->slideObj->jamCondition = 75; // it may be none at all
        draw(gun->triggerObj, back, 3);
        EXPECT_GT(shots(), 0) << said;
    }
}

TEST_F(M4a1, JamsFirstAfterAboutTenMagazinesAndStartsCountingWithANewRound)
{
    gun->slideObj->InitiateJam(true);
    for (int i = 0; i < 50; ++i) {
        start(GameModes::firing);
        EXPECT_FALSE(gun->slideObj->isJamed);
        EXPECT_GE(gun->slideObj->jamCondition, 250);
        EXPECT_LE(gun->slideObj->jamCondition, 300);
    }
}

TEST_F(M4a1, OpensOnlyWithItsPinOutAndItsCarrierHome)
{
    start(GameModes::firing);
    draw(gun->lowerObj, down);
    EXPECT_EQ(gun->lowerObj->AttachedPhase, m4a1Lower::Closed) << "the rear pin holds it";
    gun->magazineObj->MagazineBulletsObj->Reload(0);
    draw(gun->handlerObj, back);
    ASSERT_TRUE(gun->slideObj->isHoldingSlideStop()) << said;
    draw(gun->pinBackObj, back);
    draw(gun->lowerObj, down);
    EXPECT_EQ(gun->lowerObj->AttachedPhase, m4a1Lower::Closed) << "the carrier reaches into its tube";
    take(gun->magazineObj);
    draw(gun->handlerObj, back);
    draw(gun->lowerObj, down);
    EXPECT_EQ(gun->lowerObj->AttachedPhase, m4a1Lower::Hinged) << said;
    EXPECT_EQ(gun->hammerObj->phase(), m4a1Hammer::OnNose);
}

// With both pins out the lower receiver slides off, and finds its way back.
TEST_F(M4a1, LosesItsLowerReceiverWithoutPins)
{
    start(GameModes::firing);
    draw(gun->pinBackObj, back);
    draw(gun->lowerObj, down);
    draw(gun->pinFrontObj, back);
    hand->grab(gun->lowerObj, {0.7f, 0, -0.4f});
    hand->pull(gun->lowerObj, down + forward * 0.3f, m4a1Lower::Loose);
    hand->wait(3);
    hand->lift();
    hand->wait(60);
    ASSERT_EQ(gun->lowerObj->AttachedPhase, m4a1Lower::Loose) << said;
    hand->grab(gun->lowerObj, {0.7f, 0, -0.4f});
    hand->carry(gun->lowerObj, gun->lowerObj->AttachedBounds->end()->worldPosition() + QVector3D(0, 0, -0.3f));
    hand->pull(gun->lowerObj, up, m4a1Lower::Hinged);
    hand->lift();
    EXPECT_EQ(gun->lowerObj->AttachedPhase, m4a1Lower::Hinged) << said;
}

TEST_F(M4a1, IsSafeOnlyWithItsHammerCocked)
{
    start(GameModes::firing); // with the hammer down
    turn(m4a1Selector::Single);
    draw(gun->selectorObj, forward);
    EXPECT_EQ(gun->selectorObj->notch, m4a1Selector::Single);
    draw(gun->handlerObj, back);
    turn(m4a1Selector::Safe);
    ASSERT_EQ(gun->selectorObj->notch, m4a1Selector::Safe) << said;
    draw(gun->triggerObj, back, 10);
    EXPECT_EQ(shots(), 0);
    turn(m4a1Selector::Single);
    draw(gun->triggerObj, back, 50);
    EXPECT_EQ(shots(), 1) << said;
    EXPECT_EQ(gun->hammerObj->phase(), m4a1Hammer::OnNose) << "handed over by the disconnector";
}

TEST_F(M4a1, FlashesAsItsMuzzleDeviceLetsIt)
{
    start(GameModes::firing);
    turn(m4a1Selector::Single);
    draw(gun->handlerObj, back);
    auto flash = [this] {
        draw(gun->triggerObj, back, 5);
        return gun->BulletFiredObj->FlameEmmiterObj->flashType;
    };
    EXPECT_EQ(flash(), FlameEmmiter::Muzzle);
    take(gun->flameArrestorObj);
    EXPECT_EQ(flash(), FlameEmmiter::Default);
    put(gun->silencerObj);
    EXPECT_EQ(flash(), FlameEmmiter::Silencer);
    EXPECT_EQ(shots(), 3) << said;
}

TEST_F(M4a1, CostsTimeWhenOpenedBeforeTheChamberIsEmpty)
{
    start(GameModes::detaching);
    take(gun->magazineObj);
    draw(gun->pinBackObj, back);
    draw(gun->lowerObj, down);
    EXPECT_EQ(gun->penalty, 0.5f) << said;
}
