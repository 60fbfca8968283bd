#include "engine/sound.h"
#include "hand/modeltest.h"

class Mg42 : public ModelTest {
protected:
    Mg42() : ModelTest("mg42") {}
    ~Mg42() override { Sound::played = nullptr; }
};

// It is so fast that it reaches the sear within a single pass.
TEST_F(Mg42, ItsSearIsHeardAsItCatchesTheBolt)
{
    start(GameModes::firing);
    QStringList heard;
    Sound::played = [&heard](const QString &sound, float) { heard += sound; };
    draw(part("cockingSlide"), back);
    EXPECT_TRUE(heard.contains("latchHeavy")) << heard;
}
