#include "engine/animationclip.h"
#include "engine/report.h"
#include <QTemporaryFile>
#include <gtest/gtest.h>

// Whoever reads a damaged clip would wait for ever, or see parts nowhere.
TEST(Clip, IsLeftOutIfALineIsDamaged)
{
    const QByteArray sound = "length 2\nmovement 0 1 0.5 lid lid 0 -1\ntrack lid\n0 0 0 0 1 0 0 0\n";
    for (const auto &[from, to] : {std::pair{"", ""},
                                   {"0.5", "1e9"},
                                   {"0.5", "nan"},
                                   {"length 2", "length 2,5"},
                                   {"0 -1", "0"},
                                   {"0 -1", "O -1"},
                                   {"0 0 0 0 1", "0 0 O 0 1"},
                                   {"0 0 0 0 1", "0 0 0 0 0"}}) {
        QTemporaryFile file;
        ASSERT_TRUE(file.open());
        file.write(QByteArray(sound).replace(from, to));
        file.close();
        const AnimationClip clip = AnimationClip::load(file.fileName());
        EXPECT_EQ(clip.movements.size(), *to ? 0 : 1) << to;
        EXPECT_EQ(reported().filter(file.fileName()).size(), *to ? 1 : 0) << to;
    }
}
