/*
 * Tests the store as a readable text file with one "key = value" in each line, below a first line
 * with a fingerprint. Store has only static functions, so a process has one store, and the fixture
 * points it to a fresh folder before each test. Tests damage the file, block it, or fork further
 * processes that write to it, and then compare what reopen() reads and what the file holds.
 */
#include "engine/store.h"
#include "engine/files.h"
#include "engine/report.h"
#include <QCoreApplication>
#include <QDir>
#include <QElapsedTimer>
#include <QTemporaryDir>
#include <gtest/gtest.h>
#include <random>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

class StoreTest : public testing::Test {
protected:
    StoreTest()
    {
        qputenv("ARMOURER_DATA", folder.path().toUtf8());
        Store::reopen();
    }

    // Without the fingerprint.
    QByteArray content(const QString &name = "store.txt") const
    {
        QFile file(folder.filePath(name));
        // "no file" tells a missing or unreadable file from an empty one. A file without a
        // fingerprint is returned whole.
        const QByteArray all = file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray("no file");
        return all.startsWith('#') ? all.mid(all.indexOf('\n') + 1) : all;
    }

    // Replaces the whole file with just this text, so it has a fingerprint only if the text brings
    // one.
    void write(const QByteArray &text) const
    {
        QFile file(folder.filePath("store.txt"));
        ASSERT_TRUE(file.open(QIODevice::WriteOnly) && file.write(text) == text.size());
    }

    // Another copy of the program.
    template<class Work> static pid_t start(Work work)
    {
        // The child inherits a copy of the output buffers; what is not flushed before the fork
        // could be printed twice.
        std::fflush(nullptr);
        const pid_t process = fork();
        if (process == 0) {
            work();
            std::fflush(nullptr);
            // Skips the exit handlers, and with them the store's save at the end. A child that
            // wants that save calls std::exit() itself.
            _exit(0);
        }
        return process;
    }

    QTemporaryDir folder;
};

TEST_F(StoreTest, ReadsBackExactlyWhatWasSet)
{
    // Quotes, a percent code, a backslash, line breaks, letters beyond ASCII and a space at the
    // end: each could be confused with the file's own syntax or be trimmed away.
    const QString text = QStringLiteral("\"100 %25\" = C:\\new\r\n\nПётр ");
    Store::setText("text", text);
    Store::setText("empty", "");
    Store::setFloat("third", 1 / 3.0f);
    Store::setFloat("time", 14.123f);
    Store::setInt("least", INT_MIN);
    Store::reopen();
    EXPECT_EQ(Store::getText("text"), text);
    EXPECT_EQ(Store::getText("empty", "none"), "");
    EXPECT_EQ(Store::getFloat("third"), 1 / 3.0f);
    EXPECT_EQ(Store::getInt("least"), INT_MIN);
    EXPECT_FALSE(Store::has("other"));
    EXPECT_EQ(Store::getInt("text", 7), 7) << "a text is no number";
    EXPECT_TRUE(content().contains("time = 14.123\n")) << "people can read the file";
}

// Each text holds a and b intact and spoils c or adds rubbish. The good lines must be kept and c
// dropped, not guessed.
TEST_F(StoreTest, TakesWhatIsLeftOfADamagedFile)
{
    const QByteArray good = "a = 1\nb = \"two\"\n";
    const QByteArray damaged[] = {
        good + "c = 1",                       // cut off: it was 15.2
        good + "c = \"tw\n",
        "c = \n" + good,
        QByteArray(4096, '\0') + '\n' + good, // what a file system leaves after a power cut
        "a = 1\nc = 1\xff\xfe\n = 3\n\n===\nb = \"two\"\n",
        good + "c = nan\n",
    };
    int kept = 0;
    for (const QByteArray &text : damaged) {
        write(text);
        Store::reopen();
        EXPECT_EQ(Store::getInt("a"), 1) << text.constData();
        EXPECT_EQ(Store::getText("b"), "two") << text.constData();
        EXPECT_FALSE(Store::has("c")) << text.constData();
        // The number goes up with each damaged file, so an earlier one is not overwritten.
        EXPECT_EQ(content(QString("store.txt.damaged%1").arg(++kept)), text);
        EXPECT_EQ(content(), good);
    }
    // The last text has its "c = nan" in the third line.
    EXPECT_TRUE(reported().last().contains("store.txt:3: "));
}

TEST_F(StoreTest, BringsBackWhatAnEmptiedFileHeldAndSaysSo)
{
    Store::setInt("a", 1);
    Store::save();
    Store::setInt("b", 2);
    Store::save();
    std::vector<Store::Trouble> told;
    Store::listen([&](Store::Trouble trouble) { told.push_back(trouble); });
    write("");
    Store::reopen();
    // The listener refers to told, which ends with this test, so it has to be removed first.
    Store::listen({});
    // b came with the last save, so what is brought back must be as new as that save, not one save
    // behind.
    EXPECT_EQ(content(), "a = 1\nb = 2\n");
    EXPECT_EQ(told, std::vector{Store::Damaged});
}

