// What the user waits for in the menu. A finger notices more than 16 ms.
#include "app/screens.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/init.h"
#include "shell/mainmenuctrl.h"
#include "shell/stage.h"
#include <QGuiApplication>
#include <QTemporaryDir>
#include <QTest>
#include <benchmark/benchmark.h>

// Set in main before the benchmarks run. It points to a local variable there, so it is valid only
// until main returns.
static Screens *screens;

// Does by hand what a running event loop would do between two frames. Deferred deletions are sent
// explicitly, because processEvents() leaves them waiting when no loop runs. Grabbing the window
// then forces a frame to be drawn within the measured time.
static void showNextFrame()
{
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    QCoreApplication::processEvents();
    screens->window()->grabWindow();
}

static void openMenu(benchmark::State &state)
{
    for (auto _ : state) {
        // Goes elsewhere first, so that each round changes to the menu instead of asking for the
        // screen that is already open.
        Stage::instance().open("WeaponScheme");
        Stage::instance().open("MainMenu");
        showNextFrame();
    }
}
BENCHMARK(openMenu)->Unit(benchmark::kMillisecond);

static void openKind(benchmark::State &state)
{
    PanelWeaponChooser *chooser = screens->window()->findChild<MainMenuCtrl *>()->panelWeaponCtrl;
    int kind = 0;
    for (auto _ : state) {
        // Runs through 1 to 7 and then 0, so no round asks for the panel of the round before.
        chooser->ShowPanel(kind = (kind + 1) % 8);
        showNextFrame();
    }
}
BENCHMARK(openKind)->Unit(benchmark::kMillisecond);

static void chooseModel(benchmark::State &state) // and load what turns above the table
{
    MainMenuCtrl *menu = screens->window()->findChild<MainMenuCtrl *>();
    bool other = false;
    for (auto _ : state) {
        menu->changeCurrentWeapon((other = !other) ? PrefsController::aug : PrefsController::ak);
        menu->animContainer->LoadAnimation();
    }
}
BENCHMARK(chooseModel)->Unit(benchmark::kMillisecond);

int main(int argc, char **argv)
{
    const QTemporaryDir data;
    qputenv("ARMOURER_DATA", data.path().toUtf8());
    QGuiApplication app(argc, argv);
    i18nController::AutoChooseLang();
    Init::Initiate();
    Stage stage;
    stage.open("MainMenu");
    Screens made;
    screens = &made;
    (void)QTest::qWaitForWindowExposed(made.window());
    benchmark::Initialize(&argc, argv);
    benchmark::RunSpecifiedBenchmarks();
}
