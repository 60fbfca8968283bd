/*
 * Tests what becomes of a run's time, from points and medals down to the bytes on the disk. The
 * Results tests go through the catalogue, after a whole start of the program. The Disk tests open
 * stores of their own on a path in a temporary folder, and then damage, empty, block or replace
 * the files under them. Many steps there depend on what the step before has left on the disk.
 */
#include "freshstart.h"
#include <QCoreApplication>
#include <QDir>
#include <QEventLoop>
#include <QSettings>
#include <csignal>
#include <sys/resource.h>
#include <sys/stat.h>

using Results = FreshStart;

// Points are 1000 times the gold norm divided by the time, rounded down: 14000 / 17.99 gives 778.
// The medal is taken from the points and not from the time, so 22.01 s still earns bronze: it has
// 636 points, as 22 s has. 18 s has 777, one less than silver needs here.
TEST_F(Results, FollowTheNorms)
{
    const struct {
        float time;
        GameModes::GameMode run;
        int points;
        BestTimes::Medal medal;
    } runs[] = {
        // of a model with 22, 18, 14 s
        {14, GameModes::attaching, 1000, BestTimes::gold},
        {14.001f, GameModes::attaching, 999, BestTimes::silver},
        {7, GameModes::attaching, 2000, BestTimes::gold},
        {0.5f, GameModes::attaching, 14000, BestTimes::gold}, // the most that a run can earn
        {1e-30f, GameModes::attaching, 14000, BestTimes::gold},
        {17.99f, GameModes::attaching, 778, BestTimes::silver},
        {18, GameModes::attaching, 777, BestTimes::bronze}, // the points are rounded down
        {22.01f, GameModes::attaching, 636, BestTimes::bronze},
        {22.02f, GameModes::attaching, 635, BestTimes::noMedal},
        {13, GameModes::detaching, 1000, BestTimes::gold},
        {28, GameModes::detaching_attaching, 1000, BestTimes::gold},
        {0, GameModes::attaching, 0, BestTimes::noMedal},
        {-1, GameModes::attaching, 0, BestTimes::noMedal},
    };
    const Catalogue::ModelEntry &entry = Catalogue::current();
    for (const auto &[time, run, points, medal] : runs) {
        EXPECT_EQ(entry.pointsFor(time, run), points) << time;
        EXPECT_EQ(entry.medalFor(points, run), medal) << time;
    }
}

// The rows run in order on one store, so each best time is what the rows before it have left.
// Times are rounded to thousandths before they are compared: 15.2004 becomes 15.2, which is no
// better than the stored 15.2. A time of 0 means that there is none, so it must not win as the
// smallest number.
TEST_F(Results, KeepOnlyBetterTimes)
{
    const Catalogue::ModelEntry &entry = Catalogue::current();
    const struct {
        float offered;
        bool isBest;
        float best;
        int points;
        BestTimes::Medal medal;
    } runs[] = {
        {0, false, 0, 0, BestTimes::noMedal},
        {-3, false, 0, 0, BestTimes::noMedal},
        {0.0004f, false, 0, 0, BestTimes::noMedal}, // rounds to 0
        {15.2f, true, 15.2f, 921, BestTimes::silver},
        {15.2f, false, 15.2f, 921, BestTimes::silver},
        {15.2004f, false, 15.2f, 921, BestTimes::silver},
        {14, true, 14, 1000, BestTimes::gold},
        {10.0625f, true, 10.063f, 1391, BestTimes::gold}, // a half is rounded up
        {10.0624f, true, 10.062f, 1391, BestTimes::gold},
        {0, false, 10.062f, 1391, BestTimes::gold},
    };
    for (const auto &[offered, isBest, best, points, medal] : runs) {
        EXPECT_EQ(entry.setIfBest(offered, GameModes::attaching), isBest) << offered;
        EXPECT_EQ(entry.best(GameModes::attaching), best) << offered;
        EXPECT_EQ(entry.points(GameModes::attaching), points) << offered;
        EXPECT_EQ(entry.medal(GameModes::attaching), medal) << offered;
        // The other modes and models have no times yet, so the total is this one run's points.
        EXPECT_EQ(Catalogue::earnedPoints(), points) << offered;
    }
}

TEST_F(Results, OutliveTheProgram)
{
    const Catalogue::ModelEntry &entry = Catalogue::entryOf("_9a91");
    entry.setIfBest(8, GameModes::attaching);
    entry.setIfBest(8, GameModes::detaching);
    EXPECT_FALSE(entry.isAllGold());
    entry.setIfBest(16, GameModes::detaching_attaching);
    // All three timed modes need gold; two were not enough above.
    EXPECT_TRUE(entry.isAllGold());
    Catalogue::entryOf("coltsaa").setIfBest(2, GameModes::attaching);
    EXPECT_EQ(Catalogue::earnedPoints(), 4000);

    // The new store opens the same file, so what is read from here on has been on the disk.
    restart();
    EXPECT_EQ(Catalogue::entryOf("_9a91").best(GameModes::detaching_attaching), 16);
    EXPECT_TRUE(Catalogue::entryOf("_9a91").isAllGold());
    EXPECT_EQ(Catalogue::earnedPoints(), 4000);
}

