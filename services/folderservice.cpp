/*
 * Keeps scores, achievements and saved games as files in a folder that several machines may share,
 * and builds leaderboards from everybody's files. A file's name consists of player, machine and
 * kind, so each machine writes its own files and reads the others'. Disk work goes through run()
 * to a pool, since the folder may be on a slow or missing drive, and its result is queued back to
 * the worker's home object. Authenticate() comes first: by way of start() it sets the name, folder
 * and machine that the other calls use.
 */
#include "folderservice.h"
#include "achievementsctrl.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/menusession.h"
#include "catalogue/prefscontroller.h"
#include "catalogue/textlines.h"
#include "engine/store.h"
#include "sharedjson.h"
#include <QDir>
#include <QRegularExpression>
#include <QUuid>
#include <optional>

namespace {
constexpr int PatienceAtExit = 2000; // ms
constexpr qint64 LargestFile = 128 << 10; // bytes; ten times what a player ever has
constexpr qint64 SmallestFile = 4 << 10; // even an empty one takes time
constexpr qint64 LargestGames = 1 << 20; // bytes; all saved games of one player
constexpr qsizetype MostPlayers = 50000; // on a leaderboard
constexpr int LongestName = 40; // letters

const QString Scores = "scores";

// ---- names

QString shortened(const QString &player) { return player.left(LongestName).simplified(); }

// A name may hold anything, a file's may not, and to some disks Ann and ann are the same.
QString fileNameOf(const QString &player)
{
    const QString name = player.normalized(QString::NormalizationForm_KC).toCaseFolded();
    QString readable = name;
    // Dots are replaced as well, so they can separate player, machine and kind. Ann Lee becomes
    // ann-lee, but a name in Cyrillic leaves just a hyphen; the fingerprint of the whole name
    // keeps such players apart.
    readable.replace(QRegularExpression("[^a-z0-9]+"), "-");
    return readable.first(qMin(readable.size(), 20)) + '-' + Files::fingerprint(name.toUtf8()).first(12);
}

// ---- files

std::optional<QByteArray> read(const QString &path, QString *description = nullptr)
{
    const QByteArray file = Files::read(path, LargestFile).value_or(QByteArray());
    // Without a line break, or if the file can't be read, end is 0. The first line is then empty
    // and can't begin with the mark, so the caller gets nothing, just as for content that doesn't
    // match its fingerprint.
    const qsizetype end = file.indexOf('\n') + 1;
    const QByteArray firstLine = file.first(end), content = file.sliced(end);
    const QByteArray mark = Files::fingerprint(content) + ' ';
    if (!firstLine.startsWith(mark))
        return {};
    if (description)
        *description = firstLine.sliced(mark.size()).trimmed();
    return content;
}

bool putAside(const QString &path)
{
    QString kept;
    // Goes through .damaged1, .damaged2 and so on to the first free name, since QFile::rename()
    // doesn't replace an existing file.
    for (int i = 1; kept.isEmpty() || QFile::exists(kept); ++i)
        kept = path + ".damaged" + QString::number(i);
    return QFile::rename(path, kept);
}

bool write(const QString &path, const QString &description, const QByteArray &content)
{
    const std::optional<QByteArray> before = read(path);
    // Only the content is compared: a new description alone doesn't cause a write.
    if (before == content)
        return true;
    // A file that is there but fails the check in read() is kept under another name, not
    // overwritten. If it can't be moved, nothing is written.
    if (!before && QFile::exists(path) && !QFileInfo(path).isSymLink() && !putAside(path))
        return false;
    return Files::write(path, Files::fingerprint(content) + ' ' + description.toUtf8() + '\n' + content);
}

bool isThere(const QString &folder)
{
    const QFileInfo info(folder);
    return info.isDir() && info.isReadable();
}

// ---- results

bool isPoints(const QString &board) { return board == PrefsController::GooglePlayAchieveIds.OverallPointsId; }

bool isBetter(const QString &board, qint64 score, qint64 than) { return isPoints(board) ? score > than : score < than; }

qint64 scoreOf(const QJsonObject &record, const QString &board) // 0: none
{
    // A missing or malformed entry is read as 0, and a negative one is raised to it.
    return qMax(record["scores"][board].toInteger(), 0);
}

// What can be achieved at all.
struct Range { qint64 least, most; };
// The board of a weapon and kind begins at its least time in milliseconds, so 12.5 s gives 12500.
// For another board the loops run to their end and add up the points for gold, for the least time
// of each kind and for the deeds; its least of 1 drops players without points.
Range rangeOf(const QString &board)
{
    using P = PrefsController;
    Range range{1, 0};
    for (const auto &[weapon, record] : P::WeaponsPrefs) {
        range.most += record.allGoldAchievePoints;
        for (const auto &[kind, code] : P::kinds) {
            if (*record.GooglePlayIDs.boards.of(kind) == board)
                return {qint64(record.leastTime(kind) * 1000), INT_MAX};
            range.most += record.calcPtResult(record.leastTime(kind), kind);
        }
    }
    for (const auto &[type, deed] : AchievementsCtrl::achieves_dict)
        range.most += deed.points;
    return range;
}

QString shown(const QString &board, qint64 score)
{
    // Times are kept in milliseconds: 12345 is shown as 12.345, and 12000 as 12, because the
    // format 'g' leaves out trailing zeros.
    return isPoints(board) ? QString::number(score) + i18nController::achievePlusPoints
                           : QString::number(score / 1000.0, 'g', 12) + i18nController::achievePlusSeconds;
}

std::vector<LeaderboardScreen::Entry> readBoard(const QString &folder, const QString &board, const Range &range, const QString &self)
{
    struct Best { QString player; qint64 score; };
    std::map<QString, Best> players; // one who plays on several machines is still one
    for (const QString &file : QDir(folder).entryList({"*." + Scores}, QDir::Files | QDir::NoSymLinks).mid(0, MostPlayers)) {
        const QJsonObject record = readJson(read(folder + '/' + file).value_or(QByteArray()));
        const QString player = shortened(record["player"].toString());
        const qint64 score = scoreOf(record, board);
        if (player.isEmpty() || score < range.least || score > range.most)
            continue;
        // The key is the name of the player's files, so Ann on one machine and ann on another are
        // one entry. The spelling read first stays; only the score can improve.
        const auto [best, isFirst] = players.try_emplace(fileNameOf(player), Best{player, score});
        if (!isFirst && isBetter(board, score, best->second.score))
            best->second.score = score;
    }
    std::vector<std::pair<QString, Best>> order(players.begin(), players.end());
    // Players with equal scores stay in the order of their keys, so the list looks the same each
    // time it is read.
    std::ranges::stable_sort(order, [&](const auto &a, const auto &b) { return isBetter(board, a.second.score, b.second.score); });

    std::vector<LeaderboardScreen::Entry> entries;
    for (size_t i = 0; i < order.size(); ++i) {
        const auto &[name, best] = order[i];
        // Equal scores share a place and the next one skips: 900, 800, 800 and 700 points get the
        // places 1, 2, 2 and 4.
        const bool isEqual = i > 0 && best.score == order[i - 1].second.score;
        entries.push_back({isEqual ? entries.back().place : int(i) + 1, best.player, shown(board, best.score), name == fileNameOf(self)});
    }
    return entries;
}
}

