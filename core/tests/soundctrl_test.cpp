/*
 * Tests when SoundCtrl lets a clip be heard: a recorder in Sound::played logs clip and volume in
 * order, and the tests check that log.
 */
#include "core/soundctrl.h"
#include <gtest/gtest.h>

namespace {

struct SoundCtrlTest : testing::Test {
    SoundCtrlTest()
    {
        Sound::played = [this](const QString &clip, float volume) { heard += QString("%1 %2").arg(clip).arg(volume); };
    }
    ~SoundCtrlTest() override { Sound::played = nullptr; }
    SoundCtrl sounds;
    QStringList heard;
};

}

TEST_F(SoundCtrlTest, ALatchLetsAClipPlayOncePerPassage)
{
    sounds.tryPlaySound("soundIn");
    sounds.tryPlaySound("soundIn");
    sounds.tryPlaySound("soundOut", 0.5f); // has a latch of its own
    // Opens the latch that the first call closed, so the next one is heard again.
    sounds.setCanPlay("soundIn", true);
    sounds.tryPlaySound("soundIn");
    EXPECT_EQ(heard, QStringList({"soundIn 1", "soundOut 0.5", "soundIn 1"}));
}

TEST_F(SoundCtrlTest, AClipCanBeLatchedBeforeItEverPlayed)
{
    // A clip is ready until told otherwise, so this has to close a latch that no call has used
    // yet.
    sounds.setCanPlay("soundIn", false);
    sounds.tryPlaySound("soundIn");
    EXPECT_TRUE(heard.isEmpty());
}

TEST_F(SoundCtrlTest, PlaySoundNeitherAsksNorMovesTheLatch)
{
    sounds.PlaySound("soundIn");
    sounds.tryPlaySound("soundIn");
    sounds.PlaySound("soundIn", 0.25f);
    sounds.tryPlaySound("soundIn");
    EXPECT_EQ(heard, QStringList({"soundIn 1", "soundIn 1", "soundIn 0.25"}));
}
