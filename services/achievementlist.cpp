#include "achievementlist.h"
#include "catalogue/translation.h"
#include "engine/store.h"
#include "scoresync.h"

bool AchievementList::Achievement::isUnlocked() const { return store().value(key).toInt() != 0; }

AchievementList::Achievement AchievementList::achievement(Special type)
{
    static constexpr std::pair<const char *, Texts::TextLine> all[] = {{"JamedM4A1", Texts::AchievementJam}, // in the order of Special
                                                                       {"is100Launches", Texts::AchievementLaunches},
                                                                       {"isAds", Texts::AchievementAdvert},
                                                                       {"isMarket", Texts::AchievementMarket},
                                                                       {"isShared", Texts::AchievementShared}};
    return {all[type].first, 100, Translation::text(all[type].second)};
}

AchievementList::Achievement AchievementList::achievement(const Catalogue::ModelEntry &model)
{
    return {"isAllGold_" + model.name, model.allGoldPoints, model.title() + ": " + Translation::text(Texts::AchievementThreeGolds)};
}

std::vector<AchievementList::Achievement> AchievementList::all()
{
    std::vector<Achievement> all;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries()) all.push_back(achievement(entry));
    for (const Special type : specials) all.push_back(achievement(type));
    return all;
}

void AchievementList::addToStore()
{
    for (const Achievement &each : all())
        if (!store().contains(each.key)) store().setValue(each.key, 0);
}

bool AchievementList::unlock(const Achievement &achievement)
{
    if (achievement.isUnlocked()) return false;
    store().setValue(achievement.key, 1);
    latest = achievement.description;
    emit ScoreSync::service.news();
    return true;
}

void AchievementList::unlock(Special type)
{
    if (unlock(achievement(type))) ScoreSync::share();
}

void AchievementList::unlockGold()
{
    for (const Catalogue::ModelEntry &entry : Catalogue::entries())
        if (entry.isAllGold()) unlock(achievement(entry));
}

// Three gold medals count at once, even before the menu has unlocked their achievement.
int AchievementList::unlockedPoints()
{
    int points = 0;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries()) points += entry.isAllGold() ? entry.allGoldPoints : 0;
    for (const Special type : specials) points += achievement(type).isUnlocked() ? achievement(type).points : 0;
    return points;
}
