/*
 * Tests how results travel through a shared folder, with one file for each player and machine. A
 * test signs in, changes the store or the files, shares, and then reads the sync status, the file
 * or the leaderboard. Sharing through ScoreSync merges the store with the files, while
 * GameService::share changes single entries. ScoreSync::service serves all tests, so whoever
 * changes its machine name has to put it back.
 */
#include "player.h"
#include <QFile>
#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>
#include <csignal>
#include <sys/resource.h>
#include <sys/stat.h>
#include <thread>
#include <unistd.h>

static const QString Game = "synced_results4";

class Leaderboard : public Player {
protected:
    // The callback gets what is shared, the player's own entries first, and returns what is to be
    // stored for him. Starting from a copy of those entries keeps the ones that are not being
    // changed.
    static void share(const GameService &service, const QString &name, const QJsonValue &value)
    {
        EXPECT_TRUE(service.share([&](const std::vector<QJsonObject> &shared) {
            QJsonObject own = shared[0];
            own[name] = value;
            return own;
        })) << name;
    }
    QString ofThisMachine(const QString &player) const { return shared.filePath(player + '@' + ScoreSync::service.machine + ".armourer"); }
};

class SavedGame : public Leaderboard {
protected:
    // A file that cannot be opened gives a null value, so the comparison in the test fails with a
    // message.
    QJsonValue saved(const QString &entry) const
    {
        QFile file(ofThisMachine("Ann"));
        return file.open(QFile::ReadOnly) ? QJsonDocument::fromJson(file.readAll())[entry] : QJsonValue();
    }
};

TEST_F(SavedGame, BringsTheBestOfAllMachines)
{
    ASSERT_TRUE(signIn("Ann"));
    // The machine name is part of the file name, so sharing under another one makes the file of a
    // second machine.
    const QString home = std::exchange(ScoreSync::service.machine, "laptop");
    share(ScoreSync::service, Game,
          QJsonObject{{"ak", QJsonArray{14123, 0, 0}}, {"achieves", QJsonArray{false, true, false, false, false}}});
    ScoreSync::service.machine = home;
    share(ScoreSync::service, Game, QJsonObject{{"ak", QJsonArray{14500, 20000, 0}}, {"later", "version"}});
    // The store has seconds, the files have milliseconds, and 0 means no time yet. Of 15 s, 14500
    // and 14123 the last wins; 20000 stands against no time; 31 s is known only here and is shared
    // as 31000.
    setBest(15, 0, 31);
    ScoreSync::share();
    EXPECT_EQ(best(GameModes::attaching), 14.123f);
    EXPECT_EQ(best(GameModes::detaching), 20);
    EXPECT_TRUE(AchievementList::achievement(AchievementList::SharedLink).isUnlocked());
    EXPECT_EQ(ScoreSync::syncStatus, Translation::text(Texts::SyncComplete));
    EXPECT_EQ(saved(Game)["ak"], QJsonArray({14123, 20000, 31000}));
    // An entry that this program does not know must outlive its sharing.
    EXPECT_EQ(saved(Game)["later"], "version");
    restart();
    EXPECT_EQ(best(GameModes::detaching), 20); // kept in the store, too
}

TEST_F(SavedGame, StandsBesideWhateverElseIsInTheFolder)
{
    const QString own = ofThisMachine("Ann"), diary = shared.filePath("diary");
    const auto write = [](const QString &name, const QByteArray &text) {
        QFile file(name);
        EXPECT_TRUE(file.open(QFile::WriteOnly) && file.write(text) == text.size());
    };
    write(diary, "Dear diary");
    // Each case leaves something else in the folder, mostly under the name of Ann's own file.
    // Sharing has to end well each time, with only her own 15 s in the file.
    const std::pair<const char *, std::function<void()>> cases[] = {
        {"broken", [&] { write(own, "{\"synced_results4\": {\"ak\": [1"); }},
        {"huge", [&] { write(own, '[' + QByteArray(3 << 20, ' ') + ']'); }},
        {"of other kinds", [&] { write(own, R"({"synced_results4": {"ak": ["a", -5, 1.5], "achieves": 3}})"); }},
        {"a link", [&] { QFile::link(diary, own); }},
        {"a pipe", [&] { mkfifo(qPrintable(own), 0666); }},
        {"somebody else's",
         [&] {
             // These times of 1 s would beat her 15 s, but the file belongs to another user and
             // must not count.
             const QString made = shared.filePath("Ann@made.armourer");
             write(made, R"({"synced_results4": {"ak": [1000, 1000, 1000], "up": 1}})");
             if (chown(qPrintable(made), 1, 1) != 0) QFile::remove(made); // only an administrator's test can do that
         }},
    };
    ASSERT_TRUE(signIn("Ann"));
    for (const auto &[what, prepare] : cases) {
        // Clears away what the last case left; for the link this removes the link and not the
        // diary.
        QFile::remove(own);
        prepare();
        // Sets the time anew, so that one wrongly taken over in an earlier case cannot spoil the
        // later ones.
        setBest(15, 0, 0);
        ScoreSync::share();
        EXPECT_EQ(saved(Game)["ak"], QJsonArray({15000, 0, 0})) << what;
        EXPECT_EQ(ScoreSync::syncStatus, Translation::text(Texts::SyncComplete)) << what;
    }
    // "Dear diary" has 10 bytes: nothing was written through the link.
    EXPECT_EQ(QFileInfo(diary).size(), 10);
    EXPECT_TRUE(QFile::exists(own + ".damaged")); // kept, in case somebody can still read it
}

