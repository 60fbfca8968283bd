// What the scripted hand's games do not show.
#include "hand/modeltest.h"
#include "catalogue/translation.h"
#include "game/guicontroller.h"

class Bhp : public ModelTest {
protected:
    Bhp() : ModelTest("bhp") {}
};

// There the magazine parts the trigger from its sear.
TEST_F(Bhp, TellsThatItFiresOnlyWithItsMagazine)
{
    start(GameModes::firing);
    draw(part("slide"), back);
    take(part("magazine"));
    draw(part("trigger"), back, 40);
    EXPECT_EQ(shots(), 0) << said;
    EXPECT_EQ(game->gui->text, Translation::text(Texts::MagazineNotHome)) << said;
}
