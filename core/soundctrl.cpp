#include "soundctrl.h"

void SoundCtrl::PlaySound(const QString &clip, float volume)
{
    if (clip.isEmpty())
        return;
    if (!m_isAbleToPlay.contains(clip))
        m_isAbleToPlay[clip] = true;
    PlayOneShot(clip, volume);
}

void SoundCtrl::tryPlaySound(const QString &clip, float volume)
{
    if (!m_isAbleToPlay.value(clip, true))
        return;
    PlaySound(clip, volume);
    setCanPlay(clip, false);
}
