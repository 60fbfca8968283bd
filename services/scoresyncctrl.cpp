#include "scoresyncctrl.h"
#include "achievementsctrl.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/menusession.h"
#include "engine/files.h"
#include "engine/store.h"
#include "folderservice.h"
#include <QDateTime>
#include <QDir>

namespace {
constexpr int LongestStatus = 20; // texts; more than any sync has, few enough to pass in an instant when a menu opens

void say(const QString &status)
{
    ScoreSyncCtrl::syncStatus.append(status);
    if (ScoreSyncCtrl::syncStatus.size() > LongestStatus)
        ScoreSyncCtrl::syncStatus.removeFirst();
    MenuSession::tellMenu();
}

void ignore(bool) {}

qint64 milliseconds(float seconds) { return qint64(seconds * 1000); }
qint64 overallPoints() { return PrefsController::OverallPts + AchievementsCtrl::getUnlockedPoints(); }
}

void ScoreSyncCtrl::Init()
{
    jsonObj_gone = {};
    if (!service)
        service = std::make_unique<FolderService>();
    if (!PrefsController::GPGLoggedIn)
        return;
    service->Authenticate([](bool success) {
        if (!success)
            return setLoggedIn(false);
        showResultsOf(service->player());
        TrySyncGame(); // what the user did on another machine is here from the start
    });
}

void ScoreSyncCtrl::setLoggedIn(bool isLoggedIn)
{
    PrefsController::GPGLoggedIn = isLoggedIn;
    PrefsController::saveCurrent();
    MenuSession::tellMenu();
}

bool ScoreSyncCtrl::showLeaderBoards(const QString &resultType)
{
    if (service->authenticated() && PrefsController::GPGLoggedIn) {
        onLeaderboardLoadComplete(true, resultType);
        return true;
    }
    service->Authenticate([=](bool success) { onLeaderboardLoadComplete(success, resultType); });
    return false;
}

void ScoreSyncCtrl::onLeaderboardLoadComplete(bool auth_success, const QString &resultType)
{
    setLoggedIn(auth_success);
    if (!auth_success)
        return;
    showResultsOf(service->player());
    trySendLeaderboards(true, resultType);
}

void ScoreSyncCtrl::showResultsOf(const QString &player)
{
    if (!PrefsController::choosePlayer(player))
        return;
    AchievementsCtrl::Init();
    syncComplete = true;
    MenuSession::tellMenu();
}

// Whatever he achieved before he signed in counts as well, and what the last sync no longer found does not.
void ScoreSyncCtrl::reportAll()
{
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs)
        for (const auto &[kind, code] : PrefsController::kinds)
            report(milliseconds(*record.own.of(kind)), *record.GooglePlayIDs.boards.of(kind));
    service->ReportScore(overallPoints(), PrefsController::GooglePlayAchieveIds.OverallPointsId, ignore);
    TrySendAchieves();
}

// A guest leaves the machine to its first player.
void ScoreSyncCtrl::signOut()
{
    service->SignOut();
    showResultsOf(Store::getText("firstPlayer"));
    trouble.clear();
    jsonObj_gone = {};
    setLoggedIn(false);
}

void ScoreSyncCtrl::trySendLeaderboards(bool showLeaderboard, const QString &resultType)
{
    if (!service || !service->authenticated() || !PrefsController::GPGLoggedIn)
        return;
    TrySendAchieves();
    const PrefsController::WeaponPrefs &record = PrefsController::GetCurrWeaponPrefs();
    if (resultType == "o")
        send(showLeaderboard, PrefsController::GooglePlayAchieveIds.OverallPointsId, overallPoints());
    for (const auto &[kind, code] : PrefsController::kinds)
        if (resultType == code) send(showLeaderboard, *record.GooglePlayIDs.boards.of(kind), milliseconds(*record.own.of(kind)));
}

void ScoreSyncCtrl::report(qint64 score, const QString &board)
{
    if (score > 0 && !board.isEmpty())
        service->ReportScore(score, board, ignore);
}

