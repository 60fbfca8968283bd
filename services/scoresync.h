// Signs the user in to the game service, sends the best times and merges them with those from the user's other machines.
#pragma once
#include "gameservice.h"

class ScoreSync {
public:
    // The menu checks this regularly, and resets it once it has shown it.
    static inline QString syncStatus;

    static void restoreSignIn();
    static bool openLeaderboard(const QString &code); // false: the user is asked to sign in first

    // Only while signed in. Takes in what the player's other machines have shared, then shares the results of this one, with the score
    // for a leaderboard if one is named.
    static void share(const QString &code = {});

    static inline GameService service;
};
