// The sounds of one part. Each clip has a latch, with which a part plays it once when it passes a point,
// and not again before it has moved back some way.
#pragma once
#include "engine/sound.h"
#include <QSet>

class SoundCtrl : public AudioSource {
public:
    void PlaySound(const QString &clip, float volume = 1) { PlayOneShot(clip, volume); } // whatever its latch says
    void setCanPlay(const QString &clip, bool canPlay) { canPlay ? void(m_latched.remove(clip)) : void(m_latched.insert(clip)); }
    void tryPlaySound(const QString &clip, float volume = 1) // if its latch is open, which it closes
    {
        if (!m_latched.contains(clip)) PlaySound(clip, volume);
        setCanPlay(clip, false);
    }

    float underWater = 500; // Hz; higher ones do not come through it
private:
    QSet<QString> m_latched;
};
