/*
 * Uses the menu as a person would, with taps, keys, wheel and drags, and checks what is on screen,
 * what is stored and what would be heard or opened. The fixture makes a new menu before each test;
 * a test that changes the model, the region or the publisher's addresses makes another, so that
 * the menu takes them in. Settings, achievements and hooks such as Sound::played are shared by the
 * whole program. Hooks that refer to a test's local variables must therefore be replaced before
 * that test ends.
 */
#include "catalogue/settings.h"
#include "engine/folders.h"
#include "engine/visiblebounds.h"
#include "engine/sound.h"
#include "services/achievementlist.h"
#include "services/scoresync.h"
#include "shell/browser.h"
#include "shell/mainmenucontroller.h"
#include "user.h"
#include <QTcpServer>
#include <QTcpSocket>

class Menu : public User {
protected:
    Menu() { reopen(); }
    // Passes through another screen, so that the menu is made anew. The old one only waits for its
    // deletion, and sending that event destroys it now, before a search in the window could still
    // find it.
    static void reopen()
    {
        OpenScreen::instance().open("Diagram");
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        OpenScreen::instance().open("MainMenu");
    }
};

TEST_F(Menu, KeepsEverySettingAtOnce)
{
    tap("settings");
    int clicks = 0;
    Sound::played = [&](const QString &sound, float) { clicks += sound == "soundClick"; };
    // The name finds the item on screen, the key finds the value in the store. They may differ:
    // hasTouchScreen is stored as winDesktopForceTouchInput. The reference reaches the live
    // setting, so both copies can be compared.
    struct Switch {
        const char *name, *key;
        Setting<bool> &value;
    };
    for (auto [name, key, value] : {Switch{"penaltyIsGameOver", "penaltyIsGameOver", Settings::penaltyIsGameOver},
                                    {"showRateOfFire", "showRateOfFire", Settings::showRateOfFire},
                                    {"shakeOnRecoil", "shakeOnRecoil", Settings::shakeOnRecoil},
                                    {"useCameraLookToCenter", "useCameraLookToCenter", Settings::useCameraLookToCenter},
                                    {"invertCameraMove", "invertCameraMove", Settings::invertCameraMove},
                                    {"hasTouchScreen", "winDesktopForceTouchInput", Settings::hasTouchScreen},
                                    {"waitForScreen", "VSync", Settings::waitForScreen},
                                    {"fineGlass", "xRayHiQuality", Settings::fineGlass},
                                    {"showFrameRate", "showFPS", Settings::showFrameRate}}) {
        // The test works from either state and leaves the setting as it found it.
        const bool before = value;
        tap(name);
        EXPECT_EQ(value, !before) << name;
        EXPECT_EQ(store().value(key).toInt(), !before) << name;
        tap(name);
        EXPECT_EQ(value, before) << name;
        // Two taps turn the switch on exactly once, whichever state it began in. The exchange also
        // sets the count to 0 for the next switch.
        EXPECT_EQ(std::exchange(clicks, 0), 1) << name; // only turning it on makes a sound
    }
    // The hook refers to clicks, which ends with this test.
    Sound::played = {};
    struct Slider {
        const char *name, *key;
        Setting<int> &value;
        int most;
    };
    for (auto [name, key, value, most] : {Slider{"smoothEdges", "AntialiasingLevel", Settings::smoothEdges, 3},
                                          {"woodGloss", "GlossLevel", Settings::woodGloss, 2},
                                          {"waterQuality", "WaterQualityLevel", Settings::waterQuality, 3},
                                          {"frameRateChoice", "targetFPS2", Settings::frameRateChoice, 9}}) {
        const int before = value;
        QQuickItem *slider = wait(name);
        scrollTo(slider);
        // Arrow keys go to the item with the focus.
        slider->forceActiveFocus();
        // Steps down if it can, else up, and then back again: 2 becomes 1 and 2, while 0 becomes 1
        // and 0. So the test needs no particular start value.
        QTest::keyClick(window, before ? Qt::Key_Left : Qt::Key_Right);
        EXPECT_EQ(value, before ? before - 1 : 1) << name;
        EXPECT_EQ(store().value(key).toInt(), value) << name;
        QTest::keyClick(window, before ? Qt::Key_Right : Qt::Key_Left);
        EXPECT_LE(value, most);
    }
}