// Compares totals over the first 131 models: they reveal a typing error in the catalogue's table.
TEST_F(Results, HaveARecordForEveryModel)
{
    std::map<int, int> releases, points, badges;
    std::map<QString, int> kinds;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries()) {
        ++releases[entry.releaseOrder];
        for (const GameModes::GameMode run : BestTimes::timedModes) {
            const auto &n = entry.norms[run];
            // The norms must fall strictly from bronze to gold and stay above 0; with two equal
            // ones a medal could not be told from the next.
            EXPECT_TRUE(n[BestTimes::bronze].time > n[BestTimes::silver].time && n[BestTimes::silver].time > n[BestTimes::gold].time &&
                        n[BestTimes::gold].time > 0)
                << entry.name << BestTimes::codes[run];
        }
        // Later models are left out of the totals, so that adding one does not change the numbers
        // below.
        if (entry.releaseOrder > 131) continue;
        ++kinds[entry.kind];
        ++points[entry.allGoldPoints];
        // 0 is neither, 1 a hero, 2 restricted, 3 both. The expected map has no 3: none of these
        // models is both.
        ++badges[entry.isHero + 2 * entry.isRestricted];
    }
    EXPECT_TRUE(releases.begin()->first == 1 && releases.rbegin()->first == int(Catalogue::entries().size()))
        << "each has a number of its own";
    // Each of the three maps must add up to 131, as here: 29 + 23 + 9 + 21 + 27 + 8 + 11 + 3.
    EXPECT_EQ(kinds,
              (std::map<QString, int>{
                  {"ar", 29}, {"smg", 23}, {"mg", 9}, {"rifle", 21}, {"pistol", 27}, {"revolver", 8}, {"shotgun", 11}, {"launcher", 3}}));
    EXPECT_EQ(points, (std::map<int, int>{{100, 55}, {150, 44}, {200, 16}, {250, 10}, {300, 4}, {500, 2}}));
    EXPECT_EQ(badges, (std::map<int, int>{{0, 46}, {1, 11}, {2, 74}}));
}

// QCoreApplication keeps a reference to argc and the pointer argv, so both must live as long as it
// does. In one file, statics are built from top to bottom: app has to come last.
static int argc = 1;
static char name[] = "tests", *argv[] = {name, nullptr};
static const QCoreApplication app(argc, argv); // the store's timer needs it

class Disk : public testing::Test {
protected:
    void write(const QByteArray &content) const
    {
        QFile file(path);
        EXPECT_TRUE(file.open(QFile::WriteOnly) && file.write(content) == content.size());
    }
    // Must stand before path, which is made from it.
    const QTemporaryDir folder;
    const QString path = folder.filePath("store.db");
};

// Each kind of damage must be repaired from the copy at the first opening, and the second opening
// must find a sound file.
TEST_F(Disk, BringsBackWhatDamageHasTaken)
{
    Store{path}.setBest("ak.assembling", 14.5);
    // Braces are needed: Store(path); would declare a variable named path.
    Store{path}; // this start makes the copy
    QFile file(path);
    ASSERT_TRUE(file.open(QFile::ReadOnly));
    // 14.5 is 40 2D and then zeros as a big-endian double. The length is given because a zero byte
    // would otherwise end the text.
    const QByteArray sound = file.readAll(), time("\x40\x2d\0\0", 4); // as SQLite writes 14.5
    // Nothing at all, only zeros, a missing end, another number in place of the time, and one
    // changed byte. The fourth still has the form of a database: only its content is wrong.
    const QByteArray damages[] = {"", QByteArray(5000, '\0'), sound.first(sound.size() - 99),
                                  QByteArray(sound).replace(sound.indexOf(time), 4, "time"), QByteArray(sound).replace(47, 1, "?")};
    for (const QByteArray &damaged : damages) {
        write(damaged);
        for (const bool isFirstStart : {true, false}) {
            const Store store(path);
            EXPECT_EQ(store.value("ak.assembling").toDouble(), 14.5) << damaged.size();
            EXPECT_EQ(store.wasDamaged, isFirstStart) << damaged.size();
        }
    }
}

// The time from the ini file is taken over once. When the store and its copy are lost afterwards,
// it stays lost, and wasDamaged tells emptied files from missing ones.
TEST_F(Disk, TellsThatEverythingIsGone)
{
    QSettings(folder.filePath("store.ini"), QSettings::IniFormat).setValue("ak.assembling", 14.5); // by an earlier version
    EXPECT_EQ(Store(path).value("ak.assembling").toDouble(), 14.5);
    // The deleted files come first: the openings and the change in that round create both again,
    // and the second round needs them there to empty them.
    for (const bool isDeleted : {true, false}) {
        for (const char *ending : {"", ".copy"}) EXPECT_TRUE(isDeleted ? QFile::remove(path + ending) : QFile::resize(path + ending, 0));
        EXPECT_EQ(Store(path).wasDamaged, !isDeleted) << "a folder without them is as at the first start";
        EXPECT_FALSE(Store(path).contains("ak.assembling")) << "an old time does not come back";
        Store(path).setValue("player", "Ann");
        // The loss is told once; after the next save the store counts as sound.
        EXPECT_FALSE(Store(path).wasDamaged) << isDeleted;
    }
}