void ScoreSyncCtrl::send(bool showLeaderboard, const QString &board, qint64 score)
{
    report(score, board);
    if (showLeaderboard)
        service->ShowLeaderboardUI(board, TrySyncGame);
    else
        TrySyncGame();
}

void ScoreSyncCtrl::TrySendAchieves()
{
    if (!service->authenticated())
        return;
    using A = AchievementsCtrl;
    const PrefsController::AchieveIds &ids = PrefsController::GooglePlayAchieveIds;
    for (const auto &[type, id] : {std::pair(A::is100Launches, ids.is100Launches), std::pair(A::isAds, ids.isAds),
                                   std::pair(A::isMarket, ids.isMarket), std::pair(A::JamedM4A1, ids.JamedM4A1),
                                   std::pair(A::isShared, ids.isShared)})
        service->ReportProgress(id, A::getAchieve(type).isUnlocked, ignore);
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs)
        service->ReportProgress(record.GooglePlayIDs.allGoldAchieveId, record.isAllGold, ignore);
    service->ReportProgress(ids.aks74Gold, PrefsController::GetCurrWeaponPrefs(PrefsController::ak74m).isAllGold, ignore);
}

// The saved game: for each model its best times in milliseconds, 0 for none, and the flags of the achievements.
//     {"ak": [14123, 0, 30500], ..., "achieves": [false, true, false, false, false]}
//
// Each machine writes what it has measured itself, and shows the best of that and of what the others' files say now. So a
// wrong time, whoever put it there, is gone with the file that holds it, and never takes the place of a measured one.
//
// What nobody says any more was forged, or it is all that was left of a broken machine: only the user knows. It goes to
// a folder on this machine, and he is told. Once he has copied it into the shared folder, it counts again.
namespace {
const QString Achieves = "achieves";
QString folderOfGone() { return Store::folder() + "/gone"; }
constexpr AchievementsCtrl::AchieveTypes FlagOrder[] = {
    AchievementsCtrl::JamedM4A1, AchievementsCtrl::isShared, AchievementsCtrl::is100Launches,
    AchievementsCtrl::isAds, AchievementsCtrl::isMarket,
};
constexpr PrefsController::ResultType TimeOrder[] = {
    PrefsController::assembling, PrefsController::disassembling, PrefsController::disassembling_assembling,
};

bool isTime(const QJsonValue &value) { return value.isDouble() && value.toInteger(-1) == value.toInt(-2); }
bool isFlag(const QJsonValue &value) { return value.isBool(); }

bool isListOf(bool (*isRight)(const QJsonValue &), size_t atLeast, const QJsonValue &value)
{
    const QJsonArray list = value.toArray();
    return value.isArray() && size_t(list.size()) >= atLeast && std::all_of(list.begin(), list.end(), isRight);
}

// What is known of a saved game must be right, else none of it can be trusted.
bool isRight(const QJsonObject &saved)
{
    if (saved.isEmpty() || (saved.contains(Achieves) && !isListOf(isFlag, std::size(FlagOrder), saved[Achieves])))
        return false;
    return std::ranges::all_of(PrefsController::WeaponsPrefs, [&](const auto &model) {
        const auto times = saved.find(model.second.gunName);
        return times == saved.end() || isListOf(isTime, std::size(TimeOrder), *times);
    });
}

int inMilliseconds(float time) { return int(std::round(double(time) * 1000)); }

// The list with new values at its beginning; a later version may have put more behind them.
QJsonArray renewed(const QJsonArray &list, QJsonArray values)
{
    for (qsizetype i = values.size(); i < list.size(); ++i)
        values.append(list[i]);
    return values;
}

bool isBetter(int time, int than) { return time > 0 && (than <= 0 || time < than); }

// Takes over the better times, but for those that no hand can reach, and the flags that are set.
void merge(QJsonObject &into, const QJsonObject &other)
{
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs) {
        const QJsonValue times = other[record.gunName], before = std::as_const(into)[record.gunName];
        QJsonArray best;
        for (size_t i = 0; i < std::size(TimeOrder); ++i) {
            const int time = times[i].toInt();
            const bool isTaken = isBetter(time, before[i].toInt()) && time >= record.leastTime(TimeOrder[i]) * 1000;
            best.append(isTaken ? time : before[i].toInt());
        }
        into[record.gunName] = best;
    }
    QJsonArray flags;
    for (size_t i = 0; i < std::size(FlagOrder); ++i)
        flags.append(std::as_const(into)[Achieves][i].toBool() || other[Achieves][i].toBool());
    into[Achieves] = flags;
}

