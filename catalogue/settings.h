// The user's settings. They lie in the store: there each is read whenever it is needed, and kept as soon as it is changed.
#pragma once
#include "engine/store.h"
#include <algorithm>

template <class Type> class Setting {
public:
    Setting(const char *key, Type atFirst) : m_key(key), m_atFirst(atFirst) {}
    operator Type() const
    {
        QVariant stored = store().value(m_key, m_atFirst);
        return stored.convert(QMetaType::fromType<Type>()) ? stored.value<Type>() : m_atFirst;
    }
    void operator=(Type value) { store().setValue(m_key, value); }
private:
    const char *const m_key; // its name in the store
    const Type m_atFirst; // its value at the first start
};

#define SETTING(Type, name, key, atFirst) \
    Q_PROPERTY(Type name READ name##Now WRITE set_##name NOTIFY changed) \
public: \
    static inline Setting<Type> name{key, atFirst}; \
    static Type name##Now() { return name; } \
    void set_##name(Type value) \
    { \
        name = value; \
        emit changed(); \
    }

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
    SETTING(int, menuTab, "currentLeftPanelItem", 0) // of MainMenuController::Tab
    // only stored, for older versions
    SETTING(bool, vibrateOnFire, "vibrateOnFire", false)
    SETTING(bool, showShadows, "showShadows", true)
    SETTING(bool, useAccelCamera, "useAccelCamera", false)
    SETTING(bool, isSignedInElsewhere, "GameCenterLoggedIn", false)
    Q_PROPERTY(QList<int> frameRates MEMBER frameRates CONSTANT)
public:
    static inline const QList<int> frameRates{0, 30, 45, 60, 75, 90, 120, 144, 165, 240}; // a second; 0: no limit but the screen's
    static int frameRateCap() { return frameRates[std::clamp<int>(frameRateChoice, 0, int(frameRates.size()) - 1)]; }
signals:
    void changed();
};
