// Games: which movements count as steps, what costs time, and how games end.
#include "catalogue/catalogue.h"
#include "models/common/firing/projectile.h"
#include "models/common/moving/carrier.h"
#include "engine/visiblebounds.h"
#include "hand/pupil.h"
#include "toolbox.h"
#include "engine/folders.h"

// Six runs share one scene and one walk-through, with a new hand for each. Nothing is opened again
// in between, so a run that left a part or a setting behind would spoil the next one.
TEST_F(ToolboxGame, ComesApartAndTogetherUnderAFinger)
{
    WalkThrough walk(*scene);
    ASSERT_EQ(walk.faults, 0);
    for (const bool mouse : {false, true})
        for (const auto mode : {GameModes::detaching, GameModes::attaching, GameModes::detaching_attaching}) {
            Hand hand(*scene);
            // Emptied before each run, so that a failure prints the lines of its own run and not
            // those of the runs before.
            said.clear();
            hand.usesMouse = mouse;
            walk.play(mode, hand);
            EXPECT_EQ(game->gameState(), GameController::won) << mode << mouse << said;
            // A win alone would not do: a step that was judged out of order adds to the penalty,
            // so zero shows that the walk-through keeps to the order of the rules.
            EXPECT_EQ(game->penalty(), 0) << said;
            EXPECT_GT(game->timer(), 1);
        }
}

// A finger reaches through a cover only in the steps that ask for it, however much else the user has turned to glass.
TEST_F(ToolboxGame, WhatIsSeenThroughCanStillBeTakenOff)
{
    // Names the lid where the step had named the box, so no step asks for a reach through the box
    // any more. A replacement that finds nothing leaves the text as it was, so these strings must
    // match the toolbox's text exactly.
    const QByteArray closed = QByteArray(text).replace("through: box", "through: lid");
    // The first look turns the lid to glass by the level alone. The second also turns the box to
    // glass once the tray is out, so the looks change in the middle of the run.
    for (const char *look :
         {"SeeThrough { level: 1; glass: lid }", "SeeThrough { level: 1; glass: lid } SeeThrough { when: tray.Off; glass: box }"}) {
        open(QByteArray(closed).replace("GameController {", QByteArray("GameController { ") + look));
        game->setSeeThroughLevel(1);
        Hand hand(*scene);
        WalkThrough(*scene).play(GameModes::detaching, hand);
        // Compared with an empty list instead of asking for its size, so that a failing run prints
        // what the hand could not do.
        EXPECT_EQ(hand.failures, QStringList()) << look;
    }
}

// Its bolt runs with each shot.
TEST_F(ToolboxGame, AWeaponIsAssembledWhereverItsBoltStands)
{
    // The added condition makes the attaching step ask for a closed bolt. That sets up the
    // conflict: while firing, the bolt leaves that state although no part is missing.
    open(QByteArray(text)
             .replace("GameController {",
                      "Carrier { id: bolt; fittedAt: \"0,0,0.05\"; stroke: Way { from: \"0,0,0.05\"; to: \"0.5,0,0.05\" } "
                      "Stretch { to: \"0,0,0.5\" } Block { width: 0.1; corners: [-0.1,0, 0.1,0.05] } } GameController {")
             .replace("brings: tray.On", "brings: tray.On && bolt.Closed"));
    start(GameModes::firing);
    auto *bolt = qobject_cast<Carrier *>(scene->find("bolt"));
    EXPECT_TRUE(game->isAssembled());
    bolt->onTouchDown({}, {}, 0); // or its spring would close it
    // Puts the bolt at 0.8 of its stroke, which already counts as FarBack; the state is checked
    // below, so that the test can't pass with a bolt that stayed closed.
    bolt->putOnWay(0.8f, bolt->stroke);
    scene->frame();
    EXPECT_EQ(bolt->state(), Carrier::FarBack);
    EXPECT_TRUE(game->isAssembled());
    // Off is the contrast to FarBack: a bolt that has run back still belongs to the weapon, one
    // that has come off does not.
    bolt->enter(SlidingPart::Off);
    scene->frame();
    EXPECT_FALSE(game->isAssembled());
}

TEST_F(ToolboxGame, AStepOutOfOrderCostsHalfASecondOnce)
{
    start(GameModes::detaching);
    // The tray goes to -1, back to 0 and to -1 again. After each move the penalty is still 0.5 and
    // one step has been judged, so repeating the same mistake costs nothing more.
    for (int state : {-1, 0, -1}) {
        tray->enter(state);
        scene->frame();
        EXPECT_EQ(game->penalty(), 0.5f) << said;
        EXPECT_EQ(game->progress.judgedCount(), 1);
    }
    lid->enter(SlidingPart::Off); // out of order, because this step's rule asks for the tray to be still in
    scene->frame();
    // A second, different mistake is charged on its own: 0.5 for the tray and 0.5 for the lid make
    // 1.
    EXPECT_EQ(game->penalty(), 1) << said;
    // With both parts off the game is won all the same; penalties cost time here, not the win.
    EXPECT_EQ(game->gameState(), GameController::won);
}

TEST_F(ToolboxGame, AStepOutOfOrderEndsTutorialsAndStrictGames)
{
    // The tutorial is lost although the strict setting is off, and the plain game because it is
    // on. The setting is static, so it is set for both cases before the game starts.
    for (const auto &[mode, strict] : {std::pair{GameModes::tutorial_detach, false}, {GameModes::detaching, true}}) {
        Settings::penaltyIsGameOver = strict;
        start(mode);
        tray->enter(SlidingPart::Off);
        scene->frame();
        EXPECT_EQ(game->gameState(), GameController::lost);
        // The mistake ends the game instead of costing time, so no half second is added.
        EXPECT_EQ(game->penalty(), 0);
        EXPECT_TRUE(game->gui->isLost());
        // The toggle is offered where the strict setting caused the loss. In a tutorial, switching
        // it would not help.
        EXPECT_EQ(game->gui->isPenaltyToggleShown(), strict);
    }
}