// What a game says beyond all that is known; empty: nothing.
QJsonObject beyond(const QJsonObject &known, const QJsonObject &game)
{
    QJsonObject rest;
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs) {
        QJsonArray times;
        for (size_t i = 0; i < std::size(TimeOrder); ++i) {
            const int time = game[record.gunName][i].toInt();
            times.append(isBetter(time, known[record.gunName][i].toInt()) ? time : 0);
        }
        if (times != QJsonArray{0, 0, 0})
            rest[record.gunName] = times;
    }
    QJsonArray flags;
    for (size_t i = 0; i < std::size(FlagOrder); ++i)
        flags.append(game[Achieves][i].toBool() && !known[Achieves][i].toBool());
    if (flags.contains(true))
        rest[Achieves] = flags;
    return rest;
}

QJsonObject gameOf(PrefsController::Result PrefsController::WeaponPrefs::*times, bool AchievementsCtrl::Achievement::*flag)
{
    QJsonObject game;
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs) {
        QJsonArray list;
        for (const auto kind : TimeOrder)
            list.append(inMilliseconds(*(record.*times).of(kind)));
        game[record.gunName] = list;
    }
    QJsonArray flags;
    for (const auto type : FlagOrder)
        flags.append(AchievementsCtrl::getAchieve(type).*flag);
    game[Achieves] = flags;
    return game;
}

// The models stand in the order of the catalogue.
QByteArray written(QJsonObject game)
{
    QByteArray text;
    const auto write = [&](const QString &name) {
        if (game.contains(name))
            text += ',' + QJsonDocument(QJsonObject{{name, game.take(name)}}).toJson(QJsonDocument::Compact).sliced(1).chopped(1);
    };
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs)
        write(record.gunName);
    write(Achieves);
    for (const QString &name : game.keys())
        write(name);
    return '{' + text.sliced(1) + '}';
}
}

void ScoreSyncCtrl::TrySyncGame()
{
    if (!service || !service->authenticated())
        return;
    isSyncAskedAgain = isSyncing;
    if (isSyncing)
        return;
    isSyncing = true;
    syncedPlayer = service->player();
    say("...");
    OpenSavedGameAndSync();
}

void ScoreSyncCtrl::fail(Texts::TextLine why)
{
    trouble = i18nController::about(why, service->place());
    finish(trouble);
}

// Whatever was asked for in the meantime may have come too late for this sync.
void ScoreSyncCtrl::finish(const QString &lastStatus)
{
    say(lastStatus);
    isSyncing = false;
    if (isSyncAskedAgain)
        TrySyncGame();
}

// He may have signed out in the meantime, and another one in: nobody gets what is somebody else's.
bool ScoreSyncCtrl::isStillHe()
{
    const bool isHe = service->authenticated() && service->player() == syncedPlayer;
    if (!isHe)
        finish({});
    return isHe;
}

void ScoreSyncCtrl::OpenSavedGameAndSync()
{
    service->OpenSavedGame(SAVED_DATA_FILENAME, [](bool success) {
        if (!isStillHe())
            return;
        if (success)
            service->ReadSavedGame(SAVED_DATA_FILENAME, OnSavedGameDataSync);
        else
            fail(Texts::FolderMissing);
    });
}

void ScoreSyncCtrl::OnSavedGameDataSync(bool success, const GameService::SavedGames &versions)
{
    if (!success)
        return fail(Texts::FolderMissing);
    say(i18nController::syncStatusLoading);
    jsonObj_own = jsonObj_cloud = {};
    damaged.clear();
    for (const GameService::SavedGame &version : versions) {
        const QJsonObject saved = readJson(version.data);
        if (!isRight(saved))
            damaged.push_back(version);
        else if (version.isOwn)
            jsonObj_own = saved;
        else
            merge(jsonObj_cloud, saved);
    }
    if (!damaged.empty())
        say(i18nController::syncStatusError); // and it is made anew from what is known here
    OpenSavedGameAndSave();
}

