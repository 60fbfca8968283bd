// The settings page. Each change is saved at once; the rest of the program reads the settings whenever it needs them.
#pragma once
#include "catalogue/settings.h"
#include "engine/sound.h"

class SettingsController : public QObject, public Settings {
    Q_OBJECT
    Q_PROPERTY(bool penaltyIsGameOver MEMBER penaltyIsGameOver NOTIFY changed)
    Q_PROPERTY(bool showRateOfFire MEMBER showRateOfFire NOTIFY changed)
    Q_PROPERTY(bool shakeOnRecoil MEMBER shakeOnRecoil NOTIFY changed)
    Q_PROPERTY(bool useCameraLookToCenter MEMBER useCameraLookToCenter NOTIFY changed)
    Q_PROPERTY(bool invertCameraMove MEMBER invertCameraMove NOTIFY changed)
    Q_PROPERTY(bool hasTouchScreen MEMBER hasTouchScreen NOTIFY changed)
    Q_PROPERTY(bool oneFingerCameraMove MEMBER oneFingerCameraMove NOTIFY changed)
    Q_PROPERTY(bool showFrameRate MEMBER showFrameRate NOTIFY changed)
    Q_PROPERTY(bool fineGlass MEMBER fineGlass NOTIFY changed)
    Q_PROPERTY(bool waitForScreen MEMBER waitForScreen NOTIFY changed)
    Q_PROPERTY(int table MEMBER table NOTIFY changed)
    Q_PROPERTY(float volume MEMBER volume NOTIFY changed)
    Q_PROPERTY(int smoothEdges MEMBER smoothEdges NOTIFY changed)
    Q_PROPERTY(int woodGloss MEMBER woodGloss NOTIFY changed)
    Q_PROPERTY(int waterQuality MEMBER waterQuality NOTIFY changed)
    Q_PROPERTY(int frameRateChoice MEMBER frameRateChoice NOTIFY changed)
    Q_PROPERTY(QList<int> frameRates READ frameRates CONSTANT)
public:
    explicit SettingsController(QObject *parent = nullptr) : QObject(parent)
    {
        connect(this, &SettingsController::changed, this, [] {
            Sound::setVolume(volume);
            saveSettings();
        });
    }
    Q_INVOKABLE void playVolumeSound() { m_audio.play("soundChangeVolume"); }

    static QList<int> frameRates() { return {std::begin(Settings::frameRates), std::end(Settings::frameRates)}; }
signals:
    void changed();

private:
    AudioSource m_audio;
};
