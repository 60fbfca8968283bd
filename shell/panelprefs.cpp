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
    return PrefsController::useAccelCamera ? Tilt : PrefsController::oneFingerCameraMove ? OneFinger : TwoFingers;
}

void PanelPrefs::setMoveCameraWith(int control)
{
    PrefsController::useAccelCamera = control == Tilt;
    if (control != Tilt) // tilting doesn't forget how many fingers it was
        PrefsController::oneFingerCameraMove = control == OneFinger;
    emit changed();
}

bool PanelPrefs::hasVibration()
{
#ifdef Q_OS_IOS
    return false;
#else
    return Device::isHandheld();
#endif
}

bool PanelPrefs::hasTilt() { return !Device::acceleration().isNull(); } // gravity is always there to be measured
bool PanelPrefs::hasTouchChoice() { return !Device::isHandheld(); }
bool PanelPrefs::hasCameraChoice() { return Device::isHandheld() || PrefsController::winDesktopForceTouchInput; }
