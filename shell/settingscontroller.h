// The settings page. Each change is saved at once; the rest of the program reads the settings whenever it needs them.
#pragma once
#include "catalogue/settings.h"
#include "catalogue/startup.h"
#include "core/guicontroller.h"

#define SETTING(Type, name) \
    Q_PROPERTY(Type name MEMBER name NOTIFY changed) \
public: \
    Type &name = Settings::name;

class SettingsController : public QObject {
    Q_OBJECT
    SETTING(bool, penaltyIsGameOver)
    SETTING(bool, showRateOfFire)
    SETTING(bool, shakeOnRecoil)
    SETTING(bool, vibrateOnFire)
    SETTING(bool, useCameraLookToCenter)
    SETTING(bool, invertCameraMove)
    SETTING(bool, hasTouchScreen)
    SETTING(bool, showFrameRate)
    SETTING(bool, fineGlass)
    SETTING(bool, waitForScreen)
    SETTING(int, table)
    SETTING(float, volume)
    SETTING(int, smoothEdges)
    SETTING(int, woodGloss)
    SETTING(int, waterQuality)
    SETTING(int, frameRateChoice)
    Q_PROPERTY(int moveCameraWith READ moveCameraWith WRITE setMoveCameraWith NOTIFY changed)
    Q_PROPERTY(QList<int> frameRates READ frameRates CONSTANT)
    // Which settings this device has.
    Q_PROPERTY(bool hasVibration READ hasVibration CONSTANT)
    Q_PROPERTY(bool hasTilt READ hasTilt CONSTANT)
    Q_PROPERTY(bool hasTouchChoice READ hasTouchChoice CONSTANT)
    Q_PROPERTY(bool hasCameraChoice READ hasCameraChoice NOTIFY changed)
public:
    enum CameraControl { Tilt, OneFinger, TwoFingers };
    Q_ENUM(CameraControl)
    explicit SettingsController(QObject *parent = nullptr);
    void applyAndSave();
    Q_INVOKABLE void playVolumeSound() { m_audio.play("soundChangeVolume"); }

    int moveCameraWith() const;
    void setMoveCameraWith(int control);
    static QList<int> frameRates() { return {std::begin(Startup::frameRates), std::end(Startup::frameRates)}; }
    static bool hasVibration();
    static bool hasTilt();
    static bool hasTouchChoice();
    static bool hasCameraChoice();
signals:
    void changed();

private:
    AudioSource m_audio;
};
