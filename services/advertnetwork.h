// An advert network with one banner and one full-screen advert, which is loaded in advance.
#pragma once
#include "advert.h"
#include <memory>

class AdvertNetwork {
public:
    explicit AdvertNetwork(Advert::Size bannerSize) : bannerSize(bannerSize) {}
    void start();
    void setBannerVisible(bool isVisible);
    void showFullscreen(); // if it has loaded by now

    bool wasOpened = false; // a banner was touched or a full-screen advert shown
    bool isBannerLoaded = false;
    bool isBannerWanted = false; // the last request; a banner that loads later follows it

private:
    void loadBanner();
    void tryStandardBanner();
    void loadFullscreen();

    Advert::Size bannerSize;
    std::unique_ptr<Advert> banner, fullscreen;
};

inline AdvertNetwork worldNetwork(Advert::Wide); // for most of the world
inline AdvertNetwork russianNetwork(Advert::Standard); // where the system speaks Russian or Belarusian
