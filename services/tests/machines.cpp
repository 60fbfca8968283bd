/*
 * Checks that no saved result is lost when several copies of the program share results and are
 * killed at random moments. The test starts its own executable again to run Machine.Plays, which
 * plays, syncs, and notes each accepted result in achieved.txt. After the kills every copy runs
 * again without playing, just to sync, and then each store is compared with the notes. This is
 * done with one common folder, and with separate folders between which a thread copies the files.
 */
#include "player.h"
#include <QDir>
#include <QProcess>
#include <QThread>
#include <atomic>
#include <map>
#include <random>
#include <thread>

using P = PrefsController;
using A = AchievementsCtrl;

namespace {
constexpr int Mark = 97; // every time that is played is a multiple of it, so that a garbled one shows
constexpr std::pair<P::ResultType, const char *> kinds[] = {
    {P::assembling, "a"}, {P::disassembling, "d"}, {P::disassembling_assembling, "da"}};

// Lines of "key = number", as the store has them.
std::vector<std::pair<QByteArray, float>> linesOf(const QString &path)
{
    std::vector<std::pair<QByteArray, float>> lines;
    QFile file(path);
    // A missing file gives no lines, since a program may be killed before it has written one.
    // Lines without " = " are skipped.
    if (file.open(QIODevice::ReadOnly))
        for (const QByteArray &line : file.readAll().split('\n'))
            if (const qsizetype equals = line.indexOf(" = "); equals > 0)
                lines.emplace_back(line.first(equals), line.mid(equals + 3).toFloat());
    return lines;
}

// What the user has seen as saved is written down: from then on it must never be lost.
void writeDown(const QString &key, const QString &value)
{
    // The file is closed, and so written out, when the function returns; killing the program after
    // that cannot take the note back.
    QFile file(Store::folder() + "/achieved.txt");
    if (file.open(QIODevice::Append))
        file.write((key + " = " + value + '\n').toUtf8());
}
}

// The program of one machine; the tests below start it and kill it.
TEST(Machine, DISABLED_Plays)
{
    // The prefix DISABLED_ keeps this out of an ordinary run. Machines::start asks for it and
    // passes the seed, the folder and the number of rounds in the environment.
    std::mt19937 random(qEnvironmentVariableIntValue("SEED"));
    i18nController::English();
    // The sign-in must be in the store before loadPrefs, so that the program starts as one whose
    // player has signed in earlier.
    Store::setText("playerName", "Ann");
    Store::setText("resultsFolder", qEnvironmentVariable("SHARED"));
    Store::setInt("isPlayerSignedIn", 1);
    Store::setInt("GPGLoggedIn", 1);
    P::loadPrefs();
    for (int rounds = qEnvironmentVariableIntValue("ROUNDS"); rounds > 0; --rounds) {
        P::currentWeapon = std::array{P::ak, P::rpg7, P::coltsaa}[random() % 3];
        const auto [kind, code] = kinds[random() % 3];
        // From 50 * 97 = 4850 ms to 549 * 97 = 53253 ms.
        const int time = (50 + random() % 500) * Mark;
        // The note follows the accepted result and never comes before it. A kill between the two
        // leaves a result without a note, which the final check allows.
        if (P::GetCurrWeaponPrefs().trySetResult(time / 1000.0f, kind)) {
            writeDown(P::GetCurrWeaponPrefs().gunName + '.' + P::nameOf(kind), QString::number(time / 1000.0));
            ScoreSyncCtrl::trySendLeaderboards(false, code);
        }
        const auto type = A::AchieveTypes(random() % 40);
        if (type <= A::JamedM4A1 && A::UnlockAchieve(type))
            writeDown(P::nameOf(type), "1");
        // The condition is never met, so this waits out its whole time, which varies from round to
        // round.
        waitFor([] { return false; }, random() % 5);
    }
    // With no rounds to play, this sync and the saving after it are all that the program does.
    EXPECT_TRUE(waitFor([] { return ScoreSyncCtrl::syncComplete && !ScoreSyncCtrl::isSyncing; }, 60000)); // the machine may be busy
    Store::save();
}

class Machines : public testing::TestWithParam<bool> {
protected:
    static constexpr int Count = 3; // the last is a second copy of the program on the second machine

    // Programs 0, 1 and 2 get machine0, machine1 and machine1, so the last two work on the same
    // store at once.
    QString data(int machine) const { return home.filePath("machine" + QString::number(std::min(machine, Count - 2))); }
    // With separate folders each lies within the machine's data, so programs 1 and 2 have that in
    // common, too.
    QString shared(int machine) const { return GetParam() ? data(machine) + "/shared" : home.filePath("shared"); }

    void SetUp() override
    {
        for (int machine = 0; machine < Count; ++machine)
            QDir().mkpath(data(machine)), QDir().mkpath(shared(machine));
    }

    std::unique_ptr<QProcess> start(int machine, int rounds)
    {
        auto process = std::make_unique<QProcess>();
        QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
        environment.insert("ARMOURER_DATA", data(machine));
        environment.insert("SHARED", shared(machine));
        environment.insert("ROUNDS", QString::number(rounds));
        environment.insert("SEED", QString::number(random()));
        process->setProcessEnvironment(environment);
        // Only the standard output is dropped; the errors stay readable for the message of a
        // failed run.
        process->setStandardOutputFile(QProcess::nullDevice());
        // On Linux this path is the running executable itself. The filter fits
        // Machine.DISABLED_Plays but not the tests of Machines, which would otherwise start
        // themselves over and over.
        process->start("/proc/self/exe", {"--gtest_also_run_disabled_tests", "--gtest_filter=Machine.*"});
        return process;
    }

