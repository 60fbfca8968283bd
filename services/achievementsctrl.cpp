#include "achievementsctrl.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/menusession.h"
#include "engine/store.h"
#include "scoresyncctrl.h"

static QString elsewhere(const QString &type) { return PrefsController::ofPlayer("elsewhere." + type); }

AchievementsCtrl::Achievement::Achievement(AchieveTypes type, int points, const QString &description)
    : type(PrefsController::nameOf(type)), points(points), description(description)
{
    load();
}

AchievementsCtrl::Achievement::Achievement(CurrentWeapon type, int points, const QString &description)
    : type("isAllGold_" + PrefsController::nameOf(type)), points(points), description(description)
{
    load();
}

void AchievementsCtrl::Achievement::load()
{
    const QString key = PrefsController::ofPlayer(type);
    if (Store::has(key))
        isOwn = Store::getInt(key) != 0;
    else
        Store::setInt(key, 0, Store::First);
    isUnlocked = isOwn || Store::getInt(elsewhere(type));
}

bool AchievementsCtrl::Achievement::Unlock()
{
    if (!isOwn)
        Store::setInt(PrefsController::ofPlayer(type), 1);
    isOwn = true;
    return !std::exchange(isUnlocked, true);
}

void AchievementsCtrl::Achievement::Lock()
{
    if (isOwn)
        Store::setInt(PrefsController::ofPlayer(type), 0);
    isOwn = isUnlocked = false;
}

bool AchievementsCtrl::Achievement::hear(bool isUnlockedElsewhere)
{
    if (isUnlockedElsewhere || Store::has(elsewhere(type)))
        Store::setInt(elsewhere(type), isUnlockedElsewhere);
    return !std::exchange(isUnlocked, isOwn || isUnlockedElsewhere) && isUnlocked;
}

void AchievementsCtrl::Init()
{
    achieves_allGold_dict.clear();
    achieves_dict.clear();
    latest = nullptr;
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs) {
        const QString name = i18nController::GetWeaponPrefs(weapon, 0);
        achieves_allGold_dict.emplace(weapon,
            Achievement(weapon, record.allGoldAchievePoints, name + ": " + i18nController::achieve3Gold));
    }
    constexpr int Points = 100;
    for (const auto &[type, description] : {
             std::pair(JamedM4A1, i18nController::achieveJamedM4A1),
             std::pair(is100Launches, i18nController::achieve100Launches),
             std::pair(isAds, i18nController::achieveIsAds),
             std::pair(isMarket, i18nController::achieveIsMarket),
             std::pair(isShared, i18nController::achieveIsShare),
         })
        achieves_dict.emplace_back(type, Achievement(type, Points, description));
}

static bool tell(const AchievementsCtrl::Achievement &achievement, bool isNew)
{
    if (isNew) {
        AchievementsCtrl::latest = &achievement;
        MenuSession::canShowAchievement = true;
        MenuSession::tellMenu();
    }
    return isNew;
}

static bool unlock(AchievementsCtrl::Achievement &achievement) { return tell(achievement, achievement.Unlock()); }

bool AchievementsCtrl::UnlockAchieve(AchieveTypes type)
{
    if (!unlock(getAchieve(type)))
        return false;
    Store::save(); // before the user reads of it
    ScoreSyncCtrl::TrySyncGame();
    return true;
}

bool AchievementsCtrl::UnlockAchieve(CurrentWeapon type) { return unlock(getAchieve(type)); }

void AchievementsCtrl::hear(AchieveTypes type, bool isUnlockedElsewhere)
{
    Achievement &achievement = getAchieve(type);
    tell(achievement, achievement.hear(isUnlockedElsewhere));
}

bool AchievementsCtrl::CheckGoldAchieves()
{
    bool isAnyNew = false;
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs)
        if (record.isAllGold && UnlockAchieve(weapon))
            isAnyNew = true;
    if (isAnyNew)
        Store::save();
    return isAnyNew;
}

AchievementsCtrl::Achievement &AchievementsCtrl::getAchieve(AchieveTypes type)
{
    return std::ranges::find(achieves_dict, type, &std::pair<AchieveTypes, Achievement>::first)->second;
}

AchievementsCtrl::Achievement &AchievementsCtrl::getAchieve(CurrentWeapon type) { return achieves_allGold_dict.at(type); }

std::vector<const AchievementsCtrl::Achievement *> AchievementsCtrl::getAchieves()
{
    std::vector<const Achievement *> achieves;
    for (const auto &[weapon, achievement] : achieves_allGold_dict)
        achieves.push_back(&achievement);
    for (const auto &[type, achievement] : achieves_dict)
        achieves.push_back(&achievement);
    return achieves;
}

int AchievementsCtrl::getAchievesCount() { return int(achieves_dict.size() + achieves_allGold_dict.size()); }

// Three gold medals count at once, even before the menu has unlocked their achievement.
int AchievementsCtrl::getUnlockedPoints()
{
    int points = 0;
    for (const auto &[type, achievement] : achieves_dict)
        points += achievement.isUnlocked ? achievement.points : 0;
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs)
        points += record.isAllGold ? record.allGoldAchievePoints : 0;
    return points;
}
