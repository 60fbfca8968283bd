#include "player.h"
#include "services/adscontroller.h"
#include "services/mobileadscontroller.h"
#include "engine/folders.h"
#include <QCoreApplication>
#include <QDir>
#include <QElapsedTimer>
#include <QImage>
#include <QMouseEvent>
#include <QQmlComponent>
#include <QQuickView>

template<class Condition> static bool waitFor(Condition isTrue, int ms = 10000)
{
    QElapsedTimer timer;
    timer.start();
    while (!isTrue() && timer.elapsed() < ms)
        QCoreApplication::processEvents(QEventLoop::AllEvents, 10);
    return isTrue();
}

class Adverts : public FreshStart {
protected:
    static const AdvertScreen &screen() { return AdvertScreen::instance(); }
    void putPictures() const
    {
        QDir(data.path()).mkpath("banner");
        QDir(data.path()).mkpath("fullscreen");
        QImage picture(64, 10, QImage::Format_RGB32);
        picture.fill(Qt::gray);
        for (const char *name : {"banner/a.png", "fullscreen/a.png"})
            ASSERT_TRUE(picture.save(data.filePath(name)));
    }
    QTemporaryDir data;
    static void letLoad() { waitFor([] { return false; }, 20); }
};

// Each network lives as long as the program, so one test tells its whole story.
TEST_F(Adverts, OfMostOfTheWorld)
{
    Advert::folder = data.path(); // empty
    qputenv("ARMOURER_LANGUAGE", "uk_UA");
    AdsController::InitiateAds(false);
    AdsController::SetBannerVisibility(true);
    EXPECT_FALSE(GoogleMobileAdsController.AdsVisibility); // a program without adverts
    AdsController::InitiateAds(true);
    EXPECT_FALSE(AdsController::YandexAdsEnabled);
    AdsController::SetBannerVisibility(false);
    QObject trial;
    QObject::connect(&screen(), &AdvertScreen::changed, &trial, [&] { // the wide banner failed: the next one finds these
        putPictures();
    });
    EXPECT_TRUE(waitFor([] { return GoogleMobileAdsController.adLoaded; }));
    EXPECT_TRUE(screen().bannerPicture().fileName() == "a.png" && !screen().isBannerWide());

    AdsController::SetBannerVisibility(false);
    EXPECT_TRUE(screen().bannerPicture().isEmpty());
    AdsController::SetBannerVisibility(true);
    EXPECT_FALSE(screen().bannerPicture().isEmpty());
    EXPECT_FALSE(AdsController::WasOpened());
    AdvertScreen::instance().openBanner();
    EXPECT_TRUE(AdsController::WasOpened());
    EXPECT_EQ(screen().fullscreenPicture(), QUrl::fromLocalFile(data.filePath("fullscreen/a.png")));
    AdvertScreen::instance().closeFullscreen();
    EXPECT_TRUE(screen().fullscreenPicture().isEmpty());
}

TEST_F(Adverts, OfRussianAndBelarusianSystemsAndTheirThrottle)
{
    putPictures();
    Advert::folder = data.path();
    qputenv("ARMOURER_LANGUAGE", "be_BY");
    AdsController::InitiateAds(true);
    ASSERT_TRUE(AdsController::YandexAdsEnabled);
    AdsController::SetBannerVisibility(false);
    letLoad();
    EXPECT_TRUE(YandexMobileAdsController.adLoaded && screen().bannerPicture().isEmpty()); // came while hidden

    const auto isShown = [] {
        AdsController::ShowInterstitial();
        letLoad(); // the next one
        const bool isShown = !screen().fullscreenPicture().isEmpty();
        AdvertScreen::instance().closeFullscreen();
        return isShown;
    };
    EXPECT_EQ((std::vector{isShown(), isShown(), isShown(), isShown(), isShown()}), (std::vector{false, false, false, true, false}));
    EXPECT_TRUE(AdsController::WasOpened());
    AdsController::LastInterstitialCallTime -= 901;
    EXPECT_TRUE(isShown());
    EXPECT_FALSE(isShown());
}

static void click(QWindow &window, QPointF at)
{
    for (const auto type : {QEvent::MouseButtonPress, QEvent::MouseButtonRelease}) {
        QMouseEvent event(type, at, at, Qt::LeftButton, type == QEvent::MouseButtonPress ? Qt::LeftButton : Qt::NoButton, {});
        QCoreApplication::sendEvent(&window, &event);
    }
}

TEST_F(Adverts, AreSeenTouchedAndClosed)
{
    i18nController::choose(i18nController::english);
    QQuickView window;
    window.setResizeMode(QQuickView::SizeRootObjectToView);
    window.resize(640, 360);
    QQmlComponent scene(window.engine());
    scene.setData("import QtQuick\nItem { AdvertBanner { anchors.bottom: parent.bottom } AdvertFullscreen {} }",
                  QUrl::fromLocalFile(resource("services/qml/")));
    window.setContent(scene.url(), &scene, scene.create());
    window.show();
    ASSERT_TRUE(waitFor([&] { return window.isExposed(); })) << qPrintable(scene.errorString());

    bool isOpened = false;
    putPictures();
    AdvertScreen::instance().setBanner(QUrl::fromLocalFile(data.filePath("banner/a.png")), true, [&] { isOpened = true; });
    letLoad();
    click(window, {320, 200});
    EXPECT_FALSE(isOpened);
    click(window, {320, 335});
    EXPECT_TRUE(isOpened);
    EXPECT_FALSE(screen().fullscreenPicture().isEmpty());
    isOpened = false;
    click(window, {320, 335});
    EXPECT_FALSE(isOpened);
    click(window, {610, 30});
    EXPECT_TRUE(screen().fullscreenPicture().isEmpty());

    AdvertScreen::instance().setFullscreen(QUrl::fromLocalFile(data.filePath("fullscreen/a.png")));
    click(window, {320, 335});
    EXPECT_TRUE(isOpened) << "it came as he pressed what lies below";
}
