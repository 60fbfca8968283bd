// Shows a banner, and only some of the full-screen adverts that are requested.
#pragma once
#include "advert.h"
#include <memory>

class AdvertSchedule {
public:
    static void start(bool areOn); // call it once; with false, the program shows no adverts
    static void requestFullscreen(); // when the menu opens after a firing game
    static void setBannerVisible(bool isVisible); // one still loading follows the last call, but one that replaces a failed one is shown

    static inline bool wasOpened = false; // the user touched a banner, or a full-screen advert was shown
    static inline double lastDue = 0; // s on a steady clock, when the program started or the last one was due
    static inline std::unique_ptr<Advert> banner; // null: adverts are turned off

private:
    static void loadBanner(Advert::Size size);
    static void loadFullscreen();

    static inline bool isBannerWanted = false;
    static inline std::unique_ptr<Advert> fullscreen; // the next one, loaded in advance
    static inline int requestsSinceDue = 0;
};
