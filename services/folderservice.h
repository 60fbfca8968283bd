// The game service where the system has none: a folder that players and machines share by whatever means, or one
// that belongs to the program alone.
//
// Every file has a single writer, one running program, so that none overwrites what another one knows:
//     <player>.<machine>.scores           his results and achievements
//     <player>.<machine>.<saved game>
// Reading puts together what all of them say. A file begins with the fingerprint of its content: one that is only
// half there yet, or damaged, is never taken for a good one. The disk may be a slow one at the other end of the
// world, so it is only ever touched from a thread of its own.
#pragma once
#include "engine/files.h"
#include "gameservice.h"
#include "servicescreens.h"
#include <QStringList>
#include <QThreadPool>
#include <map>
#include <memory>

class FolderService : public GameService {
public:
    ~FolderService() override;

    bool authenticated() const override { return !name.isEmpty(); }
    QString player() const override;
    QString place() const override { return folder; }
    void Authenticate(Answer answer) override;
    void SignOut() override;

    void ReportScore(qint64 score, const QString &board, Answer answer) override;
    void ReportProgress(const QString &achievement, bool isComplete, Answer answer) override;
    void ShowLeaderboardUI(const QString &board, std::function<void()> closed) override;

    void OpenSavedGame(const QString &name, Answer answer) override;
    void ReadSavedGame(const QString &name, std::function<void(bool, const SavedGames &)> answer) override;
    void CommitUpdate(const SavedGames &games, Answer answer) override;

private:
    struct Reports {
        std::map<QString, qint64> scores; // by leaderboard
        QStringList achievements;
        std::vector<Answer> answers; // to those that are not written yet
    };
    struct Worker {
        Worker() { pool.setMaxThreadCount(1); } // so everything happens in the order in which it was asked for
        QThreadPool pool;
        QObject home; // on the main thread, where the answers go
    };

    template<class Work, class Then> void run(Work work, Then then);
    void ask(const Answer &answer);
    void enter(const Answer &answer);
    void correct(const QString &mistyped);
    void start();
    void findMachine();
    std::function<bool()> isFolderThere() const; // for the worker: only it touches the disk
    Reports &report();
    void sendReports();
    QString ownFile(const QString &kind) const;

    QString name; // of the player who is signed in
    QString folder;
    QString machine;
    std::unique_ptr<Files::Lock> machineLock;
    Reports reports; // all since he signed in: what the file says besides, somebody else wrote
    std::unique_ptr<Worker> worker = std::make_unique<Worker>();
};
