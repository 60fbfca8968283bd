// What the scripted hand's games do not show.
#include "hand/modeltest.h"
#include "models/common/revolver/chambers.h"

class WebleyFosbery : public ModelTest {
protected:
    WebleyFosbery() : ModelTest("webleyfosbery") {}
    Chambers *chambers = part<Chambers>("rounds");
    Carrier *slide = part<Carrier>("slide");
};

TEST_F(WebleyFosbery, ComesApartAndTogetherAgainAndAgain) { comesApartAndTogetherAgainAndAgain(); }

TEST_F(WebleyFosbery, FiresSixTimesOnceItIsCocked)
{
    for (const int slow : {0, 1, 2}) {
        start(GameModes::firing);
        draw(part("hammer"), back);
        game->setSlowMotionLevel(slow);
        for (int pull = 1; pull <= 8; ++pull) {
            draw(part("trigger"), back, slow ? 900 : 30);
            hand->wait(slow ? 900 : 30);
            EXPECT_EQ(shots(), std::min(pull, 6)) << slow << said;
        }
    }
}

// Half a stroke slides back in the same groove.
TEST_F(WebleyFosbery, TurnsItsCylinderOnlyAfterAWholeStroke)
{
    start(GameModes::firing);
    const int first = chambers->chamberAt(0);
    for (const float stroke : {0.1f, 0.5f}) {
        ASSERT_TRUE(hand->grab(slide, walk->handlings[slide].spot));
        hand->overshoot = stroke;
        hand->pull(slide, back, slide->state());
        hand->lift();
        hand->wait(50);
        EXPECT_EQ(chambers->chamberAt(0) == first, stroke < 0.2f) << stroke << said;
    }
}

// Nothing else carries the recoil.
TEST_F(WebleyFosbery, ThrowsItsUpperHalfForwardWithoutItsSidePlates)
{
    start(GameModes::firing);
    for (const char *each : {"screw1", "screw2", "leftSidePlate"}) take(part(each));
    game->turnOver();
    take(part("rightSidePlate"));
    game->turnOver();
    draw(part("hammer"), back);
    draw(part("trigger"), back);
    EXPECT_EQ(shots(), 1) << said;
    EXPECT_EQ(slide->state(), Carrier::Leaving) << said;
}
