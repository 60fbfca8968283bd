/*
 * Keeps one banner and one full-screen advert. The banner is made when it is first to be visible,
 * and the full-screen advert is requested ahead of its use. Initiate has to come before
 * ShowInterstitial, which relies on the advert requested there.
 */
#include "yandexmobileadscontroller.h"

void YandexMobileAdsController::Initiate()
{
    setBannerVisibility(true);
    RequestInterstitial();
}

void YandexMobileAdsController::setBannerVisibility(bool isVisible)
{
    AdsVisibility = isVisible;
    // Without a banner, hiding only notes the wish and loads nothing.
    if (banner)
        banner->setVisible(isVisible);
    else if (isVisible)
        RequestBanner();
}

void YandexMobileAdsController::RequestBanner()
{
    banner = std::make_unique<Advert>(myAdUnitId, Advert::Standard);
    banner->onLoaded = [] {
        adLoaded = true;
        banner->setVisible(AdsVisibility);
    };
    banner->onOpened = [] { wasOpened = true; };
    banner->load();
}

void YandexMobileAdsController::RequestInterstitial()
{
    interstitial = std::make_unique<Advert>(myInterstitialUnitId, Advert::Fullscreen);
    interstitial->load();
}

void YandexMobileAdsController::ShowInterstitial()
{
    // One that is still loading is left alone, so its request goes on and a later call can show
    // it.
    if (!interstitial->isLoaded())
        return;
    interstitial->setVisible(true);
    wasOpened = true;
    RequestInterstitial();
}
