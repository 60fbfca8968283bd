// Plays sounds. A sound's name is that of its file in resources/sounds without ".wav"; "" plays nothing. All sources share a
// fixed number of voices: when none is free, the quietest sound, or the one nearest its end, stops.
#pragma once
#include <QString>
#include <functional>

class AudioSource {
public:
    AudioSource();
    ~AudioSource(); // sounds that still play go on to their end
    Q_DISABLE_COPY(AudioSource)

    void play(const QString &sound, float volume = 1); // sounds of the same source can overlap

    void setPitch(float pitch); // also of sounds that are playing
    float pitch() const { return m_pitch; }
    float lowPassCutoff = 20000; // Hz, of later ones

private:
    float m_pitch = 1;
};

namespace Sound {
void setVolume(float volume); // master volume, 0 .. 1

// Called for every sound that is played: for tests and tools.
inline std::function<void(const QString &sound, float volume)> played;
}
