#include "hand/modeltest.h"
#include "models/common/firing/hammer.h"
#include "models/common/revolver/chambers.h"

class Revolver : public ModelTest {
public:
    explicit Revolver(const char *model) : ModelTest(model) { start(GameModes::firing); }
    void TestBody() override {}
    void does(const QString &lines)
    {
        for (const QString &line : lines.split(", ")) walk->perform(walk->readAction(line, ""), *hand);
        EXPECT_EQ(hand->failures, QStringList()) << said;
    }
    // Two fingers let a cocked hammer down to half cock.
    void lowersItsHammer()
    {
        auto *hammer = part<Hammer>("hammer");
        Hand thumb(*scene, 2);
        thumb.grab(hammer, walk->handlings[hammer].spot);
        thumb.pull(hammer, back, Hammer::Cocked);
        hand->grab(part("trigger"), walk->handlings[part("trigger")].spot);
        hand->pullToStop(part("trigger"), back);
        thumb.hasEnough = [hammer] { return hammer->back() < 0.45f; };
        thumb.pullToStop(hammer, forward);
        hand->lift(10);
        thumb.hasEnough = [] { return false; };
        thumb.lift(30);
    }
    Chambers *chambers = scene->find<Chambers>();
};

TEST(Cylinder, StandsInLineWhenItsHammerIsCocked)
{
    struct Case {
        const char *model, *cocks;
    };
    const Case cases[] = {{"webley4", "draw hammer back"},
                          {"mc255", "draw hammer back"},
                          {"ChiappaRhino", "draw cocker back+down"},
                          {"python", "draw hammer back"},
                          {"coltsaa", "draw hammer back"}};
    for (const Case &each : cases) {
        Revolver revolver(each.model);
        revolver.does(each.cocks);
        EXPECT_NE(revolver.chambers->chamberAt(revolver.chambers->barrelAt), -1) << each.model;
    }
}

// The lockwork's hand has passed it already, and turns it only with the next pull.
TEST(Cylinder, StaysAsItWasLoadedWhenItClosesOnACockedHammer)
{
    Revolver revolver("webley4");
    revolver.does("draw barrelLock down, wait 60, draw hammer back, wait 200");
    const int first = revolver.chambers->chamberAt(0, 30);
    revolver.does("move barrel up > On, wait 30, expect hammer Cocked");
    EXPECT_EQ(revolver.chambers->chamberAt(0), first);
}

// The lockwork's hand stands ahead of the next chamber then: turned past it, the cylinder rests on it, as at every half cock.
TEST(Cylinder, ComesToTheGateWhenItsHammerWasLetDownToHalfCock)
{
    Revolver revolver("coltsaa");
    revolver.lowersItsHammer();
    revolver.does("expect hammer Notched");
    EXPECT_FALSE(revolver.chambers->atGate());
    revolver.does("move cylinder down > On, wait 30");
    EXPECT_TRUE(revolver.chambers->atGate());
}
