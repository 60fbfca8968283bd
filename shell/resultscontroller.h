// The best times of the current model with their points and medals, and the way to the leaderboards.
#pragma once
#include "catalogue/settings.h"
#include "engine/shown.h"
#include "services/achievementlist.h"

class ResultsController : public QObject {
    Q_OBJECT
    // Taking apart, putting together, both: { code, time, points, medal, forGold }
    SHOWN(QVariantList, runs)
    SHOWN(QString, syncStatus)
    COMPUTED(int, overallPoints, Catalogue::earnedPoints() + AchievementList::unlockedPoints())
    COMPUTED(bool, isSignedIn, Settings::isSignedIn)
    COMPUTED(bool, hasLeaderboards, isSignedIn() && Catalogue::currentEntry().hasLeaderboards())
public:
    using QObject::QObject;
    void refresh();
signals:
    void changed();
};