FolderService::~FolderService()
{
    sendReports();
    // The destructor of a thread pool waits for its threads without a limit, so a worker that is
    // still busy after 2 s is given up, not destroyed.
    if (!worker->pool.waitForDone(PatienceAtExit))
        worker.release(); // it hangs on a dead drive, and goes with the program
}

template<class Work, class Then> void FolderService::run(Work work, Then then)
{
    // work() runs in a thread of the pool, so callers give it copies, not members that may change
    // meanwhile. then() runs in the thread of home and may use members; if home is destroyed
    // first, the queued call is dropped.
    worker->pool.start([home = &worker->home, work, then] {
        const auto result = work();
        QMetaObject::invokeMethod(home, [result, then] { then(result); }, Qt::QueuedConnection);
    });
}

// ---- who plays

QString FolderService::player() const { return fileNameOf(name); }

void FolderService::Authenticate(Answer answer)
{
    SignInScreen::player = Store::getText("playerName");
    SignInScreen::folder = Store::getText("resultsFolder");
    if (Store::getInt("isPlayerSignedIn") && !SignInScreen::player.isEmpty()) {
        start();
        // The work does nothing; it only puts the answer off to a later turn of the event loop.
        return run([] { return true; }, [=, this](bool) { answer(authenticated()); }); // he may have signed out in the meantime
    }
    SignInScreen::problem.clear();
    SignInScreen::isKnown = false;
    SignInScreen::formerly.clear();
    ask(answer);
}

