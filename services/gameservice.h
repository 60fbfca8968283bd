// The game service where the system has none: a folder that players and machines share by whatever means. Of each player it holds
//     <player>.scores             his results and achievements
//     <player>.<saved game>
#pragma once
#include <QDir>
#include <QStringList>
#include <vector>

class GameService {
public:
    struct Entry { QString player; qint64 score; bool isOwn; };

    bool authenticated() const { return !m_player.isEmpty(); }
    bool signIn(const QString &player, const QString &folder); // false: there is no such folder
    void signOut() { m_player.clear(); }

    // His best so far, in points or milliseconds. 0: there is none.
    bool report(const QString &board, qint64 score, const QStringList &achievements) const;
    std::vector<Entry> leaderboard(const QString &board, bool isPoints) const; // the best first

    QByteArray savedGame(const QString &name) const; // empty: none yet
    bool save(const QString &name, const QByteArray &game) const;

private:
    QString own(const QString &kind) const;

    QString m_player;
    QDir m_folder;
};
