// What the scripted hand's games do not show.
#include "catalogue/translation.h"
#include "game/guicontroller.h"
#include "game/tutorial.h"
#include "hand/modeltest.h"
#include "models/common/revolver/chambers.h"

class Python : public ModelTest {
protected:
    Python() : ModelTest("python") {}
    Chambers *chambers = part<Chambers>("rounds");
    SlidingPart *speedloader = part<SlidingPart>("speedloader");
};

TEST_F(Python, ComesApartAndTogetherAgainAndAgain) { comesApartAndTogetherAgainAndAgain(); }
TEST_F(Python, EmptiesItsChambersAtEverySpeed) { emptiesItsChambersAtEverySpeed(6); }

// The lesson's ghosts move as the weapon lies when it is turned over: until then they would lead across the empty table.
TEST_F(Python, GhostsWaitUntilItIsTurnedOver)
{
    const auto areThere = [this] {
        return std::ranges::any_of(scene->nodes, [](const Node *node) { return qobject_cast<const Hint *>(node) && node->visible; });
    };
    start(GameModes::tutorial_detach);
    draw(part("cylinderLatch"), back);
    hand->wait(60);
    draw(part("ejector"), back);
    walk->perform({WalkThrough::Action::Move, part("crane"), {{up}}}, *hand);
    take(part("gripScrew"));
    take(part("leftGrip"));
    hand->wait(30);
    EXPECT_FALSE(areThere()) << said;
    game->turnOver();
    hand->wait(60);
    EXPECT_TRUE(areThere()) << said;
}

// Emptied into the cylinder, it is full again once that is closed: with what lies about.
TEST_F(Python, IsLoadedBySpeedloaderAgainAndAgain)
{
    start(GameModes::firing);
    for (int time = 1; time <= 3; ++time) {
        draw(part("cylinderLatch"), back);
        hand->wait(60);
        draw(part("ejector"), back);
        ASSERT_EQ(chambers->state(), Chambers::Empty) << time << said;
        put(speedloader);
        ASSERT_TRUE(speedloader->isFitted()) << time << said;
        draw(part("speedloaderLock"), up);
        EXPECT_EQ(chambers->state(), Chambers::Loaded) << time << said;
        for (int chamber = 0; chamber < 6; ++chamber) EXPECT_TRUE(chambers->roundIn(chamber)) << time << ", " << chamber;
        take(speedloader);
        walk->perform({WalkThrough::Action::Move, part("crane"), {{up}}}, *hand);
        hand->wait(20);
        EXPECT_TRUE(speedloader->property("loaded").toBool()) << time << said;
    }
}

// However it has come to rest, the closed cylinder goes on to the nearest chamber.
TEST_F(Python, ItsCylinderDoesNotTurnBackAsItCloses)
{
    start(GameModes::firing);
    draw(part("cylinderLatch"), back);
    hand->wait(300);
    const QQuaternion rested = part("cylinder")->localRotation();
    walk->perform({WalkThrough::Action::Move, part("crane"), {{up}}}, *hand);
    hand->wait(30);
    EXPECT_GT(std::abs(QQuaternion::dotProduct(rested, part("cylinder")->localRotation())), 0.965f) << said; // half a chamber
}

// It would seem to belong there, and be hard to find behind the glass.
TEST_F(Python, NoScrewComesToLieInTheEmptyFrame)
{
    start(GameModes::attaching);
    auto *screw = part<DetailDetachable>("coverScrew1");
    const QVector3D window = part("frame")->worldPose() * QVector3D(0.22f, 0.3f, -0.15f);
    screw->onTouchDown({}, screw->worldPosition(), 0);
    screw->setWorldPosition(screw->worldPosition() + window - screw->worldMiddle());
    screw->finger.hasMoved = true;
    screw->dropFinger();
    hand->wait(100);
    const QVector3D aside = screw->worldMiddle() - window;
    EXPECT_GT(std::hypot(aside.x(), aside.z()), 0.3f);
}

// A part brought to its place in vain tells the reason: here the cylinder is still full.
TEST_F(Python, TellsWhyTheSpeedloaderStaysOff)
{
    start(GameModes::firing);
    draw(part("cylinderLatch"), back);
    hand->wait(60);
    ASSERT_TRUE(hand->grab(speedloader, walk->handlings[speedloader].spot));
    hand->carry(speedloader, walk->handlings[speedloader].seat());
    hand->lift();
    EXPECT_EQ(game->gui->text, Translation::text(Texts::ChamberNotEmpty));
}