void ScoreSyncCtrl::OpenSavedGameAndSave()
{
    service->OpenSavedGame(SAVED_DATA_FILENAME, [](bool success) {
        if (!isStillHe())
            return;
        if (!success)
            return fail(Texts::FolderMissing);
        say(i18nController::syncStatusSaving);
        service->CommitUpdate(gamesToSave(), OnSavedGameWritten);
    });
}

GameService::SavedGames ScoreSyncCtrl::gamesToSave()
{
    const QString description = "Saved game at " + QLocale().toString(QDateTime::currentDateTime(), QLocale::ShortFormat);
    const auto mark = [](const QByteArray &data) { return Files::fingerprint(data).first(8); };
    GameService::SavedGames games;

    // What can't be read may still be worth something to somebody: it is kept before anything takes its place.
    for (const GameService::SavedGame &version : damaged)
        if (version.isOwn && !version.data.isEmpty())
            games.push_back({SAVED_DATA_FILENAME + ".damaged-" + mark(version.data), version.description, version.data});

    // The user went back to an older copy of his data: what this machine has forgotten stays in its file, and counts like
    // another one's.
    const QJsonObject measured = gameOf(&PrefsController::WeaponPrefs::own, &AchievementsCtrl::Achievement::isOwn);
    QJsonObject known = measured;
    merge(known, jsonObj_own);
    merge(jsonObj_cloud, beyond(measured, known));
    for (auto member = known.begin(); member != known.end(); ++member)
        jsonObj_own[member.key()] = renewed(jsonObj_own[member.key()].toArray(), member->toArray());
    games.push_back({SAVED_DATA_FILENAME, description, written(jsonObj_own)});
    merge(known, jsonObj_cloud);

    const QJsonObject gone = beyond(known, gameOf(&PrefsController::WeaponPrefs::elsewhere, &AchievementsCtrl::Achievement::isUnlocked));
    if (!damaged.empty()) // it may come back with what can't be read just now
        merge(jsonObj_cloud, gone);
    else if (!gone.isEmpty()) {
        QDir().mkpath(folderOfGone());
        const QByteArray data = written(gone);
        games.push_back({"gone-" + mark(data) + '.' + SAVED_DATA_FILENAME, description, data, false, folderOfGone()});
        merge(jsonObj_gone, gone);
    }
    jsonObj_gone = beyond(known, jsonObj_gone);
    return games;
}

void ScoreSyncCtrl::OnSavedGameWritten(bool success)
{
    if (!isStillHe())
        return;
    if (!success)
        return fail(Texts::FolderNotWritable);
    trouble = jsonObj_gone.isEmpty() ? QString() : i18nController::about(Texts::ResultsGone, folderOfGone());
    takeIn();
    reportAll();
    syncComplete = true;
    if (damaged.empty())
        return finish(i18nController::syncStatusComplete);
    say(i18nController::syncStatusComplete);
    finish(i18nController::syncStatusError + ": " + damaged.front().name); // stays in sight
}

void ScoreSyncCtrl::takeIn()
{
    for (auto &[weapon, record] : PrefsController::WeaponsPrefs) {
        const bool wasAllGold = record.isAllGold;
        PrefsController::Result times{0, 0, 0};
        for (size_t i = 0; i < std::size(TimeOrder); ++i)
            *times.of(TimeOrder[i]) = jsonObj_cloud[record.gunName][i].toInt() / 1000.0f;
        record.hear(times);
        if (wasAllGold && !record.isAllGold)
            AchievementsCtrl::getAchieve(weapon).Lock(); // it was won with a time that has gone
    }
    for (size_t i = 0; i < std::size(FlagOrder); ++i)
        AchievementsCtrl::hear(FlagOrder[i], jsonObj_cloud[Achieves][i].toBool());
}