TEST_F(ToolboxGame, OnlyTutorialsShowHints)
{
    // Counts visible nodes that are hints; the cast gives null for nodes of other types, which
    // drops them from the count.
    auto hints = [this] {
        return std::count_if(scene->nodes.begin(), scene->nodes.end(),
                             [](const Node *node) { return qobject_cast<const Hint *>(node) && node->visible; });
    };
    // The plain game comes twice: the second time it follows a tutorial, and so shows that the
    // tutorial's hints are hidden again. No frame runs before the count, so startGame itself has
    // to set this.
    for (const auto &[mode, shown] :
         {std::pair{GameModes::detaching, false}, {GameModes::tutorial_detach, true}, {GameModes::detaching, false}}) {
        game->startGame(mode);
        EXPECT_EQ(hints() > 0, shown) << mode;
    }
}

// Also if that is an earlier one, which has come undone.
TEST_F(ToolboxGame, ALessonWithoutClipsShowsThePartsOfTheNextStep)
{
    start(GameModes::tutorial_detach);
    // With the lid off, the tray is next. The lid then goes back on in the same game, and the hint
    // has to return to it instead of staying with the tray.
    for (const auto &[stage, next] : {std::pair{SlidingPart::Off, tray}, {SlidingPart::On, lid}}) {
        lid->enter(stage);
        // The hints follow the parts' states only when frames run, so the change gets two ticks to
        // show.
        Hand(*scene).wait(2);
        QList<const Node *> shown;
        for (const Node *node : scene->nodes)
            if (const auto *hint = qobject_cast<const Hint *>(node); hint && hint->visible) shown += hint->of;
        // Comparing whole lists also fails if a second hint is left visible or if the same part is
        // shown twice.
        EXPECT_EQ(shown, QList<const Node *>{next}) << stage;
    }
}

TEST_F(ToolboxGame, ACoverIsSeenThroughWhileItsStepIsNext)
{
    start(GameModes::detaching);
    // Compares the exact class and not what can be cast to it, so children of types derived from
    // Node are passed over.
    const auto shell = std::ranges::find(box->childNodes(), &Node::staticMetaObject, &Node::metaObject); // without an id
    ASSERT_NE(shell, box->childNodes().end());
    // The rows build on each other in one game. At first the lid is next and the box is solid;
    // with the lid off, the tray's step reaches through the box, which turns to glass; with the
    // tray out, it is solid again. The pair's type is spelt out because nullptr alone would not
    // give a pointer to a part.
    for (const auto &[off, isGlass] : {std::pair<SlidingPart *, bool>{nullptr, false}, {lid, true}, {tray, false}}) {
        if (off) off->enter(SlidingPart::Off);
        scene->frame();
        EXPECT_EQ(box->shownAs != Node::Solid, isGlass) << said;
        // The shell has no rule of its own, so it must take the look of the box that it belongs
        // to, in both directions.
        EXPECT_EQ((*shell)->shownAs, box->shownAs) << said;
    }
}

TEST_F(ToolboxGame, GlassCanDependOnALevelAndAConditionAtOnce)
{
    // The rule has a level and a condition, and both must hold. Of the six combinations below,
    // levels 1 and 2 with the weapon turned over show the lid as glass; level 0 does not, nor does
    // any level before the turn.
    open(QByteArray(text).replace("GameController {", "GameController { SeeThrough { level: 1; when: box.turnedOver; edges: lid }"));
    for (const bool turnedOver : {false, true}) {
        // Called in the second round alone, because each call turns the weapon once more.
        if (turnedOver) game->turnOver();
        for (const int level : {0, 1, 2}) {
            game->setSeeThroughLevel(level);
            EXPECT_EQ(lid->shownAs != Node::Solid, turnedOver && level > 0) << turnedOver << level;
        }
    }
}

TEST_F(ToolboxGame, AShapeTurnsToGlassWithItsPartUnlessARuleNamesIt)
{
    // At level 1 the first rule makes the box glass, and its floor with it. The second list names
    // the floor for level 2; at level 1 that rule does not apply yet, but it still keeps the floor
    // from following the box.
    for (const auto &[rules, isGlass] : {std::pair{"SeeThrough { level: 1; glass: box }", true},
                                         {"SeeThrough { level: 1; glass: box } SeeThrough { level: 2; edges: floor }", false}}) {
        // Gives the block an id, without which neither the rule nor the search below could name
        // it.
        open(QByteArray(text)
                 .replace("Block { width: 0.26; corners: [-0.6,-0.3", "Block { id: floor; width: 0.26; corners: [-0.6,-0.3")
                 .replace("GameController {", QByteArray("GameController { ") + rules));
        game->setSeeThroughLevel(1);
        EXPECT_EQ(scene->find("floor")->shownAs != Node::Solid, isGlass) << rules;
    }
}

TEST_F(ToolboxGame, WhatLiesUnderTheTableIsNotSeen)
{
    // Without a second argument the bounds take in the whole scene. The slack of 0.1 lets things
    // reach slightly below the table's surface, but not a fingertip hidden further down.
    EXPECT_GT(visibleBounds(*scene).low.y(), Scene::TableHeight - 0.1f); // the tutorial keeps its hidden fingertip below the table
}

TEST_F(ToolboxGame, WhatIsDrawnFarFromItsOwnMiddleIsSeen)
{
    auto *drawing = new Extrusion; // stands on end, with its middle far below the table
    // Pairs of coordinates: a square of 0.1 whose first coordinate runs from 4.9 to 5, so all of
    // it lies far from the node's own origin.
    drawing->outline = {4.9, 0, 4.9, 0.1, 5, 0.1, 5, 0};
    drawing->hangOn(lid);
    scene->add(drawing);
    // Set after the node hangs on the lid, since a place in the world depends on the parent.
    drawing->setWorldPosition({0, -5, 0});
    drawing->setWorldRotation(QQuaternion::fromAxisAndAngle(0, 0, 1, 90));
    // The quarter turn about z makes the first coordinate point upwards. The far edge at 5, on a
    // node at height -5, thus ends at 0. Bounds that judged the node by its middle would leave it
    // out as lying under the table.
    EXPECT_NEAR(visibleBounds(*scene, drawing).high.y(), 0, 0.01);
}

