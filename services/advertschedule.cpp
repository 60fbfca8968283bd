/*
 * Lets some of the requests for a full-screen advert through and keeps the next advert loaded for
 * them. start(true) creates both adverts; without it their pointers stay null, and the calls that
 * show something return at once.
 */
#include "advertschedule.h"
#include "engine/device.h"
#include <chrono>

constexpr float LongBreak = 900; // s without a full-screen advert, after which the next request shows one
constexpr int RequestsForOne = 4;

static double now() { return std::chrono::duration<double>(std::chrono::steady_clock::now().time_since_epoch()).count(); } // s

void AdvertSchedule::start(bool areOn)
{
    if (!areOn) return;
    lastDue = now();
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
            // This destroys the advert whose event is running, which works because Advert::load()
            // calls a copy of the event.
            loadBanner(Advert::Standard);
        };
    banner->onOpened = [] { wasOpened = true; };
    banner->load();
}

void AdvertSchedule::setBannerVisible(bool isVisible)
{
    if (!banner) return;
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
    if (!fullscreen) return;
    if (now() - lastDue <= LongBreak && ++requestsSinceDue < RequestsForOne) return;
    // Set before isLoaded() is tested: a request that is due but finds nothing loaded also begins
    // a new break and a new count.
    lastDue = now();
    requestsSinceDue = 0;
    if (!fullscreen->isLoaded()) return;
    fullscreen->setVisible(true);
    wasOpened = true;
    loadFullscreen();
}
