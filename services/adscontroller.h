// The only way to the adverts: picks one of two networks by the system's language and spares the user most of
// the full-screen ones. services/qml/AdvertBanner.qml and AdvertFullscreen.qml show what the network brings.
#pragma once

class AdsController {
public:
    static void InitiateAds(bool AdsTurnedOn); // once; turned off, nothing below does anything
    static void ShowInterstitial();            // the menu opens after a firing round
    static void SetBannerVisibility(bool isVisible);
    static bool WasOpened(); // the user opened an advert

    static inline bool YandexAdsEnabled = false;
    static inline int InterstitialCounter = 0;        // asked for since the last one was shown
    static inline float LastInterstitialCallTime = 0; // s

private:
    static inline bool isTurnedOn = false;
};