TEST_F(ToolboxGame, TheClockRunsOnlyWhileItIsPlayed)
{
    start(GameModes::detaching);
    EXPECT_EQ(game->timer(), 0); // no part has been touched yet
    Hand hand(*scene);
    hand.grab(lid, {0.5f, 0, 0.15f});
    // The ticks of the grab and these 49 make about one second, as 50 ticks do further down.
    hand.wait(49);
    EXPECT_NEAR(game->timer(), 1, 0.05f);
    game->pause();
    // Fifty ticks would add a whole second if the clock ran on during the pause. The part has also
    // been let go, so that no finger holds it when the game resumes.
    hand.wait(50);
    EXPECT_EQ(game->gameState(), GameController::paused);
    EXPECT_FALSE(lid->held);
    EXPECT_NEAR(game->timer(), 1, 0.05f);
    game->resume();
    // No part is held now, and yet the clock gains its second: the touch starts it, but need not
    // last.
    hand.wait(50);
    EXPECT_NEAR(game->timer(), 2, 0.05f);
}

TEST_F(ToolboxGame, TheClockIsAsFastOnASlowMachine)
{
    start(GameModes::detaching);
    // Starts the clock without a touch, so that just the frames below are counted.
    game->resume();
    // Ten frames of 0.3 seconds must count in full as 3 seconds. A fixed time for each frame,
    // however long it took, would make slow machines gain time.
    for (int i = 0; i < 10; ++i) scene->frame(0.3f);
    EXPECT_NEAR(game->timer(), 3, 0.01f);
    // From 3 seconds the clock may not reach 5, so an hour in one frame adds less than two
    // seconds. The limit must still let frames of 0.3 seconds through whole.
    scene->frame(3600); // as after the computer has slept
    EXPECT_LT(game->timer(), 5);
}

// A weapon on its table, and the hand that plays its walk-through there.
struct Table {
    // The trace is connected before the game starts, so the lines told at the start are kept too.
    // The hand then waits 30 ticks before the first movement.
    Table(const QString &model, GameModes::GameMode mode) : scene(openModel(model)), actions(walk.actions(mode))
    {
        QObject::connect(&game, &GameController::trace, [this](const QString &line) { said += line; });
        game.startGame(mode);
        hand.wait(30);
    }
    // Does nothing once the actions are used up and goes on returning false, so a table that is
    // finished can be asked again while another one still plays.
    bool playOn() // one movement of the finger; false: it was the last
    {
        if (next < actions.size()) walk.perform(actions[next++], hand);
        return next < actions.size();
    }
    // The order of these members matters, as they are made from top to bottom: the game is found
    // in the scene, the walk and the hand need the scene, and the actions refer to a list inside
    // the walk. When they are destroyed, the scene goes after all that uses it.
    const std::unique_ptr<Scene> scene;
    GameController &game = *scene->find<GameController>();
    WalkThrough walk{*scene};
    Hand hand{*scene};
    const std::vector<WalkThrough::Action> &actions;
    size_t next = 0;
    QStringList said; // with the result at its end
};

// Two of them lie open at once, and are played by turns: each game goes as it does alone, and counts for its own model.
TEST(Games, KnowNothingOfEachOther)
{
    startProgram();
    for (const auto mode : {GameModes::detaching, GameModes::attaching, GameModes::firing}) {
        Table alone("ak", mode), aloneToo("nagant", mode);
        // Each of these two plays to its end before the other begins, which gives the traces to
        // compare with.
        for (Table *each : {&alone, &aloneToo})
            while (each->playOn()) {}
        Table one("ak", mode), other("nagant", mode);
        // A sum, because || would not call the second table while the first still goes on, and the
        // games would run one after the other. The model with fewer actions idles until the longer
        // one ends.
        while (int(one.playOn()) + int(other.playOn())) {}
        // The traces are compared line by line, so a single line that reached the wrong game, or a
        // different result, is noticed.
        EXPECT_EQ(one.said, alone.said);
        EXPECT_EQ(other.said, aloneToo.said);
        for (const Table *each : {&one, &other}) {
            EXPECT_TRUE(each->said.join("").contains(mode == GameModes::firing ? "shot" : "won")) << each->said;
            // Ties each model's entry to the total of its own game; a result booked under the
            // other model would show here. Firing has no win, so there is no best to compare.
            if (mode != GameModes::firing) EXPECT_EQ(Catalogue::entryOf(each->scene->name()).best(mode), each->game.total());
        }
    }
}

TEST_F(ToolboxGame, TheClockRunsOnIntoTheSecondHalf)
{
    start(GameModes::detaching_attaching);
    game->resume();
    scene->frame();
    // The lid goes before the tray, which is the right order; one frame afterwards is enough for
    // the game to see both and change to its second half.
    lid->enter(SlidingPart::Off);
    tray->enter(SlidingPart::Off);
    scene->frame();
    EXPECT_TRUE(game->isAttaching());
    EXPECT_EQ(game->gameState(), GameController::playing);
    EXPECT_TRUE(game->gui->isRunning());
    EXPECT_GT(game->timer(), 0);
    // Replaying goes back to the first half, not to the start of the half that is being played.
    game->replay();
    EXPECT_FALSE(game->isAttaching());
}

