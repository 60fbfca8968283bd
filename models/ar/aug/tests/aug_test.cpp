// What the scripted hand's round does not show.
#include "hand/modeltest.h"
#include "models/ar/aug/augcontroller.h"

class Aug : public ModelTest<augGameCtrl> {
protected:
    Aug() : ModelTest("aug") {}
};

TEST_F(Aug, ComesApartAndTogetherAgainAndAgain) { comesApartAndTogetherAgainAndAgain(); }

// Its button moves, but the receiver stays, unless the barrel is off and the handle in its notch.
TEST_F(Aug, KeepsItsReceiverUntilItIsFree)
{
    start(GameModes::detaching);
    draw(aug()->receiverLockObj, back, 30);
    EXPECT_EQ(aug()->receiverObj->state, augReceiver::attached);
    draw(aug()->barrelLockObj, back);
    take(aug()->barrelObj);
    draw(aug()->receiverLockObj, back, 30);
    EXPECT_EQ(aug()->receiverObj->state, augReceiver::attached);
    EXPECT_TRUE(said.contains("detach step 3, barrel off: 0.5 s penalty, step 2 is not done")) << said;
    EXPECT_EQ(aug()->penalty, 0.5f) << said;
}

TEST_F(Aug, KeepsItsHousingWhileTheHammerIsDown)
{
    start(GameModes::detaching); // laid out with the hammer fallen
    take(aug()->usmLockObj);
    take(aug()->buttObj);
    hand->grab(aug()->usmObj, {1.85f, 0, -0.18f});
    hand->pullToStop(aug()->usmObj, back);
    EXPECT_FALSE(aug()->usmObj->touchedDown);
    EXPECT_EQ(aug()->usmObj->state, augUSM::attached);
    hand->lift();
    draw(aug()->reloaderObj, back);
    hand->grab(aug()->usmObj, {1.85f, 0, -0.18f});
    EXPECT_TRUE(hand->pull(aug()->usmObj, back, augUSM::detached)) << said;
}

// Cocked by hand, in the open stock: or whoever pulls the trigger too late could never finish.
TEST_F(Aug, CanBeCockedWithoutItsReceiver)
{
    walk->play(GameModes::detaching, *hand, [](const WalkThrough::Action &) { return aug()->receiverObj->state != augReceiver::detached; });
    draw(aug()->triggerObj, back);
    EXPECT_EQ(aug()->usmHammerObj->phase(), augUSM_Hammer::onRelease) << said;
    hand->grab(aug()->slideObj, {0.2f, 0, 0.03f});
    hand->pullToStop(aug()->slideObj, back);
    hand->lift();
    EXPECT_NE(aug()->usmHammerObj->phase(), augUSM_Hammer::onRelease) << said;
}

// The foregrip is the handle by which the released barrel is turned and drawn out.
TEST_F(Aug, GivesItsBarrelToAHandOnTheForegrip)
{
    start(GameModes::detaching);
    draw(aug()->barrelLockObj, back);
    ASSERT_TRUE(hand->grab(aug()->barrelLeverObj, {-0.76f, 0, -0.4f}));
    EXPECT_TRUE(hand->pull(aug()->barrelObj, forward, augBarrel::detached)) << said;
}

TEST_F(Aug, LosesItsButtWhenFiredWithoutThePin)
{
    start(GameModes::firing);
    draw(aug()->reloaderObj, back);
    take(aug()->usmLockObj);
    draw(aug()->triggerObj, back);
    EXPECT_EQ(aug()->BulletFiredObj->FireCount, 1) << said; // without its housing it fires no more
    EXPECT_EQ(aug()->buttObj->state, augButt::detached);
    EXPECT_EQ(aug()->usmObj->state, augUSM::preattached);
}

TEST_F(Aug, DoesNotFireOnSafe)
{
    start(GameModes::firing);
    draw(aug()->reloaderObj, back);
    auto tapSafety = [this] {
        hand->grab(aug()->safetyObj, {0.16f, 0, -0.13f});
        hand->lift();
    };
    tapSafety();
    draw(aug()->triggerObj, back, 20);
    EXPECT_EQ(aug()->BulletFiredObj->FireCount, 0) << said;
    tapSafety();
    draw(aug()->triggerObj, back);
    EXPECT_GT(aug()->BulletFiredObj->FireCount, 0) << said;
}

// However slow, each shot throws out its case and chambers the next round, and the last one leaves it open.
TEST_F(Aug, EmptiesItsMagazineAtEverySpeed)
{
    for (const int slow : {0, 1, 2}) {
        start(GameModes::firing);
        draw(aug()->reloaderObj, back);
        aug()->magazineObj->MagazineBulletsObj->Reload(2);
        while (aug()->timeScaleLevel != slow)
            aug()->ToggleTimeScale();
        draw(aug()->triggerObj, back, slow == 2 ? 4000 : slow == 1 ? 1500 : 100);
        EXPECT_EQ(aug()->BulletFiredObj->FireCount, 3) << slow << said;
        EXPECT_EQ(said.count("case thrown out"), 3) << slow;
        EXPECT_TRUE(aug()->slideObj->isOnSlideStopPosition()) << slow;
    }
}

TEST_F(Aug, IsFilledAgainOnTheAmmunitionBox)
{
    start(GameModes::firing);
    augMagazine *magazine = aug()->magazineObj;
    take(magazine);
    for (const int rounds : {3, 30}) {
        magazine->MagazineBulletsObj->Reload(rounds);
        said.clear();
        hand->grab(magazine, {0.75f, 0, -0.7f});
        hand->carry(magazine, magazine->reloadObject->worldPosition() + QVector3D(0, 0, 0.2f));
        hand->lift();
        hand->wait(60);
        EXPECT_EQ(magazine->MagazineBulletsObj->ammo_size, 30);
        EXPECT_EQ(said.contains("magazine: filled, 30 rounds"), rounds < 30) << said;
    }
}
