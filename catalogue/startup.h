#pragma once
#include <QString>
#include <functional>
#include <vector>

// The start of the program. run() runs once: main() calls it, or else the first scene that opens.
class Startup {
public:
    static inline bool isDone = false;
    static inline QString version;
    static inline bool isRestrictedRegion = false; // models with isRestricted are hidden

    static void run();
    static void findRegion();

    // Applies the frame rate that the settings hold; an unknown choice changes nothing.
    static void capFrameRate();
    static inline int frameRateCap = 0; // frames a second; 0: no limit but the screen's

    // Other folders add functions to this list. They run before the settings are read: keeping the screen awake, adverts.
    // Functions that need the settings belong in Data::onLoaded.
    static inline std::vector<std::function<void()>> onStart;
};
