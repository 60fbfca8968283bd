// The catalogue: all models, and what is known about each. resources/models.txt lists them.
#pragma once
#include "besttimes.h"
#include <vector>

class Catalogue {
public:
    struct ModelEntry : BestTimes { // `name`: also that of its files, and of what the store keeps
        explicit ModelEntry(const QStringList &row);
        QString file(const QString &ending) const; // "qml": its scene; the others of the model's name lie beside it
        QString title() const;
        bool hasLeaderboards() const { return releaseOrder <= 65; } // later models have none

        QString kind; // its tab in the menu: "rifle"
        int releaseOrder; // from 1
        int allGoldPoints;
        bool isHero; // has a star in the menu
        bool isRestricted; // hidden where Startup::isRestrictedRegion
    };
    static const std::vector<ModelEntry> &entries(); // in the order of every list of models
    static QStringList names();
    static const ModelEntry *find(const QString &model); // null: there is none of this name
    static const ModelEntry &entryOf(const QString &model) { return *find(model); }

    static const ModelEntry &current(); // chosen in the menu, or opened last
    static void choose(const QString &model); // as the current one, which the store keeps

    static int earnedPoints(); // for the best times with all models
};
