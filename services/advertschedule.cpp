#include "advertschedule.h"
#include "engine/device.h"
#include <QElapsedTimer>

constexpr float LongBreak = 900; // s without a full-screen advert, after which the next request shows one
constexpr int RequestsForOne = 4;

static float secondsSinceStart()
{
    static const QElapsedTimer start = [] {
        QElapsedTimer timer;
        timer.start();
        return timer;
    }();
    return start.elapsed() / 1000.0f;
}

void AdvertSchedule::start(bool areOn)
{
    isTurnedOn = areOn;
    if (!isTurnedOn) return;
    lastShown = secondsSinceStart();
    isBannerWanted = true;
    const QLocale::Language language = Device::systemLanguage();
    loadBanner(language == QLocale::Belarusian || language == QLocale::Russian ? Advert::Standard : Advert::Wide);
    loadFullscreen();
}

void AdvertSchedule::loadBanner(Advert::Size size)
{
    banner = std::make_unique<Advert>(size);
    banner->onLoaded = [] { banner->setVisible(isBannerWanted); };
    if (size == Advert::Wide)
        banner->onFailed = [] { // tries again with the standard size
            isBannerWanted = true;
            loadBanner(Advert::Standard);
        };
    banner->onOpened = [] { wasOpened = true; };
    banner->load();
}

void AdvertSchedule::setBannerVisible(bool isVisible)
{
    if (!isTurnedOn) return;
    isBannerWanted = isVisible;
    banner->setVisible(isVisible);
}

void AdvertSchedule::loadFullscreen()
{
    fullscreen = std::make_unique<Advert>(Advert::Fullscreen);
    fullscreen->load();
}

void AdvertSchedule::requestFullscreen()
{
    if (!isTurnedOn) return;
    ++requestsSinceShown;
    if (qAbs(secondsSinceStart() - lastShown) <= LongBreak && requestsSinceShown % RequestsForOne) return;
    lastShown = secondsSinceStart();
    requestsSinceShown = 0;
    if (!fullscreen->isLoaded()) return;
    fullscreen->setVisible(true);
    wasOpened = true;
    loadFullscreen();
}