TEST_F(Menu, ChoosesTheFingersThatMoveTheCamera)
{
    tap("settings");
    EXPECT_FALSE(find("moveCameraWith")); // desktops do not have this setting,
    tap("hasTouchScreen"); // unless the user has a touch screen
    QQuickItem *choice = wait("moveCameraWith");
    // Calls chosen by its name, without a tap. Index 1 turns the one-finger setting off, index 0
    // turns it on.
    QMetaObject::invokeMethod(choice, "chosen", Q_ARG(int, 1));
    EXPECT_FALSE(Settings::oneFingerCameraMove);
    QMetaObject::invokeMethod(choice, "chosen", Q_ARG(int, 0));
    EXPECT_TRUE(Settings::oneFingerCameraMove);
    // Taps the switch back, since the setting outlives this test.
    tap("hasTouchScreen");
}

TEST_F(Menu, HasRoomForTheChooserOrForWhatToDo)
{
    tap("clock");
    tap("ar");
    for (const char *button : {"clock", "takeApart", "fire", "diagram"}) EXPECT_FALSE(find(button)) << button;
    tap("ar"); // a second tap closes it
    // Closing the chooser brings back the first buttons, not those that the clock had opened
    // before.
    EXPECT_TRUE(find("clock") && !find("takeApart"));
    tap("ar");
    tap("results");
    // Opening a tab closes the chooser as well, so its grid is gone.
    EXPECT_TRUE(wait("run 0") && find("clock") && !find("grid"));
    EXPECT_FALSE(find("links")); // the publisher has no addresses in this build
}

TEST_F(Menu, StartsNothingWithASecondQuickClick)
{
    for (const char *opener : {"clock", "tutorial"}) {
        tap(opener);
        // The second click lands on the same spot at once, where a button that has just appeared
        // might take it.
        QTest::mouseClick(window, Qt::LeftButton, {}, middle(find(opener)));
        QTest::qWait(200);
        // A game that had started would have replaced the menu, and both buttons with it.
        EXPECT_TRUE(find(opener) && find("takeApart")) << opener;
    }
}

TEST_F(Menu, MovesTheModelsByLinesHoweverSlowlyTheWheelTurns)
{
    tap("rifle");
    QQuickItem *grid = wait("grid");
    for (int notch = 1; notch < 4; ++notch) {
        turnWheel(grid, -1);
        QTest::qWait(300);
        // Each notch must move the list by a line of at least 72, even with a pause after it: 72,
        // 144 and 216 after one, two and three notches.
        EXPECT_GE(grid->property("contentY").toInt(), 72 * notch);
    }
}

TEST_F(Menu, KeepsItsPlaceAmongTheModelsWhileTheirIconsAreDrawn)
{
    QFile icon(besideProgram("pictures/mosin_icon.png"));
    // An icon that exists must not be overwritten and removed by this test.
    if (icon.exists()) GTEST_SKIP() << "it is drawn already";
    tap("rifle");
    QQuickItem *grid = wait("grid");
    turnWheel(grid, -4);
    const double place = grid->property("contentY").toDouble();
    EXPECT_GT(place, 0);
    QDir().mkpath(besideProgram("pictures"));
    // Creates an empty file, as if the icon had been finished while the list is open.
    EXPECT_TRUE(icon.open(QFile::WriteOnly));
    tap("svt40");
    QTest::qWait(100);
    // Compared exactly: the list must not move at all, neither for the new file nor for the model
    // that was tapped.
    EXPECT_EQ(grid->property("contentY").toDouble(), place);
    // If it stayed, the next run would take it for a finished icon and skip this test.
    icon.remove();
}

TEST_F(Menu, ReachesTheLastAchievementWithTheWheel)
{
    tap("achievements");
    QQuickItem *list = wait("achievements list");
    // More notches than the list should need; the pauses let it move in between.
    for (int notch = 0; notch < 200; ++notch) {
        turnWheel(list, -1);
        QTest::qWait(5);
    }
    EXPECT_TRUE(list->property("atYEnd").toBool());
}

TEST_F(Menu, HidesRestrictedModelsAndSaysSo)
{
    tap("mg");
    EXPECT_FALSE(find("hiddenInRegion"));
    const qsizetype all = find("grid")->property("count").toInt();
    // The menu has to be made again to follow another region, so the variable is set before
    // reopen().
    qputenv("ARMOURER_LANGUAGE", "pl_PL");
    reopen();
    tap("mg");
    EXPECT_TRUE(find("hiddenInRegion"));
    EXPECT_LT(find("grid")->property("count").toInt(), all);
    // The variable belongs to the whole process. The next test makes its own menu, so none is made
    // here.
    qputenv("ARMOURER_LANGUAGE", "en_GB");
}

