#include "achievementsctrl.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/menusession.h"
#include "engine/store.h"
#include "scoresyncctrl.h"

AchievementsCtrl::Achievement::Achievement(const QString &type, int points, const QString &description)
    : type(type), points(points), description(description)
{
    if (store().contains(type)) isUnlocked = store().value(type).toInt() != 0;
    else store().setValue(type, 0);
}

bool AchievementsCtrl::Achievement::Unlock()
{
    if (isUnlocked) return false;
    store().setValue(type, 1);
    return isUnlocked = true;
}

void AchievementsCtrl::Init()
{
    achieves_allGold_dict.clear();
    achieves_dict.clear();
    latest = nullptr;
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs)
        achieves_allGold_dict.emplace(weapon, Achievement("isAllGold_" + record.gunName, record.allGoldAchievePoints,
                                                          record.description + ": " + i18nController::text(Texts::AchievementThreeGolds)));
    constexpr int Points = 100;
    for (const auto &[type, description] : {
             std::pair(JamedM4A1, i18nController::text(Texts::AchievementJam)),
             std::pair(is100Launches, i18nController::text(Texts::AchievementLaunches)),
             std::pair(isAds, i18nController::text(Texts::AchievementAdvert)),
             std::pair(isMarket, i18nController::text(Texts::AchievementMarket)),
             std::pair(isShared, i18nController::text(Texts::AchievementShared)),
         })
        achieves_dict.emplace_back(type, Achievement(PrefsController::nameOf(type), Points, description));
}

static bool unlock(AchievementsCtrl::Achievement &achievement)
{
    if (!achievement.Unlock()) return false;
    AchievementsCtrl::latest = &achievement;
    return MenuSession::canShowAchieveMessege = true;
}

bool AchievementsCtrl::UnlockAchieve(AchieveTypes type)
{
    if (!unlock(getAchieve(type))) return false;
    ScoreSyncCtrl::TrySyncGame();
    return true;
}

bool AchievementsCtrl::UnlockAchieve(CurrentWeapon type) { return unlock(getAchieve(type)); }

bool AchievementsCtrl::CheckGoldAchieves()
{
    bool isAnyNew = false;
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs)
        if (record.isAllGold && UnlockAchieve(weapon)) isAnyNew = true;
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
    for (const auto &[weapon, achievement] : achieves_allGold_dict) achieves.push_back(&achievement);
    for (const auto &[type, achievement] : achieves_dict) achieves.push_back(&achievement);
    return achieves;
}

// Three gold medals count at once, even before the menu has unlocked their achievement.
int AchievementsCtrl::getUnlockedPoints()
{
    int points = 0;
    for (const auto &[type, achievement] : achieves_dict) points += achievement.isUnlocked ? achievement.points : 0;
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs) points += record.isAllGold ? record.allGoldAchievePoints : 0;
    return points;
}
