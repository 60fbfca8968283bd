#include "mainmenucontroller.h"
#include "browser.h"
#include "catalogue/translation.h"
#include "catalogue/startup.h"
#include "services/achievementlist.h"
#include "services/advertschedule.h"
#include "services/advert.h"
#include "services/scoresync.h"
#include "stage.h"
#include <QGuiApplication>

static void rewardAdvert()
{
    if (AdvertSchedule::wasOpened()) AchievementList::unlock(AchievementList::isAds);
}

MainMenuController::MainMenuController()
    : chooser(new ChooserController(this)), settings(new SettingsController(this)), results(new ResultsController(this)),
      links(new LinksController(this)), showcase(new Showcase(this))
{
    open();
    connect(&m_step, &QTimer::timeout, this, &MainMenuController::showNews);
    m_step.start(20);
    // an advert may open another program: this notices when the user comes back
    connect(qApp, &QGuiApplication::applicationStateChanged, this, rewardAdvert);
    connect(&AdvertScreen::instance(), &AdvertScreen::changed, this, [] {
        if (AdvertScreen::instance().fullscreen.isEmpty()) rewardAdvert();
    });
}

void MainMenuController::open()
{
    if (!Startup::isDone) Startup::run();
    version = Startup::version;
    settings->applyAndSave();
    chooser->listModels();
    chooseModel(Data::currentWeapon);
    closeChooser();

    const bool isFirstStart = Data::runCounter <= 1;
    if (isFirstStart) Data::runCounter = 2;
    const bool cameFromTimedRound = nextMode == attaching || nextMode == detaching || nextMode == detaching_attaching;
    openTab(isFirstStart ? Data::settingsTab : cameFromTimedRound ? Data::resultsTab : Data::descriptionTab);

    AchievementList::unlockGold();
    rewardAdvert();
    if (Data::runCounter > 99) AchievementList::unlock(AchievementList::is100Launches);
    if (wasJammed) AchievementList::unlock(AchievementList::JamedM4A1);
    listAchievements();
    isOpen = true;
    if (std::exchange(wantsAdvert, false)) AdvertSchedule::requestFullscreen();
}

// Shows what achievements and game service have reported: they do not change the menu themselves.
void MainMenuController::showNews()
{
    if (std::exchange(hasNewAchievement, false)) {
        play("SoundAchieve");
        newAchievement = AchievementList::latest->description;
        listAchievements();
    }
    if (std::exchange(ScoreSync::hasNewResults, false)) {
        results->refreshRuns();
        results->refreshOverallPoints();
        AchievementList::unlockGold();
    }
    if (!ScoreSync::syncStatus.isEmpty()) results->showSyncStatus(std::exchange(ScoreSync::syncStatus, {}));
    results->noticeSignIn();
}

void MainMenuController::chooseModel(Data::Model weapon)
{
    if (weapon == Data::currentWeapon && isOpen) return closeChooser();
    Data::currentWeapon = weapon;
    Data::saveSettings();
    const Data::ModelRecord &record = Data::currentRecord();
    modelName = record.title;
    hasTutorialVideo = Browser::isWebAddress(record.videoAddress);
    infoText = Translation::modelDescription(weapon);
    emit changed();
    showcase->show(weapon);
    results->refreshRuns();
    chooser->refresh();
    play("soundClick");
}

void MainMenuController::openTab(int tab)
{
    if (row == NoRow) closeChooser(); // the chooser covers the tab's panel
    this->tab = tab;
    emit changed();
    Data::currentLeftPanelItem = Data::MenuTab(tab);
    Data::saveSettings();
    play("soundSlide");
}

void MainMenuController::closeChooser()
{
    chooser->close();
    showRow(FirstRow);
}

void MainMenuController::showRow(int row)
{
    this->row = row;
    emit changed();
    play("soundClick");
}

void MainMenuController::listAchievements()
{
    achievements.clear();
    for (const AchievementList::Achievement *achievement : AchievementList::all())
        achievements += QVariantMap{{"text", achievement->description}, {"points", achievement->points}, {"won", achievement->isUnlocked}};
    emit changed();
    results->refreshOverallPoints();
}

void MainMenuController::play(const char *clip)
{
    if (isOpen) m_audio.playClip(clip);
}

void MainMenuController::openLeaderboard(const QString &run)
{
    play("soundClick");
    ScoreSync::openLeaderboard(run);
}

void MainMenuController::playVideo() { Browser::open(Translation::modelLine(Data::currentWeapon, 1)); }

void MainMenuController::startRound(GameModes::GameMode mode)
{
    play("soundClick");
    nextMode = mode;
    Stage::instance().load(Data::currentRecord().name + "_game");
}

void MainMenuController::openDiagram()
{
    play("soundClick");
    Stage::instance().load("Diagram");
}