TEST_F(Menu, ShowsANewAchievementOnceWithItsSound)
{
    QStringList heard;
    Sound::played = [&](const QString &sound, float) { heard += sound; };
    AchievementList::unlock(AchievementList::JammedM4A1);
    ASSERT_TRUE(wait("achievement"));
    EXPECT_EQ(read("achievement"), "New achievement\n" + Translation::text(Texts::AchievementJam));
    // Leaves time for a second sound, which the count would then show.
    QTest::qWait(100);
    EXPECT_EQ(heard.count("SoundAchieve"), 1);
    tap("achievement");
    EXPECT_FALSE(find("achievement"));
    Sound::played = {};
}

TEST_F(Menu, KeepsItsButtonsInPlaceUntilALessonOpens)
{
    tap("tutorial");
    wait("banner");
    const QPoint before = middle(wait("takeApart"));
    tap("takeApart");
    // Compared right after the tap, before the game has replaced the menu: the buttons must not
    // jump when the lesson is chosen.
    EXPECT_EQ(middle(wait("takeApart")), before);
    ASSERT_TRUE(wait("pause"));
    EXPECT_FALSE(find("banner"));
}

TEST_F(Menu, RewardsAnAdvertAsSoonAsItIsClosed)
{
    Adverts &adverts = Adverts::instance();
    ASSERT_TRUE(comes([&] { return !adverts.banner().isEmpty(); }));
    // Remembers where the buttons are while they can still be seen. Names that are not on screen
    // are passed over.
    QList<QPoint> buttons;
    for (const char *name : {"settings", "links", "ar", "launcher", "diagram", "fire", "tutorial", "clock"})
        if (const QQuickItem *button = find(name)) buttons += middle(button);
    adverts.openBanner();
    for (const QPoint at : buttons) QTest::mouseClick(window, Qt::LeftButton, {}, at); // meant for the menu
    // Neither opening the advert nor clicking about on it may count yet; only closing it does.
    EXPECT_FALSE(AchievementList::achievement(AchievementList::OpenedAdvert).isUnlocked());
    tap("close");
    ASSERT_TRUE(wait("achievement"));
    EXPECT_TRUE(read("achievement").endsWith(Translation::text(Texts::AchievementAdvert)));
    // Removes the notice, so that it does not lie over the next test's menu.
    tap("achievement");
}

TEST_F(Menu, TellsOfAProblemOnceTheAdvertIsClosed)
{
    Adverts::instance().openBanner();
    // Told while the advert is open, so the problem has to wait beneath it. The first Escape
    // closes the advert, the second one the problem.
    OpenScreen::instance().tell("Nothing can be saved.");
    QTest::keyClick(window, Qt::Key_Escape);
    EXPECT_EQ(read("title"), "Nothing can be saved.");
    QTest::keyClick(window, Qt::Key_Escape);
    EXPECT_FALSE(find("title"));
}

TEST_F(Menu, KeepsTheKeyboardInTheSheetThatMustBeClosedFirst)
{
    tap("settings");
    OpenScreen::instance().tell("Nothing can be saved.");
    wait("title");
    // If the focus could leave the sheet, Tab would reach the settings behind it and Return would
    // press something there. Inside the sheet, Return closes it.
    QTest::keyClick(window, Qt::Key_Tab);
    QTest::keyClick(window, Qt::Key_Return);
    EXPECT_FALSE(find("title"));
}

TEST_F(Menu, ScrollsToTheSettingThatTheKeyboardReaches)
{
    tap("settings");
    const QQuickItem *last = wait("showFrameRate");
    // The limit makes the test fail, instead of running forever, if the focus never gets there.
    for (int i = 0; i < 50 && !last->hasActiveFocus(); ++i) QTest::keyClick(window, Qt::Key_Tab);
    EXPECT_TRUE(last->hasActiveFocus());
    // The middle of the setting must lie above the upper edge of the fire button, so the list has
    // scrolled it into view.
    EXPECT_LT(middle(last).y(), find("fire")->mapToScene({}).y());
}

