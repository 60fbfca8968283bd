/*
 * Keeps one banner and one full-screen advert in static state. The wish to show the banner is
 * stored first, and the banner is created only when there is such a wish and no banner yet; its
 * load callback then applies the latest wish. The full-screen advert is requested ahead of time,
 * so showing it needs only a check that it has loaded.
 */
#include "googlemobileadscontroller.h"
#include <QDebug>

void GoogleMobileAdsController::Initiate()
{
    setBannerVisibility(true);
    RequestInterstitial();
}

void GoogleMobileAdsController::setBannerVisibility(bool isVisible)
{
    AdsVisibility = isVisible;
    if (bannerView)
        bannerView->setVisible(isVisible);
    else if (isVisible)
        RequestBanner();
}

void GoogleMobileAdsController::RequestBanner()
{
    if (bannerView)
        return;
    bannerView = std::make_unique<Advert>(myAdUnitId, isBadSmartBanner ? Advert::Standard : Advert::Wide);
    bannerView->onLoaded = [] {
        adLoaded = true;
        bannerView->setVisible(AdsVisibility);
    };
    bannerView->onFailed = OnBannerFailed;
    bannerView->onOpened = [] { wasOpened = true; };
    bannerView->load();
}

void GoogleMobileAdsController::OnBannerFailed()
{
    // One retry at most: a failed wide banner sets the flag, so a failing standard one ends here.
    if (isBadSmartBanner)
        return;
    UnloadADs();
    isBadSmartBanner = true;
    setBannerVisibility(true);
}

void GoogleMobileAdsController::UnloadADs()
{
    bannerView.reset();
    adLoaded = false;
}

void GoogleMobileAdsController::RequestInterstitial()
{
    if (interstitial)
        return;
    interstitial = std::make_unique<Advert>(myInterstitialUnitId, Advert::Fullscreen);
    interstitial->load();
}

void GoogleMobileAdsController::ShowInterstitial()
{
    if (!interstitial || !interstitial->isLoaded()) {
        qInfo("Interstitial is not ready yet.");
        return;
    }
    interstitial->setVisible(true);
    interstitial.reset();
    RequestInterstitial();
    wasOpened = true;
}
