/*
 * Keeps one QGuiApplication alive from before the first test until after the last.
 */
#include <QGuiApplication>
#include <gtest/gtest.h>

// Adverts load through an event loop, which needs an application.
class Application : public testing::Environment {
    void SetUp() override
    {
        // Needs no display, but a platform chosen from outside is kept.
        if (!qEnvironmentVariableIsSet("QT_QPA_PLATFORM")) qputenv("QT_QPA_PLATFORM", "offscreen");
        // QGuiApplication keeps referring to the count and the arguments, so they must outlive
        // this function.
        static int count = 1;
        static char name[] = "tests", *arguments[] = {name, nullptr};
        app = std::make_unique<QGuiApplication>(count, arguments);
    }
    void TearDown() override { app.reset(); }

    std::unique_ptr<QGuiApplication> app;
};
// The test framework owns the environment and deletes it.
static const auto application = testing::AddGlobalTestEnvironment(new Application);
