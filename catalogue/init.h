#pragma once
#include <QString>
#include <functional>
#include <vector>

// The start of the program. Whichever scene comes first runs it, once.
class Init {
public:
    static inline bool isInited = false;
    static inline QString version;
    static inline bool isRestrictedRegion = false; // part of the catalogue stays hidden here

    static void Initiate();
    static void checkRestrictions();

    // Applies the frame rate that the settings hold; an unknown choice changes nothing.
    static void capFrameRate();
    static inline int frameRateCap = 0; // frames a second; 0: whatever the screen shows

    // Filled by the layers above. Before the settings are read: frame rate, screen kept awake, adverts.
    // (PrefsController::onLoaded is for what needs the settings.)
    static inline std::vector<std::function<void()>> onStart;
};
