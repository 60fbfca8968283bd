#include "gameservice.h"
#include "catalogue/i18ncontroller.h"
#include <QJsonDocument>
#include <QJsonObject>
#include <QSaveFile>

static const QString Ending = ".armourer";

// The folder is shared, so the file may contain anything.
static QJsonObject readFile(const QString &path)
{
    constexpr qint64 Longest = 1 << 20; // bytes; about a hundred times the size of a real player's file
    QFile file(path);
    return QFileInfo(path).isFile() && file.open(QFile::ReadOnly) ? QJsonDocument::fromJson(file.read(Longest)).object() : QJsonObject();
}

QString GameService::own() const { return folder.toLocalFile() + '/' + QUrl::toPercentEncoding(player) + Ending; }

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
    QJsonObject all = readFile(own());
    all[name] = value;
    if (QFileInfo(own()).isSymLink()) QFile::remove(own()); // or the file that the link points to would be overwritten
    QSaveFile file(own());
    return file.open(QFile::WriteOnly) && file.write(QJsonDocument(all).toJson()) > 0 && file.commit();
}

void GameService::showLeaderboard(const QString &name, bool isPoints)
{
    std::vector<std::pair<qint64, QString>> scores; // score and player's file
    for (const QFileInfo &file : QDir(folder.toLocalFile()).entryInfoList({'*' + Ending}, QDir::Files | QDir::Hidden))
        if (const qint64 score = readFile(file.filePath())[name].toInteger(); score > 0)
            scores.emplace_back(isPoints ? -score : score, file.filePath());
    std::ranges::sort(scores);
    leaderboard.clear();
    for (const auto &[score, path] : scores)
        leaderboard +=
            QVariantMap{{"player", QUrl::fromPercentEncoding(QFileInfo(path).completeBaseName().toUtf8())},
                        {"result", isPoints ? QString::number(-score) + i18nController::text(Texts::PointsSuffix)
                                            : QString::number(double(score) / 1000) + i18nController::text(Texts::SecondsSuffix)},
                        {"isOwn", path == own()}};
    isLeaderboardOpen = true;
    emit changed();
}
