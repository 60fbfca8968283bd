#include "hand/walkthrough.h"
#include "toolbox.h"
#include <QGuiApplication>
#include <gtest/gtest.h>

class Round : public ::testing::Test {
protected:
    Round()
    {
        static int argc = 1;
        static char name[] = "tests", *argv[] = {name, nullptr};
        static QGuiApplication app(argc, argv);
        scene = Scene::open(SOURCES "/hand/tests/toolbox.qml");
        game = scene->find<toolboxGameCtrl>();
        game->say = [this](const QString &line) { said += line.trimmed(); };
    }
    std::unique_ptr<Scene> scene;
    toolboxGameCtrl *game = nullptr;
    QStringList said;
};

TEST_F(Round, ComesApartAndTogetherUnderAFinger)
{
    WalkThrough walk(*scene);
    ASSERT_TRUE(walk.isValid());
    for (const bool mouse : {false, true})
        for (const auto mode : {GameModes::detaching, GameModes::attaching, GameModes::detaching_attaching1}) {
            Hand hand(*scene);
            said.clear();
            hand.usesMouse = mouse;
            walk.play(mode, hand);
            EXPECT_EQ(game->gameState, GameController::win) << mode << mouse << qPrintable(said.join("\n"));
            EXPECT_EQ(game->penalty, 0) << qPrintable(said.join("\n"));
        }
}
