/*
 * Tests the latches of PartAudio, one for each sound name: the fixture catches what Sound plays as
 * lines of name and volume, and the tests check these against the calls they made.
 */
#include "core/partaudio.h"
#include <gtest/gtest.h>

namespace {

struct PartAudioTest : testing::Test {
    PartAudioTest()
    {
        Sound::played = [this](const QString &sound, float volume) { heard += QString("%1 %2").arg(sound).arg(volume); };
    }
    // The hook holds a pointer to this fixture, so it must go before the list it writes to does.
    ~PartAudioTest() override { Sound::played = nullptr; }
    PartAudio sounds;
    QStringList heard;
};

}

TEST_F(PartAudioTest, ALatchLetsASoundPlayOncePerPassage)
{
    sounds.playOnce("soundIn");
    sounds.playOnce("soundIn");
    sounds.playOnce("soundOut", 0.5f); // has a latch of its own
    sounds.setReady("soundIn", true);
    sounds.playOnce("soundIn");
    EXPECT_EQ(heard, QStringList({"soundIn 1", "soundOut 0.5", "soundIn 1"}));
}

TEST_F(PartAudioTest, ASoundCanBeLatchedBeforeItEverPlayed)
{
    sounds.setReady("soundIn", false);
    sounds.playOnce("soundIn");
    EXPECT_TRUE(heard.isEmpty());
}

TEST_F(PartAudioTest, PlayNeitherAsksNorMovesTheLatch)
{
    sounds.play("soundIn");
    sounds.playOnce("soundIn");
    sounds.play("soundIn", 0.25f);
    // Silent, as the first playOnce closed the latch: four calls, three lines.
    sounds.playOnce("soundIn");
    EXPECT_EQ(heard, QStringList({"soundIn 1", "soundIn 1", "soundIn 0.25"}));
}
