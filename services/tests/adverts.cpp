#include "player.h"
#include "services/advertschedule.h"
#include <QDir>
#include <QEventLoop>
#include <QTimer>

class Adverts : public FreshStart {
protected:
    Adverts() { Advert::folder = data.path(); }
    void putPictures() const
    {
        for (const char *picture : {"mosin_icon.png", "mosin.jpg"}) (void)QFile(data.filePath(picture)).open(QFile::WriteOnly);
    }
    static const AdvertScreen &screen() { return AdvertScreen::instance(); }
    static void wait()
    {
        QEventLoop loop;
        QTimer::singleShot(50, &loop, &QEventLoop::quit);
        loop.exec();
    }
    static void close()
    {
        AdvertScreen::instance().fullscreen.clear();
        wait(); // time for the next one to load
    }
    QTemporaryDir data;
};

TEST_F(Adverts, OfMostOfTheWorld)
{
    qputenv("ARMOURER_LANGUAGE", "uk_UA");
    AdvertSchedule::start(false);
    AdvertSchedule::setBannerVisible(true);
    EXPECT_FALSE(AdvertSchedule::banner); // adverts are turned off
    AdvertSchedule::start(true);
    AdvertSchedule::setBannerVisible(false);
    QObject trial;
    // the wide banner has failed; the next attempt finds these pictures
    QObject::connect(&screen(), &AdvertScreen::changed, &trial, [&] { putPictures(); });
    wait();
    EXPECT_TRUE(!screen().banner.isEmpty() && !screen().isBannerWide);

    AdvertSchedule::setBannerVisible(false);
    EXPECT_TRUE(screen().banner.isEmpty());
    AdvertSchedule::setBannerVisible(true);
    EXPECT_FALSE(screen().banner.isEmpty());
    EXPECT_FALSE(AdvertSchedule::wasOpened);
    AdvertScreen::instance().openBanner();
    EXPECT_TRUE(AdvertSchedule::wasOpened);
    EXPECT_TRUE(QFile::exists(screen().fullscreen.toLocalFile()));
    close();
}

TEST_F(Adverts, OfRussianAndBelarusianSystemsAndTheirThrottle)
{
    putPictures();
    qputenv("ARMOURER_LANGUAGE", "be_BY");
    AdvertSchedule::start(true);
    AdvertSchedule::setBannerVisible(false);
    close();
    EXPECT_TRUE(AdvertSchedule::banner->isLoaded() && screen().banner.isEmpty()); // loaded while hidden
    EXPECT_FALSE(screen().isBannerWide);

    const auto isShown = [] {
        AdvertSchedule::requestFullscreen();
        const bool isShown = !screen().fullscreen.isEmpty();
        close();
        return isShown;
    };
    EXPECT_EQ((std::vector{isShown(), isShown(), isShown(), isShown(), isShown()}), (std::vector{false, false, false, true, false}));
    EXPECT_TRUE(AdvertSchedule::wasOpened);
    AdvertSchedule::lastDue -= 901;
    EXPECT_TRUE(isShown());
    EXPECT_FALSE(isShown());
}
