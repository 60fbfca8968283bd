// The achievements: one for three gold medals with each model, and five special ones.
#pragma once
#include "catalogue/settings.h"
#include <span>

class AchievementList {
public:
    enum Special { JammedM4A1, HundredLaunches, OpenedAdvert, OpenedStore, SharedLink }; // in the menu's order

    struct Achievement {
        QString key; // in the store
        int points;
        QString description;
        bool isUnlocked() const;
    };

    static void load(); // choose the language first: the descriptions are written in it

    static bool unlock(const Achievement &achievement); // true: it was locked until now
    static void unlock(Special type); // tells the user's other machines, too
    static void unlockGold(); // for each model with three gold medals

    static inline std::vector<Achievement> all; // in the menu's order: those of the models, then the special ones
    static std::span<Achievement> specials() { return std::span(all).subspan(Catalogue::entries.size()); }
    static Achievement &achievement(Special type) { return specials()[type]; }
    static Achievement &achievement(const Catalogue::ModelEntry &model) { return all[size_t(&model - Catalogue::entries.data())]; }
    static int unlockedPoints();

    static inline const Achievement *latest = nullptr; // unlocked last; the menu shows it in a pop-up, and then sets this to null
};
