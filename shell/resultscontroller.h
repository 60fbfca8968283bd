// The best times of the current model with their points and medals, and the way to the leaderboards.
#pragma once
#include "catalogue/data.h"
#include "core/guicontroller.h"

class ResultsController : public QObject {
    Q_OBJECT
    // Taking apart, putting together, both: { code, time, points, medal, forGold }
    SHOWN(QVariantList, runs)
    SHOWN(int, overallPoints)
    SHOWN(QString, syncStatus)
    SHOWN(bool, isLoggedIn)
    SHOWN(bool, hasLeaderboards) // signed in, and the current model has leaderboards
    SHOWN(bool, hasNoLeaderboards) // signed in, but the current model has none
public:
    using QObject::QObject;
    void refreshRuns();
    void refreshOverallPoints();
    void showSyncStatus(const QString &status);
    void noticeSignIn();
signals:
    void changed();
};
