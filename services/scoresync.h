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
    static void sendResults(const QString &code); // to this leaderboard, and to the user's other machines; only while signed in
    static void sendAchievements();
    static void mergeResults();

    static inline GameService service;
};
