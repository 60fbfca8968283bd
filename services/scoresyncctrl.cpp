#include "scoresyncctrl.h"
#include "achievementsctrl.h"
#include "catalogue/i18ncontroller.h"
#include "folderservice.h"
#include <QCryptographicHash>
#include <QDateTime>

namespace {
constexpr int LongestStatus = 20; // texts; more than any sync has, few enough to pass in an instant when a menu opens

void say(const QString &status)
{
    ScoreSyncCtrl::syncStatus.append(status);
    if (ScoreSyncCtrl::syncStatus.size() > LongestStatus)
        ScoreSyncCtrl::syncStatus.removeFirst();
}

void ignore(bool) {}

qint64 milliseconds(float seconds) { return qint64(seconds * 1000); }
}

void ScoreSyncCtrl::Init()
{
    if (!service)
        service = std::make_unique<FolderService>();
    if (!PrefsController::GPGLoggedIn)
        return;
    service->Authenticate([](bool success) {
        if (!success)
            return setLoggedIn(false);
        welcome();
        TrySyncGame(); // what the user did on another machine is here from the start
    });
}

void ScoreSyncCtrl::setLoggedIn(bool isLoggedIn)
{
    PrefsController::GPGLoggedIn = isLoggedIn;
    PrefsController::saveCurrent();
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
    welcome();
    trySendLeaderboards(true, resultType);
}

// Whatever he achieved before he signed in counts as well.
void ScoreSyncCtrl::welcome()
{
    if (PrefsController::choosePlayer(service->player())) {
        AchievementsCtrl::Init();
        syncComplete = true;
    }
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs)
        for (const auto &[board, time] : {std::pair(record.GooglePlayIDs.assemblingID, record.result.assembling),
                                          {record.GooglePlayIDs.disassemblingID, record.result.disassembling},
                                          {record.GooglePlayIDs.dis_assID, record.result.disassembling_assembling}})
            if (time > 0 && !board.isEmpty())
                service->ReportScore(milliseconds(time), board, ignore);
}

void ScoreSyncCtrl::signOut()
{
    service->SignOut();
    trouble.clear();
    setLoggedIn(false);
}

void ScoreSyncCtrl::trySendLeaderboards(bool showLeaderboard, const QString &resultType)
{
    if (!service || !service->authenticated() || !PrefsController::GPGLoggedIn)
        return;
    TrySendAchieves();
    const PrefsController::WeaponPrefs &record = PrefsController::GetCurrWeaponPrefs();
    const PrefsController::ScoreIDs &boards = record.GooglePlayIDs;
    if (resultType == "o")
        send(showLeaderboard, PrefsController::GooglePlayAchieveIds.OverallPointsId,
             PrefsController::OverallPts + AchievementsCtrl::getUnlockedPoints());
    else if (resultType == "a")
        send(showLeaderboard, boards.assemblingID, milliseconds(record.result.assembling));
    else if (resultType == "d")
        send(showLeaderboard, boards.disassemblingID, milliseconds(record.result.disassembling));
    else if (resultType == "da")
        send(showLeaderboard, boards.dis_assID, milliseconds(record.result.disassembling_assembling));
}

void ScoreSyncCtrl::send(bool showLeaderboard, const QString &board, qint64 score)
{
    if (score > 0)
        service->ReportScore(score, board, ignore);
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
        if (A::getAchieve(type).isUnlocked)
            service->ReportProgress(id, ignore);
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs)
        if (record.isAllGold)
            service->ReportProgress(record.GooglePlayIDs.allGoldAchieveId, ignore);
    if (PrefsController::GetCurrWeaponPrefs(PrefsController::ak74m).isAllGold)
        service->ReportProgress(ids.aks74Gold, ignore);
}

