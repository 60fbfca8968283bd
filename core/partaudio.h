// The sounds of one part. Each has a latch: a part plays it once when it passes a point, and not again before it has
// moved back and reopened the latch.
#pragma once
#include "engine/sound.h"
#include <QMap>

class PartAudio : public AudioSource {
public:
    void setReady(const QString &sound, bool canPlay) { m_isLatched[sound] = !canPlay; }
    void playOnce(const QString &sound, float volume = 1) // only if its latch is open; closes it
    {
        if (!std::exchange(m_isLatched[sound], true)) play(sound, volume);
    }

    float cutoffUnderWater = 500; // Hz
private:
    QMap<QString, bool> m_isLatched;
};