void FolderService::ask(const Answer &answer)
{
    // enter() may come back to ask() with a further question and passes the same answer on, so the
    // caller hears nothing until the player is accepted or gives up.
    SignInScreen::onAnswer = [this, answer](bool isAccepted) {
        isAccepted ? enter(answer) : run([] { return false; }, answer);
    };
    SignInScreen::isAsked = true;
    MenuSession::tellMenu();
}

// A name is all that tells players apart. Where it is new to this machine, only he knows who he is: the one who has
// results in the folder, the one who has them here, or somebody new.
void FolderService::enter(const Answer &answer)
{
    static QString asked; // about that name
    // The next line needs the machine's name, and at a first sign-in start() hasn't run yet.
    findMachine();
    const QString id = fileNameOf(shortened(SignInScreen::player)), own = machine.section('-', 0, 0);
    const QString former = shortened(Store::getText("playerName"));
    // What the screen says counts as a reply only if the name is still the one asked about. If
    // another was typed, its questions begin afresh.
    const bool isHe = SignInScreen::isKnown && asked == id, hasAnswered = !SignInScreen::formerly.isEmpty() && asked == id;
    run([=, folder = SignInScreen::folder] {
        const QDir files(folder);
        // own lacks the number of the copy, so files of a second program on this machine count as
        // its own, too.
        const bool isNew = files.entryList({id + '.' + own + "-*"}).isEmpty();
        return std::pair(folder.isEmpty() || isThere(folder), !folder.isEmpty() && isNew && !files.entryList({id + ".*"}).isEmpty());
    }, [=, this](const std::pair<bool, bool> &found) {
        const auto [isFolderThere, isKnown] = found;
        SignInScreen::isKnown = isFolderThere && isKnown && !isHe && !hasAnswered;
        const bool isNew = isFolderThere && !SignInScreen::isKnown && !former.isEmpty() && !PrefsController::isPlayerKnown(id);
        SignInScreen::formerly = isNew && !hasAnswered ? former : QString();
        // One problem is shown at a time: a missing folder, then a name with results from other
        // machines, then a name new to this one.
        SignInScreen::problem = !isFolderThere ? i18nController::about(Texts::FolderMissing, SignInScreen::folder)
            : SignInScreen::isKnown ? i18nController::about(Texts::PlayerIsKnown, SignInScreen::player)
            : isNew && !hasAnswered ? i18nController::about(Texts::NameIsNew, former) : QString();
        asked = id;
        if (!SignInScreen::problem.isEmpty())
            return ask(answer);
        // Nothing is stored while a question is open, so giving up leaves the former name and
        // folder in the settings.
        Store::setText("playerName", SignInScreen::player);
        Store::setText("resultsFolder", SignInScreen::folder);
        Store::setInt("isPlayerSignedIn", 1);
        start();
        // Comes after start(), which sets the name and folder that correct() uses.
        if (hasAnswered && SignInScreen::isFormer)
            correct(fileNameOf(former));
        answer(true);
    });
}

// What this machine has in the folder gets the new name, too, or the leaderboards would show both.
void FolderService::correct(const QString &mistyped)
{
    PrefsController::correctPlayer(mistyped, player());
    run([=, id = player(), folder = QDir(folder), own = machine.section('-', 0, 0)] {
        // Only the player's part changes; machine and kind stay. A file that already has the new
        // name isn't replaced.
        for (const QString &file : folder.entryList({mistyped + '.' + own + "-*"}, QDir::Files))
            QFile::rename(folder.filePath(file), folder.filePath(id + file.sliced(mistyped.size())));
        return true;
    }, [](bool) {});
}

