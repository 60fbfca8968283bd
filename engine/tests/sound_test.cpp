#include "engine/report.h"
#include "engine/sound.h"
#include "engine/folders.h"
#include <AL/alc.h>
#include <AL/alext.h>
#include <QDir>
#include <QTemporaryDir>
#include <algorithm>
#include <cmath>
#include <gtest/gtest.h>
#include <memory>
#include <sndfile.hh>
#include <vector>

namespace {

constexpr int Rate = 48000;

template <class Function> Function find(const char *name) { return reinterpret_cast<Function>(alcGetProcAddress(nullptr, name)); }

// A sound device that returns the samples to the test. It must exist before the first AudioSource.
struct Ear : testing::Environment {
    ALCdevice *device = nullptr;
    void SetUp() override
    {
        device = find<LPALCLOOPBACKOPENDEVICESOFT>("alcLoopbackOpenDeviceSOFT")(nullptr);
        const ALCint format[] = {ALC_FORMAT_CHANNELS_SOFT, ALC_MONO_SOFT, ALC_FORMAT_TYPE_SOFT, ALC_FLOAT_SOFT, ALC_FREQUENCY, Rate, 0};
        ASSERT_TRUE(alcMakeContextCurrent(alcCreateContext(device, format)));
    }
    void TearDown() override
    {
        ALCcontext *context = alcGetCurrentContext();
        alcMakeContextCurrent(nullptr);
        alcDestroyContext(context);
        alcCloseDevice(device);
    }
};
Ear *ear = static_cast<Ear *>(testing::AddGlobalTestEnvironment(new Ear));

std::vector<float> listen(double seconds)
{
    static const auto render = find<LPALCRENDERSAMPLESSOFT>("alcRenderSamplesSOFT");
    std::vector<float> heard(size_t(seconds * Rate));
    render(ear->device, heard.data(), ALCsizei(heard.size()));
    return heard;
}

float peak(const std::vector<float> &heard)
{
    return std::abs(*std::max_element(heard.begin(), heard.end(), [](float a, float b) { return std::abs(a) < std::abs(b); }));
}

// The frequency in Hz.
double tone(const std::vector<float> &heard)
{
    int swings = 0;
    for (size_t i = 1; i < heard.size(); ++i) swings += (heard[i] > 0) != (heard[i - 1] > 0);
    return double(swings) / double(heard.size()) * Rate / 2;
}

struct Sounds : testing::Test {
    void SetUp() override { listen(3); } // let the last test's sounds end
    void TearDown() override { Sound::played = nullptr; }
};

}

TEST_F(Sounds, EverySoundPlaysWithoutClipping)
{
    for (const QFileInfo &file : QDir(projectFile("resources/sounds")).entryInfoList({"*.wav"})) {
        AudioSource source;
        source.play(file.completeBaseName());
        const float loudest = peak(listen(2));
        EXPECT_GT(loudest, 0.05f) << file.fileName().toStdString();
        EXPECT_LT(loudest, 0.99f) << file.fileName().toStdString();
    }
}

// An author's own recording, as many editors write it.
TEST_F(Sounds, AFileOfFractionsIsAsLoudAsItSays)
{
    const QTemporaryDir folder;
    const std::vector<float> half(Rate, 0.5f);
    SndfileHandle(folder.filePath("own.wav").toStdString(), SFM_WRITE, SF_FORMAT_WAV | SF_FORMAT_FLOAT, 1, Rate).write(half.data(), Rate);
    AudioSource source;
    source.play(QDir(projectFile("resources/sounds")).relativeFilePath(folder.filePath("own")));
    EXPECT_NEAR(peak(listen(0.5)), 0.5f, 0.1f);
}

TEST_F(Sounds, PitchAndLowPassAreHeard)
{
    AudioSource source;
    source.play("soundError"); // ends on one clear tone
    listen(0.12);
    const double usual = tone(listen(0.1));
    EXPECT_NEAR(usual, 247, 10);
    source.setPitch(0.5f); // while it plays
    EXPECT_NEAR(tone(listen(0.1)), usual / 2, 10);

    listen(2);
    source.setPitch(1);
    source.play("soundToggle");
    const float dry = peak(listen(1));
    source.lowPassCutoff = 500;
    source.play("soundToggle");
    const float wet = peak(listen(1));
    EXPECT_GT(wet, 0);
    EXPECT_LT(wet, dry / 4) << "a click is mostly high tones";
    source.play("shotHeavyRifle");
    EXPECT_GT(peak(listen(1)), 0.3f) << "a shot is not";
    source.lowPassCutoff = 20000;
    source.play("soundToggle");
    EXPECT_NEAR(peak(listen(1)), dry, dry / 4);
}

TEST_F(Sounds, VolumesMultiply)
{
    AudioSource source;
    const auto play = [&](float volume) {
        source.play("soundDefault", volume);
        return peak(listen(2));
    };
    const float half = play(0.5f);
    EXPECT_NEAR(play(0.25f), half / 2, half / 10);
    Sound::setVolume(0.5f);
    EXPECT_NEAR(play(0.5f), half / 2, half / 10);
    Sound::setVolume(0);
    EXPECT_EQ(play(1), 0);
    Sound::setVolume(1);
}

TEST_F(Sounds, ManyQuickSoundsLeaveRoomForTheLoudAndTheNew)
{
    AudioSource rifle, parts;
    rifle.play("shotHeavyRifle");
    for (int i = 0; i < 300; ++i) parts.play("soundToggle", 0.01f);
    listen(0.3);
    EXPECT_GT(peak(listen(0.1)), 0.02f) << "the shot still rolls";

    listen(3);
    for (int i = 0; i < 300; ++i) rifle.play("shotHeavyRifle", 0.001f);
    parts.play("soundFire");
    EXPECT_GT(peak(listen(0.1)), 0.3f);
}

TEST_F(Sounds, ASoundOutlivesItsSource)
{
    auto source = std::make_unique<AudioSource>();
    source->play("soundDefault");
    source.reset();
    EXPECT_GT(peak(listen(0.1)), 0.3f);
}

TEST_F(Sounds, AMissingSoundIsReportedOnceAndSilent)
{
    QStringList played;
    Sound::played = [&](const QString &sound, float) { played += sound; };
    AudioSource source;
    source.play("");
    source.play("sondIn");
    source.play("sondIn");
    EXPECT_EQ(peak(listen(0.2)), 0);
    EXPECT_EQ(reported().filter("sondIn.wav").size(), 1);
    EXPECT_EQ(played, QStringList({"sondIn", "sondIn"}));
}
