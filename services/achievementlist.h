// The achievements: one for three gold medals with each model, and five special ones.
#pragma once
#include "catalogue/settings.h"
#include <vector>

class AchievementList {
    Q_GADGET
public:
    enum Special { OpenedStore, OpenedAdvert, HundredLaunches, SharedLink, JammedM4A1 };
    using Model = Catalogue::Model;

    struct Achievement {
        Achievement(const QString &key, int points, const QString &description);
        bool isUnlocked = false;
        QString key; // in the store
        int points;
        QString description;
    };

    static void load(); // choose the language first: the descriptions are written in it

    // These return true if an achievement was locked until now.
    static bool unlock(Achievement &achievement);
    static bool unlock(Special type); // tells the user's other machines, too
    static bool unlockGold(); // for each model with three gold medals

    static Achievement &achievement(Special type);
    static Achievement &achievement(Model model);
    static std::vector<const Achievement *> all(); // in the menu's order
    static int unlockedPoints();

    static inline const Achievement *latest = nullptr; // unlocked last; the menu shows it in a pop-up, and then sets this to null

    static inline std::vector<std::pair<Special, Achievement>> specials;
    static inline std::map<Model, Achievement> golds;
};
