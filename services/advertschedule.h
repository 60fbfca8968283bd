// Shows adverts: from one of two networks, chosen by the system's language, and only some of the full-screen ones that are
// requested. app/screens/AdvertBanner.qml and AdvertSheet.qml draw them.
#pragma once

class AdvertSchedule {
public:
    static void start(bool areOn); // call it once; with false, the program shows no adverts
    static void requestFullscreen(); // asks for a full-screen advert: when the menu opens after a firing round
    static void setBannerVisible(bool isVisible);
    static bool wasOpened(); // the user touched a banner, or a full-screen advert was shown

    static inline bool isRussian = false;
    static inline int requestsSinceShown = 0;
    static inline float lastShown = 0; // s since the start, at which the last one was shown

private:
    static inline bool isTurnedOn = false;
};
