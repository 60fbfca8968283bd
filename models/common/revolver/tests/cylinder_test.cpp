#include "hand/modeltest.h"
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
