// What the scripted hand's games do not show.
#include "hand/modeltest.h"
#include "models/common/firing/muzzledevice.h"

class Apb : public ModelTest {
protected:
    Apb() : ModelTest("apb") {}
    MuzzleDevice *silencer = part<MuzzleDevice>("silencer");
    void hangItUp()
    {
        take(silencer);
        hand->grab(silencer, walk->handlings[silencer].spot);
        hand->carry(silencer, silencer->otherSeat()->end->worldPosition() + QVector3D(0, 0, -0.3f));
        hand->pull(silencer, up, Hooked);
        hand->lift();
        hand->wait(20); // it slides home by itself
    }
    void unhook()
    {
        hand->grab(silencer, walk->handlings[silencer].spot);
        hand->pullToStop(silencer, forward);
        hand->pull(silencer, down, SlidingPart::Off);
        hand->lift();
    }
    enum { Hooked = 3 }; // its stretches on the muzzle come first
};

TEST_F(Apb, ItsSilencerHangsInTheStockAndThenSilencesNothing)
{
    start(GameModes::firing);
    EXPECT_EQ(MuzzleDevice::flash(*scene), Flash::Silenced);
    hangItUp();
    EXPECT_TRUE(hand->failures.isEmpty()) << hand->failures;
    EXPECT_EQ(silencer->state(), SlidingPart::On);
    EXPECT_GT(silencer->localPosition().x(), 0) << "behind the grip";
    EXPECT_EQ(MuzzleDevice::flash(*scene), Flash::Bare);

    unhook();
    put(silencer);
    EXPECT_TRUE(hand->failures.isEmpty()) << hand->failures;
    EXPECT_EQ(MuzzleDevice::flash(*scene), Flash::Silenced) << "back on the muzzle";
}

TEST_F(Apb, ItsSlideComesOffWhileTheSilencerHangsInTheStock)
{
    start(GameModes::firing);
    hangItUp();
    draw(part("selector"), up);
    draw(part("hammer"), back);
    draw(part("guard"), down);
    take(part("slide"));
    unhook();
    EXPECT_TRUE(hand->failures.isEmpty()) << hand->failures << said;
    EXPECT_EQ(silencer->state(), SlidingPart::Off);
}

TEST_F(Apb, AShotThrowsOffASilencerThatIsNotScrewedOn)
{
    enum { PushedOn = 2 };
    for (const int slow : {0, 2}) {
        start(GameModes::firing);
        draw(part("selector"), up);
        draw(part("slide"), back);
        hand->grab(silencer, walk->handlings[silencer].spot);
        hand->pull(silencer, forward, PushedOn);
        hand->lift();
        ASSERT_EQ(silencer->state(), PushedOn) << said;
        game->setSlowMotionLevel(slow);
        draw(part("trigger"), back, slow ? 1 : 0);
        EXPECT_EQ(shots(), 1) << said;
        EXPECT_EQ(silencer->state(), SlidingPart::Off) << said;
        hand->failures.clear();
        hand->grab(silencer, walk->handlings[silencer].spot);
        hand->carry(silencer, silencer->lastWay()->end->worldPosition());
        hand->wait(20);
        EXPECT_NE(silencer->state(), SlidingPart::Off) << "the same shot, however slow, does it once";
        hand->lift();
    }
}