TEST_F(ToolboxGame, WhoHasComeNearerStaysThere)
{
    // Runs a frame before it reads, by the comma operator, so the camera has moved on by one tick
    // at each call. The depth is negative, so a greater value is nearer.
    const auto closeness = [this] { return scene->frame(TickTime), scene->camera->localPosition().z(); };
    for (const auto mode : {GameModes::tutorial_detach, GameModes::detaching_attaching}) {
        start(mode);
        const float atFirst = closeness();
        // Far more zoom than the camera's range, with a frame after each call, so that it comes to
        // rest at its nearest before that is read.
        for (int i = 0; i < 50; ++i) game->cameraController->zoomBy(5), closeness();
        const float near = closeness();
        ASSERT_GT(near, atFirst);
        // Taking off both parts ends the tutorial, while the combined run goes into its second
        // half. The replay thus starts from two different situations, and neither may reset the
        // distance.
        for (SlidingPart *part : {lid, tray}) part->enter(SlidingPart::Off), scene->frame();
        game->replay(); // of a combined run that is in its second half
        EXPECT_NEAR(closeness(), near, 0.001f) << mode;
    }
}

TEST_F(ToolboxGame, ANarrowerWindowShowsAsMuchOfTheWidth)
{
    start(GameModes::detaching);
    scene->camera->screen = {1280, 720};
    game->cameraController->startPinch(0);
    // Pinching moves the camera at once, so its place is read without a frame in between.
    game->cameraController->pinch(1280); // much further than it can come
    const float near = scene->camera->localPosition().z();
    scene->camera->screen = {640, 720};
    for (int i = 0; i < 100; ++i) scene->frame();
    // Half the width needs twice the distance to show the same stretch of table. The new width is
    // reached gradually, hence the hundred frames before.
    EXPECT_NEAR(scene->camera->localPosition().z(), 2 * near, 0.01f);
}

TEST_F(ToolboxGame, TheViewIsMovedAlikeInEveryWindow)
{
    for (const QSizeF size : {QSizeF(1280, 720), QSizeF(1024, 768), QSizeF(640, 1200)}) {
        SCOPED_TRACE(qPrintable(QString("%1 x %2").arg(size.width()).arg(size.height())));
        scene->camera->screen = size;
        start(GameModes::detaching);
        CameraController &view = *game->cameraController;
        const auto zoom = [this] { return -scene->camera->localPosition().z(); };
        // Lets the view come to rest first, then pans by 10 pixels and divides by them how far the
        // world's origin went on the screen. Movement left over from an earlier zoom would
        // otherwise be counted as panning.
        const auto follows = [&] { // how far the table goes for each pixel that the pointer covers
            for (int i = 0; i < 30; ++i) scene->frame();
            const double before = scene->camera->toScreen({}).x();
            view.pan({10, 0}, 1);
            scene->frame(TickTime);
            return (scene->camera->toScreen({}).x() - before) / 10;
        };
        view.startPinch(0);
        view.pinch(-float(size.width()));
        const float farthest = zoom();
        const double fromAfar = follows();
        view.startPinch(0);
        // A quarter of the window's width must bring the view from its farthest to its nearest
        // place: 320 pixels in a window of 1280, 160 in one of 640.
        view.pinch(float(size.width()) / 4);
        EXPECT_NEAR(zoom(), 1.5f, 0.01f) << "all the way, from " << farthest;
        // Seen from near, a pixel covers less of the table, so the pan has to be scaled by the
        // distance for the table to keep up with the pointer. A tenth of difference is allowed.
        EXPECT_NEAR(follows(), fromAfar, 0.1 * fromAfar);
        int notches = 0;
        // Counts the wheel's notches from the nearest place back to the farthest and lets the view
        // rest after each. The limit of 50 ends the loop if the zoom gets stuck short of its goal.
        for (; zoom() < farthest - 0.01f && notches < 50; ++notches) {
            view.zoomBy(-1);
            for (int i = 0; i < 50; ++i) scene->frame();
        }
        EXPECT_LT(notches, 16);
    }
}

TEST_F(ToolboxGame, TheRateOfFireIsMeasuredAnewAfterSlowMotion)
{
    open(QByteArray(text).replace("GameController {",
                                  "Flash {} Projectile { barrelWay: Way { from: \"-0.6,0,0\"; to: \"-2,0,0\" } } GameController {"));
    start(GameModes::firing);
    auto *bullet = scene->find<Projectile>();
    // The slow round has 50 ticks between shots instead of 5. If its pauses stayed in the average,
    // the last round would come out far below 600.
    for (const int slowMotion : {0, 1, 0}) {
        game->setSlowMotionLevel(slowMotion);
        for (int shot = 0; shot < 3; ++shot) {
            bullet->fire(300);
            for (int i = 0; i < (slowMotion ? 50 : 5); ++i) scene->frame(TickTime);
        }
    }
    // 600 shots a minute are one every 0.1 seconds, which is 5 ticks of 0.02 seconds.
    EXPECT_NEAR(bullet->averageRateOfFire, 600, 1);
}

