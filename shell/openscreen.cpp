#include "openscreen.h"
#include "catalogue/translation.h"
#include "catalogue/menusession.h"
#include "catalogue/modelscenes.h"
#include "engine/store.h"
#include "services/advertschedule.h"
#include "services/scoresync.h"
#include <QDir>
#include <QTimer>

constexpr int PressSeen = 40; // ms; time to paint the pressed button

OpenScreen::OpenScreen()
{
    s_instance = this;
    GameController::leave = [this] { openSoon("MainMenu"); };
    GameController::onNewRecord = [](GameModes::GameMode mode) {
        store().save();
        ScoreSync::share(BestTimes::codes[mode]);
    };
    connect(&store(), &Store::notSaved, this,
            [this] { tell(Translation::textAbout(Texts::ResultsNotSaved, QDir::toNativeSeparators(dataFolder()))); });
    store().save();
    if (store().wasDamaged) tell(Translation::text(Texts::ResultsDamaged));
}

OpenScreen::~OpenScreen()
{
    GameController::leave = [] {};
    GameController::onNewRecord = [](GameModes::GameMode) {};
    s_instance = nullptr;
}

void OpenScreen::openSoon(const QString &name)
{
    if (std::exchange(m_isOpening, true)) return; // ignores a second tap
    QTimer::singleShot(PressSeen, this, [this, name] { open(name); });
}

void OpenScreen::open(const QString &name)
{
    const bool isGame = name != "MainMenu" && name != "Diagram";
    std::unique_ptr<Scene> scene = isGame ? openModel(name) : nullptr;
    const bool isLost = isGame && !(scene && scene->find<GUIController>());
    if (isLost) {
        tell(Translation::textAbout(Texts::CouldNotOpen, name));
        scene.reset();
    }
    // The old scene is deleted at the end of this function: `changed` first makes the screens stop using it.
    m_scene.swap(scene);
    gui = m_scene ? m_scene->find<GUIController>() : nullptr;
    shown = isLost ? "MainMenu" : name;
    m_isOpening = false;
    // Together with the screens: a banner that goes sooner moves the menu's buttons under the user's finger.
    AdvertSchedule::setBannerVisible(m_scene ? MenuSession::chosenMode == GameModes::firing : shown == "MainMenu");
    emit changed();
}

void OpenScreen::tell(const QString &problem)
{
    if (this->problem.contains(problem)) return;
    this->problem += (this->problem.isEmpty() ? "" : "\n") + problem;
    emit problemChanged();
}
