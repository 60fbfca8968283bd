#include "core/soundctrl.h"
#include <gtest/gtest.h>

namespace {

struct SoundCtrlTest : testing::Test {
    SoundCtrlTest() { Sound::played = [this](const QString &clip, float volume) { heard += QString("%1 %2").arg(clip).arg(volume); }; }
    ~SoundCtrlTest() override { Sound::played = nullptr; }
    SoundCtrl sounds;
    QStringList heard;
};

}

TEST_F(SoundCtrlTest, ALatchLetsAClipPlayOncePerPassage)
{
    EXPECT_FALSE(sounds.isAllowedToPlay("soundIn")) << "never heard of";
    sounds.tryPlaySound("soundIn");
    sounds.tryPlaySound("soundIn");
    EXPECT_FALSE(sounds.isAllowedToPlay("soundIn"));
    sounds.tryPlaySound("soundOut", 0.5f); // has a latch of its own
    sounds.setCanPlay("soundIn", true);
    EXPECT_TRUE(sounds.isAllowedToPlay("soundIn"));
    sounds.tryPlaySound("soundIn");
    EXPECT_EQ(heard, QStringList({"soundIn 1", "soundOut 0.5", "soundIn 1"}));
}

TEST_F(SoundCtrlTest, AClipCanBeLatchedBeforeItEverPlayed)
{
    sounds.setCanPlay("soundIn", false);
    sounds.tryPlaySound("soundIn");
    EXPECT_TRUE(heard.isEmpty());
}

TEST_F(SoundCtrlTest, PlaySoundNeitherAsksNorMovesTheLatch)
{
    sounds.PlaySound("soundIn");
    EXPECT_TRUE(sounds.isAllowedToPlay("soundIn"));
    sounds.setCanPlay("soundIn", false);
    sounds.PlaySound("soundIn", 0.25f);
    EXPECT_FALSE(sounds.isAllowedToPlay("soundIn"));
    EXPECT_EQ(heard, QStringList({"soundIn 1", "soundIn 0.25"}));
}

TEST_F(SoundCtrlTest, WithoutAClipItPlaysItsOwnIfItHasOne)
{
    sounds.PlaySound();
    sounds.PlaySound("");
    sounds.tryPlaySound("");
    sounds.setCanPlay("", true);
    EXPECT_FALSE(sounds.isAllowedToPlay(""));
    sounds.clip = "soundDefault";
    sounds.PlaySound(0.5f);
    EXPECT_EQ(heard, QStringList({"soundDefault 0.5"}));
}
