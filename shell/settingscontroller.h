// The settings page. Each change is saved at once; the rest of the program reads the settings whenever it needs them.
#pragma once
#include "catalogue/data.h"
#include "core/guicontroller.h"

#define SETTING(Type, name) \
    Q_PROPERTY(Type name MEMBER name NOTIFY changed) \
public: \
    Type &name = Data::name;

class SettingsController : public QObject {
    Q_OBJECT
    SETTING(bool, penaltyIsGameOver)
    SETTING(bool, showRateOfFire)
    SETTING(bool, shakeOnRecoil)
    SETTING(bool, vibrateOnFire)
    SETTING(bool, useCameraLookToCenter)
    SETTING(bool, invertCameraMove)
    SETTING(bool, winDesktopForceTouchInput)
    SETTING(bool, showFPS)
    SETTING(bool, xRayHiQuality)
    SETTING(bool, VSync)
    SETTING(int, tableTextureID)
    SETTING(float, audioVolume)
    SETTING(int, AntialiasingLevel)
    SETTING(int, GlossLevel)
    SETTING(int, WaterQualityLevel)
    SETTING(int, targetFPS2)
    Q_PROPERTY(int moveCameraWith READ moveCameraWith WRITE setMoveCameraWith NOTIFY changed)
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
    Q_INVOKABLE void playVolumeSound() { m_audio.playClip("soundChangeVolume"); }

    int moveCameraWith() const;
    void setMoveCameraWith(int control);
    static bool hasVibration();
    static bool hasTilt();
    static bool hasTouchChoice();
    static bool hasCameraChoice();
signals:
    void changed();

private:
    AudioSource m_audio;
};