// Only the player changes after the files were emptied, but the save must also write the time that
// it had saved before.
TEST_F(Disk, IsFilledAgainIfItWasEmptiedMeanwhile)
{
    Store store(path);
    store.setBest("ak.assembling", 14.5);
    EXPECT_TRUE(store.save());
    for (const char *ending : {"", ".copy"}) QFile::resize(path + ending, 0);
    store.setValue("player", "Ann");
    EXPECT_TRUE(store.save());
    EXPECT_EQ(Store(path).value("ak.assembling"), 14.5);
    EXPECT_EQ(Store(path).value("player"), "Ann");
}

TEST_F(Disk, IsWrittenOnceASliderRests)
{
    Store store(path);
    QFile::remove(path);
    // The link leads to a file that does not exist, and a store does not write through links. So
    // the attempt fails, and notSaved makes it countable.
    QFile::link(folder.filePath("nowhere"), path); // so that the attempt is told
    int attempts = 0;
    QEventLoop untilSaved;
    QObject::connect(&store, &Store::notSaved, &untilSaved, [&] { ++attempts, untilSaved.quit(); });
    for (int percent = 0; percent < 100; ++percent) {
        store.setValue("audioVolume", percent);
        // Lets a timer that is due fire between the changes; without this, the 0 below would prove
        // nothing.
        QCoreApplication::processEvents();
    }
    EXPECT_EQ(attempts, 0);
    // Waits until the lambda above quits the loop, which happens at the first failed attempt.
    untilSaved.exec();
    EXPECT_EQ(attempts, 1);
}

// Both stores are opened before either saves, so early does not know of the 15. Its save has to
// compare with the file: 15 stays against 20, and the time for the other key is added.
TEST_F(Disk, KeepsTheBestTimeOfTwoPrograms)
{
    Store early(path), late(path);
    late.setBest("ak.assembling", 15);
    EXPECT_TRUE(late.save());
    early.setBest("ak.assembling", 20);
    early.setBest("ak.disassembling", 30);
    EXPECT_TRUE(early.save());
    EXPECT_EQ(Store(path).value("ak.assembling"), 15);
    EXPECT_EQ(Store(path).value("ak.disassembling"), 30);
}

TEST_F(Disk, ThatIsFullLosesNothing)
{
    Store store(path);
    store.setValue("player", "Ann");
    EXPECT_TRUE(store.save());
    // A write beyond the size limit raises this signal, which ends the process by default.
    // Ignored, it lets the write fail with an error instead, much as on a full disk.
    std::signal(SIGXFSZ, SIG_IGN);
    // Only the soft limit is 100 bytes. The hard one stays unlimited, so that the process may
    // raise the soft one again below.
    const rlimit full{100, RLIM_INFINITY}, free{RLIM_INFINITY, RLIM_INFINITY};
    setrlimit(RLIMIT_FSIZE, &full);
    int told = 0;
    QObject::connect(&store, &Store::notSaved, [&] { ++told; });
    store.setBest("ak.assembling", 14.5);
    for (int attempt = 0; attempt < 3; ++attempt) EXPECT_FALSE(store.save());
    EXPECT_EQ(told, 1) << "each change in the settings would open the message again";
    setrlimit(RLIMIT_FSIZE, &free);
    EXPECT_EQ(Store(path).value("player"), "Ann");
    // The store still holds the time after the failed attempts, so one more save is enough.
    EXPECT_TRUE(store.save());
    EXPECT_EQ(Store(path).value("ak.assembling"), 14.5);
}

TEST_F(Disk, NeitherWaitsForAPipeNorFollowsALink)
{
    // /dev/null is no folder, so no file can be opened there; that is not damage.
    EXPECT_FALSE(Store("/dev/null/store.db").wasDamaged);
    // Opening a pipe can block until somebody opens its other end. With pipes in place of the side
    // files, a store that simply opened them would hang here.
    for (const char *ending : {"-journal", ".copy", ".copy-journal", ".new"}) mkfifo(qPrintable(path + ending), 0600);
    EXPECT_TRUE(Store(path).save());
    QFile::remove(path);
    ASSERT_EQ(mkfifo(qPrintable(path), 0600), 0);
    EXPECT_FALSE(Store(path).save());
    QFile::remove(path);
    const QString diary = folder.filePath("diary");
    // The link's target does not exist yet: a save that followed the link would create it.
    QFile::link(diary, path);
    EXPECT_FALSE(Store(path).save());
    EXPECT_FALSE(QFile::exists(diary));
}
