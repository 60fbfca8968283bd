#include "player.h"
#include <QCryptographicHash>
#include <QDir>
#include <QRegularExpression>
#include <sys/resource.h>
#include <sys/stat.h>
#include <unistd.h>

static QByteArray contentOf(const QString &path)
{
    QFile file(path);
    return file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray();
}

static void write(const QString &path, const QByteArray &content)
{
    QFile file(path);
    ASSERT_TRUE(file.open(QIODevice::WriteOnly) && file.write(content) == content.size());
}

static QByteArray sealed(const QByteArray &content)
{
    return QCryptographicHash::hash(content, QCryptographicHash::Sha256).toHex() + " \n" + content;
}

class SavedGame : public Player {
protected:
    QString file(const QString &filter = "*.synced_results4") const // this machine's
    {
        QStringList files = QDir(shared.path()).entryList({filter}, QDir::Files);
        files.removeAll(QFileInfo(elsewhere).fileName());
        return shared.filePath(files.value(0));
    }
    QByteArray saved() const
    {
        const QByteArray all = contentOf(file());
        return all.mid(all.indexOf('\n') + 1);
    }
    std::string saved(const QString &member) const
    {
        const QByteArray text = QJsonDocument({readJson(saved())[member]}).toJson(QJsonDocument::Compact);
        return text.sliced(1).chopped(1).toStdString();
    }
    // What another machine of the same player has saved.
    void saveElsewhere(const QByteArray &content)
    {
        if (elsewhere.isEmpty())
            elsewhere = file().replace(QRegularExpression("\\.[^.]+\\.synced"), ".elsewhere.synced");
        write(elsewhere, content);
    }
    QString elsewhere;
};

TEST_F(SavedGame, BeginsWithAllThatIsKnownHere)
{
    P::GetCurrWeaponPrefs(P::ak).trySetResult(14.123f, P::assembling);
    signIn();
    EXPECT_FALSE(S::syncStatus.contains(i18nController::syncStatusError)) << "nothing is wrong";
    EXPECT_EQ(readJson(saved()).size(), QMetaEnum::fromType<P::CurrentWeapon>().keyCount() + 1);
    EXPECT_EQ(saved("ak"), "[14123,0,0]");
    EXPECT_TRUE(saved().startsWith(R"({"rpg7":[0,0,0],"ptrs41":)")) << "as in the catalogue";
    EXPECT_TRUE(saved().endsWith(R"(,"achieves":[false,false,false,false,false]})"));
}

TEST_F(SavedGame, BringsTheBestOfBothSides)
{
    signIn();
    P::GetCurrWeaponPrefs(P::ak).trySetResult(15, P::assembling);
    P::GetCurrWeaponPrefs(P::ak).trySetResult(31, P::disassembling_assembling);
    A::UnlockAchieve(A::isAds);
    saveElsewhere(sealed(R"({"ak":[14123,20000,0],"achieves":[false,true,false,false,false]})"));
    S::syncComplete = false;
    sync();
    EXPECT_TRUE(S::syncComplete);
    EXPECT_FLOAT_EQ(best(P::ak).assembling, 14.123f);
    EXPECT_FLOAT_EQ(best(P::ak).disassembling, 20);
    EXPECT_TRUE(A::getAchieve(A::isShared).isUnlocked);
    EXPECT_EQ(saved("ak"), "[15000,0,31000]") << "what was measured here";
    EXPECT_EQ(saved("achieves"), "[false,false,false,true,false]");
}

TEST_F(SavedGame, KeepsWhatALaterVersionPutsIn)
{
    signIn();
    write(file(), sealed(R"({"later":{"b":1,"a":[2.5]},"ak":[9000,0,0,7000],"newmodel":[5000,0,0],"achieves":[false,false,false,false,false,true]})"));
    P::GetCurrWeaponPrefs(P::ak).trySetResult(8, P::assembling);
    sync();
    EXPECT_EQ(saved("later"), R"({"a":[2.5],"b":1})");
    EXPECT_EQ(saved("newmodel"), "[5000,0,0]");
    EXPECT_EQ(saved("ak"), "[8000,0,0,7000]");
    EXPECT_EQ(saved("achieves"), "[false,false,false,false,false,true]");
}

