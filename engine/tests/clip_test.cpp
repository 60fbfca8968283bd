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

// A lever that is drawn back, held there and turned by a quarter, as someone who has done half of it sees it go on.
TEST(Track, IsFoundAgainWhereThePartHasComeTo)
{
    const QQuaternion turned = QQuaternion::fromAxisAndAngle(0, 1, 0, 90);
    const Track track{{0, {}}, {1, {{2, 0, 0}, {}}}, {2, {{2, 0, 0}, {}}}, {3, {{2, 0, 0}, turned}}};
    const QVector3D end(1, 0, 0);
    const auto half = [&](float time) { return poseAt(track, time); };
    for (const float time : {0.0f, 0.5f, 1.0f, 2.5f}) EXPECT_NEAR(timeNearest(track, half(time), end, 0, 3), time, 0.03) << time;
    EXPECT_NEAR(timeNearest(track, {{1, 0.4f, 0}, {}}, end, 0, 3), 0.5, 0.03); // as near as it gets
    EXPECT_NEAR(timeNearest(track, {}, end, 0.7f, 3), 0.7, 0.03);
    const QVector3D places[]{{9, 0, 0}, {2, 0.3f, 0}};
    EXPECT_NEAR(timeNear(track, places, 0, 3), 0.8, 0.03);
    EXPECT_EQ(timeNear(track, {}, 0, 3), 3);
}