void FolderService::start()
{
    name = shortened(SignInScreen::player);
    folder = SignInScreen::folder;
    // No folder chosen means one beside the settings. It is created here, since isFolderThere()
    // accepts only a folder that exists.
    if (folder.isEmpty()) {
        folder = Store::folder() + "/results";
        QDir().mkpath(folder);
    }
    findMachine();
}

void FolderService::findMachine()
{
    if (machineLock)
        return;
    // The number tells this machine from one that got a copy of its settings, the lock two programs on one machine.
    if (!Store::has("machine")) {
        Store::setText("machine", QUuid::createUuid().toString(QUuid::Id128), Store::First);
        Store::save();
    }
    const QString id = Files::fingerprint(Store::getText("machine").toUtf8() + QSysInfo::machineUniqueId()).first(12);
    // The null lock forces the first pass, and each lock that is taken leads to the next number. A
    // second program running on this machine thus gets -2 and doesn't overwrite the files of the
    // first.
    for (int copy = 0; !machineLock || machineLock->isTaken();) {
        machine = id + '-' + QString::number(++copy);
        machineLock = std::make_unique<Files::Lock>(Store::folder() + "/copy" + QString::number(copy) + ".lock", Files::Lock::DontWait);
    }
}

void FolderService::SignOut()
{
    sendReports(); // they are still his
    // sendReports() hands over the answers but keeps scores and achievements, which would
    // otherwise go into the next player's file.
    reports = {};
    name.clear();
    Store::setInt("isPlayerSignedIn", 0);
    Store::setText("sharedFolder", {}); // whoever emptied it on purpose signs in again
}

// A drive that isn't mounted leaves an empty folder: then the other machines' games, once found there, are not gone.
std::function<bool()> FolderService::isFolderThere() const
{
    // The setting is read now, in the caller's thread. The function that is returned has copies
    // and touches only the disk, so it can run in the pool.
    return [folder = folder, wasShared = Store::getText("sharedFolder") == folder] {
        return isThere(folder) && !(wasShared && QDir(folder).isEmpty());
    };
}

QString FolderService::ownFile(const QString &kind) const { return folder + '/' + player() + '.' + machine + '.' + kind; }

// ---- leaderboards and achievements

FolderService::Reports &FolderService::report()
{
    // Only the first report of a batch queues the call; those that follow before it runs go into
    // the same file. The caller has to add an answer, because an empty list means that nothing is
    // waiting.
    if (reports.answers.empty())
        QMetaObject::invokeMethod(&worker->home, [this] { sendReports(); }, Qt::QueuedConnection);
    return reports;
}

void FolderService::ReportScore(qint64 score, const QString &board, Answer answer)
{
    report().answers.push_back(answer);
    // A first score is simply stored. After a time of 9800, 9500 replaces it and 9900 doesn't.
    qint64 &best = reports.scores.try_emplace(board, score).first->second;
    if (isPoints(board) || isBetter(board, score, best)) // points become fewer when a forged time is gone
        best = score;
}

void FolderService::ReportProgress(const QString &achievement, bool isComplete, Answer answer)
{
    report().answers.push_back(answer);
    // Taken out first, so a repeated report leaves no duplicate and an incomplete one withdraws an
    // earlier completion.
    reports.achievements.removeAll(achievement);
    if (isComplete)
        reports.achievements.append(achievement);
}

void FolderService::sendReports()
{
    if (reports.answers.empty())
        return;
    QJsonObject scores;
    for (const auto &[board, score] : reports.scores)
        scores[board] = score;
    // write() replaces the whole file, so the record holds all that was reported since the
    // sign-in, not just the last batch.
    const QJsonObject record{{"player", name}, {"scores", scores}, {"achievements", QJsonArray::fromStringList(reports.achievements)}};
    // Name and path are copied now, because SignOut() clears the name right after this call.
    run([record, player = name, path = ownFile(Scores), isFolderThere = isFolderThere()] {
        return isFolderThere() && write(path, player, QJsonDocument(record).toJson());
    }, [answers = std::exchange(reports.answers, {})](bool success) {
        for (const Answer &answer : answers)
            answer(success);
    });
}

