#include "catalogue/settings.h"
#include "catalogue/textlines.h"
#include "game/cameracontroller.h"
#include "core/detaildetachable.h"
#include "hand/walkthrough.h"
#include "services/adverts.h"
#include "services/scoresync.h"
#include "shell/mainmenucontroller.h"
#include "shell/browser.h"
#include "user.h"
#include <random>

// A complete visit: first start, choice of a model, a game against the clock, its result, and back to the menu.
TEST_F(User, FindsAModelPlaysItAndSeesTheResultInTheMenu)
{
    EXPECT_TRUE(openedOnSettings); // at the first start
    tap("mg");
    tap("pkm");
    EXPECT_EQ(Catalogue::current().name, "pkm");
    EXPECT_TRUE(find("pkm")->property("current").toBool());
    tap("ar");
    tap("ak");
    tap("ak"); // a second tap closes the chooser
    EXPECT_FALSE(find("ak"));
    EXPECT_EQ(store().value("currentWeapon"), "ak");

    tap("clock");
    tap("takeApart");
    ASSERT_TRUE(wait("timer"));
    Scene *scene = OpenScreen::instance().scene();
    QTest::keyClick(window, Qt::Key_Escape);
    EXPECT_TRUE(find("resume"));
    QKeyEvent isHeld(QEvent::KeyPress, Qt::Key_Escape, Qt::NoModifier, {}, true);
    QCoreApplication::sendEvent(window, &isHeld);
    EXPECT_TRUE(find("resume"));
    QTest::keyClick(window, Qt::Key_Escape);
    EXPECT_FALSE(find("resume"));
    find("table")->setProperty("plays", false); // the hand moves the scene itself
    Hand hand(*scene);
    WalkThrough(*scene).play(GameModes::detaching, hand);
    EXPECT_TRUE(hand.failures.isEmpty()) << qPrintable(hand.failures.join('\n'));
    ASSERT_TRUE(wait("result"));
    QTest::keyClick(window, Qt::Key_Escape);
    QTest::qWait(100);
    EXPECT_TRUE(find("result") && find("replay"));

    const float time = Catalogue::current().best(GameModes::detaching);
    EXPECT_GT(time, 0);
    tap("mainMenu");
    ASSERT_TRUE(wait("results"));
    EXPECT_TRUE(find("results")->property("checked").toBool());
    EXPECT_TRUE(find("run 0")->property("reading").toString().startsWith(QString::number(double(time), 'g', 7)));
}

TEST_F(User, StillMovesTheViewAtAPause)
{
    tap("fire");
    ASSERT_TRUE(wait("pause"));
    Scene *scene = OpenScreen::instance().scene();
    find("table")->setProperty("plays", false);
    scene->frame(); // for the first view

    QTest::keyClick(window, Qt::Key_Escape);
    ASSERT_TRUE(wait("resume"));
    const Node &camera = *scene->find<CameraController>();
    const QVector3D before = camera.worldPosition();
    QTest::mousePress(window, Qt::RightButton, {}, {300, 300});
    scene->frame();
    QTest::mouseMove(window, {200, 300});
    scene->frame();
    scene->frame();
    QTest::mouseRelease(window, Qt::RightButton, {}, {200, 300});
    EXPECT_GT((camera.worldPosition() - before).length(), 0.01f);

    QTest::keyClick(window, Qt::Key_Escape); // the table, touched last, has the focus
    EXPECT_FALSE(find("resume"));
    QTest::mouseClick(window, Qt::RightButton, {}, {300, 300});
    QTest::keyClick(window, Qt::Key_Escape);
    EXPECT_TRUE(find("resume"));
    tap("mainMenu");
    ASSERT_TRUE(wait("fire"));
}

TEST_F(User, StepsThroughTheLevelsOfSlowMotionGlassAndWater)
{
    tap("fire");
    ASSERT_TRUE(wait("slowMotion"));
    auto &game = *OpenScreen::instance().scene()->find<GameController>();
    game.firesUnderWater = true;
    for (const int level : {1, 2, 0}) {
        for (const char *button : {"slowMotion", "seeThrough", "water"}) tap(button);
        EXPECT_EQ(game.tempo.slowMotionLevel, level);
        EXPECT_EQ(game.looks.level, level);
        EXPECT_EQ(game.tempo.isUnderWater, level != 2);
    }
    tap("pause");
    tap("mainMenu");
    ASSERT_TRUE(wait("fire"));
}

TEST_F(User, StaysInTheMenuWhenASceneCannotBeOpened)
{
    OpenScreen::instance().open("nobodys");
    ASSERT_TRUE(wait("close"));
    EXPECT_TRUE(read("title").contains("nobodys"));
    QTest::keyClick(window, Qt::Key_Return);
    EXPECT_FALSE(find("close"));
    EXPECT_TRUE(find("fire"));
}

TEST_F(User, ClosesAProblemWithTheKeyboardThoughAGameHasOpenedUnderIt)
{
    OpenScreen::instance().tell("Nothing can be saved.");
    OpenScreen::instance().open("ak");
    ASSERT_TRUE(wait("pause") && wait("title"));
    QTest::keyClick(window, Qt::Key_Escape);
    EXPECT_FALSE(find("title"));
    QTest::keyClick(window, Qt::Key_Escape);
    EXPECT_TRUE(find("resume"));
    tap("mainMenu");
    ASSERT_TRUE(wait("fire"));
}

// Taps at random places in the menu and in games: nothing may crash, and no screen may report errors. SEED=n changes the places.
TEST_F(User, MayTapWhateverHeLikes)
{
    static QStringList complaints;
    const auto before = qInstallMessageHandler([](QtMsgType, const QMessageLogContext &, const QString &text) {
        if (text.contains("Error") || text.contains("loop")) complaints += text;
    });
    Browser::openUrl = [](const QUrl &) {};
    ScoreSync::service.askFolder = [](auto...) { return QString(); };
    std::mt19937 random(unsigned(qEnvironmentVariableIntValue("SEED")));
    for (int i = 0; i < 300; ++i) {
        const QPoint place(int(random() % unsigned(window->width())), int(random() % unsigned(window->height())));
        if (random() % 4) QTest::mouseClick(window, Qt::LeftButton, {}, place);
        else
            QTest::keyClick(
                window, std::array{Qt::Key_Escape, Qt::Key_Return, Qt::Key_Down, Qt::Key_Right, Qt::Key_Tab, Qt::Key_Space}[random() % 6]);
        QTest::qWait(i % 10 ? 1 : 60);
    }
    qInstallMessageHandler(before);
    Browser::openUrl = QDesktopServices::openUrl;
    EXPECT_TRUE(complaints.isEmpty()) << qPrintable(complaints.join('\n'));
    ScoreSync::service.close();
    Adverts::instance().setProperty("fullscreen", QUrl());
    OpenScreen::instance().setProperty("problem", QString());
    OpenScreen::instance().open("MainMenu");
    EXPECT_TRUE(wait("settings"));
}
