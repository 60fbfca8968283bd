// A game service for systems without one: a folder that players share. Each player has a file there for each of his machines,
// so that none overwrites what another has written: scores by leaderboard, achievements and the saved game. Anybody may write there:
// what has another owner counts only on leaderboards. The main menu has the service's two screens: signing in, and a leaderboard.
#pragma once
#include "engine/shown.h"
#include <QFileDialog>
#include <QJsonObject>
#include <QObject>
#include <QUrl>
#include <QUuid>
#include <QVariant>
#include <functional>
#include <set>
#include <unistd.h>
#include <vector>

class GameService : public QObject {
    Q_OBJECT
    SHOWN(bool, isSignInAsked)
    SHOWN(QString, player)
    SHOWN(QUrl, folder)
    SHOWN(QString, problem) // why signing in failed
    SHOWN(bool, isLeaderboardOpen)
    SHOWN(QVariantList, leaderboard) // { player, result, isOwn }, the best first
public:
    static constexpr int Fastest = 1000; // ms; nobody takes a model apart in less, so somebody has made up such a time

    bool signIn(const QString &player, const QUrl &folder); // false: there is no such folder, so the user is signed out
    void askSignIn(const std::function<void()> &onSuccess);
    Q_INVOKABLE QUrl chooseFolder(const QUrl &now) const; // lets the user choose another one
    Q_INVOKABLE void accept(const QString &player, const QUrl &folder); // the user's answer to askSignIn()
    Q_INVOKABLE void close();

    // Writes this machine's file anew. `change` gets what the player's machines have shared, this one first. False: nothing is written.
    bool share(const std::function<QJsonObject(const std::vector<QJsonObject> &shared)> &change) const;
    void showLeaderboard(const QString &name, bool isPoints); // isPoints: the scores are points, not milliseconds

    // Each system user has another one: two may play under the same name.
    QString machine = QUuid::createUuidV5({}, QSysInfo::machineUniqueId() + QByteArray::number(geteuid())).toString(QUuid::Id128).left(8);
    std::function<decltype(QFileDialog::getExistingDirectory)> askFolder = QFileDialog::getExistingDirectory; // tests replace it
signals:
    void changed();
    void news(); // an achievement, a shared result or a sign-in, which the menu shows

private:
    QByteArray ownFile() const;
    std::set<std::pair<qint64, QString>> scoresOf(const QString &board, bool isPoints) const; // and their players, the best first
    std::function<void()> m_onSuccess;
};