TEST_F(ToolboxGame, FingersAndMouseMoveTheViewWithoutAJump)
{
    start(GameModes::detaching);
    Input &input = scene->input;
    // The table seems to go right when the camera goes left, so the difference is taken as before
    // minus after.
    const auto shift = [this] { // of the table to the right, until it rests
        const float before = game->cameraController->worldPosition().x();
        for (int i = 0; i < 30; ++i) scene->frame();
        return before - game->cameraController->worldPosition().x();
    };
    constexpr float None = 0.001f, Some = 0.05f;
    const auto nearness = [this] { return scene->camera->localPosition().z(); };

    input.touch(0, {20, 20});
    EXPECT_NEAR(shift(), 0, None);
    input.touch(0, {60, 20});
    EXPECT_GT(shift(), Some);
    // The middle of the touches leaps from 60 to 180 although no finger was dragged. The view has
    // to start anew from the two fingers instead of following that leap.
    input.touch(1, {300, 20});
    EXPECT_NEAR(shift(), 0, None) << "a second finger";
    const float before = nearness();
    // The fingers go from 60 and 300 to 20 and 340. Their middle stays at 180, so nothing shifts,
    // while their distance grows from 240 to 320 and brings the view nearer.
    input.touch(0, {20, 20});
    input.touch(1, {340, 20});
    EXPECT_NEAR(shift(), 0, None) << "apart";
    EXPECT_GT(nearness(), before);
    // Now one finger is left at 340, far from the former middle at 180, and again that must not
    // count as movement.
    input.lift(0);
    EXPECT_NEAR(shift(), 0, None) << "the other one stays";

    Settings::oneFingerCameraMove = false;
    // The remaining finger is dragged by 40 pixels, as much as moved the view before, but the
    // setting now asks for two.
    input.touch(1, {300, 20});
    EXPECT_NEAR(shift(), 0, None) << "two fingers are wanted";
    Settings::oneFingerCameraMove = true;

    input.point({20, 20});
    input.press(Input::Right, true); // while the finger still rests
    // Called just to let the view settle; what moves here is not judged.
    shift();
    // The pointer is at 20 and the finger was at 300. When the finger goes, the mouse takes over
    // from its own place, without the view covering the distance between them.
    input.lift(1);
    EXPECT_NEAR(shift(), 0, None) << "the mouse goes on";
    input.point({60, 20});
    EXPECT_GT(shift(), Some);
}

TEST_F(ToolboxGame, SlowMotionAndWaterSetGravityAndForces)
{
    struct Case {
        int slow;
        bool water;
        float speed, force, gravity;
    };
    start(GameModes::attaching);
    // Read from the game, so the speeds of parts may be tuned freely; the forces and gravity below
    // are fixed numbers.
    const float slow1 = game->tempo.partSpeeds[1], slow2 = game->tempo.partSpeeds[2];
    // Level 1 halves forces and quarters gravity, 9.81 * 0.5 * 0.5 = 2.4525, while level 2 takes a
    // tenth of it. Water multiplies both by 0.33 on top, such as 0.33 * 0.33 = 0.1089 and 0.981 *
    // 0.33 = 0.32373, and leaves the parts' speed alone.
    for (const Case &c : {Case{0, 0, 1, 1, 9.81f},
                          {1, 0, slow1, 0.5f, 2.4525f},
                          {2, 0, slow2, 0.33f, 0.981f},
                          {2, 1, slow2, 0.1089f, 0.32373f},
                          {0, 1, 1, 0.33f, 3.2373f}}) {
        game->setSlowMotionLevel(c.slow);
        game->setUnderWater(c.water);
        EXPECT_FLOAT_EQ(game->tempo.ofParts, c.speed);
        EXPECT_FLOAT_EQ(game->tempo.ofPhysics, c.force);
        lid->setWorldPosition({0, 1, 0});
        lid->body()->setKinematic(false); // it begins to fall
        Hand(*scene).wait(2);
        // Two ticks have passed, but the expected speed is that of one tick's fall from rest, for
        // it is the speed before the latest step.
        EXPECT_NEAR(lid->body()->speedBefore().y(), -c.gravity * TickTime, 1e-5f);
    }
}

TEST_F(ToolboxGame, SlowMotionSlowsWhatIsInFlight)
{
    start(GameModes::attaching);
    // Builds a throw by hand: the tray is touched, put in the open air, given a finger that was
    // still moving along x, and let go.
    tray->onTouchDown({}, tray->worldPosition(), 0);
    tray->setWorldPosition({1.5f, 1, -0.8f});
    tray->finger.drawn = {0.02f, 0, 0};
    tray->finger.hasMoved = true;
    tray->dropFinger();
    const auto flown = [this] {
        const float before = tray->worldPosition().x();
        scene->frame();
        return tray->worldPosition().x() - before;
    };
    // The first frame after the release is not measured, so that both distances below come from
    // free flight.
    flown();
    const float fast = flown();
    game->setSlowMotionLevel(1);
    // Makes sure that the tray really flies; without this the ratio below could be that of two
    // tiny numbers.
    EXPECT_GT(fast, 0.001f);
    // Level 1 has to halve the distance flown in a frame at once, for a part that was thrown
    // before the change.
    EXPECT_NEAR(flown() / fast, 0.5f, 0.05f);
}

// Also when the scene defines the flash outside the weapon, or the muzzle has a brake.
TEST_F(ToolboxGame, AShotFlashesAtTheMuzzle)
{
    // The particles are once left where the flash is, and once given a place and a half turn of
    // their own. Both must end up at the muzzle, pointing the same way.
    for (const char *place : {"", "position: \"-2,0,0\"; angles: \"0,180,0\""}) {
        open(QByteArray(text).replace(
            "GameController {",
            QByteArray("Flash { id: flash; position: \"-2,0,0\"; bare: Particles {") + place +
                "} }"
                "MuzzleDevice { fittedAt: \"-2,0,0\"; Stretch { to: \"-2.3,0,0\" } Rod { from: -2.2; to: -2; radius: 0.05 } }"
                "Projectile { id: bullet; barrelWay: Way { from: \"-0.6,0,0\"; to: \"-2,0,0\" } } GameController {"));
        start(GameModes::firing);
        // Moves the muzzle away from where the scene file put the flash, so particles that stayed
        // at their written place would be caught.
        game->turnOver();
        auto *bullet = scene->find<Projectile>();
        const Particles *fire = bullet->flash->bare;
        bullet->fire(900);
        for (int i = 0; i < 5; ++i) scene->frame();
        const QVector3D muzzle = bullet->barrelWay->end->worldPosition();
        EXPECT_EQ(fire->played, 1) << place;
        EXPECT_EQ(bullet->flash->kind, Flash::Braked);
        EXPECT_LT((fire->worldPosition() - muzzle).length(), 0.01f) << place << fire->worldPosition();
        // The barrel's way is 1.4 long, from -0.6 to -2. The product with a direction of length 1
        // exceeds 1.3 only if the two are within about 22 degrees, so a flash that points
        // backwards or sideways fails.
        EXPECT_GT(QVector3D::dotProduct(fire->right(), muzzle - bullet->barrelWay->worldPosition()), 1.3f) << place;
    }
}

