// The sounds of one part. Each has a latch: a part plays it once when it passes a point, and not again before it has
// moved back and reopened the latch.
#pragma once
#include "engine/sound.h"
#include <QSet>

class PartAudio : public AudioSource {
public:
    void setReady(const QString &sound, bool canPlay)
    {
        if (canPlay) m_latched.remove(sound);
        else m_latched.insert(sound);
    }
    void playOnce(const QString &sound, float volume = 1) // only if its latch is open; closes it
    {
        if (!m_latched.contains(sound)) play(sound, volume);
        setReady(sound, false);
    }

    float cutoffUnderWater = 500; // Hz
private:
    QSet<QString> m_latched;
};
