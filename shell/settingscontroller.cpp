/*
 * Sets the volume and saves the settings whenever changed is emitted.
 */
#include "settingscontroller.h"

SettingsController::SettingsController(QObject *parent) : QObject(parent)
{
    connect(this, &SettingsController::changed, this, [this] {
        Sound::setVolume(volume);
        Settings::saveSettings();
    });
}
