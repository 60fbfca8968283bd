#pragma once
#include <QString>
#include <functional>
#include <vector>

// The start of the program: each main() calls run(), before it opens a scene.
class Startup {
public:
    static inline QString version;
    static inline bool isRestrictedRegion = false; // models with isRestricted are hidden

    static void run();
    static void restrictModels(); // finds the region, and leaves a current model that is hidden there

    static constexpr int frameRates[] = {0, 30, 45, 60, 75, 90, 120, 144, 165, 240}; // from which users choose
    static void capFrameRate(); // an unknown choice changes nothing
    static inline int frameRateCap = 0; // frames a second; 0: no limit but the screen's

    static void load(); // catalogue and settings

    // Other folders add functions to these lists: those that need catalogue and settings to the second one.
    static inline std::vector<std::function<void()>> onStart, onLoaded;
};
