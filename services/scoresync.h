// Signs the user in to the game service, sends the best times and merges them with those from the user's other machines.
#pragma once
#include "gameservice.h"

class ScoreSync {
public:
    static inline QString syncStatus; // how the last attempt went; the menu clears it once it has shown it

    static void restoreSignIn();
    static void openLeaderboard(const QString &code); // asks the user to sign in first, if need be

    // Only while signed in. Takes in what the player's other machines have shared, then shares the results of this one, with the score
    // for a leaderboard if one is named.
    static void share(const QString &code = {});

    static inline GameService service;
};
