#include "player.h"
#include "services/adscontroller.h"
#include "services/mobileadscontroller.h"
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

// The networks are global and keep their state, so each has a single test for everything.
TEST_F(Adverts, OfMostOfTheWorld)
{
    qputenv("ARMOURER_LANGUAGE", "uk_UA");
    AdsController::InitiateAds(false);
    AdsController::SetBannerVisibility(true);
    EXPECT_FALSE(GoogleMobileAdsController.AdsVisibility); // adverts are turned off
    AdsController::InitiateAds(true);
    EXPECT_FALSE(AdsController::YandexAdsEnabled);
    AdsController::SetBannerVisibility(false);
    QObject trial;
    // the wide banner has failed; the next attempt finds these pictures
    QObject::connect(&screen(), &AdvertScreen::changed, &trial, [&] { putPictures(); });
    wait();
    EXPECT_TRUE(!screen().banner.isEmpty() && !screen().isBannerWide);

    AdsController::SetBannerVisibility(false);
    EXPECT_TRUE(screen().banner.isEmpty());
    AdsController::SetBannerVisibility(true);
    EXPECT_FALSE(screen().banner.isEmpty());
    EXPECT_FALSE(AdsController::WasOpened());
    AdvertScreen::instance().openBanner();
    EXPECT_TRUE(AdsController::WasOpened());
    EXPECT_TRUE(QFile::exists(screen().fullscreen.toLocalFile()));
    close();
}

TEST_F(Adverts, OfRussianAndBelarusianSystemsAndTheirThrottle)
{
    putPictures();
    qputenv("ARMOURER_LANGUAGE", "be_BY");
    AdsController::InitiateAds(true);
    ASSERT_TRUE(AdsController::YandexAdsEnabled);
    AdsController::SetBannerVisibility(false);
    close();
    EXPECT_TRUE(YandexMobileAdsController.adLoaded && screen().banner.isEmpty()); // loaded while hidden

    const auto isShown = [] {
        AdsController::ShowInterstitial();
        const bool isShown = !screen().fullscreen.isEmpty();
        close();
        return isShown;
    };
    EXPECT_EQ((std::vector{isShown(), isShown(), isShown(), isShown(), isShown()}), (std::vector{false, false, false, true, false}));
    EXPECT_TRUE(AdsController::WasOpened());
    AdsController::LastInterstitialCallTime -= 901;
    EXPECT_TRUE(isShown());
    EXPECT_FALSE(isShown());
}
