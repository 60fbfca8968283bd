// What the scripted hand's game does not show.
#include "hand/modeltest.h"

class Fg42 : public ModelTest {
protected:
    Fg42() : ModelTest("fg42") {}
    Detail *bayonet = part("bayonet");
    void putTakenAt(QVector3D spot)
    {
        walk->handlings[bayonet].spot = spot;
        put(bayonet);
    }
};

TEST_F(Fg42, FixesTheBayonetThatIsTakenByItsTip)
{
    const QVector3D socket{-2.38f, 0, -0.12f}, tip{-1.85f, 0, -0.115f};
    start(GameModes::firing);
    take(bayonet);
    putTakenAt(socket);
    EXPECT_EQ(bayonet->state(), 0) << said;
    EXPECT_FALSE(bayonet->property("reversed").toBool()) << "stowed, as it was";
    take(bayonet);
    putTakenAt(tip);
    EXPECT_EQ(bayonet->state(), 0) << said;
    EXPECT_TRUE(bayonet->property("reversed").toBool());
    start(GameModes::firing);
    EXPECT_FALSE(bayonet->property("reversed").toBool()) << "each game begins with it stowed";
}