// The address in the remote text file is opened only if it is a web address.
TEST_F(Menu, OpensTheSocialPageThatTheWebNames)
{
    QStringList opened;
    Browser::openUrl = [&](const QUrl &url) { opened += url.toString(); };
    const QString home = "https://example.org/home";
    // Only the first answer may change the address. A file address, an error status, an answer of
    // more than a megabyte and a closed connection must all lead to the home page.
    const std::pair<QByteArray, QString> cases[] = {
        {"HTTP/1.1 200 OK\r\nConnection: close\r\n\r\nhttps://example.org/today\n", "https://example.org/today"},
        {"HTTP/1.1 200 OK\r\nConnection: close\r\n\r\nfile:///etc/passwd", home},
        {"HTTP/1.1 404 Not Found\r\nConnection: close\r\n\r\nhttps://example.org/lost", home},
        {"HTTP/1.1 200 OK\r\nConnection: close\r\n\r\nhttps://example.org/" + QByteArray(1 << 20, 'x'), home}, // and so on without end
        {"", home}, // closes the connection without an answer
    };
    for (const auto &[answer, expected] : cases) {
        QTcpServer server;
        server.listen(QHostAddress::LocalHost);
        QObject::connect(&server, &QTcpServer::newConnection, &server, [&server, answer = answer] {
            QTcpSocket *socket = server.nextPendingConnection();
            QObject::connect(socket, &QTcpSocket::readyRead, socket, [socket, answer] {
                // An empty answer writes nothing, so the client only sees the connection close.
                socket->write(answer);
                socket->disconnectFromHost();
            });
        });
        // Both addresses must be there before the menu is made again, because it shows a button
        // only for an address that it has.
        Publisher::socialPage = home;
        Publisher::socialPageFile = QString("http://127.0.0.1:%1/page.txt").arg(server.serverPort());
        opened.clear();
        reopen();
        tap("links");
        EXPECT_FALSE(find("store")); // without an address there is no button
        tap("page");
        // A second quick click must not open the page twice. The short wait below gives a second
        // opening time to arrive, and the comparison allows exactly one.
        QTest::mouseClick(window, Qt::LeftButton, {}, middle(find("page")));
        EXPECT_TRUE(comes([&] { return !opened.isEmpty(); }));
        QTest::qWait(50);
        EXPECT_EQ(opened, QStringList(expected)) << answer.constData();
    }
    EXPECT_TRUE(AchievementList::achievement(AchievementList::SharedLink).isUnlocked());
    // Without addresses the links button disappears again, which another test expects.
    Publisher::socialPage = Publisher::socialPageFile = QString();
    // The hook refers to opened, which ends with this test.
    Browser::openUrl = QDesktopServices::openUrl;
}

TEST_F(Menu, SignsInAndShowsTheLeaderboard)
{
    Catalogue::choose("ak");
    // A result of 12.5 for taking this model apart, which the last leaderboard below must show.
    Catalogue::current().setIfBest(12.5f, GameModes::detaching);
    reopen();
    tap("results");
    // Before signing in this board is not offered, while the other one is and leads to the sign-in
    // sheet.
    EXPECT_FALSE(find("leaderboard d"));
    tap("leaderboard o");
    wait("player");
    QTest::mouseClick(window, Qt::LeftButton, {}, {20, 20}); // beside the sheet, where a double click on its button may end
    tap("player");
    for (const char letter : {'M', 'i', 'a'}) QTest::keyClick(window, letter);
    EXPECT_FALSE(find("enter")->isEnabled()); // only the user knows which folder the others share
    const QTemporaryDir shared;
    // Answers in place of the folder dialog, so that no window has to be operated.
    ScoreSync::service.askFolder = [&](auto...) { return shared.path(); };
    tap("folder");
    // An empty answer means that the user cancelled, and the folder chosen before must stay. This
    // hook also no longer refers to the temporary folder, which is removed at the end of the test.
    ScoreSync::service.askFolder = [](auto...) { return QString(); };
    tap("folder"); // thinks better of it
    EXPECT_EQ(read("place"), shared.path());
    tap("enter");
    // Mia is the only player in the new folder, so she comes first.
    EXPECT_TRUE(comes([] { return read("entry 0") == "Mia"; })); // sorted by points
    EXPECT_TRUE(Settings::isSignedIn);
    tap("close");
    tap("leaderboard d");
    EXPECT_TRUE(comes([] { return read("result 0").startsWith("12.5"); }));
    tap("close");
}

