// Shows adverts: from one of two networks, chosen by the system's language, and only some of the full-screen ones that are
// requested. app/screens/AdvertBanner.qml and AdvertSheet.qml draw them.
#pragma once

class AdsController {
public:
    static void InitiateAds(bool AdsTurnedOn); // call it once; with false, the program shows no adverts
    static void ShowInterstitial(); // asks for a full-screen advert: when the menu opens after a firing round
    static void SetBannerVisibility(bool isVisible);
    static bool WasOpened(); // the user touched a banner, or a full-screen advert was shown

    static inline bool YandexAdsEnabled = false;
    static inline int InterstitialCounter = 0; // requests since the last one was shown
    static inline float LastInterstitialCallTime = 0; // s since the start, at which the last one was shown

private:
    static inline bool isTurnedOn = false;
};