TEST_F(ToolboxGame, FingersReachPartsFromAboveANarrowWindow)
{
    start(GameModes::detaching);
    // Starts 25 above the lid and looks straight down: a narrow window puts the camera far away,
    // and the search along the ray must reach that far.
    const Ray fromHigh{lid->worldMiddle() + QVector3D(0, 25, 0), {0, -1, 0}};
    EXPECT_FALSE(scene->physics.takeableAlong(fromHigh).empty());
}

// Faults in a scene are reported with file and line, and the program goes on.
TEST_F(ToolboxGame, ABrokenSceneIsReportedNotPlayed)
{
    struct Case {
        const char *from, *to, *told;
    };
    // The rows break the scene at different stages: a name that is not defined, a neighbour that
    // can't be settled on, and a value of the wrong type. The expected lines and columns count
    // within the toolbox's text, so lines added to it above these places shift them.
    for (const Case &c :
         {Case{"mass: 0.2", "fittedTo: tary", "toolbox.qml:11: ReferenceError: tary is not defined"},
          Case{"GameController {", "Cases {} Cases { port: box } GameController {", "toolbox.qml:26:5: QML Cases: it needs port"},
          Case{"mass: 0.2", "mass: \"heavy\"", "toolbox.qml:11:37: Invalid property assignment: number expected"}}) {
        const QString file = "/tmp/toolbox.qml";
        EXPECT_EQ(Scene::open(file, QByteArray(text).replace(c.from, c.to)), nullptr);
        const QString told = reported().join('\n');
        EXPECT_TRUE(told.contains(c.told)) << c.told << "\nnot in\n" << qPrintable(told);
    }
    // This one loads without an error of its own, and is refused because its root is no Node.
    EXPECT_EQ(Scene::open("/tmp/empty.qml", "import QtQml\nQtObject {}"), nullptr);
    EXPECT_TRUE(reported().last().contains("empty.qml:2:1: QML QtObject: it is no Node")) << reported();
}

// Parts find neighbours by name, or by type if there is only one.
TEST_F(ToolboxGame, PartsFindTheirNeighbours)
{
    // The port is found by its name. The flash is called bang, which matches no property, so it is
    // found as the only one of its type.
    open(QByteArray(text).replace(
        "GameController {", "Node { id: port } Cases { id: cases; round: Component { Round { onlyWhole: Node {} } } } "
                            "Flash { id: bang } Projectile { barrelWay: Way { from: \"-0.6,0,0\"; to: \"-2,0,0\" } } GameController {"));
    EXPECT_EQ(scene->find("cases")->property("port").value<Node *>(), scene->find("port"));
    EXPECT_EQ(scene->find<Projectile>()->flash, scene->find("bang"));
}

TEST_F(ToolboxGame, AConditionThatCanNeverHoldIsReported)
{
    // The second strings are regular expressions, which lets the list of possible states hold
    // others before Hinged. A wrong state inside brackets must be found as well as one that stands
    // alone.
    for (const auto &[condition, told] : {std::pair{"lip.Off", "there is no part called lip"},
                                          {"lid.Off && lid.Ajar", "lid is never \"Ajar\"; it can be .*Hinged"},
                                          {"box.On", "box is never \"On\"; it has no states"},
                                          {"lid.mass", "lid.mass is a number"},
                                          {"lid.position > 0", "lid.position is neither"},
                                          {"lid.material > 1", "lid.material is neither"},
                                          {"box.turnedOver > 0.5", "box.turnedOver is true or false"},
                                          {"lid.out > halfway", "\"halfway\" is no number"},
                                          {"(lid.Ajar || tray.On)", "lid is never"},
                                          {"lid.Off < 0.5", "lid.Off is true or false"},
                                          {"0.5 < lid.out", "0.5 is not understood"},
                                          {"lid.Off || lid", "which state"}}) {
        Scene::open("/tmp/toolbox.qml", QByteArray(text).replace("lid.Off", condition));
        const QString all = reported().join('\n');
        EXPECT_TRUE(all.contains(QRegularExpression(QString("toolbox.qml:13:.*%1").arg(told)))) << all.toStdString();
        EXPECT_FALSE(all.contains(") is missing")) << "only the first fault is told";
    }
    // Both states exist, so each half is valid; it is their combination for one part that no step
    // can reach.
    Scene::open("/tmp/toolbox.qml", QByteArray(text).replace("brings: tray.Off", "brings: tray.Off && tray.On"));
    EXPECT_TRUE(reported().join('\n').contains("tray can never be all that this step asks for")) << reported();
}

TEST_F(ToolboxGame, AConditionHoldsAsItIsWritten)
{
    // The rows with both operators tell their order: lid.Off && lid.Off || lid.On holds with the
    // lid on, because && binds first. Read from the right it would be false. The row with brackets
    // turns that around.
    for (const auto &[condition, holds] : {std::pair{"lid.On && !tray.Off", true},
                                           {"lid.Off && lid.Off || lid.On", true},
                                           {"lid.On || lid.On && lid.Off", true},
                                           {"lid.Off && (lid.Off || lid.On)", false},
                                           {"!(lid.Off || tray.Between)", true},
                                           {"lid.out < 0.5 && lid.out > -0.5", true},
                                           {"lid.out < -0.5 || lid.mass > 1", false}}) {
        open(QByteArray(text).replace("GameController {", QByteArray("Condition { id: asked; when: ") + condition + " } GameController {"));
        start(GameModes::detaching);
        EXPECT_EQ(qobject_cast<Condition *>(scene->find("asked"))->when(), holds) << condition;
    }
}

