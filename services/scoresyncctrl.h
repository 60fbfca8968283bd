// Signs the user in to the game service, sends his best times and merges them with those of his other machines.
//
// MenuSession::tellMenu tells the menu to look at `syncStatus` and `syncComplete`. Leaderboard codes are "a" (putting together), "d" (taking apart),
// "da" (both in one run) and "o" (overall points). When a round ends with a new best time, its code is sent:
//     GUIController::onNewBest = [](const QString &code) { ScoreSyncCtrl::trySendLeaderboards(false, code); };
#pragma once
#include "catalogue/textlines.h"
#include "gameservice.h"
#include "sharedjson.h"
#include <QStringList>
#include <memory>

class ScoreSyncCtrl {
public:
    // What the menu has yet to show, in order.
    static inline QStringList syncStatus;
    // Results have come in: the menu draws them, checks the gold achievements and clears this.
    static inline bool syncComplete = false;
    static inline bool isSyncing = false;
    static inline QString trouble; // why the last sync failed; empty: it didn't

    static void Init(); // signs in a user who was signed in last time

    // A button for a leaderboard, or for signing in ("o"). Signs in first if need be: then it answers false.
    static bool showLeaderBoards(const QString &resultType);
    static void signOut();

    // Sends a result of the current model, then shows the leaderboard or merges the saved game.
    static void trySendLeaderboards(bool showLeaderboard, const QString &resultType);
    static void TrySendAchieves();
    static void TrySyncGame(); // nothing happens while signed out

    static inline std::unique_ptr<GameService> service; // Init makes one if there is none

private:
    static inline const QString SAVED_DATA_FILENAME = "synced_results4";

    static void onLeaderboardLoadComplete(bool auth_success, const QString &resultType);
    static void report(qint64 score, const QString &board);
    static void reportAll();
    static void send(bool showLeaderboard, const QString &board, qint64 score);
    static void setLoggedIn(bool isLoggedIn);
    static void showResultsOf(const QString &player);

    static bool isStillHe();
    static void OpenSavedGameAndSync();
    static void OnSavedGameDataSync(bool success, const GameService::SavedGames &versions);
    static void OpenSavedGameAndSave();
    static GameService::SavedGames gamesToSave();
    static void OnSavedGameWritten(bool success);
    static void takeIn();
    static void finish(const QString &lastStatus);
    static void fail(Texts::TextLine why);

    static inline QJsonObject jsonObj_own;   // this machine's saved game, with what a later version put in
    static inline QJsonObject jsonObj_cloud; // the best of all others
    static inline QJsonObject jsonObj_gone;  // what they no longer say, since the program began
    static inline GameService::SavedGames damaged;
    static inline bool isSyncAskedAgain = false;
    static inline QString syncedPlayer;
};
