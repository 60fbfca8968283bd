// The achievements: one for three gold medals with each model, and five special ones. When one is unlocked,
// MenuSession::canShowAchieveMessege makes the menu show `latest` in a pop-up.
#pragma once
#include "catalogue/prefscontroller.h"
#include <vector>

class AchievementsCtrl {
    Q_GADGET
public:
    enum AchieveTypes { isMarket, isAds, is100Launches, isShared, JamedM4A1 }; // keys of the store
    Q_ENUM(AchieveTypes)
    using CurrentWeapon = PrefsController::CurrentWeapon;

    struct Achievement {
        Achievement(const QString &type, int points, const QString &description);
        bool Unlock(); // true: it was locked

        bool isUnlocked = false;
        QString type; // its key in the store
        int points;
        QString description;
    };

    static void Init(); // choose the language first: the descriptions are written in it

    // These return true if an achievement was locked until now.
    static bool UnlockAchieve(AchieveTypes type);
    static bool UnlockAchieve(CurrentWeapon type);
    static bool CheckGoldAchieves(); // for each model with three gold medals

    static Achievement &getAchieve(AchieveTypes type);
    static Achievement &getAchieve(CurrentWeapon type);
    static std::vector<const Achievement *> getAchieves(); // in the menu's order
    static int getUnlockedPoints();

    static inline const Achievement *latest = nullptr; // the last one that was unlocked

    static inline std::vector<std::pair<AchieveTypes, Achievement>> achieves_dict;
    static inline std::map<CurrentWeapon, Achievement> achieves_allGold_dict;
};
