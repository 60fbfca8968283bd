// Signs the user in to the game service, sends the best times and merges them with those from the user's other machines.
#pragma once
#include "gameservice.h"

class ScoreSyncCtrl {
public:
    // The menu checks these regularly, and resets them once it has shown them.
    static inline QString syncStatus;
    static inline bool syncComplete = false; // new results have arrived

    static void Init(); // signs in a user who was signed in last time
    static bool showLeaderBoards(const QString &resultType); // false: the user is asked to sign in first
    // sends the current model's results; does nothing while signed out
    static void trySendLeaderboards(bool showLeaderboard, const QString &resultType);
    static void TrySendAchieves();
    static void TrySyncGame();

    static inline GameService service;
};
