/*
 * Brings together two things that may come in either order: an advert that has loaded and the wish
 * to see it. A banner follows the last wish once it loads, and a full-screen advert that has been
 * shown is replaced at once by one loading for the next request.
 */
#include "advertnetwork.h"

void AdvertNetwork::start()
{
    setBannerVisible(true);
    loadFullscreen();
}

void AdvertNetwork::setBannerVisible(bool isVisible)
{
    isBannerWanted = isVisible;
    if (banner) banner->setVisible(isVisible);
    else if (isVisible) loadBanner();
}

void AdvertNetwork::loadBanner()
{
    banner = std::make_unique<Advert>(bannerSize);
    banner->onLoaded = [this] {
        isBannerLoaded = true;
        banner->setVisible(isBannerWanted);
    };
    banner->onFailed = [this] { tryStandardBanner(); };
    banner->onOpened = [this] { wasOpened = true; };
    banner->load();
}

// Tries again with a banner of the standard size.
void AdvertNetwork::tryStandardBanner()
{
    if (bannerSize == Advert::Standard) return;
    bannerSize = Advert::Standard;
    // setBannerVisible() loads a new banner only while this pointer is null.
    banner.reset();
    setBannerVisible(true);
}

void AdvertNetwork::loadFullscreen()
{
    fullscreen = std::make_unique<Advert>(Advert::Fullscreen);
    fullscreen->load();
}

void AdvertNetwork::showFullscreen()
{
    if (!fullscreen || !fullscreen->isLoaded()) return;
    fullscreen->setVisible(true);
    wasOpened = true;
    loadFullscreen();
}
