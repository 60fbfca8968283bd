/*
 * Answers the main menu's buttons and gathers what it displays. Much of that is computed from
 * Settings and Catalogue, so a method first changes those and then emits changed. Achievements,
 * adverts and the game service leave their reports in shared fields, which showNews() takes over.
 * Choosing a model goes through showModel(), while starting a game is handed to OpenScreen.
 */
#include "mainmenucontroller.h"
#include "services/adverts.h"
#include "services/scoresync.h"
#include "openscreen.h"

MainMenuController::MainMenuController()
{
    const bool isFirstStart = Settings::runCounter <= 1;
    const bool cameFromTimedGame = GameModes::isTimed(OpenScreen::instance().lastMode);
    Settings::menuTab = isFirstStart ? SettingsTab : cameFromTimedGame ? ResultsTab : DescriptionTab;
    if (isFirstStart) Settings::runCounter = 2; // the menu opens again after each game
    showModel();
    if (Settings::runCounter > 99) AchievementList::unlock(AchievementList::HundredLaunches);

    connect(&ScoreSync::service, &GameService::news, this, &MainMenuController::showNews, Qt::QueuedConnection);
    // Queued, so it runs from the event loop after the constructor has returned.
    QMetaObject::invokeMethod(this, &MainMenuController::showNews, Qt::QueuedConnection); // what has come before
    connect(&Adverts::instance(), &Adverts::changed, this, &MainMenuController::showNews);
}

void MainMenuController::showNews()
{
    const Adverts &adverts = Adverts::instance();
    if (adverts.wasOpened && adverts.fullscreen.isEmpty()) AchievementList::unlock(AchievementList::OpenedAdvert); // once it is closed
    // Both unlocking calls come before latest is read, so whatever they put there is shown in this
    // same call.
    AchievementList::unlockGold(); // in a game, or on another machine of the user
    if (!AchievementList::latest.isEmpty()) {
        m_audio.play("SoundAchieve");
        newAchievement = std::exchange(AchievementList::latest, {});
    }
    // Without the check, news of another kind would wipe the status still on display.
    if (!ScoreSync::syncStatus.isEmpty()) syncStatus = std::exchange(ScoreSync::syncStatus, {});
    emit changed();
}

QVariantList MainMenuController::listAchievements()
{
    QVariantList all;
    for (const AchievementList::Achievement &each : AchievementList::all())
        all += QVariantMap{{"text", each.description}, {"points", each.points}, {"won", each.isUnlocked()}};
    return all;
}

QVariantList MainMenuController::listRuns()
{
    const Catalogue::ModelEntry &entry = Catalogue::current();
    QVariantList runs;
    for (const GameModes::GameMode mode : BestTimes::timedModes) {
        const BestTimes::Norm &gold = entry.norms[mode][BestTimes::gold];
        // A best of 0 stands for no time yet: the row then gets "__.__" and an empty medal.
        const float best = entry.best(mode);
        runs += QVariantMap{
            {"code", BestTimes::codes[mode]},
            {"time", best > 0 ? Translation::seconds(best) : "__.__"},
            {"points", Translation::points(entry.points(mode))},
            {"medal", best > 0 ? nameOf(entry.medal(mode)) : QString()},
            {"forGold", "< " + Translation::seconds(gold.time) + "   > " + Translation::points(gold.points)},
        };
    }
    return runs;
}

void MainMenuController::chooseModel(const QString &name)
{
    // The current model again only closes the chooser. openChooser() clicks by itself through
    // showRow(), hence the return before click().
    if (name == Catalogue::current().name) return openChooser({});
    Catalogue::choose(name);
    showModel();
    click();
}

void MainMenuController::showModel()
{
    emit changed();
    showcase->show(Catalogue::current().name);
    emit chooser->changed(); // which model is chosen
}

void MainMenuController::openTab(int tab)
{
    // Closing also goes back to FirstRow and emits changed while menuTab is still the old one; the
    // emit below announces the new tab.
    if (!chooser->openKind.isEmpty()) openChooser({}); // it covers the tab's panel
    Settings::menuTab = tab;
    emit changed();
    m_audio.play("soundSlide");
}

void MainMenuController::openChooser(const QString &kind)
{
    chooser->open(kind);
    showRow(FirstRow);
}

void MainMenuController::showRow(int row)
{
    this->row = row;
    emit changed();
    click();
}

void MainMenuController::changeVolume()
{
    // Set before playing, so that the sound is heard at the new volume.
    Sound::setVolume(Settings::volume);
    m_audio.play("soundChangeVolume");
}

void MainMenuController::openLeaderboard(const QString &code)
{
    click();
    ScoreSync::openLeaderboard(code);
}

void MainMenuController::playVideo() { Browser::open(videoAddress()); }

void MainMenuController::startGame(const QString &mode)
{
    click();
    // The mode must be a name from GameModes. The game opens 40 ms later, and a second tap until
    // then clicks but opens nothing.
    OpenScreen::instance().openSoon(Catalogue::current().name, called<GameModes::GameMode>(mode).value());
}