TEST_F(SavedGame, OfAStrangerTakesNothingAway)
{
    P::GetCurrWeaponPrefs(P::ak).trySetResult(7.5f, P::assembling);
    signIn();
    saveElsewhere(sealed(R"({"ak":[1,1299,0]})"));
    sync();
    EXPECT_EQ(best(P::ak).assembling, 7.5f) << "nobody puts an AK together in a millisecond";
    EXPECT_EQ(best(P::ak).disassembling, 0) << "or in a tenth of the gold time";
    saveElsewhere(sealed(R"({"ak":[5000,5000,0]})"));
    sync();
    startAgain();
    EXPECT_EQ(best(P::ak).assembling, 5);
    waitFor([] { return S::syncStatus.contains(i18nController::syncStatusComplete); });
    EXPECT_FALSE(P::GetCurrWeaponPrefs(P::ak).trySetResult(7, P::assembling)) << "no record, but hers";
    QFile::remove(elsewhere);
    sync();
    startAgain();
    EXPECT_EQ(best(P::ak).assembling, 7);
    EXPECT_EQ(best(P::ak).disassembling, 0);
}

// Only she knows whether a result that nobody claims any more was forged, or a broken machine's.
TEST_F(SavedGame, ThatIsGoneIsKeptForTheUserToBringBack)
{
    P::GetCurrWeaponPrefs(P::ak).trySetResult(7.5f, P::assembling);
    signIn();
    saveElsewhere(sealed(R"({"ak":[5000,5000,5000],"achieves":[false,true,false,false,false]})"));
    sync();
    A::CheckGoldAchieves();
    const auto has = [](float time, bool isShared) {
        return best(P::ak).assembling == time && A::getAchieve(A::isShared).isUnlocked == isShared && A::getAchieve(P::ak).isUnlocked == isShared;
    };
    EXPECT_TRUE(has(5, true));
    write(elsewhere, "half");
    sync();
    EXPECT_TRUE(has(5, true)) << "the rest may follow";

    for (const QString &name : QDir(shared.path()).entryList({"*synced*"}))
        QFile::remove(shared.filePath(name));
    for (int i = 0; i < 3; ++i) {
        sync();
        EXPECT_TRUE(has(7.5f, false));
        EXPECT_EQ(QDir(shared.path()).entryList({"*synced*"}).size(), 1) << "nothing comes back by itself";
        EXPECT_EQ(S::trouble, i18nController::about(Texts::ResultsGone, data.filePath("gone")));
    }
    const QDir gone(data.filePath("gone"));
    ASSERT_EQ(gone.entryList(QDir::Files).size(), 1);
    QFile::copy(gone.filePath(gone.entryList(QDir::Files)[0]), shared.filePath(gone.entryList(QDir::Files)[0]));
    sync();
    A::CheckGoldAchieves();
    EXPECT_TRUE(has(5, true));
    EXPECT_EQ(S::trouble, QString());
}

TEST_F(SavedGame, ThatIsGoneNoLongerCountsOnTheLeaderboard)
{
    signIn();
    saveElsewhere(sealed(R"({"ak":[5000,5000,5000],"achieves":[false,true,false,false,false]})"));
    sync();
    const auto says = [this](const QByteArray &text) { return contentOf(file("*.scores")).contains(text); };
    EXPECT_TRUE(waitFor([&] { return says("isShared") && says("ak.gold") && !says("\"overall\": 0"); }));
    quit();
    QFile::remove(elsewhere);
    startAgain();
    EXPECT_TRUE(waitFor([&] { return !says("isShared") && !says("ak.gold") && says("\"overall\": 0"); }));
}

