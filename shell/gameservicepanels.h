// The game service's two screens as the main menu shows them: signing in, a leaderboard.
#pragma once
#include "core/guicontroller.h"

class GameServicePanels : public QObject {
    Q_OBJECT
    SHOWN(bool, isSignInAsked, isSignInAsked)
    SHOWN(QString, player, player)
    SHOWN(QUrl, folder, folder)
    SHOWN(QString, problem, problem) // why signing in failed
    SHOWN(bool, isLeaderboardOpen, isLeaderboardOpen)
    SHOWN(QVariantList, leaderboard, leaderboard) // { player, result, isOwn }, the best first
public:
    explicit GameServicePanels(QObject *parent);
    void show(const QString &resultType); // a leaderboard; he signs in first if need be
    Q_INVOKABLE void accept(const QString &player, const QUrl &folder);
    Q_INVOKABLE void close();
signals:
    void changed();

private:
    QString m_asked;
};
