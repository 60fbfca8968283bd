// The settings page. Each change is saved at once; the rest of the program reads the settings whenever it needs them.
#pragma once
#include "catalogue/settings.h"
#include "engine/sound.h"

class SettingsController : public Settings {
    Q_OBJECT
public:
    explicit SettingsController(QObject *parent = nullptr) : Settings(parent)
    {
        connect(this, &SettingsController::changed, this, [] {
            Sound::setVolume(volume);
            saveSettings();
        });
    }
    Q_INVOKABLE void playVolumeSound() { m_audio.play("soundChangeVolume"); }

private:
    AudioSource m_audio;
};
