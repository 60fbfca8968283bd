#include "catalogue/menusession.h"
#include "player.h"

class Achievements : public Player {};

TEST_F(Achievements, BeginLockedWithTheModelsFirst)
{
    const auto all = A::getAchieves();
    const size_t models = PrefsController::WeaponsPrefs.size();
    ASSERT_EQ(all.size(), models + 5);
    EXPECT_EQ(all[0]->type, "isAllGold_rpg7");
    EXPECT_TRUE(all[0]->description.endsWith(": three gold medals"));
    EXPECT_EQ(all[models]->type, "JamedM4A1");
    EXPECT_EQ(all[models + 4]->type, "isShared");
    EXPECT_FALSE(std::ranges::any_of(all, &A::Achievement::isUnlocked));
    EXPECT_EQ(store().value("isAllGold_dp27"), 0);
}

TEST_F(Achievements, AreWonOnceAndForEver)
{
    MenuSession::canShowAchieveMessege = false;
    EXPECT_TRUE(A::UnlockAchieve(A::isShared));
    EXPECT_TRUE(MenuSession::canShowAchieveMessege);
    EXPECT_EQ(A::latest, &A::getAchieve(A::isShared));
    EXPECT_EQ(A::getUnlockedPoints(), 100);

    restart();
    MenuSession::canShowAchieveMessege = false;
    EXPECT_FALSE(A::UnlockAchieve(A::isShared));
    EXPECT_FALSE(MenuSession::canShowAchieveMessege);
    EXPECT_EQ(A::getUnlockedPoints(), 100);
}

TEST_F(Achievements, ThreeGoldMedalsCountAtOnceAndUnlockLater)
{
    auto &dp27 = P::GetCurrWeaponPrefs(P::dp27);
    for (const auto kind : {P::assembling, P::disassembling, P::disassembling_assembling}) {
        EXPECT_FALSE(A::CheckGoldAchieves());
        dp27.trySetResult(1, kind);
    }
    EXPECT_EQ(A::getUnlockedPoints(), 500);
    EXPECT_FALSE(A::getAchieve(P::dp27).isUnlocked);
    EXPECT_TRUE(A::CheckGoldAchieves());
    EXPECT_TRUE(A::getAchieve(P::dp27).isUnlocked);
    EXPECT_FALSE(A::CheckGoldAchieves());
}
