// The sounds of one part. Each clip has a latch: a part plays it once when it passes a point, and not again before it has
// moved back and reopened the latch.
#pragma once
#include "engine/sound.h"
#include <QSet>

class PartAudio : public AudioSource {
public:
    void play(const QString &clip, float volume = 1) { playClip(clip, volume); } // even if its latch is closed
    void setReady(const QString &clip, bool canPlay) { canPlay ? void(m_latched.remove(clip)) : void(m_latched.insert(clip)); }
    void playOnce(const QString &clip, float volume = 1) // only if its latch is open; closes it
    {
        if (!m_latched.contains(clip)) play(clip, volume);
        setReady(clip, false);
    }

    float underWater = 500; // Hz: the low-pass cutoff under water
private:
    QSet<QString> m_latched;
};
