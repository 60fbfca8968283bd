/*
 * Holds one banner and one full-screen advert for a network. A request for visibility is
 * remembered before it is applied, so a banner that is still loading takes the latest one when it
 * arrives. The full-screen advert is loaded ahead, and each showing requests the next.
 */
#include "mobileadscontroller.h"

void MobileAdsController::Initiate()
{
    setBannerVisibility(true);
    RequestInterstitial();
}

void MobileAdsController::setBannerVisibility(bool isVisible)
{
    AdsVisibility = isVisible;
    if (bannerView) bannerView->setVisible(isVisible);
    else if (isVisible) RequestBanner();
}

void MobileAdsController::RequestBanner()
{
    bannerView = std::make_unique<Advert>(bannerSize);
    bannerView->onLoaded = [this] {
        adLoaded = true;
        bannerView->setVisible(AdsVisibility);
    };
    bannerView->onFailed = [this] { OnBannerFailed(); };
    bannerView->onOpened = [this] { wasOpened = true; };
    bannerView->load();
}

// Tries again with a banner of the standard size.
void MobileAdsController::OnBannerFailed()
{
    // A network that begins with Standard gets no second try; one that begins with Wide gets one.
    if (bannerSize == Advert::Standard) return;
    bannerSize = Advert::Standard;
    bannerView.reset();
    setBannerVisibility(true);
}

void MobileAdsController::RequestInterstitial()
{
    interstitial = std::make_unique<Advert>(Advert::Fullscreen);
    interstitial->load();
}

void MobileAdsController::ShowInterstitial()
{
    if (!interstitial || !interstitial->isLoaded()) return;
    interstitial->setVisible(true);
    wasOpened = true;
    RequestInterstitial();
}
