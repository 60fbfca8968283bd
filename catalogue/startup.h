#pragma once

// The start of the program: each main() calls run() before it opens a scene. It chooses the language, and loads catalogue and settings.
class Startup {
public:
    static void run();
    static bool isRestrictedRegion(); // models with isRestricted are hidden here
    static void leaveHiddenModel(); // if the current one is hidden

    static constexpr int frameRates[] = {0, 30, 45, 60, 75, 90, 120, 144, 165, 240}; // from which users choose
    static void capFrameRate(); // an unknown choice changes nothing
    static inline int frameRateCap = 240; // frames a second; 0: no limit but the screen's
};