TEST_F(SavedGame, ThatCannotBeWrittenIsTold)
{
    ASSERT_TRUE(signIn("Ann"));
    share(ScoreSync::service, "later", "version");
    // Writing beyond the limit raises this signal, which would end the process; when it is
    // ignored, the write fails with an error instead.
    std::signal(SIGXFSZ, SIG_IGN);
    // Only the soft limit is 100 bytes. The hard one stays unlimited, so the process may lift the
    // limit again.
    const rlimit full{100, RLIM_INFINITY}, free{RLIM_INFINITY, RLIM_INFINITY};
    setrlimit(RLIMIT_FSIZE, &full);
    ScoreSync::share();
    // The limit holds for the whole process, so it is lifted before anything else is written.
    setrlimit(RLIMIT_FSIZE, &free);
    EXPECT_EQ(ScoreSync::syncStatus, Translation::text(Texts::SyncError));
    // The failed attempt must leave the earlier file as it was.
    EXPECT_EQ(saved("later"), "version");

    shared.remove();
    ScoreSync::share();
    EXPECT_EQ(ScoreSync::syncStatus, Translation::text(Texts::SyncError));
    EXPECT_FALSE(signIn("Ann"));
}

TEST_F(SavedGame, NeedsANewSignInOnceItsFolderIsGone)
{
    ScoreSync::openLeaderboard("a");
    ScoreSync::service.accept("Ann", QUrl::fromLocalFile(shared.path()));
    shared.remove();
    // The restart tries to restore the sign-in, which fails without the folder, but the name is
    // kept for the next sign-in.
    restart();
    EXPECT_FALSE(Settings::isSignedIn);
    ScoreSync::openLeaderboard("a");
    EXPECT_TRUE(ScoreSync::service.property("isSignInAsked").toBool());
    EXPECT_EQ(ScoreSync::service.player, "Ann") << "as the sign-in proposes";
}

TEST_F(Leaderboard, HasEveryPlayerWithHisBest)
{
    ScoreSync::openLeaderboard("a");
    EXPECT_TRUE(ScoreSync::service.property("isSignInAsked").toBool());
    setBest(20, 0, 0);
    // The spaces around the name have to go: the board below lists "Ann".
    ScoreSync::service.accept(" Ann ", QUrl::fromLocalFile(shared.path()));
    EXPECT_TRUE(Settings::isSignedIn);
    signIn("Bob");
    setBest(18, 0, 0);
    // %41 is the percent-encoded A, so the copy's name would decode to Ann's. The board may still
    // have only one Ann.
    QFile::copy(ofThisMachine("Ann"), ofThisMachine("%41nn")); // somebody who wants to look like Ann
    signIn("Eve");
    // Eve's time of 1 ms would lead the board, yet only Bob and Ann are expected on it.
    share(ScoreSync::service, "ak.a", 1); // ms
    signIn("Bob");
    ScoreSync::openLeaderboard("a");
    const QVariantList board = ScoreSync::service.property("leaderboard").toList();
    ASSERT_EQ(board.size(), 2);
    EXPECT_EQ(board[0].toMap(), QVariantMap({{"player", "Bob"}, {"result", "18 s"}, {"isOwn", true}}));
    EXPECT_EQ(board[1].toMap(), QVariantMap({{"player", "Ann"}, {"result", "20 s"}, {"isOwn", false}}));
}

TEST_F(Leaderboard, KeepsWhatTwoUsersOfOneMachineShareUnderTheSameName)
{
    if (geteuid() != 0) GTEST_SKIP() << "only an administrator's test can be two users";
    // The process goes on as user 1 below and still has to reach both folders.
    chmod(qPrintable(dataFolder()), 0777);
    chmod(qPrintable(shared.path()), 01777); // nobody can rename what others own
    // The users take turns twice, so each shares again after the other one did. Both entries must
    // still be there at the end.
    for (const uint user : {0, 1, 0, 1}) {
        EXPECT_EQ(seteuid(user), 0);
        GameService service;
        service.signIn("Ann", QUrl::fromLocalFile(shared.path()));
        share(service, "user" + QString::number(user), 20000);
        // The rest of the test, and the removal of the folders, need the administrator's rights
        // again.
        EXPECT_EQ(seteuid(0), 0);
    }
    ASSERT_TRUE(signIn("Bob"));
    for (const char *board : {"user0", "user1"}) {
        ScoreSync::service.showLeaderboard(board, false);
        EXPECT_EQ(ScoreSync::service.property("leaderboard").toList().size(), 1) << board;
    }
}

TEST_F(Leaderboard, LosesNothingThatOnePlayerSharesFromSeveralProgramsAtOnce)
{
    constexpr int Boards = 50;
    // Two programs use the same machine name and thus compete for one file; the third writes
    // another file of the same player. Their boards have different names, so a lost write shows as
    // an empty board.
    const std::pair<const char *, const char *> programs[] = {{"first", "desk"}, {"second", "desk"}, {"third", "laptop"}};
    ASSERT_TRUE(signIn("Ann"));
    std::vector<std::thread> all;
    for (const auto &[program, machine] : programs)
        all.emplace_back([=, this] {
            // Each thread has a service of its own, as separate programs would.
            GameService service;
            service.machine = machine;
            service.signIn("Ann", QUrl::fromLocalFile(shared.path()));
            for (int board = 0; board < Boards; ++board) share(service, program + QString::number(board), 20000);
        });
    for (std::thread &program : all) program.join();
    ASSERT_TRUE(signIn("Bob"));
    for (const auto &[program, machine] : programs)
        for (int board = 0; board < Boards; ++board) {
            ScoreSync::service.showLeaderboard(program + QString::number(board), false);
            // None would mean a lost result, and two that Ann is listed once for each of her
            // files.
            EXPECT_EQ(ScoreSync::service.property("leaderboard").toList().size(), 1) << program << board;
        }
}
