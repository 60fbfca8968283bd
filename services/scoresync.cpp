/*
 * Moves results between this program and the player's files in the shared folder. Opening a
 * leaderboard checks the sign-in, shares the results and then shows the board; without a valid
 * sign-in it asks for one and starts over once that succeeds. Sharing takes in what the files say
 * before it builds the new content, so this machine's file ends up with the best of them all.
 */
#include "scoresync.h"
#include "achievementlist.h"
#include "catalogue/settings.h"
#include "catalogue/translation.h"
#include "engine/store.h"
#include <QJsonArray>

static const QString OverallPoints = "o"; // the code of a leaderboard for all models; the others are BestTimes::codes

// As the game service knows it; empty: the current model has none.
static QString leaderboardName(const QString &code)
{
    if (code == OverallPoints) return "overall";
    const Catalogue::ModelEntry &entry = Catalogue::current();
    return entry.hasLeaderboards() && !code.isEmpty() ? entry.name + '.' + code : QString();
}

void ScoreSync::restoreSignIn()
{
    service.player = store().value("player").toString();
    service.folder = QUrl::fromLocalFile(store().value("folder").toString());
    // If the folder is gone, signIn() clears Settings::isSignedIn, so the user starts signed out
    // though name and folder stay filled in.
    if (Settings::isSignedIn) service.signIn(service.player, service.folder);
}

void ScoreSync::openLeaderboard(const QString &code)
{
    if (Settings::isSignedIn && service.signIn(service.player, service.folder)) {
        share(code);
        return service.showLeaderboard(leaderboardName(code), code == OverallPoints);
    }
    // Called only after accept() has signed the user in, so the repeated call normally takes the
    // branch above. The code is captured by value because the answer comes long after this
    // function has returned.
    service.askSignIn([code] {
        store().setValue("player", service.player);
        store().setValue("folder", service.folder.toLocalFile());
        openLeaderboard(code);
    });
}

static QJsonArray completeAchievements()
{
    QJsonArray complete;
    for (const AchievementList::Special type : AchievementList::specials)
        if (const auto special = AchievementList::achievement(type); special.isUnlocked()) complete += special.key;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries())
        if (entry.isAllGold()) {
            complete += entry.name + ".gold";
            if (entry.name == "ak74m") complete += "aks74Gold"; // an achievement that players had before each model got its own
        }
    return complete;
}

// --- the saved game ---
//
// For each model its best times in milliseconds, 0 for none, in the order of their GameMode, and the flags of the special achievements:
//     {"ak": [14123, 0, 30500], ..., "achieves": [false, true, false, false, false]}

static const QString SavedGame = "synced_results4", Achieves = "achieves";
// Flags are stored by position alone: another order here would unlock the wrong achievements from
// files already written.
constexpr AchievementList::Special FlagOrder[] = {AchievementList::JammedM4A1, AchievementList::SharedLink,
                                                  AchievementList::HundredLaunches, AchievementList::OpenedAdvert,
                                                  AchievementList::OpenedStore};

// Missing or malformed entries read as 0 or false and change nothing. Times below Fastest are
// skipped, which covers the 0 for none as well: 14123 is offered as 14.123 s, 900 is not.
static void takeIn(const QJsonValue &game)
{
    for (const Catalogue::ModelEntry &entry : Catalogue::entries())
        for (const GameModes::GameMode mode : BestTimes::timedModes)
            if (const int time = game[entry.name][mode].toInt(); time >= GameService::Fastest) entry.setIfBest(time / 1000.0f, mode);
    for (int i = 0; i < int(std::size(FlagOrder)); ++i)
        if (game[Achieves][i].toBool()) AchievementList::unlock(AchievementList::achievement(FlagOrder[i]));
}

static QJsonObject savedGame(QJsonObject game) // entries that a later version has added are kept
{
    for (const Catalogue::ModelEntry &entry : Catalogue::entries()) {
        // The zeros give the array its length, so that each mode can be assigned by its index.
        QJsonArray times{0, 0, 0};
        for (const GameModes::GameMode mode : BestTimes::timedModes) times[mode] = int(std::round(double(entry.best(mode)) * 1000));
        game[entry.name] = times;
    }
    QJsonArray flags;
    for (const AchievementList::Special type : FlagOrder) flags += AchievementList::achievement(type).isUnlocked();
    game[Achieves] = flags;
    return game;
}

void ScoreSync::share(const QString &code)
{
    if (!Settings::isSignedIn) return;
    const bool isShared = service.share([&](const std::vector<QJsonObject> &shared) {
        // This includes the machine's own file, which comes first. What is taken in here stays
        // even if the file cannot be written afterwards.
        for (const QJsonObject &each : shared) takeIn(each[SavedGame]);
        QJsonObject own = shared[0];
        own[SavedGame] = savedGame(own[SavedGame].toObject());
        own["achievements"] = completeAchievements();
        // Points are the score unless the code belongs to a timed mode, whose best time then
        // replaces them: 14.123 s becomes 14123. Without a code the name below is empty and no
        // score is stored; a time of 0 means there is no result, and is left out too.
        qint64 score = Catalogue::earnedPoints() + AchievementList::unlockedPoints();
        for (const GameModes::GameMode mode : BestTimes::timedModes)
            if (code == BestTimes::codes[mode]) score = std::llround(Catalogue::current().best(mode) * 1000);
        if (const QString name = leaderboardName(code); score > 0 && !name.isEmpty()) own[name] = score;
        return own;
    });
    syncStatus = Translation::text(isShared ? Texts::SyncComplete : Texts::SyncError);
    emit service.news();
}
