#include "gameservice.h"
#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>
#include <QSaveFile>
#include <QUrl>
#include <algorithm>

static const QString Scores = "scores";

// Anybody may have put anything there.
static QByteArray read(const QString &path)
{
    constexpr qint64 Longest = 1 << 20; // bytes; a hundred times what a player has
    const QFileInfo about(path);
    QFile file(path);
    return about.isFile() && !about.isSymLink() && about.size() <= Longest && file.open(QFile::ReadOnly) ? file.read(Longest) : QByteArray();
}

static bool isBetter(qint64 score, qint64 than, bool isPoints) { return score > 0 && (than <= 0 || (isPoints ? score > than : score < than)); }

QString GameService::own(const QString &kind) const { return m_folder.filePath(QUrl::toPercentEncoding(m_player.toLower()) + '.' + kind); }

bool GameService::signIn(const QString &player, const QString &folder)
{
    m_folder.setPath(folder);
    const bool isThere = !folder.isEmpty() && m_folder.exists();
    m_player = isThere ? player : QString();
    return isThere;
}

QByteArray GameService::savedGame(const QString &name) const { return read(own(name)); }

bool GameService::save(const QString &name, const QByteArray &game) const
{
    if (QFileInfo(own(name)).isSymLink()) QFile::remove(own(name)); // or what it leads to would be overwritten
    QSaveFile file(own(name));
    return file.open(QFile::WriteOnly) && file.write(game) == game.size() && file.commit();
}

bool GameService::report(const QString &board, qint64 score, const QStringList &achievements) const
{
    QJsonObject all = QJsonDocument::fromJson(read(own(Scores))).object(), scores = all[Scores].toObject();
    if (!board.isEmpty() && score > 0) scores[board] = score;
    all["player"] = m_player;
    all[Scores] = scores;
    all["achievements"] = QJsonArray::fromStringList(achievements);
    return save(Scores, QJsonDocument(all).toJson());
}

std::vector<GameService::Entry> GameService::leaderboard(const QString &board, bool isPoints) const
{
    std::vector<Entry> entries;
    for (const QFileInfo &file : m_folder.entryInfoList({"*." + Scores}, QDir::Files | QDir::Hidden)) {
        const QJsonObject all = QJsonDocument::fromJson(read(file.filePath())).object();
        if (const qint64 score = all[Scores][board].toInteger(); score > 0)
            entries.push_back({all["player"].toString(), score, file.filePath() == own(Scores)});
    }
    std::ranges::stable_sort(entries, [=](const Entry &a, const Entry &b) { return isBetter(a.score, b.score, isPoints); });
    return entries;
}
