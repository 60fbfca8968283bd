// Signs the user in to the game service, sends the best times and merges them with those from the user's other machines.
#pragma once
#include "gameservice.h"

class ScoreSync {
public:
    // The menu checks these regularly, and resets them once it has shown them.
    static inline QString syncStatus;
    static inline bool hasNewResults = false;

    static void restoreSignIn();
    static bool openLeaderboard(const QString &run); // false: the user is asked to sign in first
    // sends the current model's results; does nothing while signed out
    static void sendResults(bool showLeaderboard, const QString &run);
    static void sendAchievements();
    static void mergeSavedGame();

    static inline GameService service;
};
