#include "achievementlist.h"
#include "catalogue/translation.h"
#include "engine/store.h"
#include "scoresync.h"

AchievementList::Achievement::Achievement(const QString &key, int points, const QString &description)
    : key(key), points(points), description(description)
{
    if (store().contains(key)) isUnlocked = store().value(key).toInt() != 0;
    else store().setValue(key, 0);
}

void AchievementList::load()
{
    golds.clear();
    specials.clear();
    latest = nullptr;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries)
        golds.emplace(entry.name, Achievement("isAllGold_" + entry.name, entry.allGoldPoints,
                                              entry.title + ": " + Translation::text(Texts::AchievementThreeGolds)));
    constexpr int Points = 100;
    const auto add = [](Special type, const QString &key, Texts::TextLine description) {
        specials.emplace(type, Achievement(key, Points, Translation::text(description)));
    };
    add(JammedM4A1, "JamedM4A1", Texts::AchievementJam); // the keys are the store's
    add(HundredLaunches, "is100Launches", Texts::AchievementLaunches);
    add(OpenedAdvert, "isAds", Texts::AchievementAdvert);
    add(OpenedStore, "isMarket", Texts::AchievementMarket);
    add(SharedLink, "isShared", Texts::AchievementShared);
}

bool AchievementList::unlock(Achievement &achievement)
{
    if (achievement.isUnlocked) return false;
    store().setValue(achievement.key, 1);
    achievement.isUnlocked = true;
    latest = &achievement;
    emit ScoreSync::service.news();
    return true;
}

bool AchievementList::unlock(Special type)
{
    if (!unlock(achievement(type))) return false;
    ScoreSync::share();
    return true;
}

bool AchievementList::unlockGold()
{
    bool isAnyNew = false;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries)
        if (entry.isAllGold()) isAnyNew |= unlock(achievement(entry.name));
    return isAnyNew;
}

std::vector<const AchievementList::Achievement *> AchievementList::all()
{
    std::vector<const Achievement *> all;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries) all.push_back(&achievement(entry.name));
    for (const auto &[type, achievement] : specials) all.push_back(&achievement);
    return all;
}

// Three gold medals count at once, even before the menu has unlocked their achievement.
int AchievementList::unlockedPoints()
{
    int points = 0;
    for (const auto &[type, achievement] : specials) points += achievement.isUnlocked ? achievement.points : 0;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries) points += entry.isAllGold() ? entry.allGoldPoints : 0;
    return points;
}
