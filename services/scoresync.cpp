#include "scoresync.h"
#include "achievementlist.h"
#include "catalogue/translation.h"
#include "engine/store.h"
#include <QJsonArray>
#include <QJsonObject>

static const QString OverallPoints = "o"; // the code of a leaderboard for all models; the others are BestTimes::codes

// As the game service knows it; empty: the current model has none.
static QString leaderboardName(const QString &code)
{
    const Catalogue::ModelEntry &entry = Catalogue::currentEntry();
    return code == OverallPoints ? "overall" : entry.hasLeaderboards() ? entry.name + '.' + code : QString();
}

void ScoreSync::restoreSignIn()
{
    service.player = store().value("player").toString();
    service.folder = QUrl::fromLocalFile(store().value("folder").toString());
    if (Settings::isSignedIn) service.signIn(service.player, service.folder);
}

bool ScoreSync::openLeaderboard(const QString &code)
{
    if (Settings::isSignedIn && service.signIn(service.player, service.folder)) {
        mergeResults();
        sendResults(code);
        service.showLeaderboard(leaderboardName(code), code == OverallPoints);
        return true;
    }
    service.askSignIn([code] {
        store().setValue("player", service.player);
        store().setValue("folder", service.folder.toLocalFile());
        openLeaderboard(code);
    });
    return false;
}

// --- scores and achievements ---

static void sendAchievements()
{
    QJsonArray complete;
    for (const auto &[type, achievement] : AchievementList::specials)
        if (achievement.isUnlocked) complete += achievement.key;
    for (const auto &[model, entry] : Catalogue::entries)
        if (entry.isAllGold()) complete += entry.name + ".gold";
    if (Catalogue::entryOf(Catalogue::ak74m).isAllGold())
        complete += "aks74Gold"; // an achievement that players had before each model got its own
    ScoreSync::service.write("achievements", complete);
}

void ScoreSync::sendResults(const QString &code)
{
    if (!Settings::isSignedIn) return;
    sendAchievements();
    qint64 score = Catalogue::earnedPoints() + AchievementList::unlockedPoints();
    for (const GameModes::GameMode mode : BestTimes::timedModes)
        if (code == BestTimes::codes[mode]) score = std::llround(Catalogue::currentEntry().times[mode] * 1000);
    if (const QString name = leaderboardName(code); score > 0 && !name.isEmpty()) service.write(name, score);
}

// --- the saved game ---
//
// For each model its best times in milliseconds, 0 for none, in the order of their GameMode, and the flags of the special achievements:
//     {"ak": [14123, 0, 30500], ..., "achieves": [false, true, false, false, false]}

static const QString SavedGame = "synced_results4", Achieves = "achieves";
constexpr AchievementList::Special FlagOrder[] = {AchievementList::JammedM4A1, AchievementList::SharedLink,
                                                  AchievementList::HundredLaunches, AchievementList::OpenedAdvert,
                                                  AchievementList::OpenedStore};

// The best of the games that all the player's machines have saved, and of this machine's times.
// Entries that a later version has added are kept.
static QJsonObject merged(const std::vector<GameService::Entry> &saved)
{
    QJsonObject game;
    for (const auto &[player, value] : saved)
        for (const QJsonObject each = value.toObject(); const QString &key : each.keys()) game[key] = each[key];
    for (const auto &[model, entry] : Catalogue::entries) {
        QJsonArray times;
        for (int i = 0; i < int(entry.times.size()); ++i) {
            int best = int(std::round(double(entry.times[i]) * 1000));
            for (const auto &[player, value] : saved)
                if (const int time = value[entry.name][i].toInt(); time >= GameService::Fastest && (best == 0 || time < best)) best = time;
            times += best;
        }
        game[entry.name] = times;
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
    for (auto &[model, entry] : Catalogue::entries)
        for (const GameModes::GameMode mode : BestTimes::timedModes) entry.setIfBest(game[entry.name][mode].toInt() / 1000.0f, mode);
    for (int i = 0; i < int(std::size(FlagOrder)); ++i)
        if (game[Achieves][i].toBool()) AchievementList::unlock(FlagOrder[i]);
}

void ScoreSync::mergeResults()
{
    if (!Settings::isSignedIn) return;
    const QJsonObject game = merged(service.read(SavedGame, service.player));
    hasSynced = service.write(SavedGame, game);
    if (hasSynced) takeIn(game);
    syncStatus = Translation::text(hasSynced ? Texts::SyncComplete : Texts::SyncError);
}
