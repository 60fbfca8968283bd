// What the scripted hand's games do not show.
#include "hand/modeltest.h"

class M82 : public ModelTest {
protected:
    M82() : ModelTest("m82") {}
};

// Two fingers bring both pins to the front hole at once.
TEST_F(M82, EachHoleTakesOnePin)
{
    start(GameModes::attaching);
    for (const char *each : {"bipod", "bipodLock", "recoilSpring", "carrier", "upper"}) put(part(each));
    Detail *const pins[] = {part("frontPin"), part("rearPin")};
    const auto pixelOf = [this](QVector3D place) { return scene->camera->toScreen(place).toVector2D(); };
    const QVector2D from[] = {pixelOf(pins[0]->worldMiddle()), pixelOf(pins[1]->worldMiddle())},
                    hole = pixelOf(scene->find("frontHole")->worldPosition());
    for (int step = 0; step <= 20; ++step) {
        for (const int finger : {0, 1}) scene->input.touch(finger, from[finger] + (hole - from[finger]) * (float(step) / 20));
        hand->wait(1);
    }
    for (const int finger : {0, 1}) scene->input.lift(finger);
    hand->wait(60);
    const bool areBothIn = pins[0]->isFitted() && pins[1]->isFitted();
    EXPECT_TRUE(!areBothIn || (pins[0]->worldPosition() - pins[1]->worldPosition()).length() > 0.1f) << said;
    EXPECT_TRUE(pins[0]->isFitted() || pins[1]->isFitted()) << said;
}
