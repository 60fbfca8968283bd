#include "adscontroller.h"
#include "engine/device.h"
#include "googlemobileadscontroller.h"
#include "yandexmobileadscontroller.h"
#include <QElapsedTimer>

namespace {
constexpr float LongBreak = 900; // s; after it the next request is heard at once
constexpr int RequestsForOne = 4;

float gameClock()
{
    static const QElapsedTimer start = [] { QElapsedTimer timer; timer.start(); return timer; }();
    return start.elapsed() / 1000.0f;
}
}

void AdsController::InitiateAds(bool AdsTurnedOn)
{
    isTurnedOn = AdsTurnedOn;
    if (!isTurnedOn)
        return;
    LastInterstitialCallTime = gameClock();
    const QLocale::Language language = Device::systemLanguage();
    YandexAdsEnabled = language == QLocale::Belarusian || language == QLocale::Russian;
    YandexAdsEnabled ? YandexMobileAdsController::Initiate() : GoogleMobileAdsController::Initiate();
}

void AdsController::ShowInterstitial()
{
    if (!isTurnedOn)
        return;
    ++InterstitialCounter;
    if (qAbs(gameClock() - LastInterstitialCallTime) <= LongBreak && InterstitialCounter % RequestsForOne)
        return;
    LastInterstitialCallTime = gameClock();
    InterstitialCounter = 0;
    YandexAdsEnabled ? YandexMobileAdsController::ShowInterstitial() : GoogleMobileAdsController::ShowInterstitial();
}

void AdsController::SetBannerVisibility(bool isVisible)
{
    if (isTurnedOn)
        YandexAdsEnabled ? YandexMobileAdsController::setBannerVisibility(isVisible)
                         : GoogleMobileAdsController::setBannerVisibility(isVisible);
}

bool AdsController::WasOpened()
{
    return YandexAdsEnabled ? YandexMobileAdsController::wasOpened : GoogleMobileAdsController::wasOpened;
}
