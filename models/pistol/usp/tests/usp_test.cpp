#include "engine/sound.h"
#include "hand/modeltest.h"

class Usp : public ModelTest {
protected:
    Usp() : ModelTest("usp") {}
    ~Usp() override { Sound::played = nullptr; }
};

TEST_F(Usp, ItsSlideClosesWithAKnockOnlyAgainstItsStop)
{
    start(GameModes::detaching);
    auto *slide = part<Carrier>("slide");
    int knocks = 0;
    Sound::played = [&](const QString &sound, float) { knocks += sound == slide->soundFront; };
    draw(slide, back);
    EXPECT_EQ(knocks, 1);
    take(part("slideStop"));
    knocks = 0;
    draw(slide, back);
    EXPECT_EQ(knocks, 0) << said;
}
