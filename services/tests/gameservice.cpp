#include "player.h"
#include <QFile>
#include <QJsonArray>
#include <QJsonObject>
#include <csignal>
#include <sys/resource.h>
#include <sys/stat.h>

using SavedGame = Player;
using Leaderboard = Player;

static const QString Game = "synced_results4";

TEST_F(SavedGame, BringsTheBestOfBothSides)
{
    ASSERT_TRUE(signIn("Ann"));
    S::service.write(
        Game,
        QJsonObject{{"ak", QJsonArray{14123, 20000, 0}}, {"later", "version"}, {"achieves", QJsonArray{false, true, false, false, false}}});
    best(P::ak) = {15, 0, 31};
    S::TrySyncGame();
    EXPECT_EQ(best(P::ak).assembling, 14.123f);
    EXPECT_EQ(best(P::ak).disassembling, 20);
    EXPECT_TRUE(A::getAchieve(A::isShared).isUnlocked);
    EXPECT_TRUE(S::syncComplete);
    const QJsonObject saved = S::service.read(Game).toObject();
    EXPECT_EQ(saved["ak"], QJsonArray({14123, 20000, 31000}));
    EXPECT_EQ(saved["later"], "version");
    restart();
    EXPECT_EQ(best(P::ak).disassembling, 20); // kept in the store, too
}

TEST_F(SavedGame, StandsBesideWhateverElseIsInTheFolder)
{
    const QString own = shared.filePath("Ann.armourer"), diary = shared.filePath("diary");
    const auto write = [](const QString &name, const QByteArray &text) {
        QFile file(name);
        EXPECT_TRUE(file.open(QFile::WriteOnly) && file.write(text) == text.size());
    };
    write(diary, "Dear diary");
    const std::pair<const char *, std::function<void()>> cases[] = {
        {"broken", [&] { write(own, "{\"synced_results4\": {\"ak\": [1"); }},
        {"huge", [&] { write(own, '[' + QByteArray(3 << 20, ' ') + ']'); }},
        {"of other kinds", [&] { write(own, R"({"synced_results4": {"ak": ["a", -5, 1.5], "achieves": 3}})"); }},
        {"a link", [&] { QFile::link(diary, own); }},
        {"a pipe", [&] { mkfifo(qPrintable(own), 0666); }},
    };
    ASSERT_TRUE(signIn("Ann"));
    for (const auto &[what, prepare] : cases) {
        QFile::remove(own);
        prepare();
        best(P::ak) = {15, 0, 0};
        S::TrySyncGame();
        EXPECT_EQ(S::service.read(Game)["ak"], QJsonArray({15000, 0, 0})) << what;
        EXPECT_EQ(S::syncStatus, i18nController::text(Texts::SyncComplete)) << what;
    }
    EXPECT_EQ(QFileInfo(diary).size(), 10);
    EXPECT_TRUE(QFile::exists(own + ".damaged")); // kept, in case somebody can still read it
}

TEST_F(SavedGame, ThatCannotBeWrittenIsTold)
{
    ASSERT_TRUE(signIn("Ann"));
    S::service.write("later", "version");
    std::signal(SIGXFSZ, SIG_IGN);
    const rlimit full{100, RLIM_INFINITY}, free{RLIM_INFINITY, RLIM_INFINITY};
    setrlimit(RLIMIT_FSIZE, &full);
    S::TrySyncGame();
    setrlimit(RLIMIT_FSIZE, &free);
    EXPECT_FALSE(S::syncComplete);
    EXPECT_EQ(S::service.read("later"), "version");

    shared.remove();
    S::TrySyncGame();
    EXPECT_FALSE(S::syncComplete);
    EXPECT_EQ(S::syncStatus, i18nController::text(Texts::SyncError));
    EXPECT_FALSE(signIn("Ann"));
}

TEST_F(SavedGame, WaitsForItsFolder)
{
    const QString elsewhere = shared.path() + ".away";
    S::showLeaderBoards("a");
    S::service.accept("Ann", QUrl::fromLocalFile(shared.path()));
    QDir().rename(shared.path(), elsewhere);
    restart();
    QDir().rename(elsewhere, shared.path());
    S::TrySyncGame();
    EXPECT_TRUE(S::syncComplete);
}

TEST_F(Leaderboard, HasEveryPlayerWithHisBest)
{
    EXPECT_FALSE(S::showLeaderBoards("a")); // the user must sign in first
    best(P::ak) = {20, 0, 0};
    S::service.accept(" Ann ", QUrl::fromLocalFile(shared.path()));
    EXPECT_TRUE(P::GPGLoggedIn);
    signIn("Bob");
    best(P::ak) = {18, 0, 0};
    QFile::copy(shared.filePath("Ann.armourer"), shared.filePath("%41nn.armourer")); // somebody who wants to look like Ann
    signIn("Eve");
    S::service.write(*P::GetCurrWeaponPrefs().GooglePlayIDs.boards.of(P::assembling), 1); // ms
    signIn("Bob");
    EXPECT_TRUE(S::showLeaderBoards("a"));
    const QVariantList board = S::service.property("leaderboard").toList();
    ASSERT_EQ(board.size(), 2);
    EXPECT_EQ(board[0].toMap(), QVariantMap({{"player", "Bob"}, {"result", "18 s"}, {"isOwn", true}}));
    EXPECT_EQ(board[1].toMap(), QVariantMap({{"player", "Ann"}, {"result", "20 s"}, {"isOwn", false}}));
}
