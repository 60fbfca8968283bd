// Signs the user in to the game service, sends his best times and merges them with those of his other machines.
//
// Leaderboard codes are "a" (putting together), "d" (taking apart), "da" (both in one run) and "o" (overall points).
#pragma once
#include "gameservice.h"

class ScoreSyncCtrl {
public:
    // The menu looks at these.
    static inline QString syncStatus;
    static inline bool syncComplete = false; // results have come in

    static void Init(); // signs in a user who was signed in last time
    static bool showLeaderBoards(const QString &resultType); // false: he is asked to sign in first
    static void trySendLeaderboards(bool showLeaderboard, const QString &resultType); // of the current model; nothing happens while signed out
    static void TrySendAchieves();
    static void TrySyncGame();

    static inline GameService service;
};