TEST_F(SavedGame, RemembersWhatAnOlderCopyOfTheDataForgot)
{
    signIn();
    write(file(), sealed(R"({"ak":[5000,0,0]})"));
    P::GetCurrWeaponPrefs(P::ak).trySetResult(7.5f, P::assembling);
    for (int i = 0; i < 2; ++i) {
        sync();
        EXPECT_EQ(best(P::ak).assembling, 5);
    }
    EXPECT_EQ(QDir(shared.path()).entryList({"*synced*"}).size(), 1);
    QFile::remove(file()); // or it was forged
    for (int i = 0; i < 2; ++i) {
        sync();
        EXPECT_EQ(best(P::ak).assembling, 7.5f);
    }
}

TEST_F(SavedGame, OutlastsADriveThatIsNotMounted)
{
    signIn();
    saveElsewhere(sealed(R"({"ak":[5000,0,0],"achieves":[false,true,false,false,false]})"));
    sync();
    quit(); // all that was to be written has been
    const QString away = shared.path() + ".away";
    QDir().rename(shared.path(), away);
    QDir().mkpath(shared.path());
    for (int i = 0; i < 2; ++i) {
        startAgain();
        P::GetCurrWeaponPrefs(P::ak).trySetResult(15, P::assembling);
        sync([] { S::trySendLeaderboards(false, "a"); });
        EXPECT_EQ(best(P::ak).assembling, 5);
        EXPECT_TRUE(A::getAchieve(A::isShared).isUnlocked);
        EXPECT_EQ(S::trouble, i18nController::about(Texts::FolderMissing, shared.path()));
        EXPECT_TRUE(QDir(shared.path()).isEmpty());
    }
    S::signOut();
    signIn();
    EXPECT_EQ(best(P::ak).assembling, 15) << "she means this folder as it is";
    quit();
    QDir(shared.path()).removeRecursively();
    QDir().rename(away, shared.path());
    startAgain();
    sync();
    EXPECT_EQ(best(P::ak).assembling, 5);
}

TEST_F(SavedGame, ThatMakesNoSenseIsReportedAndKept)
{
    const QByteArray whole = sealed(R"({"ak":[1000,0,0]})");
    const struct { const char *name; QByteArray content; } games[] = {
        {"empty", ""},
        {"half written", whole.chopped(3)},
        {"two writings in one", QByteArray(whole).replace("1000", "2000")},
        {"no saved game at all", "GIF89a"},
        {"a list", sealed("[1,2]")},
        {"times with fractions", sealed(R"({"ak":[1000.5,0,0]})")},
        {"times beyond all bounds", sealed(R"({"ak":[99999999999,0,0]})")},
        {"nested without end", sealed("{\"ak\":[1000,0,0],\"x\":" + QByteArray(60000, '[') + QByteArray(60000, ']') + '}')},
        {"larger than any", sealed("{\"ak\":[1000,0,0],\"x\":\"" + QByteArray(1 << 20, 'x') + "\"}")},
        {"too few flags", sealed(R"({"ak":[1000,0,0],"achieves":[true]})")},
    };
    signIn();
    P::GetCurrWeaponPrefs(P::ak).trySetResult(15, P::assembling);
    sync();
    const QByteArray good = contentOf(file());
    for (const auto &game : games) {
        SCOPED_TRACE(game.name);
        const QString own = file();

        saveElsewhere(game.content);
        const QStringList shown = sync();
        EXPECT_TRUE(shown.contains(i18nController::syncStatusComplete)); // with all others
        EXPECT_EQ(shown.last(), i18nController::syncStatusError + ": " + QFileInfo(elsewhere).fileName());
        EXPECT_EQ(contentOf(elsewhere), game.content);
        QFile::remove(elsewhere);

        write(own, game.content);
        EXPECT_TRUE(sync().last().startsWith(i18nController::syncStatusError));
        EXPECT_EQ(saved("ak"), "[15000,0,0]");
        const QByteArray content = game.content.mid(game.content.indexOf('\n') + 1);
        const auto isKept = [&](const QString &name) { return contentOf(shared.filePath(name)).endsWith(content); };
        EXPECT_TRUE(std::ranges::any_of(QDir(shared.path()).entryList({"*damaged*"}), isKept));
        EXPECT_EQ(sync().last(), i18nController::syncStatusComplete);
    }
    EXPECT_FLOAT_EQ(best(P::ak).assembling, 15);
}