// The lines that remain here can all be read, and 4.123 would even pass for a better time. Only
// the fingerprint shows that something was changed or is missing.
TEST_F(StoreTest, NoticesWhatStillLooksRight)
{
    Store::setFloat("ak.assembling", 14.123f);
    Store::setInt("b", 2);
    Store::save();
    QFile file(folder.filePath("store.txt"));
    ASSERT_TRUE(file.open(QIODevice::ReadOnly));
    const QByteArray good = file.readAll();
    const QByteArray damaged[] = {
        QByteArray(good).replace("14.123", "4.123"),
        good.first(good.indexOf("b = 2")), // cut off at the end of a line
        good.first(good.indexOf('\n') + 1),
        good.first(10),
    };
    for (const QByteArray &text : damaged) {
        write(text);
        Store::reopen();
        EXPECT_EQ(Store::getFloat("ak.assembling"), 14.123f) << text.constData();
        EXPECT_EQ(Store::getInt("b"), 2) << text.constData();
    }
    file.remove();
    // A link to a folder now stands in place of the file: it exists but cannot be read as one, so
    // the values must come from elsewhere.
    QDir(folder.path()).mkpath("no file");
    QFile::link(folder.filePath("no file"), file.fileName());
    Store::reopen();
    EXPECT_EQ(Store::getInt("b"), 2);
}

TEST_F(StoreTest, WritesAllThatItKnowsWhenTheFilesAreGone)
{
    Store::setInt("a", 1);
    Store::save();
    // Takes the folder away as well, so save() has to create it again, and to write a along with
    // the new b.
    QDir(folder.path()).removeRecursively();
    Store::setInt("b", 2);
    EXPECT_TRUE(Store::save());
    EXPECT_EQ(content(), "a = 1\nb = 2\n");
}

TEST_F(StoreTest, NeverWaitsLongForAnotherCopy)
{
    int told = 0;
    Store::listen([&told](Store::Trouble) { ++told; });
    {
        // Holds the lock that a save needs, as a copy does that was halted halfway. save() must
        // give up within a second and keep the value.
        const Files::Lock stopped(folder.filePath("store.txt.lock"), Files::Lock::Wait); // in the middle of a save
        for (const int value : {1, 2}) {
            QElapsedTimer clock;
            clock.start();
            Store::setInt("a", value);
            EXPECT_FALSE(Store::save());
            EXPECT_LT(clock.elapsed(), 1000);
        }
        // Two failures in a row are told once.
        EXPECT_EQ(told, 1);
    }
    // The lock is free again, and by the end of this call the value that could not be saved is in
    // the file.
    Store::reopen();
    Store::listen({});
    EXPECT_EQ(content(), "a = 2\n");
}

TEST_F(StoreTest, StartsWithoutAFileThatItCanUse)
{
    // The folder has something in it, so a file cannot simply be renamed over it.
    QDir(folder.path()).mkpath("store.txt/folder"); // neither readable nor a file
    Store::reopen();
    Store::setInt("a", 1);
    EXPECT_TRUE(Store::save());
    EXPECT_EQ(content(), "a = 1\n");
}

TEST_F(StoreTest, KeepsChangesUntilTheyCanBeSaved)
{
    const QString blocked = folder.filePath("blocked");
    qputenv("ARMOURER_DATA", blocked.toUtf8());
    Store::reopen();
    int told = 0;
    Store::listen([&told](Store::Trouble) { ++told; });
    for (const int time : {1, 2}) {
        // Removes the folder that the successful save of the round before has made.
        QDir(blocked).removeRecursively();
        QFile file(blocked); // stands where the folder should be
        ASSERT_TRUE(file.open(QIODevice::WriteOnly));
        Store::setInt("a", time);
        EXPECT_FALSE(Store::save());
        EXPECT_TRUE(reported().last().contains("cannot be written"));
        // Unlike failures in a row, the second one is told again, because a save has succeeded in
        // between.
        EXPECT_EQ(told, time);
        file.remove();
        EXPECT_TRUE(Store::save());
        EXPECT_EQ(content("blocked/store.txt"), "a = " + QByteArray::number(time) + '\n');
    }
    Store::listen({});
}

