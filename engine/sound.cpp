#include "sound.h"
#include "report.h"
#include "folders.h"
#include <AL/alc.h>
#include <AL/alext.h>
#include <QDir>
#include <QRandomGenerator>
#include <algorithm>
#include <cmath>
#include <sndfile.hh>
#include <vector>

static const QString folder = projectFile("resources/sounds/");

namespace {

struct Recording {
    std::vector<float> samples;
    int rate = 0;
};

Recording read(const QString &path)
{
    SndfileHandle file(QFile::encodeName(path).toStdString());
    if (file.error() || file.channels() != 1) {
        report(path + ": this is no sound with one channel; resources/sounds/README.md lists those that there are");
        return {};
    }
    Recording recording{std::vector<float>(size_t(file.frames())), file.samplerate()};
    file.read(recording.samples.data(), file.frames());
    return recording;
}

// A low-pass filter (Butterworth, second order): what is heard under water.
void muffle(Recording &recording, double cutoff)
{
    const double w = std::tan(M_PI * std::min(cutoff / recording.rate, 0.49));
    const double scale = 1 / (1 + M_SQRT2 * w + w * w);
    const double a = w * w * scale, b = 2 * (w * w - 1) * scale, c = (1 - M_SQRT2 * w + w * w) * scale;
    double x1 = 0, x2 = 0, y1 = 0, y2 = 0; // the last two samples before the filter, and behind it
    for (float &sample : recording.samples) {
        const double x = sample, y = a * (x + 2 * x1 + x2) - b * y1 - c * y2;
        x2 = std::exchange(x1, x);
        y2 = std::exchange(y1, y);
        sample = float(y);
    }
}

struct Voice {
    ALuint id;
    const AudioSource *source = nullptr;
    float volume = 1, drift = 1;
    ALint bytes = 0; // its sound's length
    float loudness() const // -1: it is free
    {
        ALint state = 0, played = 0;
        alGetSourcei(id, AL_SOURCE_STATE, &state);
        alGetSourcei(id, AL_BYTE_OFFSET, &played);
        return state == AL_PLAYING ? volume * float(bytes - played) / float(bytes) : -1; // sounds fade out, so one near its end is quiet
    }
};

class Speaker {
public:
    Speaker()
    {
        if (!alcGetCurrentContext() && !open()) return;
        for (const QFileInfo &file : QDir(folder).entryInfoList({"*.wav"}))
            buffer(file.completeBaseName(), AudibleRange); // loads all sounds now, as this takes too long during a game
        ALuint ids[VoiceCount];
        alGenSources(VoiceCount, ids);
        for (ALuint id : ids) {
            alSourcei(id, AL_SOURCE_SPATIALIZE_SOFT, AL_FALSE);
            m_voices.push_back({id});
        }
    }

    ~Speaker()
    {
        if (m_device) {
            alcMakeContextCurrent(nullptr);
            alcDestroyContext(m_context);
            alcCloseDevice(m_device);
        }
    }

    void play(const AudioSource &source, const QString &name, float volume)
    {
        if (m_voices.empty()) return;
        const ALuint sound = buffer(name, int(std::min(AudibleRange, source.lowPassCutoff / source.pitch())));
        if (!sound) return;
        Voice &voice = *std::ranges::min_element(m_voices, {}, &Voice::loudness);
        alSourceStop(voice.id);
        // a slightly different pitch each time, as with real metal
        const float drift = 0.98f + 0.04f * float(QRandomGenerator::global()->generateDouble());
        voice = {voice.id, &source, volume, drift};
        alGetBufferi(sound, AL_SIZE, &voice.bytes);
        alSourcei(voice.id, AL_BUFFER, ALint(sound));
        tune(voice);
        alSourcePlay(voice.id);
    }

    void tune(const AudioSource &source)
    {
        for (const Voice &voice : m_voices)
            if (voice.source == &source) tune(voice);
    }

    void forget(const AudioSource &source)
    {
        for (Voice &voice : m_voices)
            if (voice.source == &source) voice.source = nullptr;
    }

private:
    static constexpr int VoiceCount = 32;
    static constexpr float AudibleRange = 20000; // Hz

    bool open()
    {
        m_device = alcOpenDevice(nullptr);
        const ALCint attributes[] = {ALC_HRTF_SOFT, ALC_FALSE, 0}; // sounds have no direction here
        m_context = m_device ? alcCreateContext(m_device, attributes) : nullptr;
        if (!m_context || !alcMakeContextCurrent(m_context)) {
            report("No sound device could be opened: the program stays silent.");
            return false;
        }
        return true;
    }

    ALuint buffer(const QString &name, int cutoff) // 0 if its file can't be read
    {
        const auto known = m_buffers.constFind({name, cutoff});
        if (known != m_buffers.cend()) return *known;
        Recording recording = read(folder + name + ".wav");
        ALuint made = 0;
        if (!recording.samples.empty()) {
            if (cutoff < AudibleRange) muffle(recording, cutoff);
            alGenBuffers(1, &made);
            const auto size = ALsizei(recording.samples.size() * sizeof(float));
            alBufferData(made, AL_FORMAT_MONO_FLOAT32, recording.samples.data(), size, recording.rate);
        }
        return m_buffers[{name, cutoff}] = made;
    }

    static void tune(const Voice &voice)
    {
        alSourcef(voice.id, AL_PITCH, voice.source->pitch() * voice.drift);
        alSourcef(voice.id, AL_GAIN, voice.volume);
    }

    ALCdevice *m_device = nullptr;
    ALCcontext *m_context = nullptr;
    QHash<std::pair<QString, int>, ALuint> m_buffers; // by name and cutoff
    std::vector<Voice> m_voices;
};

Speaker &speaker()
{
    static Speaker speaker;
    return speaker;
}

}

AudioSource::AudioSource() { speaker(); }
AudioSource::~AudioSource() { speaker().forget(*this); }

void AudioSource::play(const QString &sound, float volume)
{
    if (sound.isEmpty()) return;
    if (Sound::played) Sound::played(sound, volume);
    speaker().play(*this, sound, volume);
}

void AudioSource::setPitch(float pitch)
{
    m_pitch = pitch;
    speaker().tune(*this);
}

void Sound::setVolume(float volume)
{
    speaker();
    alListenerf(AL_GAIN, std::clamp(volume, 0.0f, 1.0f));
}
