// The sounds of one part. Each clip has a latch, with which a part plays it once when it passes a point,
// and not again before it has moved back some way.
#pragma once
#include "engine/sound.h"
#include <QHash>

class SoundCtrl : public AudioSource {
public:
    void PlaySound(const QString &clip, float volume = 1); // whatever its latch says
    void PlaySound(float volume = 1) { PlaySound(clip, volume); }
    void tryPlaySound(const QString &clip, float volume = 1); // if its latch is open, which it closes
    void setCanPlay(const QString &clip, bool canPlay) { m_isAbleToPlay[clip] = canPlay && !clip.isEmpty(); }
    bool isAllowedToPlay(const QString &clip) const { return m_isAbleToPlay.value(clip); } // false for a clip never heard of

    float underWater = 500; // Hz; higher ones do not come through it
private:
    QHash<QString, bool> m_isAbleToPlay;
};
