// The achievements: one for three gold medals with each model, and five special ones.
#pragma once
#include "catalogue/catalogue.h"

class AchievementList {
public:
    enum Special { JammedM4A1, HundredLaunches, OpenedAdvert, OpenedStore, SharedLink }; // in the menu's order
    static constexpr Special specials[] = {JammedM4A1, HundredLaunches, OpenedAdvert, OpenedStore, SharedLink};

    struct Achievement {
        QString key; // in the store
        int points;
        QString description;
        bool isUnlocked() const;
    };
    static Achievement achievement(Special type);
    static Achievement achievement(const Catalogue::ModelEntry &model);
    static std::vector<Achievement> all(); // in the menu's order: those of the models, then the special ones
    static void addToStore(); // as locked, if it does not know them yet

    static bool unlock(const Achievement &achievement); // true: it was locked until now
    static void unlock(Special type); // tells the user's other machines, too
    static void unlockGold(); // for each model with three gold medals
    static int unlockedPoints();

    static inline QString latest; // what the one that was unlocked last is for; the menu shows it in a pop-up, and then clears it
};
