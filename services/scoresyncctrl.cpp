#include "scoresyncctrl.h"
#include "achievementsctrl.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/menusession.h"
#include "engine/store.h"
#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>

using A = AchievementsCtrl;
using P = PrefsController;

void ScoreSyncCtrl::Init()
{
    if (P::GPGLoggedIn && signIn(store().value("player").toString(), store().value("folder").toString()))
        TrySyncGame(); // what the user did on another machine is here from the start
}

static void setLoggedIn(bool isLoggedIn)
{
    P::GPGLoggedIn = isLoggedIn;
    P::saveCurrent();
    MenuSession::tellMenu();
}

bool ScoreSyncCtrl::signIn(const QString &player, const QString &folder)
{
    setLoggedIn(service.signIn(player, folder));
    store().setValue("player", player);
    store().setValue("folder", folder);
    return service.authenticated();
}

void ScoreSyncCtrl::signOut()
{
    service.signOut();
    setLoggedIn(false);
}

// --- scores and achievements ---

static QString boardOf(const QString &resultType)
{
    for (const auto &[kind, code] : P::kinds)
        if (resultType == code) return *P::GetCurrWeaponPrefs().GooglePlayIDs.boards.of(kind);
    return P::GooglePlayAchieveIds.OverallPointsId;
}

static qint64 scoreOf(const QString &resultType)
{
    for (const auto &[kind, code] : P::kinds)
        if (resultType == code) return qint64(*P::GetCurrWeaponPrefs().result.of(kind) * 1000);
    return P::OverallPts + A::getUnlockedPoints();
}

static QStringList unlocked()
{
    QStringList ids;
    const P::AchieveIds &all = P::GooglePlayAchieveIds;
    for (const auto &[type, id] : {std::pair(A::is100Launches, all.is100Launches), {A::isAds, all.isAds}, {A::isMarket, all.isMarket}, {A::JamedM4A1, all.JamedM4A1}, {A::isShared, all.isShared}})
        if (A::getAchieve(type).isUnlocked) ids += id;
    for (const auto &[weapon, record] : P::WeaponsPrefs)
        if (record.isAllGold) ids += record.GooglePlayIDs.allGoldAchieveId;
    if (P::GetCurrWeaponPrefs(P::ak74m).isAllGold) ids += all.aks74Gold;
    return ids;
}

void ScoreSyncCtrl::trySendLeaderboards(const QString &resultType)
{
    if (!service.authenticated())
        return;
    TrySyncGame(); // first: he may have been better on another machine
    service.report(boardOf(resultType), scoreOf(resultType), unlocked());
}

// No hand is ten times faster than gold: such a time was never played.
static qint64 leastTime(const P::WeaponPrefs &record, P::ResultType kind) { return qint64(record.goldTime(kind) * 100); } // ms

std::vector<GameService::Entry> ScoreSyncCtrl::leaderboard(const QString &resultType)
{
    std::vector<GameService::Entry> entries = service.leaderboard(boardOf(resultType), resultType == "o");
    for (const auto &[kind, code] : P::kinds)
        if (resultType == code) std::erase_if(entries, [least = leastTime(P::GetCurrWeaponPrefs(), kind)](const auto &entry) { return entry.score < least; });
    return entries;
}

// --- the saved game ---
//
// For each model its best times in milliseconds, 0 for none, and the flags of the special achievements:
//     {"ak": [14123, 0, 30500], ..., "achieves": [false, true, false, false, false]}

static const QString SavedGame = "synced_results4", Achieves = "achieves";
constexpr A::AchieveTypes FlagOrder[] = {A::JamedM4A1, A::isShared, A::is100Launches, A::isAds, A::isMarket};
constexpr P::ResultType TimeOrder[] = {P::assembling, P::disassembling, P::disassembling_assembling};

static int savedTime(const QJsonObject &game, const P::WeaponPrefs &record, int i)
{
    const int time = game[record.gunName][i].toInt();
    return time < leastTime(record, TimeOrder[i]) ? 0 : time;
}

// The best of both sides. What a later version has put in stays there.
static QJsonObject withOwnResults(QJsonObject game)
{
    for (const auto &[weapon, record] : P::WeaponsPrefs) {
        QJsonArray times;
        for (int i = 0; i < int(std::size(TimeOrder)); ++i) {
            const int own = int(std::round(double(*record.result.of(TimeOrder[i])) * 1000)), saved = savedTime(game, record, i);
            times += own > 0 && (saved <= 0 || own < saved) ? own : saved;
        }
        game[record.gunName] = times;
    }
    QJsonArray flags;
    for (int i = 0; i < int(std::size(FlagOrder)); ++i)
        flags += A::getAchieve(FlagOrder[i]).isUnlocked || std::as_const(game)[Achieves][i].toBool();
    game[Achieves] = flags;
    return game;
}

static void takeIn(const QJsonObject &game)
{
    for (auto &[weapon, record] : P::WeaponsPrefs)
        for (int i = 0; i < int(std::size(TimeOrder)); ++i)
            record.trySetResult(savedTime(game, record, i) / 1000.0f, TimeOrder[i]);
    for (int i = 0; i < int(std::size(FlagOrder)); ++i)
        if (game[Achieves][i].toBool()) A::UnlockAchieve(FlagOrder[i]);
}

void ScoreSyncCtrl::TrySyncGame()
{
    if (!service.authenticated())
        return;
    const QJsonObject game = withOwnResults(QJsonDocument::fromJson(service.savedGame(SavedGame)).object());
    const bool isSaved = service.save(SavedGame, QJsonDocument(game).toJson());
    takeIn(game);
    syncComplete = true;
    syncStatus = isSaved ? i18nController::text(Texts::SyncComplete) : i18nController::text(Texts::SyncError);
    MenuSession::tellMenu();
}
