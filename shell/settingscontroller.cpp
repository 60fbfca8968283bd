#include "settingscontroller.h"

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
