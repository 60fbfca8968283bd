// The catalogue: all models, and what is known about each. resources/models.txt lists them.
#pragma once
#include "besttimes.h"
#include <vector>

class Catalogue {
public:
    struct ModelEntry : BestTimes { // `name`: also that of its files, and of what the store keeps
        explicit ModelEntry(const QStringList &row);
        QString file(const QString &ending) const; // "qml": its scene; the others of the model's name lie beside it
        bool hasLeaderboards() const { return releaseOrder <= 65; } // later models have none

        QString kind; // its tab in the menu: "rifle"
        int releaseOrder; // from 1
        int allGoldPoints;
        bool isHero; // has a star in the menu
        bool isRestricted; // hidden where Startup::isRestrictedRegion
        QString title, videoAddress;
    };
    static inline std::vector<ModelEntry> entries; // in the order of every list of models
    static ModelEntry *find(const QString &model); // null: there is none of this name
    static ModelEntry &entryOf(const QString &model) { return *find(model); }

    static inline QString currentModel = "ak"; // chosen in the menu, or opened last; a setting keeps it
    static ModelEntry &currentEntry() { return find(currentModel) ? entryOf(currentModel) : entries.front(); } // if its row has a fault

    static int earnedPoints(); // for the best times with all models

    static QStringList names(); // of all models; known from the start
    static void fillCatalogue(); // reads the best times, too
};
