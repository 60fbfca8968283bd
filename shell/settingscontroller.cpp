#include "settingscontroller.h"
#include "engine/device.h"

SettingsController::SettingsController(QObject *parent) : QObject(parent)
{
    connect(this, &SettingsController::changed, this, &SettingsController::applyAndSave);
}

void SettingsController::applyAndSave()
{
    Sound::setVolume(volume);
    Startup::capFrameRate();
    Settings::saveSettings();
}

int SettingsController::moveCameraWith() const
{
    return Settings::useAccelCamera ? Tilt : Settings::oneFingerCameraMove ? OneFinger : TwoFingers;
}

void SettingsController::setMoveCameraWith(int control)
{
    Settings::useAccelCamera = control == Tilt;
    if (control != Tilt) // Tilt keeps the earlier choice between one finger and two
        Settings::oneFingerCameraMove = control == OneFinger;
    emit changed();
}

bool SettingsController::hasVibration() { return Device::isHandheld(); }
bool SettingsController::hasTilt() { return !Device::acceleration().isNull(); } // a sensor always measures at least gravity
bool SettingsController::hasTouchChoice() { return !Device::isHandheld(); }
bool SettingsController::hasCameraChoice() { return Device::isHandheld() || Settings::hasTouchScreen; }