void FolderService::ShowLeaderboardUI(const QString &board, std::function<void()> closed)
{
    sendReports(); // they belong on the screen
    // Numbers the calls, so that a slow result for one board is dropped when another has been
    // opened since.
    static int showing = 0;
    const int thisOne = ++showing;
    LeaderboardScreen::entries.clear();
    LeaderboardScreen::onClose = closed;
    LeaderboardScreen::state = LeaderboardScreen::Loading;
    MenuSession::tellMenu();
    run([board, range = rangeOf(board), folder = folder, self = name, isFolderThere = isFolderThere()] {
        using Entries = std::vector<LeaderboardScreen::Entry>;
        // No value means that the folder isn't there, an empty list that nobody has a score yet;
        // only the former is shown as a failure.
        return isFolderThere() ? std::optional(readBoard(folder, board, range, self)) : std::optional<Entries>();
    }, [this, thisOne](const auto &entries) {
        if (thisOne != showing || LeaderboardScreen::state != LeaderboardScreen::Loading)
            return; // closed in the meantime
        LeaderboardScreen::entries = entries.value_or(LeaderboardScreen::entries);
        LeaderboardScreen::problem = i18nController::about(Texts::FolderMissing, folder);
        LeaderboardScreen::state = entries ? LeaderboardScreen::Shown : LeaderboardScreen::Failed;
        MenuSession::tellMenu();
    });
}

// ---- saved games

void FolderService::OpenSavedGame(const QString &, Answer answer)
{
    run(isFolderThere(), [=, this](bool success) { answer(success && authenticated()); }); // he may have signed out in the meantime
}

void FolderService::ReadSavedGame(const QString &name, std::function<void(bool, const SavedGames &)> answer)
{
    run([folder = folder, filter = player() + ".*." + name, own = QFileInfo(ownFile(name)).fileName(), isFolderThere = isFolderThere()] {
        SavedGames versions;
        qint64 size = 0;
        QFileInfoList files = QDir(folder).entryInfoList({filter}, QDir::Files | QDir::NoSymLinks, QDir::Time);
        // The files come newest first; this machine's own moves to the front, whatever its age, so
        // that the limit below can't cut it off.
        std::ranges::stable_partition(files, [&](const QFileInfo &file) { return file.fileName() == own; });
        for (const QFileInfo &file : files) {
            // Each file counts as at least 4 KiB, so 1 MiB also limits their number, to 256.
            size += qBound(SmallestFile, file.size(), LargestFile);
            if (size > LargestGames)
                break;
            SavedGame version{file.fileName(), {}, {}, file.fileName() == own};
            // A version that can't be read stays in the list with empty data.
            version.data = read(file.filePath(), &version.description).value_or(QByteArray());
            versions.push_back(version);
        }
        // The folder is checked after the reading, so a drive that vanished on the way gives a
        // failure and not just a shorter list.
        return std::pair(isFolderThere(), versions);
    }, [answer, folder = folder](const auto &result) {
        // A file from another machine shows that the folder is shared. From then on
        // isFolderThere() takes an empty folder for a drive that isn't mounted.
        if (!std::ranges::all_of(result.second, &SavedGame::isOwn))
            Store::setText("sharedFolder", folder);
        answer(result.first, result.second);
    });
}

void FolderService::CommitUpdate(const SavedGames &games, Answer answer)
{
    run([games, folder = folder, prefix = player() + '.' + machine + '.'] {
        // Stops at the first game that can't be written. Trying again is cheap, since write()
        // leaves unchanged content alone.
        return std::ranges::all_of(games, [&](const SavedGame &game) {
            return write((game.folder.isEmpty() ? folder : game.folder) + '/' + prefix + game.name, game.description, game.data);
        });
    }, answer);
}