// The saved game: for each model its best times in milliseconds, 0 for none, and the flags of the achievements.
//     {"ak": [14123, 0, 30500], ..., "achieves": [false, true, false, false, false]}
// Members that this version doesn't know stay as they are.
namespace {
const char *const Achieves = "achieves";
constexpr AchievementsCtrl::AchieveTypes FlagOrder[] = {
    AchievementsCtrl::JamedM4A1, AchievementsCtrl::isShared, AchievementsCtrl::is100Launches,
    AchievementsCtrl::isAds, AchievementsCtrl::isMarket,
};
constexpr PrefsController::ResultType TimeOrder[] = {
    PrefsController::assembling, PrefsController::disassembling, PrefsController::disassembling_assembling,
};

bool isTime(const Json &value) { return value.is_number_integer() && value == value.get<int>(); }
bool isFlag(const Json &value) { return value.is_boolean(); }

bool isListOf(bool (*isRight)(const Json &), size_t atLeast, const Json &value)
{
    return value.is_array() && value.size() >= atLeast && std::ranges::all_of(value, isRight);
}

// What is known of a saved game must be right, else none of it can be trusted.
bool isRight(const Json &saved)
{
    if (!saved.is_object() || (saved.contains(Achieves) && !isListOf(isFlag, std::size(FlagOrder), saved[Achieves])))
        return false;
    return std::ranges::all_of(PrefsController::WeaponsPrefs, [&](const auto &model) {
        const auto times = saved.find(model.second.gunName.toStdString());
        return times == saved.end() || isListOf(isTime, std::size(TimeOrder), *times);
    });
}

Json localState()
{
    Json state = Json::object();
    for (auto &[weapon, record] : PrefsController::WeaponsPrefs) {
        Json &times = state[record.gunName.toStdString()];
        for (const auto kind : TimeOrder)
            times.push_back(int(std::round(double(*record.result.of(kind)) * 1000)));
    }
    for (const auto type : FlagOrder)
        state[Achieves].push_back(AchievementsCtrl::getAchieve(type).isUnlocked);
    return state;
}

void keepBest(Json &best, const Json &other)
{
    if (isFlag(best) && isFlag(other))
        best = best.get<bool>() || other.get<bool>();
    else if (isTime(best) && isTime(other) && other > 0 && (best <= 0 || other < best))
        best = other;
}

// Lists are times or flags, of models and achievements of later versions too; of anything else the first stays.
void merge(Json &into, const Json &other)
{
    for (const auto &[name, values] : other.items()) {
        Json &best = into[name];
        if (best.is_null())
            best = values;
        else if (best.is_array() && values.is_array())
            for (size_t i = 0; i < values.size(); ++i)
                i < best.size() ? keepBest(best[i], values[i]) : best.push_back(values[i]);
    }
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

void ScoreSyncCtrl::OpenSavedGameAndSync()
{
    service->OpenSavedGame(SAVED_DATA_FILENAME, [](bool success) {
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
    jsonObj_cloud = Json::object();
    damaged.clear();
    for (const GameService::SavedGame &version : versions) {
        const Json saved = readJson(version.data);
        if (isRight(saved))
            merge(jsonObj_cloud, saved);
        else
            damaged.push_back(version);
    }
    if (jsonObj_cloud.empty() || !damaged.empty())
        say(i18nController::syncStatusError); // and it is made anew from what is known here
    OpenSavedGameAndSave();
}

void ScoreSyncCtrl::OpenSavedGameAndSave()
{
    service->OpenSavedGame(SAVED_DATA_FILENAME, [](bool success) {
        if (!success)
            return fail(Texts::FolderMissing);
        merge(jsonObj_cloud, localState());
        say(i18nController::syncStatusSaving);

        // What can't be read may still be worth something to somebody: it is kept before anything takes its place.
        GameService::SavedGames games;
        for (const GameService::SavedGame &version : damaged)
            if (!version.data.isEmpty()) {
                const QByteArray mark = QCryptographicHash::hash(version.data, QCryptographicHash::Sha1).toHex().first(8);
                games.push_back({SAVED_DATA_FILENAME + ".damaged-" + mark, version.description, version.data});
            }
        games.push_back({SAVED_DATA_FILENAME,
                         "Saved game at " + QLocale().toString(QDateTime::currentDateTime(), QLocale::ShortFormat),
                         QByteArray::fromStdString(jsonObj_cloud.dump())});
        service->CommitUpdate(games, OnSavedGameWritten);
    });
}

void ScoreSyncCtrl::OnSavedGameWritten(bool success)
{
    if (!success)
        return fail(Texts::FolderNotWritable);
    trouble.clear();
    takeIn();
    syncComplete = true;
    if (damaged.empty())
        return finish(i18nController::syncStatusComplete);
    say(i18nController::syncStatusComplete);
    finish(i18nController::syncStatusError + ": " + damaged.front().name); // stays in sight
}

void ScoreSyncCtrl::takeIn()
{
    for (auto &[weapon, record] : PrefsController::WeaponsPrefs) {
        const Json &times = jsonObj_cloud[record.gunName.toStdString()];
        for (size_t i = 0; i < std::size(TimeOrder); ++i)
            record.offer(times[i].get<float>() / 1000, TimeOrder[i]);
    }
    for (size_t i = 0; i < std::size(FlagOrder); ++i)
        if (jsonObj_cloud[Achieves][i].get<bool>())
            AchievementsCtrl::UnlockAchieve(FlagOrder[i]);
}
