// An advert network with one banner and one full-screen advert, which is loaded in advance.
#pragma once
#include "advertclient.h"
#include <memory>

class MobileAdsController {
public:
    explicit MobileAdsController(Advert::Size bannerSize) : bannerSize(bannerSize) {}
    void Initiate();
    void setBannerVisibility(bool isVisible);
    void ShowInterstitial(); // if it has loaded by now

    bool wasOpened = false; // a banner was touched or a full-screen advert shown
    bool adLoaded = false;
    bool AdsVisibility = false; // the last request; a banner that loads later follows it

private:
    void RequestBanner();
    void OnBannerFailed();
    void RequestInterstitial();

    Advert::Size bannerSize;
    std::unique_ptr<Advert> bannerView, interstitial;
};

inline MobileAdsController GoogleMobileAdsController(Advert::Wide); // for most of the world
inline MobileAdsController YandexMobileAdsController(Advert::Standard); // where the system speaks Russian or Belarusian