TEST_F(StoreTest, SavesByItselfAMomentLaterAndAtTheEnd)
{
    // The timer needs an event loop, so the child makes an application of its own and runs its
    // events until the key is in the file, for at most 5 seconds.
    pid_t process = start([this] {
        int count = 0;
        QCoreApplication app(count, nullptr);
        Store::setInt("later", 1);
        QElapsedTimer clock;
        for (clock.start(); !content().contains("later") && clock.elapsed() < 5000;)
            app.processEvents(QEventLoop::AllEvents, 50);
        // Leaves without the save at the end, which could hide that the timer did nothing.
        _exit(content().contains("later") ? 0 : 1);
    });
    int status;
    waitpid(process, &status, 0);
    EXPECT_EQ(status, 0);

    // No event loop runs here, so only the exit handler can save.
    process = start([] {
        Store::setInt("end", 1);
        std::exit(0);
    });
    waitpid(process, &status, 0);
    // The second child was forked from a process that never had "later", so its save must have
    // added to the file and not replaced it.
    EXPECT_EQ(content(), "end = 1\nlater = 1\n");
}

// The child sets 500 keys to the same number, saves, and only then sends the number through the
// pipe. Killed at a random moment, it must leave a file in which the keys agree: a save counts
// whole or not at all.
TEST_F(StoreTest, SurvivesBeingKilledWhileSaving)
{
    // A fixed seed gives the same pauses in each run.
    std::mt19937 random(1);
    int cutOff = 0;
    for (int round = 0, last = 0; round < 100; ++round) {
        int pipes[2];
        ASSERT_EQ(pipe(pipes), 0);
        const pid_t process = start([&] {
            for (int n = last + 1;; ++n) {
                for (int key = 0; key < 500; ++key)
                    Store::setInt("key" + QString::number(key), n);
                if (!Store::save() || ::write(pipes[1], &n, sizeof n) < 0)
                    _exit(1);
            }
        });
        // Without this the loop below would never see the end of the pipe, since the parent itself
        // would still hold it open for writing.
        close(pipes[1]);
        int done = last;
        // Odd rounds wait for a first save, so the numbers surely go on. Even ones may be killed
        // before it.
        if (round % 2) {
            EXPECT_GT(::read(pipes[0], &done, sizeof done), 0); // at least one save
        }
        usleep(random() % 20000);
        kill(process, SIGKILL);
        waitpid(process, nullptr, 0);
        // Reads up to the last number that the child could send before it died.
        while (::read(pipes[0], &done, sizeof done) > 0) {}
        close(pipes[0]);

        Store::reopen();
        last = Store::getInt("key0");
        cutOff += last == done;
        // The child may die after the save but before it sends the number: then the file is one
        // ahead.
        ASSERT_TRUE(last == done || last == done + 1) << last << " after " << done;
        for (int key = 0; key < 500 && last; ++key)
            ASSERT_EQ(Store::getInt("key" + QString::number(key)), last);
    }
    // In at least one round the kill must have come before the next save was complete, or the test
    // has shown little.
    EXPECT_GT(cutOff, 0);
    EXPECT_TRUE(QDir(folder.path()).entryList({"*.damaged*"}).isEmpty());
}

// Three processes save in turns, each with keys of its own. Each save has to keep what the others
// have written since.
TEST_F(StoreTest, KeepsTheKeysOfAnotherCopy)
{
    pid_t copies[3];
    for (int copy = 0; copy < 3; ++copy)
        copies[copy] = start([copy] {
            for (int key = 0; key < 40; ++key) {
                Store::setInt(QString("copy%1.%2").arg(copy).arg(key), key);
                Store::save();
            }
        });
    for (const pid_t copy : copies)
        waitpid(copy, nullptr, 0);
    Store::reopen();
    for (int copy = 0; copy < 3; ++copy)
        for (int key = 0; key < 40; ++key)
            EXPECT_EQ(Store::getInt(QString("copy%1.%2").arg(copy).arg(key), -1), key) << copy;
}

TEST_F(StoreTest, KeepsTheFileWhenTheDiskIsFull)
{
    for (const QByteArray file : {"a = 1\n", "a = 1\nb = 2\nc = dam"}) {
        write(file);
        const pid_t copy = start([] {
            signal(SIGXFSZ, SIG_IGN);
            // Three bytes are less than one line needs. The hard limit is lowered too and cannot
            // be raised again, which is why this happens in a child.
            const rlimit full{3, 3};
            setrlimit(RLIMIT_FSIZE, &full);
            std::vector<Store::Trouble> told;
            Store::reopen();
            Store::setInt("b", 3);
            const bool isSaved = Store::save();
            Store::listen([&](Store::Trouble trouble) { told.push_back(trouble); }); // hears of what was before, too
            // Leaves with 0 only if the save failed, a was still readable, and the failure was
            // told.
            _exit(isSaved || Store::getInt("a") != 1 || !std::ranges::count(told, Store::NotSaved));
        });
        int failed = -1;
        waitpid(copy, &failed, 0);
        EXPECT_EQ(failed, 0);
        EXPECT_EQ(content(), file) << "not even a damaged one goes before there is a better one";
    }
}
