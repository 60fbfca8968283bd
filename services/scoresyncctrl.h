// Signs the user in to the game service, sends his best times and merges them with those of his other machines.
//
// Leaderboard codes are "a" (putting together), "d" (taking apart), "da" (both in one run) and "o" (overall points).
#pragma once
#include "gameservice.h"

class ScoreSyncCtrl {
public:
    // MenuSession::tellMenu tells the menu to look at these.
    static inline QString syncStatus;
    static inline bool syncComplete = false; // results have come in: the menu draws them, and clears this

    static void Init(); // signs in a user who was signed in last time
    static bool signIn(const QString &player, const QString &folder); // false: there is no such folder
    static void signOut();

    static void trySendLeaderboards(const QString &resultType); // of the current model; nothing happens while signed out
    static std::vector<GameService::Entry> leaderboard(const QString &resultType);
    static void TrySyncGame();

    static inline GameService service;
};
