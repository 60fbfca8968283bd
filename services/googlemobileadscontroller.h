// The advert network for most of the world.
#pragma once
#include "advertclient.h"

class GoogleMobileAdsController {
public:
    static void Initiate();
    static void setBannerVisibility(bool isVisible);
    static void ShowInterstitial();

    static inline bool wasOpened = false; // a banner was touched or a full-screen advert shown
    static inline bool adLoaded = false;
    static inline bool AdsVisibility = false; // as last asked for; one that loads later keeps to it
    static inline bool isBadSmartBanner = false; // the wide banner failed: from now on the standard size

private:
    static void RequestBanner();
    static void OnBannerFailed();
    static void RequestInterstitial();
    static void UnloadADs();

    static inline const QString myAdUnitId = "banner";
    static inline const QString myInterstitialUnitId = "fullscreen";
    static inline std::unique_ptr<Advert> bannerView, interstitial;
};
