#include "settingscontroller.h"
#include "catalogue/startup.h"
#include "engine/device.h"

SettingsController::SettingsController(QObject *parent) : QObject(parent)
{
    connect(this, &SettingsController::changed, this, &SettingsController::applyAndSave);
}

void SettingsController::applyAndSave()
{
    Sound::setVolume(audioVolume);
    Startup::capFrameRate();
    Data::saveSettings();
}

int SettingsController::moveCameraWith() const { return Data::useAccelCamera ? Tilt : Data::oneFingerCameraMove ? OneFinger : TwoFingers; }

void SettingsController::setMoveCameraWith(int control)
{
    Data::useAccelCamera = control == Tilt;
    if (control != Tilt) // Tilt keeps the earlier choice between one finger and two
        Data::oneFingerCameraMove = control == OneFinger;
    emit changed();
}

bool SettingsController::hasVibration() { return Device::isHandheld(); }
bool SettingsController::hasTilt() { return !Device::acceleration().isNull(); } // a sensor always measures at least gravity
bool SettingsController::hasTouchChoice() { return !Device::isHandheld(); }
bool SettingsController::hasCameraChoice() { return Device::isHandheld() || Data::winDesktopForceTouchInput; }
