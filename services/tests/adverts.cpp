/*
 * Runs the adverts on empty picture files in a temporary folder, under a Ukrainian and a
 * Belarusian system language. Loading goes through the event loop, so a test calls start, then
 * wait, and only then looks at the banner. The adverts are one instance for all tests, which is
 * why each test sets the visibility it needs itself.
 */
#include "player.h"
#include "services/adverts.h"
#include <QDir>
#include <QEventLoop>
#include <QTimer>

class Advertising : public FreshStart {
protected:
    // The folder is new and empty, so nothing can be loaded before a test creates pictures in it.
    Advertising() { Adverts::folder = data.path(); }
    void putPictures() const
    {
        for (const char *picture : {"mosin_icon.png", "mosin.jpg"}) (void)QFile(data.filePath(picture)).open(QFile::WriteOnly);
    }
    static inline Adverts &adverts = Adverts::instance();
    static void wait()
    {
        // A loop of its own lets timers and signals run for 50 ms; a plain sleep would hold them
        // up as well.
        QEventLoop loop;
        QTimer::singleShot(50, &loop, &QEventLoop::quit);
        loop.exec();
    }
    QTemporaryDir data;
};

TEST_F(Advertising, OfMostOfTheWorld)
{
    qputenv("ARMOURER_LANGUAGE", "uk_UA");
    (void)QFile(data.filePath("PPSh41_icon.png")).open(QFile::WriteOnly); // a tap on it would open a picture that is not drawn yet
    adverts.start(true);
    adverts.setBannerVisible(false);
    // The connection ends with this object, so the lambda, which uses the fixture, is not called
    // after the test.
    QObject trial;
    // the wide banner has failed; the next attempt finds these pictures
    QObject::connect(&adverts, &Adverts::changed, &trial, [&] { putPictures(); });
    wait();
    EXPECT_TRUE(!adverts.banner().isEmpty() && !adverts.isBannerWide);

    adverts.setBannerVisible(false);
    EXPECT_TRUE(adverts.banner().isEmpty());
    adverts.setBannerVisible(true);
    EXPECT_FALSE(adverts.banner().isEmpty());
    EXPECT_FALSE(adverts.wasOpened);
    adverts.openBanner();
    EXPECT_TRUE(adverts.wasOpened);
    EXPECT_TRUE(QFile::exists(adverts.fullscreen.toLocalFile()));
    adverts.fullscreen.clear();
}

TEST_F(Advertising, OfRussianAndBelarusianSystemsAndTheirThrottle)
{
    // Empties the address while reading it, so that each call tells only of its own request.
    const auto isShown = [] {
        adverts.requestFullscreen();
        return !std::exchange(adverts.fullscreen, {}).isEmpty();
    };
    putPictures();
    adverts.start(false);
    adverts.longBreak = {}; // it is over
    EXPECT_FALSE(isShown()); // adverts are turned off

    qputenv("ARMOURER_LANGUAGE", "be_BY");
    adverts.start(true);
    adverts.setBannerVisible(false);
    wait();
    EXPECT_TRUE(adverts.banner().isEmpty()); // loaded while hidden
    EXPECT_FALSE(adverts.isBannerWide);
    // Values in braces are evaluated from left to right, so these are five requests in a row: the
    // fourth is shown, and the fifth is held back again.
    EXPECT_EQ((std::vector{isShown(), isShown(), isShown(), isShown(), isShown()}), (std::vector{false, false, false, true, false}));
    EXPECT_TRUE(adverts.wasOpened);
    adverts.longBreak = {}; // it is over
    // With the long break over, the very next request is shown without three refused ones before
    // it.
    EXPECT_TRUE(isShown());
    EXPECT_FALSE(isShown());
}
