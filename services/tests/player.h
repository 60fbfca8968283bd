#pragma once
#include "catalogue/tests/freshstart.h"
#include "services/achievementlist.h"
#include "services/scoresync.h"

// A player who shares a folder with others.
class Player : public FreshStart {
protected:
    Player()
    {
        Translation::choose("en");
        restart();
    }
    ~Player() override { ScoreSync::service.signIn({}, {}); }

    void restart()
    {
        FreshStart::restart();
        AchievementList::load();
        ScoreSync::restoreSignIn();
    }
    static BestTimes::PerTimedMode<float> &best(const QString &weapon) { return Catalogue::entryOf(weapon).times; }
    bool signIn(const QString &player) const { return ScoreSync::service.signIn(player, QUrl::fromLocalFile(shared.path())); }

    QTemporaryDir shared;
};