TEST_F(Menu, TurnsTheModelUnderTheFinger)
{
    Catalogue::choose("ak");
    reopen();
    // Belongs to the menu that was just made, so the reference is valid only until the next
    // reopen().
    Showcase &showcase = *window->findChild<MainMenuController *>()->showcase;
    ASSERT_TRUE(comes([&] { return showcase.scene(); }));
    EXPECT_EQ(showcase.turnSpeed, 1); // turns by itself
    QTest::qWait(600); // and slides in
    const QPoint middle = User::middle(find("showcase"));
    QTest::mousePress(window, Qt::LeftButton, {}, middle);
    EXPECT_TRUE(comes([&] { return showcase.turnSpeed == 0; })); // a finger that does not move stops the model
    QTest::mouseRelease(window, Qt::LeftButton, {}, middle);

    constexpr float Frame = 0.06f;
    const float x = float(showcase.scene()->camera->screen.width() / 2), y = float(showcase.scene()->camera->screen.height() / 2);
    ASSERT_TRUE(showcase.press(x, y));
    showcase.drag(x + 200, y, 1280);
    showcase.onFrame(Frame);
    // At the rate measured below, 200 pixels of 1280 in 0.06 s would give about 15.6, so 5 is the
    // limit. Dragging to the right makes it negative.
    EXPECT_EQ(showcase.turnSpeed, -5);
    showcase.release();
    EXPECT_EQ(showcase.turnSpeed, -1); // continues, but more slowly
    ASSERT_TRUE(showcase.press(x, y));
    showcase.drag(x, y + 100, 1280);
    showcase.onFrame(Frame);
    EXPECT_EQ(showcase.tiltSpeed, 5);
    EXPECT_EQ(showcase.turnSpeed, 0);
    // A frame without movement brings the speed to 0, so nothing is left to carry on after the
    // release.
    showcase.onFrame(Frame); // the finger rests
    showcase.release();
    EXPECT_EQ(showcase.tiltSpeed, 0);

    for (const int rate : {30, 60, 240}) { // the same finger turns it equally fast on any screen
        ASSERT_TRUE(showcase.press(x, y));
        // Half a second of frames, in which the finger moves 60 pixels at any rate.
        for (int frame = 1; frame <= rate / 2; ++frame) {
            showcase.drag(x + 120 * float(frame) / float(rate), y, 1280);
            showcase.onFrame(1 / float(rate));
        }
        // 120 pixels a second are 0.09375 of the width of 1280, and six times that is 0.5625. The
        // frame rate must not enter into it.
        EXPECT_NEAR(showcase.turnSpeed, -0.5625f, 0.01f) << rate;
        showcase.release();
    }
}

TEST_F(Menu, KeepsTheTurningModelOnTheTableAndInThePicture)
{
    struct Case {
        QString model;
        float tilts;
    };
    for (const auto &[model, tilts] : {Case{"mg42", 0}, {"ak", 1}, {"p226", 0}, {"coltsaa", 1}}) {
        Catalogue::choose(model);
        reopen();
        Showcase &showcase = *window->findChild<MainMenuController *>()->showcase;
        ASSERT_TRUE(comes([&] { return showcase.scene(); }));
        // One long frame ends the slide, which would otherwise take the model outside the picture.
        showcase.onFrame(1); // long enough to slide in
        showcase.tiltSpeed = tilts;
        const Camera &camera = *showcase.scene()->camera;
        // 50 frames of 0.08 s follow the model for four seconds, with and without tilting.
        for (int frame = 0; frame < 50; ++frame) {
            showcase.onFrame(0.08f);
            // lowest starts above any corner. outside starts at 0, so corners within the picture,
            // whose distances are negative, leave it there; one at x = -3 raises it to 3.
            float lowest = 1e9f, outside = 0;
            for (const QVector3D &corner : visibleCorners(*showcase.scene())) {
                const QVector3D seen = camera.toScreen(corner);
                lowest = std::min(lowest, corner.y());
                outside = std::max(
                    {outside, -seen.x(), -seen.y(), seen.x() - float(camera.screen.width()), seen.y() - float(camera.screen.height())});
            }
            // The lowest corner has to touch the table in each frame, so the model neither floats
            // nor sinks in while it turns.
            ASSERT_NEAR(lowest, Scene::TableHeight, 1e-3f) << model.toStdString() << ' ' << frame;
            ASSERT_EQ(outside, 0) << model.toStdString() << ' ' << frame;
        }
    }
}

TEST_F(Menu, ShowsSpringsAsTheyStandInTheWeapon)
{
    Catalogue::choose("tt");
    reopen();
    const Showcase &showcase = *window->findChild<MainMenuController *>()->showcase;
    ASSERT_TRUE(comes([&] { return showcase.scene(); }));
    const Node *spring = showcase.scene()->find("springEnd"), *muzzle = showcase.scene()->find("bushing");
    // Compares positions in the world, which include the movement of all parent nodes. The end of
    // the spring must lie within 0.2 of the bushing, so it may not stick out of the weapon.
    EXPECT_LT((spring->worldPosition() - muzzle->worldPosition()).length(), 0.2f);
}
