// The best times of the current model with their points and medals, and the way to the leaderboards.
#pragma once
#include "catalogue/settings.h"
#include "core/shown.h"

class ResultsController : public QObject {
    Q_OBJECT
    // Taking apart, putting together, both: { code, time, points, medal, forGold }
    SHOWN(QVariantList, runs)
    SHOWN(int, overallPoints)
    SHOWN(QString, syncStatus)
    SHOWN(bool, isSignedIn)
    SHOWN(bool, hasLeaderboards) // signed in, and the current model has leaderboards
public:
    using QObject::QObject;
    void refresh();
signals:
    void changed();
};