    // A careless tool that brings what each machine writes to the others: in place, bit by bit.
    void carry()
    {
        // A file belongs to the folder in which its name was first seen, and only that folder's
        // copy is passed on. Otherwise an old copy could come back and overwrite the newer
        // original.
        for (int from = 0; from < Count; ++from)
            for (const QString &name : QDir(shared(from)).entryList(QDir::Files))
                for (int to = 0; to < Count && owners.try_emplace(name, from).first->second == from; ++to)
                    copy(shared(from) + '/' + name, shared(to) + '/' + name);
    }
    std::map<QByteArray, float> bestOfAll() const
    {
        // The smallest value noted for a key is the best. The notes of machine1 are read twice,
        // which does not change a minimum.
        std::map<QByteArray, float> achieved;
        for (int machine = 0; machine < Count; ++machine)
            for (const auto &[key, value] : linesOf(data(machine) + "/achieved.txt")) {
                float &best = achieved.try_emplace(key, value).first->second;
                best = std::min(best, value);
            }
        return achieved;
    }
    static void copy(const QString &from, const QString &to)
    {
        QFile source(from), target(to);
        // Opened without being emptied, so that a reader in the middle of copying finds new
        // content followed by old. Unbuffered, each piece arrives in the file at once.
        if (from == to || !source.open(QIODevice::ReadOnly) || !target.open(QIODevice::ReadWrite | QIODevice::Unbuffered))
            return;
        const QByteArray content = source.readAll();
        if (target.readAll() == content)
            return;
        // Reading for the comparison has moved the position to the end.
        target.seek(0);
        for (qsizetype at = 0; at < content.size(); at += 700) {
            target.write(content.mid(at, 700));
            QThread::usleep(100);
        }
        // Cuts off what is left of a longer old content, and only after the last piece.
        target.resize(content.size());
    }

    QTemporaryDir home;
    std::map<QString, int> owners;
    // The fixed seed repeats the same choices in each run, though not the same timing.
    std::mt19937 random{7};
};

TEST_P(Machines, LoseNothingWhateverHappens)
{
    std::atomic<bool> isOver = false;
    std::thread tool([&] {
        // With one common folder the thread ends at once, as there is nothing to carry.
        for (; GetParam() && !isOver; QThread::msleep(5))
            carry();
    });
    QElapsedTimer clock;
    clock.start();
    // A run without rounds is timed, as the measure for the moments of the kills.
    ASSERT_TRUE(start(0, 0)->waitForFinished(-1));
    const auto life = unsigned(clock.elapsed());
    // Goes on beyond 50 kills, up to about 500, while no more than five different results are
    // noted, since the check below asks for more.
    for (int kills = 0; kills < 50 || (bestOfAll().size() <= 5 && kills < 500);) { // on a busy machine few get to play
        std::vector<std::unique_ptr<QProcess>> running;
        for (int machine = 0; machine < Count; ++machine) // in turns, or at the same time
            if (random() % 3)
                running.push_back(start(machine, 1000));
        // If a run takes 200 ms, the kill comes after 0 to 399 ms: while the programs start, play
        // or write.
        QThread::msleep(random() % (2 * life)); // while they begin, or later
        for (const auto &process : running) {
            process->kill();
            process->waitForFinished();
            ++kills;
        }
    }
    isOver = true;
    // From here on carry is called by this thread, and owners has no lock, so the other thread
    // must have ended.
    tool.join();

    for (int pass = 0; pass < 2; ++pass) // the first to sync hears of the last one's results only later
        for (int machine = 0; machine < Count; ++machine) {
            if (GetParam())
                carry();
            const auto process = start(machine, 0);
            ASSERT_TRUE(process->waitForFinished(-1));
            ASSERT_EQ(process->exitCode(), 0) << process->readAllStandardError().toStdString();
        }

    const std::map<QByteArray, float> achieved = bestOfAll();
    EXPECT_GT(achieved.size(), 5u) << "too little was played";

    const auto storeOf = [this](int machine) {
        const auto lines = linesOf(data(machine) + "/store.txt");
        return std::map<QByteArray, float>(lines.begin(), lines.end());
    };
    // A value of 0 or less means none. With 0 here and 12.125 elsewhere the best is 12.125; with
    // 9.7 here it is 9.7. A key that the store lacks makes at() throw, which fails the test.
    const auto bestOf = [](const std::map<QByteArray, float> &store, const QByteArray &key) { // measured there or elsewhere
        const auto elsewhere = store.find("elsewhere." + key);
        const float own = store.at(key);
        return elsewhere == store.end() || elsewhere->second <= 0 ? own : own <= 0 ? elsewhere->second : std::min(own, elsewhere->second);
    };
    const auto first = storeOf(0);
    for (int machine = 0; machine < Count; ++machine) {
        const auto store = storeOf(machine);
        for (const auto &[key, best] : achieved) {
            SCOPED_TRACE(key.toStdString() + " on machine " + std::to_string(machine));
            const float value = bestOf(store, key);
            EXPECT_EQ(value, bestOf(first, key)) << "each has its own";
            // Better than noted is fine, because a program can be killed after saving a result and
            // before noting it.
            EXPECT_TRUE(value > 0 && value <= best) << value << " instead of " << best;
            // 4.85 s is 4850 = 50 * 97 and passes, while a garbled 4.8 s would not. Keys without a
            // dot are achievements and have no time.
            EXPECT_TRUE(qRound(value * 1000) % Mark == 0 || !key.contains('.')) << value << " was never played";
        }
        // No program may have taken a half-copied file for a damaged one.
        EXPECT_EQ(QDir(shared(machine)).entryList({"*damaged*"}), QStringList());
    }
}
INSTANTIATE_TEST_SUITE_P(On, Machines, testing::Values(false, true),
                         [](const auto &info) { return info.param ? "FoldersCopiedByATool" : "OneFolder"; });
