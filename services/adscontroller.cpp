/*
 * Decides which requests for a full-screen advert reach the network and which are only counted.
 * InitiateAds() has to run first: it picks the network that later calls go to, and until it has
 * run with true, requests to show anything return at once.
 */
#include "adscontroller.h"
#include "engine/device.h"
#include "mobileadscontroller.h"
#include <QElapsedTimer>

namespace {
constexpr float LongBreak = 900; // s without a full-screen advert, after which the next request shows one
constexpr int RequestsForOne = 4;

float secondsSinceStart()
{
    static const QElapsedTimer start = [] {
        QElapsedTimer timer;
        timer.start();
        return timer;
    }();
    return start.elapsed() / 1000.0f;
}

MobileAdsController &network() { return AdsController::YandexAdsEnabled ? YandexMobileAdsController : GoogleMobileAdsController; }
}

void AdsController::InitiateAds(bool AdsTurnedOn)
{
    isTurnedOn = AdsTurnedOn;
    if (!isTurnedOn) return;
    LastInterstitialCallTime = secondsSinceStart();
    const QLocale::Language language = Device::systemLanguage();
    YandexAdsEnabled = language == QLocale::Belarusian || language == QLocale::Russian;
    network().Initiate();
}

void AdsController::ShowInterstitial()
{
    if (!isTurnedOn) return;
    ++InterstitialCounter;
    // Within 900 s, counts 1, 2 and 3 leave a remainder and stop here, while the fourth gives 0
    // and goes on; after a longer break even the first goes on.
    if (qAbs(secondsSinceStart() - LastInterstitialCallTime) <= LongBreak && InterstitialCounter % RequestsForOne) return;
    LastInterstitialCallTime = secondsSinceStart();
    InterstitialCounter = 0;
    network().ShowInterstitial();
}

void AdsController::SetBannerVisibility(bool isVisible)
{
    if (isTurnedOn) network().setBannerVisibility(isVisible);
}

bool AdsController::WasOpened() { return network().wasOpened; }
