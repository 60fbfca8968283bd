// The user's settings. The program reads them whenever it needs them; screens change them, and each change is saved at once.
#pragma once
#include "catalogue.h"

// A setting with the name under which the store keeps it, and its value at the first start.
#define SETTING(Type, name, key, atFirst) \
    Q_PROPERTY(Type name MEMBER name NOTIFY changed) \
    Q_CLASSINFO(#name, key) \
public: \
    static inline Type name = atFirst;

class Settings : public QObject {
    Q_OBJECT
    SETTING(int, runCounter, "runCounter", 0)
    SETTING(bool, penaltyIsGameOver, "penaltyIsGameOver", false)
    SETTING(bool, showRateOfFire, "showRateOfFire", true)
    SETTING(bool, shakeOnRecoil, "shakeOnRecoil", true)
    SETTING(bool, useCameraLookToCenter, "useCameraLookToCenter", true)
    SETTING(bool, invertCameraMove, "invertCameraMove", true) // the table follows the finger, and not the eye
    SETTING(bool, hasTouchScreen, "winDesktopForceTouchInput", false)
    SETTING(bool, oneFingerCameraMove, "oneFingerCameraMove", true)
    SETTING(bool, isSignedIn, "GPGLoggedIn", false)
    SETTING(int, table, "tableTextureID", 0) // 0 to 2
    SETTING(float, volume, "audioVolume", 1) // 0 to 1
    SETTING(bool, sortByRelease, "sortReleaseOrder", false)
    SETTING(bool, fineGlass, "xRayHiQuality", true)
    SETTING(bool, showFrameRate, "showFPS", false)
    SETTING(int, frameRateChoice, "targetFPS2", 9) // of frameRates
    SETTING(bool, metalMirrorsRoom, "Glossiness", true)
    SETTING(bool, waitForScreen, "VSync", false)
    SETTING(int, smoothEdges, "AntialiasingLevel", 0) // 0 to 3: as there is time, 2, 4, 8 samples
    SETTING(int, woodGloss, "GlossLevel", 1) // 0 to 2
    SETTING(int, waterQuality, "WaterQualityLevel", 3) // 0 to 3: odd ones are fine, and from 2 on the view wavers
    // only stored, for older versions
    SETTING(bool, vibrateOnFire, "vibrateOnFire", false)
    SETTING(bool, showShadows, "showShadows", true)
    SETTING(bool, useAccelCamera, "useAccelCamera", false)
    SETTING(bool, isSignedInElsewhere, "GameCenterLoggedIn", false)
    // an unknown model or tab in the store leaves the current one
    Q_PROPERTY(QString model READ model WRITE setModel)
    Q_CLASSINFO("model", "currentWeapon")
    Q_PROPERTY(int tab READ tab WRITE setTab)
    Q_CLASSINFO("tab", "currentLeftPanelItem")
    Q_PROPERTY(QList<int> frameRates MEMBER frameRates CONSTANT)
public:
    Settings() { connect(this, &Settings::changed, saveSettings); }
    enum MenuTab { settingsTab, resultsTab, descriptionTab, achievementsTab, linksTab };
    static inline MenuTab menuTab = settingsTab;

    static inline const QList<int> frameRates{0, 30, 45, 60, 75, 90, 120, 144, 165, 240}; // a second; 0: no limit but the screen's
    static int frameRateCap() { return frameRates[std::clamp(frameRateChoice, 0, int(frameRates.size()) - 1)]; }

    static void loadSettings(); // writes those that are not stored yet, with their defaults
    static void saveSettings(); // after every change of a setting
signals:
    void changed();

private:
    static QString model() { return Catalogue::currentModel; }
    static void setModel(const QString &name) { Catalogue::currentModel = Catalogue::find(name) ? name : model(); }
    static int tab() { return menuTab; }
    static void setTab(int tab) { menuTab = tab >= settingsTab && tab <= linksTab ? MenuTab(tab) : menuTab; }
};
