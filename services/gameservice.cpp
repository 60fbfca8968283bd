#include "gameservice.h"
#include "catalogue/settings.h"
#include "catalogue/translation.h"
#include <QDeadlineTimer>
#include <QDirIterator>
#include <QJsonDocument>
#include <QJsonObject>
#include <QTemporaryFile>
#include <fcntl.h>
#include <set>
#include <unistd.h>

static const QString Ending = ".armourer";

// The folder is shared, so anything may stand there: this follows no link, and waits neither for a pipe nor for another program.
static QJsonObject readFile(const QString &path)
{
    constexpr qint64 Longest = 1 << 17; // bytes; about ten times the size of a real player's file
    QFile file;
    const int id = open(QFile::encodeName(path), O_RDONLY | O_NOFOLLOW | O_NONBLOCK | O_CLOEXEC);
    return id >= 0 && file.open(id, QFile::ReadOnly, QFile::AutoCloseHandle) ? QJsonDocument::fromJson(file.read(Longest)).object()
                                                                             : QJsonObject();
}

// The names of a player's files begin so. The machine follows, after an @, but not in files of earlier versions.
static QString startOf(const QString &player) { return QUrl::toPercentEncoding(player); }
QString GameService::ownFile() const { return folder.toLocalFile() + '/' + startOf(player) + '@' + machine + Ending; }

bool GameService::signIn(const QString &player, const QUrl &folder)
{
    this->player = player.simplified();
    this->folder = folder;
    const bool isThere = !this->player.isEmpty() && folder.isLocalFile() && QFileInfo(folder.toLocalFile()).isDir();
    if (std::exchange(Settings::isSignedIn, isThere) != isThere) Settings::saveSettings();
    return isThere;
}

void GameService::askSignIn(const std::function<void()> &onSuccess)
{
    m_onSuccess = onSuccess;
    problem.clear();
    isSignInAsked = true;
    emit changed();
}

QUrl GameService::chooseFolder(const QUrl &now) const
{
    const QString start = QFileInfo(now.toLocalFile()).isDir() ? now.toLocalFile() : QDir::homePath();
    const QString chosen = askFolder(nullptr, Translation::text(Texts::ChooseFolder), start,
                                     // GTK's own dialog stays blank while the table's frames keep the program busy
                                     QFileDialog::ShowDirsOnly | QFileDialog::DontUseNativeDialog);
    return chosen.isEmpty() ? now : QUrl::fromLocalFile(chosen);
}

void GameService::accept(const QString &player, const QUrl &folder)
{
    isSignInAsked = !signIn(player, folder);
    problem = Translation::textAbout(Texts::FolderMissing, folder.toLocalFile());
    emit changed();
    if (Settings::isSignedIn) m_onSuccess();
}

void GameService::close()
{
    isSignInAsked = isLeaderboardOpen = false;
    emit changed();
}

std::vector<GameService::Entry> GameService::read(const QString &name, const QString &from) const
{
    std::vector<Entry> entries;
    const QDeadlineTimer end(1000); // the window waits for this, however many files there are
    for (QDirIterator files(folder.toLocalFile(), {startOf(from) + '*' + Ending}, QDir::Files | QDir::Hidden);
         files.hasNext() && !end.hasExpired();) {
        const QFileInfo file(files.next());
        const QString start = file.completeBaseName().section('@', 0, 0), player = QUrl::fromPercentEncoding(start.toUtf8()).simplified();
        if (start == startOf(player) && (from.isEmpty() || from == player)) entries.push_back({player, readFile(file.filePath())[name]});
    }
    return entries;
}

bool GameService::write(const QString &name, const QJsonValue &value) const
{
    const QByteArray path = QFile::encodeName(ownFile());
    QJsonObject all = readFile(ownFile());
    if (all.isEmpty()) rename(path, path + ".damaged"); // keeps what could not be read
    all[name] = value;
    QTemporaryFile file(ownFile()); // QSaveFile would follow a link, and not notice that the disk is full
    if (!file.open() || file.write(QJsonDocument(all).toJson()) < 0 || !file.flush() || fsync(file.handle()) != 0) return false;
    file.setPermissions(QFile::ReadOwner | QFile::WriteOwner | QFile::ReadGroup | QFile::ReadOther);
    return rename(QFile::encodeName(file.fileName()), path) == 0;
}

void GameService::showLeaderboard(const QString &name, bool isPoints)
{
    std::set<std::pair<qint64, QString>> scores; // score and player, the best first
    for (const auto &[player, value] : read(name))
        if (const qint64 score = value.toInteger(); score >= (isPoints ? 1 : Fastest)) scores.emplace(isPoints ? -score : score, player);
    leaderboard.clear();
    std::set<QString> listed; // once each: with the best score from all the player's machines
    for (const auto &[score, player] : scores)
        if (listed.insert(player).second)
            leaderboard +=
                QVariantMap{{"player", player},
                            {"result", isPoints ? QString::number(-score) + Translation::text(Texts::PointsSuffix)
                                                : QString::number(double(score) / 1000) + Translation::text(Texts::SecondsSuffix)},
                            {"isOwn", player == this->player}};
    isLeaderboardOpen = true;
    emit changed();
}
