#include "freshstart.h"
#include <QDir>
#include <csignal>
#include <sys/resource.h>
#include <sys/stat.h>

using Results = FreshStart;

TEST_F(Results, FollowTheNorms)
{
    using Kind = P::ResultType;
    const struct {
        float time;
        Kind kind;
        int points;
        P::MedalType medal;
    } runs[] = {
        // of a model with 22, 18, 14 s
        {14, P::assembling, 1000, P::gold},      {14.001f, P::assembling, 999, P::silver},
        {7, P::assembling, 2000, P::gold},       {0.5f, P::assembling, 14000, P::gold}, // the most that a run can earn
        {1e-30f, P::assembling, 14000, P::gold}, {17.99f, P::assembling, 778, P::silver},
        {18, P::assembling, 777, P::bronze}, // the points are rounded down
        {22.01f, P::assembling, 636, P::bronze}, {22.02f, P::assembling, 635, P::no_medal},
        {13, P::disassembling, 1000, P::gold},   {28, P::disassembling_assembling, 1000, P::gold},
        {0, P::assembling, 0, P::no_medal},      {-1, P::assembling, 0, P::no_medal},
        {14, Kind(3), 0, P::no_medal},
    };
    const P::WeaponPrefs &record = P::GetCurrWeaponPrefs();
    for (const auto &[time, kind, points, medal] : runs) {
        EXPECT_EQ(record.calcPtResult(time, kind), points) << time;
        EXPECT_EQ(record.calcMedalResult(points, kind), medal) << time;
    }
}

TEST_F(Results, KeepOnlyBetterTimes)
{
    P::WeaponPrefs &record = P::GetCurrWeaponPrefs();
    const struct {
        float offered;
        bool isBest;
        float best;
        int points;
        P::MedalType medal;
    } runs[] = {
        {0, false, 0, 0, P::no_medal},
        {-3, false, 0, 0, P::no_medal},
        {0.0004f, false, 0, 0, P::no_medal}, // rounds to 0
        {15.2f, true, 15.2f, 921, P::silver},
        {15.2f, false, 15.2f, 921, P::silver},
        {15.2004f, false, 15.2f, 921, P::silver},
        {14, true, 14, 1000, P::gold},
        {10.0625f, true, 10.063f, 1391, P::gold}, // a half is rounded up
        {10.0624f, true, 10.062f, 1391, P::gold},
        {0, false, 10.062f, 1391, P::gold},
    };
    for (const auto &[offered, isBest, best, points, medal] : runs) {
        EXPECT_EQ(record.trySetResult(offered, P::assembling), isBest) << offered;
        EXPECT_EQ(record.result.assembling, best) << offered;
        EXPECT_EQ(record.ptResult.assembling, points) << offered;
        EXPECT_EQ(record.medalResult.assembling, medal) << offered;
        EXPECT_EQ(P::OverallPts, points) << offered;
    }
    EXPECT_FALSE(record.trySetResult(1, P::ResultType(3)));
}

TEST_F(Results, OutliveTheProgram)
{
    P::WeaponPrefs &record = P::GetCurrWeaponPrefs(P::_9a91);
    record.trySetResult(8, P::assembling);
    record.trySetResult(8, P::disassembling);
    EXPECT_FALSE(record.isAllGold);
    record.trySetResult(16, P::disassembling_assembling);
    EXPECT_TRUE(record.isAllGold);
    P::GetCurrWeaponPrefs(P::coltsaa).trySetResult(2, P::assembling);
    EXPECT_EQ(P::OverallPts, 4000);

    restart();
    EXPECT_EQ(P::GetCurrWeaponPrefs(P::_9a91).result.disassembling_assembling, 16);
    EXPECT_TRUE(P::GetCurrWeaponPrefs(P::_9a91).isAllGold);
    EXPECT_EQ(P::OverallPts, 4000);
}

