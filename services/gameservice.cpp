#include "gameservice.h"
#include "catalogue/i18ncontroller.h"
#include <QDeadlineTimer>
#include <QDirIterator>
#include <QJsonDocument>
#include <QJsonObject>
#include <QTemporaryFile>
#include <fcntl.h>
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

static QString fileOf(const QString &player) { return QUrl::toPercentEncoding(player) + Ending; }
QString GameService::own() const { return folder.toLocalFile() + '/' + fileOf(player); }

bool GameService::signIn(const QString &player, const QUrl &folder)
{
    this->player = player.simplified();
    this->folder = folder;
    isSignedIn = !this->player.isEmpty() && folder.isLocalFile() && QFileInfo(folder.toLocalFile()).isDir();
    return isSignedIn;
}

void GameService::askSignIn(const std::function<void()> &onSuccess)
{
    m_onSuccess = onSuccess;
    problem.clear();
    isSignInAsked = true;
    emit changed();
}

void GameService::accept(const QString &player, const QUrl &folder)
{
    isSignInAsked = !signIn(player, folder);
    problem = i18nController::about(Texts::FolderMissing, folder.toLocalFile());
    emit changed();
    if (isSignedIn) m_onSuccess();
}

void GameService::close()
{
    isSignInAsked = isLeaderboardOpen = false;
    emit changed();
}

QJsonValue GameService::read(const QString &name) const { return readFile(own())[name]; }

bool GameService::write(const QString &name, const QJsonValue &value) const
{
    const QByteArray path = QFile::encodeName(own());
    QJsonObject all = readFile(own());
    if (all.isEmpty()) rename(path, path + ".damaged"); // keeps what could not be read
    all[name] = value;
    QTemporaryFile file(own()); // QSaveFile would follow a link, and not notice that the disk is full
    if (!file.open() || file.write(QJsonDocument(all).toJson()) < 0 || !file.flush() || fsync(file.handle()) != 0) return false;
    file.setPermissions(QFile::ReadOwner | QFile::WriteOwner | QFile::ReadGroup | QFile::ReadOther);
    return rename(QFile::encodeName(file.fileName()), path) == 0;
}

void GameService::showLeaderboard(const QString &name, bool isPoints)
{
    std::vector<std::pair<qint64, QString>> scores; // score and player
    const QDeadlineTimer end(1000); // the window waits for this, however many files there are
    for (QDirIterator files(folder.toLocalFile(), {'*' + Ending}, QDir::Files | QDir::Hidden); files.hasNext() && !end.hasExpired();) {
        const QFileInfo file(files.next());
        const QString player = QUrl::fromPercentEncoding(file.completeBaseName().toUtf8()).simplified();
        const qint64 score = file.fileName() == fileOf(player) ? readFile(file.filePath())[name].toInteger() : 0;
        if (score >= (isPoints ? 1 : Fastest)) scores.emplace_back(isPoints ? -score : score, player);
    }
    std::ranges::sort(scores);
    leaderboard.clear();
    for (const auto &[score, player] : scores)
        leaderboard +=
            QVariantMap{{"player", player},
                        {"result", isPoints ? QString::number(-score) + i18nController::text(Texts::PointsSuffix)
                                            : QString::number(double(score) / 1000) + i18nController::text(Texts::SecondsSuffix)},
                        {"isOwn", player == this->player}};
    isLeaderboardOpen = true;
    emit changed();
}