TEST_F(ToolboxGame, AFractionCanBeANumber)
{
    // A plain number takes the place of a richer value here, and must arrive as 0.8.
    open(QByteArray(text).replace("to: \"0,0,0.5\"", "to: \"0,0,0.5\"; barred: 0.8"));
    EXPECT_FLOAT_EQ(tray->findChild<Stretch *>()->barred.value(), 0.8f) << reported();
}

// Steps find the parts' states behind a condition's name.
TEST_F(ToolboxGame, AConditionCanHaveAName)
{
    const QByteArray unnamed = QByteArray(text).replace("lid.Off", "open");
    const auto with = [&unnamed](const char *conditions) {
        return Scene::open("/tmp/named.qml", QByteArray(unnamed).replace("GameController {", QByteArray(conditions) + " GameController {"));
    };
    // One condition refers to another, and that one to the tray. The step's name "lid, tray" shows
    // that the search goes through both and also finds a state behind a negation.
    const auto named = with("Condition { id: open; when: lid.Off && moved } Condition { id: moved; when: !tray.On }");
    EXPECT_EQ(named->find<GameController>()->detachSteps.rows[0].name, "lid, tray");
    // Each asks for the other, so the search for parts would have no end; the scene is refused.
    // The line break gives the two conditions lines of their own, by which their reports are told
    // apart.
    EXPECT_EQ(with("Condition { id: open; when: shut }\n Condition { id: shut; when: !open }"), nullptr);
    for (const char *told : {"named.qml:26: shut asks for itself", "named.qml:27: open asks for itself"})
        EXPECT_TRUE(reported().contains("file:///tmp/" + QString(told))) << reported();
}

TEST_F(ToolboxGame, AWalkThroughSaysWhatIsWrongWithALine)
{
    // The last numbers contain the letter O instead of a zero, which a lenient reading would take
    // for 0 or 5.
    static constexpr const char *cases[][2] = {
        {"fly lid", "\"fly\" is not known here"},          {"take nix", "no part called \"nix\""},
        {"move lid up > Nowhere", "no state \"Nowhere\""}, {"draw lid sideways", "\"sideways\" is no direction"},
        {"draw lid up*O.3", "\"O.3\" is no number"},       {"wait 5o", "\"5o\" is no number"},
        {"take lid now", "\"now\" is too much"},
    };
    for (const auto &[line, told] : cases) {
        WalkThrough walk(*scene);
        walk.readAction(line, QString("%1 here").arg(line));
        EXPECT_GT(walk.faults, 0) << line;
        EXPECT_TRUE(reported().last().contains(told)) << reported().last().toStdString();
    }
}

TEST_F(ToolboxGame, PartsThatHandTheirFingerToEachOtherAreTold)
{
    // The tray hands its finger to the lid, and the lid hands it back. Looking for spots has to
    // notice the circle and end, not follow it forever.
    open(QByteArray(text).replace("id: tray", "id: tray; handsTo: lid").replace("id: lid", "id: lid; handsTo: tray"));
    start(GameModes::detaching);
    Hand(*scene).spots(box);
    EXPECT_TRUE(reported().last().contains("gets back the finger that it hands on")) << reported();
}

TEST_F(ToolboxGame, WhatNeverComesOffCannotBeTakenOff)
{
    start(GameModes::detaching);
    Hand hand(*scene);
    WalkThrough(*scene).perform({WalkThrough::Action::Take, box}, hand);
    // Reading with value gives an empty string if there was no failure, so the test then fails
    // normally instead of reaching past the end of the list.
    EXPECT_TRUE(hand.failures.value(0).contains("box stays on")) << hand.failures;
}

// Finds the hint that stands for the tutorial's fingertip. The scene must have a tutorial with
// such a hint, as the result is not checked, and the pointer lasts as long as the scene.
static const Hint *shownFinger(const Scene &scene)
{
    const QList<Hint *> hints = scene.all<Hint>();
    return *std::ranges::find(hints, scene.find<Tutorial>()->fingertip, &Hint::of);
}

TEST(Lesson, ShowsNoFingerWhileTheUserHoldsThePartByItsCatch)
{
    startProgram();
    const std::unique_ptr<Scene> scene = openModel("p320");
    scene->find<GameController>()->startGame(GameModes::tutorial_attach);
    Hand hand(*scene);
    hand.wait(30);
    EXPECT_TRUE(shownFinger(*scene)->visible);
    Detail *lever = scene->find<Tutorial>()->movement()->taken;
    // The place to grab is given in the part's own plan, so its middle is brought there from the
    // world.
    ASSERT_TRUE(hand.grab(lever, lever->planToWorld().inverse() * lever->worldMiddle())) << hand.failures;
    hand.wait(5);
    // The finger has gone on to the part that the lever hands it to, so the lever itself counts as
    // not held. A lesson that looked at the lever alone would go on showing its finger.
    ASSERT_TRUE(lever->handsTo->held && !lever->held);
    EXPECT_FALSE(shownFinger(*scene)->visible);
}

