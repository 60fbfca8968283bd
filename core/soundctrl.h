// The sounds of one part. Each clip has a latch, with which a part plays it once when it passes a point,
// and not again before it has moved back some way.
#pragma once
#include "engine/sound.h"
#include <QHash>
#include <memory>

class SoundCtrl {
public:
    explicit SoundCtrl(std::unique_ptr<AudioSource> source) : audioSource(std::move(source)) {}

    void PlaySound(const QString &clip, float volume = 1); // whatever its latch says
    void PlaySound(float volume = 1) { PlaySound(audioSource->clip, volume); }
    void tryPlaySound(const QString &clip, float volume = 1); // if its latch is open, which it closes
    void setCanPlay(const QString &clip, bool canPlay);
    bool isAllowedToPlay(const QString &clip) const; // false for a clip never heard of

    void setPitch(float pitch) { audioSource->setPitch(pitch); }
    void setVolume(float volume) { audioSource->setVolume(volume); }
    void setLowPassFilter(float hz) { audioSource->setLowPassCutoff(hz); }

    const std::unique_ptr<AudioSource> audioSource;

private:
    QHash<QString, bool> m_isAbleToPlay;
};
