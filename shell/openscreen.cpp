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
    if (Catalogue::find(name)) Catalogue::choose(name);
    std::unique_ptr<Scene> scene = isGame ? openModel(name) : nullptr;
    if (scene) startGame(*scene->find<GameController>(), mode);
    else if (isGame) tell(Translation::textAbout(Texts::CouldNotOpen, name));
    // The old scene is deleted at the end of this function: `changed` first makes the screens stop using it.
    m_scene.swap(scene);
    gui = m_scene ? m_scene->find<GUIController>() : nullptr;
    shown = isGame && !m_scene ? "MainMenu" : name;
    m_isOpening = false;
    // Together with the screens: a banner that goes sooner moves the menu's buttons under the user's finger.
    Adverts::instance().setBannerVisible(m_scene ? mode == GameModes::firing : shown == "MainMenu");
    emit changed();
    const GameController *left = scene ? scene->find<GameController>() : nullptr;
    if (left && left->hasJammed()) AchievementList::unlock(AchievementList::JammedM4A1);
    if (left && left->isFiring()) Adverts::instance().requestFullscreen();
}

void OpenScreen::startGame(GameController &game, GameModes::GameMode mode)
{
    lastMode = mode;
    connect(&game, &GameController::newRecord, this, [mode] {
        store().save(); // before the shared folder, which may lie on a slow network
        ScoreSync::share(BestTimes::codes[mode]);
    });
    game.startGame(mode);
}

void OpenScreen::tell(const QString &problem)
{
    if (this->problem.contains(problem)) return;
    this->problem += (this->problem.isEmpty() ? "" : "\n") + problem;
    emit changed();
}
