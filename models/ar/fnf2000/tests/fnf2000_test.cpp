// What the scripted hand's game does not show.
#include "hand/modeltest.h"

class Fnf2000 : public ModelTest {
protected:
    Fnf2000() : ModelTest("fnf2000") {}
    void fire(int rounds)
    {
        start(GameModes::firing);
        part<Magazine>("magazine")->stack->reload(rounds);
        draw(part("notch"), back);
        draw(part("trigger"), back, 150);
        ASSERT_EQ(shots(), rounds) << said;
    }
    QList<Round *> thrown() const
    {
        QList<Round *> shells;
        for (Round *shell : scene->find<Cases>()->pool)
            if (shell->body) shells += shell; // the others still go through the tube
        return shells;
    }
};

// The first cases stay in the tube; later ones push them out ahead of the shooter, and a new game begins with an empty tube.
TEST_F(Fnf2000, CasesLeaveAheadOnceTheTubeIsFull)
{
    fire(4);
    EXPECT_TRUE(thrown().isEmpty());
    fire(15);
    const auto shells = thrown();
    EXPECT_GT(shells.size(), 5);
    EXPECT_LT(shells.size(), 12) << "some are still in it";
    for (const Round *shell : shells) EXPECT_LT(shell->worldPosition().x(), -0.5f);
    fire(4);
    EXPECT_TRUE(thrown().isEmpty());
}

// What lies under its shells can be reached without any steps, too.
TEST_F(Fnf2000, ComesApartForWhoeverFires)
{
    start(GameModes::firing);
    for (const WalkThrough::Action &action : walk->actions(GameModes::detaching))
        if (action.kind != WalkThrough::Action::Expect) walk->perform(action, *hand);
    EXPECT_TRUE(hand->failures.isEmpty()) << hand->failures;
    for (const char *inside : {"piston", "bolt", "hammerGroup"}) EXPECT_EQ(part(inside)->state(), -1) << inside;
}
