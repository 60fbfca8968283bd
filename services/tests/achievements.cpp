/*
 * Follows the achievements of one player through AchievementList: their order and locked
 * beginning, a single unlock, and the gold medals of a model. An unlock leaves its announcement in
 * AchievementList::latest, and the tests take it out with std::exchange so that the next check
 * sees only what came after it. Points and unlocks are checked apart, because medals count before
 * unlockGold has run.
 */
#include "player.h"

class Achievements : public Player {};

TEST_F(Achievements, BeginLockedWithTheModelsFirst)
{
    const std::vector<AchievementList::Achievement> all = AchievementList::all();
    const size_t models = Catalogue::entries().size();
    ASSERT_EQ(all.size(), models + 5);
    EXPECT_EQ(all[0].key, "isAllGold_rpg7");
    EXPECT_TRUE(all[0].description.endsWith(": three gold medals"));
    EXPECT_EQ(all[models].key, "JamedM4A1");
    EXPECT_EQ(all[models + 4].key, "isShared");
    EXPECT_FALSE(std::ranges::any_of(all, &AchievementList::Achievement::isUnlocked));
    EXPECT_EQ(store().value("isAllGold_dp27"), 0);
}

TEST_F(Achievements, AreWonOnceAndForEver)
{
    AchievementList::unlock(AchievementList::SharedLink);
    EXPECT_EQ(std::exchange(AchievementList::latest, {}), Translation::text(Texts::AchievementShared));
    EXPECT_EQ(AchievementList::unlockedPoints(), 100);

    // After the restart the same unlock must find the achievement already won: no new
    // announcement, and still 100 points.
    restart();
    AchievementList::unlock(AchievementList::SharedLink);
    EXPECT_EQ(AchievementList::latest, "");
    EXPECT_EQ(AchievementList::unlockedPoints(), 100);
}

TEST_F(Achievements, ThreeGoldMedalsCountAtOnceAndUnlockLater)
{
    const auto &dp27 = Catalogue::entryOf("dp27");
    for (const GameModes::GameMode run : BestTimes::timedModes) {
        // Runs before each new medal, so it meets only incomplete sets, and none of them may be
        // announced.
        AchievementList::unlockGold();
        EXPECT_EQ(AchievementList::latest, "");
        dp27.setIfBest(1, run);
    }
    // The points follow the best times at once, while the achievement itself stays locked until
    // unlockGold looks at them.
    EXPECT_EQ(AchievementList::unlockedPoints(), 500);
    EXPECT_FALSE(AchievementList::achievement(dp27).isUnlocked());
    AchievementList::unlockGold();
    EXPECT_TRUE(AchievementList::achievement(dp27).isUnlocked());
    EXPECT_TRUE(std::exchange(AchievementList::latest, {}).startsWith(dp27.title()));
    AchievementList::unlockGold();
    EXPECT_EQ(AchievementList::latest, "");
}
