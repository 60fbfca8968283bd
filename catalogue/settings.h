// The user's settings. settings.cpp lists the names under which the store keeps them.
#pragma once
#include "catalogue.h"

class Settings {
    Q_GADGET
public:
    enum MenuTab { settingsTab, resultsTab, descriptionTab, achievementsTab, linksTab };
    Q_ENUM(MenuTab)

    static inline MenuTab menuTab = settingsTab;
    static inline int runCounter = 0;
    static inline bool penaltyIsGameOver = false;
    static inline bool showRateOfFire = true;
    static inline bool shakeOnRecoil = true;
    static inline bool useCameraLookToCenter = true;
    static inline bool invertCameraMove = true; // the table follows the finger, and not the eye
    static inline bool hasTouchScreen = false;
    static inline bool oneFingerCameraMove = true;
    static inline bool isSignedIn = false;
    static inline int table = 0; // 0 to 2
    static inline float volume = 1; // 0 to 1
    static inline bool sortByRelease = false;
    static inline bool fineGlass = true;
    static inline bool showFrameRate = false;
    static constexpr int frameRates[] = {0, 30, 45, 60, 75, 90, 120, 144, 165, 240}; // a second; 0: no limit but the screen's
    static inline int frameRateChoice = 9; // of these
    static inline bool metalMirrorsRoom = true;
    static inline bool waitForScreen = false;
    static inline int smoothEdges = 0; // 0 to 3: as there is time, 2, 4, 8 samples
    static inline int woodGloss = 1; // 0 to 2
    static inline int waterQuality = 3; // 0 to 3: odd ones are fine, and from 2 on the view wavers

    static int frameRateCap() { return frameRates[std::clamp(frameRateChoice, 0, int(std::size(frameRates)) - 1)]; }

    static void loadSettings(); // writes those that are not stored yet, with their defaults
    static void saveSettings(); // after every change of a setting
};
