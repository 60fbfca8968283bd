#include "gameservice.h"
#include "catalogue/settings.h"
#include "catalogue/translation.h"
#include "engine/diskfolder.h"
#include "engine/store.h"
#include <QDir>
#include <QJsonDocument>

static const QByteArray Ending = ".armourer";
constexpr qint64 Longest = 1 << 17; // bytes; about ten times the size of a real player's file
constexpr qint64 Most = 1 << 25; // of all files together, since the window waits for them

static qint64 costOf(const QByteArray &text) { return text.size() + Longest / 8; } // empty files take time, too

// The names of a player's files begin so. The machine follows, after an @, but not in files of earlier versions.
static QByteArray startOf(const QString &player) { return QUrl::toPercentEncoding(player); }
QByteArray GameService::ownFile() const { return startOf(player) + '@' + machine.toUtf8() + Ending; }

static QString playerOf(const QByteArray &file) // empty if somebody wants to look like another player
{
    const QByteArray start = file.chopped(Ending.size()).split('@')[0];
    const QString player = QUrl::fromPercentEncoding(start).simplified();
    return startOf(player) == start ? player : QString();
}

bool GameService::signIn(const QString &player, const QUrl &folder)
{
    this->player = player.simplified();
    this->folder = folder;
    const bool isThere = !this->player.isEmpty() && folder.isLocalFile() && QFileInfo(folder.toLocalFile()).isDir();
    if (isThere != Settings::isSignedIn) {
        Settings::isSignedIn = isThere;
        emit news();
    }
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
    if (isSignInAsked) problem = Translation::textAbout(Texts::FolderMissing, folder.toLocalFile());
    emit changed();
    if (!isSignInAsked) m_onSuccess();
}

void GameService::close()
{
    isSignInAsked = isLeaderboardOpen = false;
    emit changed();
}

bool GameService::share(const std::function<QJsonObject(const std::vector<QJsonObject> &shared)> &change) const
{
    const DiskFolder data(dataFolder()), all(folder.toLocalFile());
    const QByteArray own = ownFile();
    // locked, as another program of this user may write the same file
    return data.lock() && all.replace(own, 0644, [&](uint owner) -> QByteArray {
        const auto [state, text] = all.read(own, Longest, owner);
        std::vector<QJsonObject> shared{QJsonDocument::fromJson(text).object()};
        if (state == DiskFolder::Unreadable) return {};
        if (shared[0].isEmpty() && !all.rename(own, own + ".damaged")) return {}; // a damaged file is kept; a new player has none
        qint64 left = Most;
        for (const QByteArray &name : all.names(startOf(player), Ending)) {
            if (name == own || playerOf(name) != player) continue;
            const QByteArray theirs = all.read(name, Longest, owner).second;
            if (theirs.isEmpty()) continue; // or somebody else could fill the folder with files in the player's name
            left -= costOf(theirs);
            if (left < 0) return {};
            shared.push_back(QJsonDocument::fromJson(theirs).object());
        }
        const QByteArray result = QJsonDocument(change(shared)).toJson(QJsonDocument::Compact);
        return result.size() > Longest ? QByteArray() : result; // it must be readable again
    });
}

std::set<std::pair<qint64, QString>> GameService::scoresOf(const QString &board, bool isPoints) const
{
    const DiskFolder all(folder.toLocalFile());
    QByteArrayList files = all.names({}, Ending);
    // first the player's own: what others put there can use up what is read
    std::ranges::partition(files, [own = ownFile()](const QByteArray &file) { return file == own; });
    std::set<std::pair<qint64, QString>> scores;
    for (qint64 left = Most; const QByteArray &file : files) {
        const QByteArray text = all.read(file, Longest).second;
        left -= costOf(text);
        if (left < 0) break;
        const qint64 score = QJsonDocument::fromJson(text)[board].toInteger();
        if (const QString player = playerOf(file); !player.isEmpty() && score >= (isPoints ? 1 : Fastest))
            scores.emplace(isPoints ? -score : score, player);
    }
    return scores;
}

void GameService::showLeaderboard(const QString &name, bool isPoints)
{
    leaderboard.clear();
    std::set<QString> listed; // once each: with the best score from all the player's machines
    for (const auto &[score, player] : scoresOf(name, isPoints))
        if (listed.insert(player).second)
            leaderboard += QVariantMap{{"player", player},
                                       {"result", isPoints ? Translation::points(-score) : Translation::seconds(double(score) / 1000)},
                                       {"isOwn", player == this->player}};
    isLeaderboardOpen = true;
    emit changed();
}
