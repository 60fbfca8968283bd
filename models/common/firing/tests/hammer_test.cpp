#include "hand/modeltest.h"

// One that does not rebound is cocked from where it has fallen; how far moves the trigger of a revolver.
TEST(Hammer, WithASingleNotchTellsHowFarItIsCocked)
{
    startProgram();
    const std::unique_ptr<Scene> scene = openModel("boomstick");
    scene->find<GameController>()->startGame(GameModes::attaching);
    EXPECT_EQ(scene->find("rightHammer")->property("cockedShare").toFloat(), 1);
}
