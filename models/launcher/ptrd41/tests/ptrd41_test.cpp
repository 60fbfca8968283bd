// What the scripted hand's games do not show.
#include "hand/modeltest.h"

class Ptrd41 : public ModelTest {
protected:
    Ptrd41() : ModelTest("ptrd41") {}
};

// It recoils within its stock from wherever it has been laid.
TEST_F(Ptrd41, StaysWhereItIsTurnedOver)
{
    start(GameModes::firing);
    game->turnOver();
    const QVector3D lies = game->rootDetail->localPosition();
    hand->wait(5);
    EXPECT_LT((game->rootDetail->localPosition() - lies).length(), 0.001f);
}
