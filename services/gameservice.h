// Keeps leaderboards, achievements and saved games for a player, on whichever machine he plays.
// Every answer comes on the main thread, after the call that asked for it has returned.
#pragma once
#include <QByteArray>
#include <QString>
#include <functional>
#include <vector>

class GameService {
public:
    using Answer = std::function<void(bool success)>;

    struct SavedGame {
        QString name;
        QString description;
        QByteArray data; // none: what is there can't be read
        bool isOwn = false;  // of this program: the next one takes its place
        QString folder = {}; // on this machine, for one that nobody else shall read
    };
    using SavedGames = std::vector<SavedGame>;

    virtual ~GameService() = default;

    virtual bool authenticated() const = 0;
    virtual QString player() const = 0; // his id
    virtual QString place() const = 0;  // where his results go, as he knows it
    virtual void Authenticate(Answer answer) = 0; // may ask the user who he is
    virtual void SignOut() = 0;

    virtual void ReportScore(qint64 score, const QString &board, Answer answer) = 0; // the best one counts
    virtual void ReportProgress(const QString &achievement, bool isComplete, Answer answer) = 0;
    virtual void ShowLeaderboardUI(const QString &board, std::function<void()> closed) = 0;

    // A game that several machines saved has a version of each, the newest first. Nobody but the caller can
    // tell what is best in each of them, so it merges them and saves the result.
    virtual void OpenSavedGame(const QString &name, Answer answer) = 0; // is the service there at all?
    virtual void ReadSavedGame(const QString &name, std::function<void(bool success, const SavedGames &versions)> answer) = 0;
    virtual void CommitUpdate(const SavedGames &games, Answer answer) = 0; // in this order, up to the first that fails
};