// `workshop check` copies the shown finger in all lessons. This pupil first turns the weapon over, and later draws a part half out again,
// or a slide back.
TEST(Lesson, IsWonByCopyingTheShownFingerWhateverWasDrawn)
{
    startProgram();
    for (const auto &[model, name, way] : {std::tuple{"mp7", "cap", QVector3D(-1, 0, 0)}, {"bar1918a2", "slide", QVector3D(1, 0, 0)}}) {
        const std::unique_ptr<Scene> scene = openModel(model);
        auto *game = scene->find<GameController>();
        auto *drawn = qobject_cast<Detail *>(scene->find(name));
        Pupil pupil(*scene);
        game->startGame(GameModes::tutorial_attach);
        // Turned after the start, so the pupil first has to be asked to turn it back.
        game->turnOver();
        // Copies until the chosen part is fitted; 40 strokes are the limit, so a lesson that makes
        // no progress ends the loop.
        for (int strokes = 0; strokes < 40 && !drawn->isFitted(); ++strokes) pupil.doAsShown();
        Hand hand(*scene);
        // Stops the pull once the part stands between its states, so it is left half out and not
        // taken off.
        hand.hasEnough = [drawn = drawn] { return drawn->isBetween(); };
        ASSERT_TRUE(hand.grab(drawn, {}));
        hand.pullToStop(drawn, way);
        hand.lift(50);
        // If the part had stayed or sprung back, the lesson would have nothing to put right and
        // the rest would prove little.
        ASSERT_NE(drawn->state(), DetailDetachable::On);
        EXPECT_TRUE(pupil.finishes()) << model << ": " << game->gui->text.toStdString();
    }
}

// What was moved too early is first put back: a safety by a movement of the other lesson, and a pin that does not let its part in only once
// that was tried. Parts that can't be moved now are never asked for, such as a bolt's ring without its pin, or a barrel that only its latch
// opens.
TEST(Lesson, IsWonByCopyingTheShownFingerAfterAPartWasMovedTooEarly)
{
    struct Case {
        const char *model;
        GameModes::GameMode mode;
        const char *early;
    };
    startProgram();
    for (const auto &[model, lesson, early] : {Case{"pm", GameModes::tutorial_detach, "move safety down > Fire"},
                                               {"ak", GameModes::tutorial_detach, "take cover"},
                                               {"pkm", GameModes::tutorial_attach, "move ramrodLock down > In"},
                                               {"k31", GameModes::tutorial_attach, "put bolt"},
                                               {"webleyfosbery", GameModes::tutorial_attach, "move barrel up > On"}}) {
        const std::unique_ptr<Scene> scene = openModel(model);
        Hand hand(*scene);
        WalkThrough walk(*scene);
        scene->find<GameController>()->startGame(lesson);
        hand.wait(30);
        walk.perform(walk.readAction(early, model), hand);
        // The pupil is made after the mistake and is told nothing of it; it wins only if the shown
        // finger leads back.
        EXPECT_TRUE(Pupil(*scene).finishes()) << model;
    }
}

// A safety stops some at once, and others on their way.
TEST(Lesson, TellsWhyItsPartStaysUntilTheNextTouch)
{
    struct Case {
        const char *model, *before, *inVain;
    };
    startProgram();
    for (const Case &each : {Case{"PYa", "take magazine, draw safety up", "draw slide back"},
                             {"sr3m", "take magazine, draw safety up", "draw carrier back"},
                             {"sr3m", "take magazine, draw carrier back, draw safety up", "draw trigger back"}}) {
        const std::unique_ptr<Scene> scene = openModel(each.model);
        auto *game = scene->find<GameController>();
        Hand hand(*scene);
        WalkThrough walk(*scene);
        const auto perform = [&](const QString &line) { walk.perform(walk.readAction(line, each.model), hand); };
        game->startGame(GameModes::tutorial_detach);
        hand.wait(30);
        // The movements before are a list in one string, split at the commas and done in order, so
        // the safety is on when the last one is tried.
        for (const QString &line : QString(each.before).split(", ")) perform(line);
        hand.wait(30);
        // Kept to compare with later: the reason stands in place of the task, and the next touch
        // has to bring the same task back.
        const QString task = game->gui->text;
        perform(each.inVain);
        EXPECT_EQ(game->gui->text, Translation::text(Texts::SafetyHoldsIt)) << each.inVain;
        perform("draw safety down");
        EXPECT_EQ(game->gui->text, task);
    }
}

// It rests there until the next step holds it.
TEST(Lesson, SaysNothingAgainstAPartThatComesAsFarAsItAsks)
{
    startProgram();
    for (const char *model : {"python", "win1887", "k31"}) {
        const std::unique_ptr<Scene> scene = openModel(model);
        auto *game = scene->find<GameController>();
        Hand hand(*scene);
        WalkThrough walk(*scene);
        bool isBlamed = false;
        // Looks at the text on every frame and remembers a hit, because the message could come and
        // go within the run and be gone at its end.
        hand.onFrame = [&] { isBlamed |= game->gui->text == Translation::text(Texts::SomethingInTheWay); };
        walk.play(GameModes::tutorial_attach, hand);
        EXPECT_FALSE(isBlamed) << model;
        EXPECT_EQ(game->gameState(), GameController::won) << model << hand.failures;
    }
}

// In a weapon that another magazine fits, either will do.
TEST_F(ToolboxGame, CountsAsAssembledWithEitherOfTwoParts)
{
    // With "true" no part is named, so a missing lid still counts. With || the tray is enough to
    // replace the lid, and with && it is not.
    for (const auto &[assembledWhen, isAssembled] : {std::pair("true", false), {"lid.On || tray.On", true}, {"lid.On && tray.On", false}}) {
        // The line break ends the condition, so that what follows in the text is not read as part
        // of it.
        open(QByteArray(text).replace("GameController {", QByteArray("GameController { assembledWhen: ") + assembledWhen + "\n"));
        start(GameModes::firing);
        EXPECT_TRUE(game->isAssembled()) << assembledWhen;
        lid->throwOff();
        scene->frame();
        EXPECT_EQ(game->isAssembled(), isAssembled) << assembledWhen;
    }
}

// A scene may add only this to steps that it shares with others.
TEST_F(ToolboxGame, AsksAtEveryStepForWhatAListWithoutStepsSays)
{
    open(QByteArray(text).replace("GameController {", "GameController { TakeApart { still: tray.On }"));
    start(GameModes::detaching);
    // The list has no steps of its own, so its demand must join the toolbox's own detaching steps
    // instead of being dropped or replacing them.
    EXPECT_EQ(game->detachSteps.still.size(), 1);
}
