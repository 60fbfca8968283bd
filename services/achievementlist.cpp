#include "achievementlist.h"
#include "catalogue/translation.h"
#include "engine/store.h"
#include "scoresync.h"

bool AchievementList::Achievement::isUnlocked() const { return store().value(key).toInt() != 0; }

void AchievementList::load()
{
    all.clear();
    latest = nullptr;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries)
        all.emplace_back("isAllGold_" + entry.name, entry.allGoldPoints,
                         entry.title + ": " + Translation::text(Texts::AchievementThreeGolds));
    const std::pair<const char *, Texts::TextLine> specials[] = {{"JamedM4A1", Texts::AchievementJam}, // in the order of Special
                                                                 {"is100Launches", Texts::AchievementLaunches},
                                                                 {"isAds", Texts::AchievementAdvert},
                                                                 {"isMarket", Texts::AchievementMarket},
                                                                 {"isShared", Texts::AchievementShared}};
    for (const auto &[key, description] : specials) all.emplace_back(key, 100, Translation::text(description));
    for (const Achievement &each : all)
        if (!store().contains(each.key)) store().setValue(each.key, 0);
}

bool AchievementList::unlock(const Achievement &achievement)
{
    if (achievement.isUnlocked()) return false;
    store().setValue(achievement.key, 1);
    latest = &achievement;
    emit ScoreSync::service.news();
    return true;
}

void AchievementList::unlock(Special type)
{
    if (unlock(achievement(type))) ScoreSync::share();
}

void AchievementList::unlockGold()
{
    for (const Catalogue::ModelEntry &entry : Catalogue::entries)
        if (entry.isAllGold()) unlock(achievement(entry));
}

// Three gold medals count at once, even before the menu has unlocked their achievement.
int AchievementList::unlockedPoints()
{
    int points = 0;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries) points += entry.isAllGold() ? entry.allGoldPoints : 0;
    for (const Achievement &special : specials()) points += special.isUnlocked() ? special.points : 0;
    return points;
}
