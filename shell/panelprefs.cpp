/*
 * Applies the user's settings and saves them, and tells which choices this device offers. The
 * constructor ties the changed signal to changeCurrentSettings, so a setter only stores its value
 * and emits the signal.
 */
#include "panelprefs.h"
#include "catalogue/init.h"
#include "engine/device.h"

PanelPrefs::PanelPrefs(QObject *parent) : QObject(parent) { connect(this, &PanelPrefs::changed, this, &PanelPrefs::changeCurrentSettings); }

void PanelPrefs::changeCurrentSettings()
{
    Sound::setVolume(audioVolume);
    Init::capFrameRate();
    PrefsController::saveCurrent();
}

int PanelPrefs::moveCameraWith() const
{
    // Tilt is tested first: while it is on, the stored finger choice has no effect but is kept for
    // later.
    return PrefsController::useAccelCamera ? Tilt : PrefsController::oneFingerCameraMove ? OneFinger : TwoFingers;
}

void PanelPrefs::setMoveCameraWith(int control)
{
    PrefsController::useAccelCamera = control == Tilt;
    if (control != Tilt) // Tilt keeps the earlier choice between one finger and two
        PrefsController::oneFingerCameraMove = control == OneFinger;
    emit changed();
}

bool PanelPrefs::hasVibration() { return Device::isHandheld(); }
bool PanelPrefs::hasTilt() { return !Device::acceleration().isNull(); } // a sensor always measures at least gravity
bool PanelPrefs::hasTouchChoice() { return !Device::isHandheld(); }
bool PanelPrefs::hasCameraChoice() { return Device::isHandheld() || PrefsController::winDesktopForceTouchInput; }