// Compares totals over the first 131 models: they reveal a typing error in the catalogue's table.
TEST_F(Results, HaveARecordForEveryModel)
{
    std::map<int, int> releases, types, points, badges;
    for (const auto &[weapon, record] : P::WeaponsPrefs) {
        ++releases[record.gameReleaseOrder];
        for (const auto &[kind, code] : P::kinds) {
            const P::Norms &n = *record.normative.of(kind);
            EXPECT_TRUE(n[P::bronze].time > n[P::silver].time && n[P::silver].time > n[P::gold].time && n[P::gold].time > 0)
                << record.gunName << code;
        }
        EXPECT_NE(record.GooglePlayIDs.allGoldAchieveId, "");
        EXPECT_EQ(record.GooglePlayIDs.boards.disassembling_assembling.isEmpty(), record.gameReleaseOrder > 65) << record.gunName;
        if (record.gameReleaseOrder > 131) continue;
        ++types[record.weaponType];
        ++points[record.allGoldAchievePoints];
        ++badges[record.isHero + 2 * record.isRestricted];
    }
    EXPECT_TRUE(releases.begin()->first == 1 && releases.rbegin()->first == int(P::WeaponsPrefs.size())) << "a model without a row";
    EXPECT_EQ(
        types,
        (std::map<int, int>{
            {P::ar, 29}, {P::smg, 23}, {P::mg, 9}, {P::rifle, 21}, {P::pistol, 27}, {P::revolver, 8}, {P::shotgun, 11}, {P::launcher, 3}}));
    EXPECT_EQ(points, (std::map<int, int>{{100, 55}, {150, 44}, {200, 16}, {250, 10}, {300, 4}, {500, 2}}));
    EXPECT_EQ(badges, (std::map<int, int>{{0, 46}, {1, 11}, {2, 74}}));
}

class Disk : public testing::Test {
protected:
    void write(const QByteArray &content) const
    {
        QFile file(path);
        EXPECT_TRUE(file.open(QFile::WriteOnly) && file.write(content) == content.size());
    }
    const QTemporaryDir folder;
    const QString path = folder.filePath("store.db");
};

TEST_F(Disk, BringsBackWhatDamageHasTaken)
{
    Store{path}.setBest("ak.assembling", 14.5);
    Store{path}; // this start makes the copy
    QFile file(path);
    ASSERT_TRUE(file.open(QFile::ReadOnly));
    const QByteArray sound = file.readAll(), time("\x40\x2d\0\0", 4); // as SQLite writes 14.5
    const QByteArray damages[] = {"", QByteArray(5000, '\0'), sound.first(sound.size() - 99),
                                  QByteArray(sound).replace(sound.indexOf(time), 4, "time")};
    for (const QByteArray &damaged : damages) {
        write(damaged);
        for (const bool isFirstStart : {true, false}) {
            const Store store(path);
            EXPECT_EQ(store.value("ak.assembling").toDouble(), 14.5) << damaged.size();
            EXPECT_EQ(store.wasDamaged, isFirstStart) << damaged.size();
        }
    }
}

TEST_F(Disk, TellsThatEverythingIsGone)
{
    const QString made = folder.filePath("made"), path = made + "/store.db";
    EXPECT_FALSE(Store(path).wasDamaged); // the first start
    for (const bool isDeleted : {true, false}) {
        for (const QString &each : QDir(made).entryList(QDir::Files))
            EXPECT_TRUE(isDeleted ? QFile::remove(made + '/' + each) : QFile::resize(made + '/' + each, 0));
        EXPECT_TRUE(Store(path).wasDamaged) << isDeleted;
        Store(path).setValue("player", "Ann");
        EXPECT_FALSE(Store(path).wasDamaged) << isDeleted;
    }
}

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
    std::signal(SIGXFSZ, SIG_IGN);
    const rlimit full{100, RLIM_INFINITY}, free{RLIM_INFINITY, RLIM_INFINITY};
    setrlimit(RLIMIT_FSIZE, &full);
    store.setBest("ak.assembling", 14.5);
    EXPECT_FALSE(store.save());
    setrlimit(RLIMIT_FSIZE, &free);
    EXPECT_EQ(Store(path).value("player"), "Ann");
    EXPECT_TRUE(store.save());
    EXPECT_EQ(Store(path).value("ak.assembling"), 14.5);
}

TEST_F(Disk, NeitherWaitsForAPipeNorFollowsALink)
{
    ASSERT_EQ(mkfifo(qPrintable(path), 0600), 0);
    EXPECT_FALSE(Store(path).save());
    QFile::remove(path);
    const QString diary = folder.filePath("diary");
    QFile::link(diary, path);
    EXPECT_FALSE(Store(path).save());
    EXPECT_FALSE(QFile::exists(diary));
}
