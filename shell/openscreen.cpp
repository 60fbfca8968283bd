#include "openscreen.h"
#include "catalogue/settings.h"
#include "catalogue/translation.h"
#include "game/openmodel.h"
#include "engine/store.h"
#include "services/achievementlist.h"
#include "services/adverts.h"
#include "services/scoresync.h"
#include <QDir>
#include <QTimer>

constexpr int PressSeen = 40; // ms; time to paint the pressed button

OpenScreen::OpenScreen()
{
    s_instance = this;
    Sound::setVolume(Settings::volume); // here, since the program may begin with a game instead of the menu
    Adverts::instance().start(ADVERTS);
    AchievementList::addToStore();
    ScoreSync::restoreSignIn();
    const auto tellOfStore = [this] { tell(Translation::textAbout(Texts::ResultsNotSaved, QDir::toNativeSeparators(dataFolder()))); };
    if (!store().save()) tellOfStore();
    connect(&store(), &Store::notSaved, this, tellOfStore);
    if (store().wasDamaged) tell(Translation::text(Texts::ResultsDamaged));
}

void OpenScreen::openSoon(const QString &name, GameModes::GameMode mode)
{
    if (std::exchange(m_isOpening, true)) return; // ignores a second tap
    QTimer::singleShot(PressSeen, this, [this, name, mode] { open(name, mode); });
}

void OpenScreen::open(const QString &name, GameModes::GameMode mode)
{
    const bool isGame = name != "MainMenu" && name != "Diagram";
    // The scene before is deleted at the end of this function: `changed` first makes the screens stop using it.
    const std::unique_ptr<Scene> before = std::exchange(m_scene, isGame ? openGame(name, mode) : nullptr);
    gui = m_scene ? m_scene->find<GUIController>() : nullptr;
    shown = isGame && !m_scene ? "MainMenu" : name;
    m_isOpening = false;
    // Together with the screens: a banner that goes sooner moves the menu's buttons under the user's finger.
    Adverts::instance().setBannerVisible(m_scene ? mode == GameModes::firing : shown == "MainMenu");
    emit changed();
    if (!before) return;
    const auto *left = before->find<GameController>();
    if (left->hasJammed()) AchievementList::unlock(AchievementList::JammedM4A1);
    if (left->isFiring()) Adverts::instance().requestFullscreen();
}

std::unique_ptr<Scene> OpenScreen::openGame(const QString &model, GameModes::GameMode mode)
{
    if (Catalogue::find(model)) Catalogue::choose(model);
    std::unique_ptr<Scene> scene = openModel(model);
    if (!scene) return tell(Translation::textAbout(Texts::CouldNotOpen, model)), nullptr;
    lastMode = mode;
    auto *game = scene->find<GameController>();
    connect(game, &GameController::newRecord, this, [mode] {
        store().save(); // before the shared folder, which may lie on a slow network
        ScoreSync::share(BestTimes::codes[mode]);
    });
    game->startGame(mode);
    return scene;
}

void OpenScreen::tell(const QString &problem)
{
    if (this->problem.contains(problem)) return;
    this->problem += (this->problem.isEmpty() ? "" : "\n") + problem;
    emit changed();
}
