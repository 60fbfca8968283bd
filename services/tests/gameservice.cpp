#include "player.h"
#include <QFile>

using SavedGame = Player;
using Leaderboard = Player;

static const QString AnnsGame = "/ann.synced_results4";

static QByteArray read(const QString &name)
{
    QFile file(name);
    return file.open(QFile::ReadOnly) ? file.readAll() : QByteArray();
}
static void write(const QString &name, const QByteArray &text)
{
    QFile file(name);
    EXPECT_TRUE(file.open(QFile::WriteOnly) && file.write(text) == text.size());
}

TEST_F(SavedGame, BringsTheBestOfBothSides)
{
    write(shared.path() + AnnsGame, R"({"ak": [14123, 20000, 0], "later": "version", "achieves": [false, true, false, false, false]})");
    best(P::ak) = {15, 0, 31};
    EXPECT_TRUE(S::signIn("Ann", shared.path()));
    S::TrySyncGame();
    EXPECT_EQ(best(P::ak).assembling, 14.123f);
    EXPECT_EQ(best(P::ak).disassembling, 20);
    EXPECT_TRUE(A::getAchieve(A::isShared).isUnlocked);
    const QByteArray saved = read(shared.path() + AnnsGame).simplified().replace(" ", "");
    EXPECT_TRUE(saved.contains(R"("ak":[14123,20000,31000])") && saved.contains(R"("later":"version")")) << saved.constData();
}

TEST_F(SavedGame, ThatMakesNoSenseIsMadeAnew)
{
    write(shared.path() + AnnsGame, "{\"ak\": [1");
    best(P::ak) = {15, 0, 0};
    S::signIn("Ann", shared.path());
    S::TrySyncGame();
    EXPECT_EQ(best(P::ak).assembling, 15);
    EXPECT_TRUE(read(shared.path() + AnnsGame).contains("15000"));
}

TEST_F(SavedGame, NeedsItsFolder)
{
    EXPECT_FALSE(S::signIn("Ann", shared.path() + "/missing"));
    EXPECT_FALSE(P::GPGLoggedIn);
}

TEST_F(Leaderboard, HasEveryPlayerWithHisBest)
{
    for (const auto &[player, time] : {std::pair("Ann", 20.f), {"Bob", 18.f}, {"Ann", 17.f}}) {
        best(P::ak) = {time, 0, 0};
        S::signIn(player, shared.path());
        S::service.report("ak.a", qint64(time * 1000), {});
    }
    const auto board = S::leaderboard("a");
    ASSERT_EQ(board.size(), 2u);
    EXPECT_TRUE(board[0].player == "Ann" && board[0].score == 17000 && board[0].isOwn);
    EXPECT_TRUE(board[1].player == "Bob" && !board[1].isOwn);
}
