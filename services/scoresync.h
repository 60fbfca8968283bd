// Signs the user in to the game service, sends the best times and merges them with those from the user's other machines.
#pragma once
#include "gameservice.h"

class ScoreSync {
public:
    // The menu checks these regularly, and resets them once it has shown them.
    static inline QString syncStatus;
    static inline bool hasSynced = false;

    static void restoreSignIn();
    static bool openLeaderboard(const QString &code); // false: the user is asked to sign in first

    // Only while signed in. Merge first: that may bring better times from another machine.
    static void mergeResults();
    static void sendResults(const QString &code); // the achievements, and the score for this leaderboard

    static inline GameService service;
};
