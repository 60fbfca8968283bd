// What the user has earned: three gold medals with a model, and five deeds in and around the program.
// MenuSession::canShowAchieveMessege asks the menu for the pop-up, `latest` is what it names.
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

    static void Init(); // the language must be known

    // True: newly unlocked.
    static bool UnlockAchieve(AchieveTypes type);
    static bool UnlockAchieve(CurrentWeapon type);
    static bool CheckGoldAchieves(); // of every model that has its three gold medals by now

    static Achievement &getAchieve(AchieveTypes type);
    static Achievement &getAchieve(CurrentWeapon type);
    static std::vector<const Achievement *> getAchieves(); // as the menu lists them
    static int getUnlockedPoints();

    static inline const Achievement *latest = nullptr; // the last one that was unlocked

    static inline std::vector<std::pair<AchieveTypes, Achievement>> achieves_dict;
    static inline std::map<CurrentWeapon, Achievement> achieves_allGold_dict;
};
