// What is heard. A clip is known by its name: its file under resources/sounds, without the ending; "" is none.
// However many sources there are, they share a few voices; the oldest and quietest voice gives way.
#pragma once
#include <QString>
#include <functional>

class AudioSource {
public:
    AudioSource();
    ~AudioSource(); // what it plays rings out
    Q_DISABLE_COPY(AudioSource)

    void PlayOneShot(const QString &clip, float volume = 1); // over whatever it already plays

    // These reach what is already playing too, but for the cutoff.
    void setPitch(float pitch);
    void setVolume(float volume);
    void setLowPassCutoff(float hz) { m_cutoff = hz; }
    float pitch() const { return m_pitch; }
    float volume() const { return m_volume; }
    float lowPassCutoff() const { return m_cutoff; }

private:
    float m_pitch = 1, m_volume = 1, m_cutoff = 20000;
};

namespace Sound {
void setVolume(float volume); // of everything, 0 to 1

// Whoever listens in: the scripted hand, tests.
inline std::function<void(const QString &clip, float volume)> played;
}
