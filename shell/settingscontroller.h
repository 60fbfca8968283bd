// The settings page. Each change is saved at once; the rest of the program reads the settings whenever it needs them.
#pragma once
#include "catalogue/settings.h"
#include "core/shown.h"
#include "engine/sound.h"

#define SETTING(Type, name) \
    Q_PROPERTY(Type name MEMBER name NOTIFY changed) \
public: \
    Type &name = Settings::name;

class SettingsController : public QObject {
    Q_OBJECT
    SETTING(bool, penaltyIsGameOver)
    SETTING(bool, showRateOfFire)
    SETTING(bool, shakeOnRecoil)
    SETTING(bool, useCameraLookToCenter)
    SETTING(bool, invertCameraMove)
    SETTING(bool, hasTouchScreen)
    SETTING(bool, oneFingerCameraMove)
    SETTING(bool, showFrameRate)
    SETTING(bool, fineGlass)
    SETTING(bool, waitForScreen)
    SETTING(int, table)
    SETTING(float, volume)
    SETTING(int, smoothEdges)
    SETTING(int, woodGloss)
    SETTING(int, waterQuality)
    SETTING(int, frameRateChoice)
    Q_PROPERTY(QList<int> frameRates READ frameRates CONSTANT)
public:
    explicit SettingsController(QObject *parent = nullptr);
    Q_INVOKABLE void playVolumeSound() { m_audio.play("soundChangeVolume"); }

    static QList<int> frameRates() { return {std::begin(Settings::frameRates), std::end(Settings::frameRates)}; }
signals:
    void changed();

private:
    AudioSource m_audio;
};
