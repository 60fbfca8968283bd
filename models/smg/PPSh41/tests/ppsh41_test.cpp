// What the scripted hand's round does not show.
#include "hand/modeltest.h"
#include "models/smg/PPSh41/ppsh41controller.h"

class PPSh41 : public ModelTest<PPSh41GameCtrl> {
protected:
    PPSh41() : ModelTest("PPSh41") {}
    void takeHandle() { hand->grab(gun->safetyObj, {-0.4f, 0, 0.018f}); }
    void drawByHandle()
    {
        takeHandle();
        hand->pullToStop(gun->boltObj, back);
        hand->wait(30);
        hand->lift();
        hand->wait(20);
    }
    void restOnHandle(int steps)
    {
        takeHandle();
        hand->wait(steps);
        hand->lift();
        hand->wait(10);
    }
};

TEST_F(PPSh41, ComesApartAndTogetherAgainAndAgain) { comesApartAndTogetherAgainAndAgain(); }

TEST_F(PPSh41, EmptiesItsDrumAtEverySpeed) { emptiesItsMagazineAtEverySpeed(); }

TEST_F(PPSh41, FiresOnceAPullWhenSetToSingle)
{
    start(GameModes::firing);
    draw(gun->selectorObj, back);
    ASSERT_EQ(gun->selectorObj->state, PPSh41Selector::single);
    draw(gun->boltObj, back);
    for (const float pace : {0.008f, 0.03f, 0.15f}) {
        hand->pace = pace;
        const int before = shots();
        draw(gun->triggerObj, back, 50);
        draw(gun->triggerObj, back, 50);
        EXPECT_EQ(shots() - before, 2) << pace << said;
    }
}

// Closed or cocked, a finger that rests on the handle locks the bolt, and frees it the next time. One that pulls never does.
TEST_F(PPSh41, IsLockedByARestingFinger)
{
    start(GameModes::firing);
    restOnHandle(10);
    EXPECT_EQ(gun->safetyObj->state, PPSh41Safety::off) << "too short";
    restOnHandle(20);
    EXPECT_EQ(gun->safetyObj->state, PPSh41Safety::onClosed);
    drawByHandle();
    EXPECT_EQ(gun->boltObj->state, PPSh41Bolt::attached) << said;
    restOnHandle(20);
    EXPECT_EQ(gun->safetyObj->state, PPSh41Safety::off);
    drawByHandle();
    EXPECT_EQ(gun->boltObj->state, PPSh41Bolt::onSear);
    EXPECT_EQ(gun->safetyObj->state, PPSh41Safety::off);
    restOnHandle(20);
    EXPECT_EQ(gun->safetyObj->state, PPSh41Safety::onCocked);
    draw(gun->triggerObj, back, 30);
    EXPECT_EQ(shots(), 0);
    restOnHandle(20);
    draw(gun->triggerObj, back, 2);
    EXPECT_GT(shots(), 0);
}

// However many are left, they lie side by side, and the next one at the lips.
TEST_F(PPSh41, KeepsItsRoundsApartInTheDrum)
{
    start(GameModes::detaching);
    CartridgeStack *rounds = gun->magazineObj->MagazineBulletsObj;
    gun->ToggleTransparent();
    rounds->Reload(rounds->capacity);
    for (int left = rounds->capacity; left > 0; --left) {
        hand->wait(40);
        QList<QVector3D> places;
        for (Node *round : rounds->childNodes())
            if (qobject_cast<BulletShell *>(round) && round->visible) places += round->localPosition();
        ASSERT_EQ(places.size(), left);
        EXPECT_LT(places[0].length(), 0.02f) << left;
        for (int i = 0; i < left; ++i)
            for (int j = 0; j < i; ++j)
                ASSERT_GT((places[i] - places[j]).length(), 0.0495f) << i << " and " << j << " of " << left;
        rounds->RemoveOne();
    }
}

TEST_F(PPSh41, StaysShutOverARoundInTheChamber)
{
    start(GameModes::detaching);
    gun->BulletEmmiterObj->OnZatvor();
    draw(gun->upperLockObj, up);
    EXPECT_EQ(gun->upperObj->state, PPSh41Upper::attached) << said;
}

TEST_F(PPSh41, ClosesFromEitherSideOfItsHinge)
{
    start(GameModes::attaching);
    put(gun->recoilObj);
    put(gun->boltObj);
    hand->grab(gun->jacketObj, {-1.5f, 0, 0.05f});
    hand->pull(gun->upperObj, up, PPSh41Upper::attached);
    hand->lift();
    EXPECT_EQ(gun->upperObj->state, PPSh41Upper::attached) << said;
    draw(gun->upperLockObj, up);
    draw(gun->upperObj, down);
    EXPECT_EQ(gun->upperObj->state, PPSh41Upper::attached) << said;
}
