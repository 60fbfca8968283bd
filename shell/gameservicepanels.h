// The game service's two screens as the main menu shows them: signing in, a leaderboard.
#pragma once
#include "core/guicontroller.h"
#include <QDir>

class GameServicePanels : public QObject {
    Q_OBJECT
    SHOWN(bool, isSignInAsked, isSignInAsked)
    SHOWN(QString, player, player)
    SHOWN(QUrl, folder, folder) // empty: results stay on this machine
    Q_PROPERTY(QUrl home MEMBER home CONSTANT) // where the search for another one begins
    SHOWN(QString, problem, problem) // why signing in or the leaderboard failed, or what he is asked again
    SHOWN(bool, isKnown, isKnown)    // somebody of that name has results there
    SHOWN(QString, formerly, formerly) // the results on this machine have that name
    SHOWN(int, leaderboard, leaderboard)
    SHOWN(int, players, players) // on the leaderboard
public:
    enum Leaderboard { Closed, Loading, Shown, Failed };
    Q_ENUM(Leaderboard)
    using QObject::QObject;
    const QUrl home = QUrl::fromLocalFile(QDir::homePath());
    void onNews(); // the service only leaves word that it wants something
    Q_INVOKABLE void accept(const QString &player, const QUrl &folder, bool isFormer = false);
    Q_INVOKABLE void cancel();
    Q_INVOKABLE QVariantMap entry(int index) const; // { place, player, result, isOwn }, the best first
    Q_INVOKABLE void closeLeaderboard();
signals:
    void changed();
};