TEST_F(SavedGame, TellsWhenTheFolderFails)
{
    signIn();
    P::GetCurrWeaponPrefs(P::ak).trySetResult(15, P::assembling);
    const QByteArray before = contentOf(file());
    const auto says = [this](Texts::TextLine line) { return i18nController::about(line, shared.path()); };

    const QString away = shared.path() + ".away";
    QDir().rename(shared.path(), away);
    EXPECT_EQ(sync().last(), says(Texts::FolderMissing));
    EXPECT_EQ(S::trouble, says(Texts::FolderMissing));
    EXPECT_FALSE(QFile::exists(shared.path())); // a drive that isn't there is not made up
    QDir().rename(away, shared.path());

    rlimit limit, full{100, RLIM_INFINITY};
    getrlimit(RLIMIT_FSIZE, &limit);
    full.rlim_max = limit.rlim_max;
    signal(SIGXFSZ, SIG_IGN);
    setrlimit(RLIMIT_FSIZE, &full);
    const QStringList shownWhenFull = sync();
    setrlimit(RLIMIT_FSIZE, &limit);
    EXPECT_EQ(shownWhenFull.last(), says(Texts::FolderNotWritable));

    const uid_t user = geteuid();
    chmod(qPrintable(shared.path()), 0555);
    if (user == 0 && seteuid(65534) != 0) // nothing is read-only to root
        GTEST_SKIP();
    const QStringList shownWhenReadOnly = sync();
    if (seteuid(user) == 0)
        chmod(qPrintable(shared.path()), 0755);
    EXPECT_EQ(shownWhenReadOnly.last(), says(Texts::FolderNotWritable));

    EXPECT_EQ(contentOf(file()), before);
    EXPECT_FLOAT_EQ(best(P::ak).assembling, 15);
    EXPECT_EQ(sync().last(), i18nController::syncStatusComplete);
    EXPECT_EQ(S::trouble, QString());
}

TEST_F(SavedGame, NeverLeadsOutOfTheFolder)
{
    signIn("../../ann/\\:*?.. CON");
    EXPECT_TRUE(QFile::exists(file()));
    const QString outside = data.filePath("outside"), own = file();
    write(outside, sealed("{}"));
    QFile::remove(own);
    QFile::link(outside, own);
    QFile::link(outside, own + ".new");
    sync();
    EXPECT_EQ(contentOf(outside), sealed("{}"));
    EXPECT_FALSE(QFileInfo(own).isSymLink());

    QFile::remove(own);
    ASSERT_EQ(mkfifo(qPrintable(own), 0666), 0);
    EXPECT_EQ(sync().last(), i18nController::syncStatusComplete) << "a pipe never ends";
}

TEST_F(SavedGame, IsOneForAllWhoSignInWithTheSameName)
{
    signIn("Ann  Lee");
    saveElsewhere(sealed(R"({"ak":[3000,0,0]})"));
    S::signOut();
    signIn(" ann lee ");
    EXPECT_FLOAT_EQ(best(P::ak).assembling, 3);
}

// ---- signing in

class SignIn : public Player {};

TEST_F(SignIn, LastsUntilItIsTakenBack)
{
    EXPECT_FALSE(S::showLeaderBoards("a"));
    SignInScreen::accept("  ", shared.path());
    waitFor([] { return false; }, 50);
    EXPECT_FALSE(P::GPGLoggedIn);
    EXPECT_EQ(sync(), QStringList()); // nothing happens while signed out

    signIn();
    EXPECT_TRUE(P::GPGLoggedIn);
    S::syncStatus.clear();
    startAgain();
    EXPECT_FALSE(SignInScreen::isAsked);
    EXPECT_TRUE(waitFor([] { return S::syncStatus.contains(i18nController::syncStatusComplete); }));

    S::signOut();
    startAgain();
    EXPECT_FALSE(S::service->authenticated());
    EXPECT_FALSE(S::showLeaderBoards("a"));
    EXPECT_EQ(SignInScreen::player, "Ann"); // proposed again
    EXPECT_EQ(SignInScreen::folder, shared.path());
    SignInScreen::cancel();
}

