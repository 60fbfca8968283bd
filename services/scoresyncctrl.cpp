/*
 * Restores the sign-in, asks for one when a leaderboard is wanted, and sends results through the
 * service. Sending runs in a fixed order: the saved games are merged with this machine's times,
 * then achievements are written, then the score for one board. Both later steps read the
 * preferences that the merge may have improved. The merge itself works on JSON, and its result
 * reaches the preferences only after it has been written.
 */
#include "scoresyncctrl.h"
#include "achievementsctrl.h"
#include "catalogue/i18ncontroller.h"
#include "engine/store.h"
#include <QJsonArray>
#include <QJsonObject>

using A = AchievementsCtrl;
using P = PrefsController;

void ScoreSyncCtrl::Init()
{
    service.player = store().value("player").toString();
    service.folder = QUrl::fromLocalFile(store().value("folder").toString());
    service.isSignedIn = P::GPGLoggedIn; // even if the folder is missing: it may come back
}

bool ScoreSyncCtrl::showLeaderBoards(const QString &resultType)
{
    // Init() does not check the folder, so signIn() has to confirm it here before anything is
    // sent.
    if (service.isSignedIn && service.signIn(service.player, service.folder)) {
        trySendLeaderboards(true, resultType);
        return true;
    }
    // Runs once the user's answer has been accepted. It stores what Init() reads at the next
    // start, then does what was asked for at first; the caller has long had false by then.
    service.askSignIn([resultType] {
        P::GPGLoggedIn = true;
        P::saveCurrent();
        store().setValue("player", service.player);
        store().setValue("folder", service.folder.toLocalFile());
        trySendLeaderboards(true, resultType);
    });
    return false;
}

// --- scores and achievements ---

void ScoreSyncCtrl::trySendLeaderboards(bool showLeaderboard, const QString &resultType)
{
    if (!service.isSignedIn) return;
    TrySyncGame(); // first, since it may bring better times from another machine
    TrySendAchieves();
    // The overall points are the default. If resultType is the code of a timed kind, the loop
    // replaces both board and score, with the time in milliseconds: 14.123 s becomes 14123.
    QString board = P::GooglePlayAchieveIds.OverallPointsId;
    qint64 score = P::OverallPts + A::getUnlockedPoints();
    const P::WeaponPrefs &record = P::GetCurrWeaponPrefs();
    for (const auto &[kind, code] : P::kinds)
        if (resultType == code) {
            board = *record.GooglePlayIDs.boards.of(kind);
            score = std::llround(*record.result.of(kind) * 1000);
        }
    // A score of 0 means there is no result yet. The board is shown even if nothing is written to
    // it.
    if (score > 0 && !board.isEmpty()) service.write(board, score);
    if (showLeaderboard) service.showLeaderboard(board, resultType == "o");
}

void ScoreSyncCtrl::TrySendAchieves()
{
    QJsonArray complete;
    const P::AchieveIds &all = P::GooglePlayAchieveIds;
    for (const auto &[type, id] : {std::pair(A::is100Launches, all.is100Launches),
                                   {A::isAds, all.isAds},
                                   {A::isMarket, all.isMarket},
                                   {A::JamedM4A1, all.JamedM4A1},
                                   {A::isShared, all.isShared}})
        if (A::getAchieve(type).isUnlocked) complete += id;
    for (const auto &[weapon, record] : P::WeaponsPrefs)
        if (record.isAllGold) complete += record.GooglePlayIDs.allGoldAchieveId;
    // Full gold on this model counts for a second achievement besides its own from the loop above.
    if (P::GetCurrWeaponPrefs(P::ak74m).isAllGold) complete += all.aks74Gold;
    service.write("achievements", complete);
}

// --- the saved game ---
//
// For each model its best times in milliseconds, 0 for none, and the flags of the special achievements:
//     {"ak": [14123, 0, 30500], ..., "achieves": [false, true, false, false, false]}

static const QString SavedGame = "synced_results4", Achieves = "achieves";
// Both orders belong to the format of the saved game, where times and flags are known only by
// their position. Changing them would misread games that are already saved.
constexpr A::AchieveTypes FlagOrder[] = {A::JamedM4A1, A::isShared, A::is100Launches, A::isAds, A::isMarket};
constexpr P::ResultType TimeOrder[] = {P::assembling, P::disassembling, P::disassembling_assembling};

// The best of the games that all the player's machines have saved, and of this machine's times.
// Entries that a later version has added are kept.
static QJsonObject merged(const std::vector<GameService::Entry> &saved)
{
    QJsonObject game;
    // Where several games have the same key, the last one wins. That matters only for unknown
    // entries, as times and flags are worked out anew below.
    for (const auto &[player, value] : saved)
        for (const QJsonObject each = value.toObject(); const QString &key : each.keys()) game[key] = each[key];
    for (const auto &[weapon, record] : P::WeaponsPrefs) {
        QJsonArray times;
        for (int i = 0; i < int(std::size(TimeOrder)); ++i) {
            // 0 stands for no time, so the first valid one replaces it. With none here and 14123,
            // 13900 and 900 saved, best goes to 14123 and then 13900; 900 is below Fastest and is
            // ignored.
            int best = int(std::round(double(*record.result.of(TimeOrder[i])) * 1000));
            for (const auto &[player, value] : saved)
                if (const int time = value[record.gunName][i].toInt(); time >= GameService::Fastest && (best == 0 || time < best))
                    best = time;
            times += best;
        }
        game[record.gunName] = times;
    }
    QJsonArray flags;
    // An achievement unlocked on one machine counts for all: a flag is never taken back by a game
    // that lacks it.
    for (int i = 0; i < int(std::size(FlagOrder)); ++i)
        flags += A::getAchieve(FlagOrder[i]).isUnlocked ||
                 std::ranges::any_of(saved, [i](const GameService::Entry &each) { return each.value[Achieves][i].toBool(); });
    game[Achieves] = flags;
    return game;
}

static void takeIn(const QJsonObject &game)
{
    for (auto &[weapon, record] : P::WeaponsPrefs)
        for (int i = 0; i < int(std::size(TimeOrder)); ++i) record.trySetResult(game[record.gunName][i].toInt() / 1000.0f, TimeOrder[i]);
    for (int i = 0; i < int(std::size(FlagOrder)); ++i)
        if (game[Achieves][i].toBool()) A::UnlockAchieve(FlagOrder[i]);
}

void ScoreSyncCtrl::TrySyncGame()
{
    if (!service.isSignedIn) return;
    const QJsonObject game = merged(service.read(SavedGame, service.player));
    syncComplete = service.write(SavedGame, game);
    // If writing fails, this machine keeps its former results, and the next call merges again.
    if (syncComplete) takeIn(game);
    syncStatus = i18nController::text(syncComplete ? Texts::SyncComplete : Texts::SyncError);
}
