#include "soundctrl.h"

void SoundCtrl::PlaySound(const QString &clip, float volume)
{
    if (clip.isEmpty())
        return;
    if (!m_isAbleToPlay.contains(clip))
        m_isAbleToPlay[clip] = true;
    audioSource->PlayOneShot(clip, volume);
}

void SoundCtrl::tryPlaySound(const QString &clip, float volume)
{
    if (clip.isEmpty() || !m_isAbleToPlay.value(clip, true))
        return;
    PlaySound(clip, volume);
    m_isAbleToPlay[clip] = false;
}

void SoundCtrl::setCanPlay(const QString &clip, bool canPlay)
{
    if (!clip.isEmpty())
        m_isAbleToPlay[clip] = canPlay;
}

bool SoundCtrl::isAllowedToPlay(const QString &clip) const { return m_isAbleToPlay.value(clip, false); }
