// The user's settings. The store keeps each under the name of its field.
#pragma once
#include "catalogue.h"

class Settings {
    Q_GADGET
public:
    enum MenuTab { settingsTab, resultsTab, descriptionTab, achievementsTab, linksTab };
    Q_ENUM(MenuTab)

    static inline Catalogue::Model currentWeapon = Catalogue::ak;
    static inline MenuTab currentLeftPanelItem = settingsTab;
    static inline int runCounter = 0;
    static inline bool penaltyIsGameOver = false;
    static inline bool showRateOfFire = true;
    static inline bool shakeOnRecoil = true;
    static inline bool vibrateOnFire = false;
    static inline bool showShadows = true; // only stored; the same for GameCenterLoggedIn
    static inline bool useAccelCamera = false;
    static inline bool useCameraLookToCenter = true;
    static inline bool invertCameraMove = true;
    static inline bool winDesktopForceTouchInput = false;
    static inline bool oneFingerCameraMove = true;
    static inline bool GPGLoggedIn = false;
    static inline bool GameCenterLoggedIn = false;
    static inline int tableTextureID = 0; // 0 to 2
    static inline float audioVolume = 1; // 0 to 1
    static inline bool sortReleaseOrder = false;
    static inline bool xRayHiQuality = true;
    static inline bool showFPS = false;
    static inline int targetFPS2 = 9; // 0: as the screen; 1 to 9: 30 to 240, see Startup::capFrameRate
    static inline bool Glossiness = true;
    static inline bool VSync = false;
    static inline int AntialiasingLevel = 0; // 0 to 3: off, 2, 4, 8 samples
    static inline int GlossLevel = 1; // 0 to 2
    static inline int WaterQualityLevel = 3; // 0 to 3

    static void loadSettings(); // writes those that are not stored yet, with their defaults
    static void saveSettings(); // after every change of a setting
};