TEST_F(SignIn, ThatIsTakenBackAtOnceLeavesHerResultsInSight)
{
    P::GetCurrWeaponPrefs(P::ak).trySetResult(15, P::assembling);
    signIn();
    startAgain();
    S::signOut();
    waitFor([] { return false; }, 100);
    EXPECT_EQ(best(P::ak).assembling, 15);
    EXPECT_FALSE(P::GPGLoggedIn);
}

TEST_F(SignIn, AsksAStrangerWhetherTheNameIsHis)
{
    P::GetCurrWeaponPrefs(P::ak).trySetResult(15, P::assembling);
    signIn();
    sync([] { A::UnlockAchieve(A::isAds); });
    S::signOut();
    const auto enter = [](const QString &name, const QString &folder) {
        SignInScreen::accept(name, folder);
        waitFor([] { return SignInScreen::isAsked || P::GPGLoggedIn; });
        return P::GPGLoggedIn;
    };

    // As if she had played on another machine only.
    const QString hers = QDir(shared.path()).entryList({"ann-*.scores"}).value(0);
    QFile::rename(shared.filePath(hers), shared.filePath(hers.section('.', 0, 0) + ".elsewhere.scores"));
    for (const QString &own : QDir(shared.path()).entryList({hers.section('.', 0, 1) + ".*"}))
        QFile::remove(shared.filePath(own));

    S::showLeaderBoards("o");
    EXPECT_FALSE(enter("Ann", shared.path() + "/away"));
    EXPECT_TRUE(SignInScreen::problem.contains("/away"));
    EXPECT_FALSE(enter("ann", shared.path()));
    EXPECT_TRUE(SignInScreen::isKnown);
    EXPECT_FALSE(enter("Eve", shared.path()));
    EXPECT_EQ(SignInScreen::formerly, "Ann") << "Eve may be Ann, who has mistyped her name";
    EXPECT_TRUE(enter("Eve", shared.path()));
    EXPECT_EQ(best(P::ak).assembling, 0) << "another player begins with nothing";
    EXPECT_FALSE(A::getAchieve(A::isAds).isUnlocked);
    waitFor([] { return LeaderboardScreen::state == LeaderboardScreen::Shown; });
    sync(LeaderboardScreen::close);
    S::signOut();

    S::showLeaderBoards("o");
    EXPECT_FALSE(enter("Ann", shared.path()));
    EXPECT_TRUE(enter("Ann", shared.path())) << "she says that it is she";
    EXPECT_EQ(best(P::ak).assembling, 15);
    EXPECT_TRUE(A::getAchieve(A::isAds).isUnlocked);
}

TEST_F(SignIn, KeepsTheResultsOfACorrectedName)
{
    P::GetCurrWeaponPrefs(P::ak).trySetResult(15, P::assembling);
    signIn("Ana");
    S::signOut();
    S::showLeaderBoards("a");
    for (const bool isFormer : {false, true}) { // the question, then her answer
        SignInScreen::accept("Anna", shared.path(), isFormer);
        waitFor([] { return SignInScreen::isAsked || LeaderboardScreen::state == LeaderboardScreen::Shown; });
    }
    EXPECT_EQ(best(P::ak).assembling, 15);
    ASSERT_EQ(LeaderboardScreen::entries.size(), 1u);
    EXPECT_EQ(LeaderboardScreen::entries[0].player, "Anna");
    sync(LeaderboardScreen::close);
    startAgain();
    EXPECT_EQ(best(P::ak).assembling, 15);
}

TEST_F(SignIn, OfAGuestEndsWithTheOwnersResults)
{
    P::GetCurrWeaponPrefs(P::ak).trySetResult(15, P::assembling);
    signIn("Ann");
    S::signOut();
    S::showLeaderBoards("o");
    for (int i = 0; i < 2; ++i) {
        SignInScreen::accept("Bob", shared.path());
        waitFor([] { return SignInScreen::isAsked || LeaderboardScreen::state == LeaderboardScreen::Shown; });
    }
    sync(LeaderboardScreen::close);
    EXPECT_EQ(best(P::ak).assembling, 0);
    S::signOut();
    EXPECT_EQ(best(P::ak).assembling, 15);
}

