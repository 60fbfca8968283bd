/*
 * The common ground for tests of a player who shares results: English texts, a freshly restarted
 * program and an empty temporary folder to share. restart stands for ending and starting the
 * program; it adds the achievements to the store and then restores the sign-in, as far as one was
 * kept.
 */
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
    // The service outlives the test, so it is signed out here, while the folder still exists:
    // members are destroyed only after this body.
    ~Player() override { ScoreSync::service.signIn({}, {}); }

    void restart()
    {
        FreshStart::restart();
        AchievementList::addToStore();
        ScoreSync::restoreSignIn();
    }
    static float best(GameModes::GameMode mode) { return Catalogue::entryOf("ak").best(mode); }
    static void setBest(double attaching, double detaching, double both) // with the same model, also if he had better ones
    {
        // Goes straight to the store, past setIfBest, which lets a worse time replace a better
        // one. Times are in seconds, and 0 stands for none.
        store().setValue("ak.assembling", attaching);
        store().setValue("ak.disassembling", detaching);
        store().setValue("ak.disassembling_assembling", both);
    }
    bool signIn(const QString &player) const { return ScoreSync::service.signIn(player, QUrl::fromLocalFile(shared.path())); }

    QTemporaryDir shared;
};
