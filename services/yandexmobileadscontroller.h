// The advert network for users whose system speaks Russian or Belarusian.
#pragma once
#include "advertclient.h"

class YandexMobileAdsController {
public:
    static void Initiate();
    static void setBannerVisibility(bool isVisible);
    static void ShowInterstitial();

    static inline bool wasOpened = false; // a banner was touched or a full-screen advert shown
    static inline bool adLoaded = false;
    static inline bool AdsVisibility = false; // as last asked for; one that loads later keeps to it

private:
    static void RequestBanner();
    static void RequestInterstitial();

    static inline const QString myAdUnitId = "banner";
    static inline const QString myInterstitialUnitId = "fullscreen";
    static inline std::unique_ptr<Advert> banner, interstitial;
};