// ---- leaderboards

class Leaderboard : public Player {
protected:
    static std::vector<QString> open(const QString &code)
    {
        EXPECT_TRUE(S::showLeaderBoards(code));
        EXPECT_TRUE(waitFor([] { return LeaderboardScreen::state != LeaderboardScreen::Loading; }));
        std::vector<QString> lines;
        for (const auto &[place, player, result, isOwn] : LeaderboardScreen::entries)
            lines.push_back(QString("%1 %2 %3%4").arg(place).arg(player, result, isOwn ? " (own)" : ""));
        return lines;
    }
};

TEST_F(Leaderboard, HasEveryPlayerOnceWithHisBest)
{
    signIn();
    const auto record = [&](const char *name, const QByteArray &content) { write(shared.filePath(name) + ".scores", sealed(content)); };
    record("1", R"({"player":"Bob","scores":{"ak.a":12000,"overall":50}})");
    record("2", R"({"player":"bob","scores":{"ak.a":11500,"overall":2300}})");
    record("3", R"({"player":"Eve","scores":{"ak.a":14123,"overall":"1"}})");
    record("4", R"({"player":7,"scores":[]})");
    record("5", R"({"scores":{"ak.a":11000}})");
    record("7", R"({"player":"Mallory","scores":{"ak.a":1,"overall":9000000000000}})");
    write(shared.filePath("6.scores"), "half");
    P::GetCurrWeaponPrefs(P::ak).trySetResult(14.123f, P::assembling);
    using Lines = std::vector<QString>;
    EXPECT_EQ(open("a"), (Lines{"1 Bob 11.5 s", "2 Ann 14.123 s (own)", "2 Eve 14.123 s"}));
    EXPECT_EQ(open("d"), Lines{});
    const QString own = QString::number(P::OverallPts);
    EXPECT_EQ(open("o"), (Lines{"1 Bob 2300 pts", "2 Ann " + own + " pts (own)"}));

    S::syncComplete = false;
    sync(LeaderboardScreen::close);
    EXPECT_TRUE(S::syncComplete);
    EXPECT_EQ(LeaderboardScreen::state, LeaderboardScreen::Closed);
}

TEST_F(Leaderboard, GetsEachNewBestTime)
{
    P::GetCurrWeaponPrefs(P::vss).trySetResult(30, P::assembling); // before he gave his name
    signIn();
    EXPECT_TRUE(waitFor([this] {
        return contentOf(shared.filePath(QDir(shared.path()).entryList({"*.scores"}).value(0))).contains("\"vss.a\": 30000");
    }));
    P::GetCurrWeaponPrefs(P::ak).trySetResult(20, P::disassembling);
    sync([] { S::trySendLeaderboards(false, "d"); });
    P::GetCurrWeaponPrefs(P::ak).own.disassembling = 30; // the service keeps the better one
    EXPECT_EQ(open("d"), std::vector<QString>{"1 Ann 20 s (own)"});
    sync(LeaderboardScreen::close);

    const QString own = shared.filePath(QDir(shared.path()).entryList({"*.scores"}).value(0));
    write(own, sealed(R"({"player":"Ann","scores":{"ak.d":5000}})"));
    EXPECT_EQ(open("d"), std::vector<QString>{"1 Ann 20 s (own)"}) << "nobody speaks for her";
    sync(LeaderboardScreen::close);

    P::GetCurrWeaponPrefs(P::ak).trySetResult(19, P::disassembling);
    S::trySendLeaderboards(false, "d");
    S::signOut();
    quit();
    EXPECT_TRUE(contentOf(own).contains("19000")) << "it is still hers";
    EXPECT_EQ(QDir(shared.path()).entryList({"*.scores"}).size(), 1);
}
