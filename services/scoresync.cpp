#include "scoresync.h"
#include "achievementlist.h"
#include "catalogue/translation.h"
#include "engine/store.h"
#include <QJsonArray>
#include <QJsonObject>

void ScoreSync::restoreSignIn()
{
    service.player = store().value("player").toString();
    service.folder = QUrl::fromLocalFile(store().value("folder").toString());
    service.isSignedIn = Data::GPGLoggedIn; // even if the folder is missing: it may come back
}

bool ScoreSync::openLeaderboard(const QString &run)
{
    if (service.isSignedIn && service.signIn(service.player, service.folder)) {
        sendResults(true, run);
        return true;
    }
    service.askSignIn([run] {
        Data::GPGLoggedIn = true;
        Data::saveSettings();
        store().setValue("player", service.player);
        store().setValue("folder", service.folder.toLocalFile());
        sendResults(true, run);
    });
    return false;
}

// --- scores and achievements ---

void ScoreSync::sendResults(bool showLeaderboard, const QString &run)
{
    if (!service.isSignedIn) return;
    mergeSavedGame(); // first, since it may bring better times from another machine
    sendAchievements();
    QString board = Data::achievementNames.overallBoard;
    qint64 score = Data::pointsOfAllModels + AchievementList::unlockedPoints();
    const Data::ModelRecord &record = Data::currentRecord();
    for (const auto &[kind, code] : Data::kinds)
        if (run == code) {
            board = *record.serviceNames.boards.of(kind);
            score = std::llround(*record.times.of(kind) * 1000);
        }
    if (score > 0 && !board.isEmpty()) service.write(board, score);
    if (showLeaderboard) service.showLeaderboard(board, run == "o");
}

void ScoreSync::sendAchievements()
{
    QJsonArray complete;
    const Data::AchievementNames &all = Data::achievementNames;
    for (const auto &[type, id] : {std::pair(AchievementList::is100Launches, all.is100Launches),
                                   {AchievementList::isAds, all.isAds},
                                   {AchievementList::isMarket, all.isMarket},
                                   {AchievementList::JamedM4A1, all.JamedM4A1},
                                   {AchievementList::isShared, all.isShared}})
        if (AchievementList::achievement(type).isUnlocked) complete += id;
    for (const auto &[weapon, record] : Data::records)
        if (record.isAllGold) complete += record.serviceNames.allGoldAchievement;
    if (Data::recordOf(Data::ak74m).isAllGold) complete += all.aks74Gold;
    service.write("achievements", complete);
}

// --- the saved game ---
//
// For each model its best times in milliseconds, 0 for none, and the flags of the special achievements:
//     {"ak": [14123, 0, 30500], ..., "achieves": [false, true, false, false, false]}

static const QString SavedGame = "synced_results4", Achieves = "achieves";
constexpr AchievementList::Special FlagOrder[] = {AchievementList::JamedM4A1, AchievementList::isShared, AchievementList::is100Launches,
                                                  AchievementList::isAds, AchievementList::isMarket};
constexpr Data::RunKind TimeOrder[] = {Data::assembling, Data::disassembling, Data::disassembling_assembling};

// The best of the games that all the player's machines have saved, and of this machine's times.
// Entries that a later version has added are kept.
static QJsonObject merged(const std::vector<GameService::Entry> &saved)
{
    QJsonObject game;
    for (const auto &[player, value] : saved)
        for (const QJsonObject each = value.toObject(); const QString &key : each.keys()) game[key] = each[key];
    for (const auto &[weapon, record] : Data::records) {
        QJsonArray times;
        for (int i = 0; i < int(std::size(TimeOrder)); ++i) {
            int best = int(std::round(double(*record.times.of(TimeOrder[i])) * 1000));
            for (const auto &[player, value] : saved)
                if (const int time = value[record.name][i].toInt(); time >= GameService::Fastest && (best == 0 || time < best)) best = time;
            times += best;
        }
        game[record.name] = times;
    }
    QJsonArray flags;
    for (int i = 0; i < int(std::size(FlagOrder)); ++i)
        flags += AchievementList::achievement(FlagOrder[i]).isUnlocked ||
                 std::ranges::any_of(saved, [i](const GameService::Entry &each) { return each.value[Achieves][i].toBool(); });
    game[Achieves] = flags;
    return game;
}

static void takeIn(const QJsonObject &game)
{
    for (auto &[weapon, record] : Data::records)
        for (int i = 0; i < int(std::size(TimeOrder)); ++i) record.setIfBest(game[record.name][i].toInt() / 1000.0f, TimeOrder[i]);
    for (int i = 0; i < int(std::size(FlagOrder)); ++i)
        if (game[Achieves][i].toBool()) AchievementList::unlock(FlagOrder[i]);
}

void ScoreSync::mergeSavedGame()
{
    if (!service.isSignedIn) return;
    const QJsonObject game = merged(service.read(SavedGame, service.player));
    hasNewResults = service.write(SavedGame, game);
    if (hasNewResults) takeIn(game);
    syncStatus = Translation::text(hasNewResults ? Texts::SyncComplete : Texts::SyncError);
}
