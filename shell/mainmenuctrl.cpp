/*
 * Fills the main menu from the saved preferences, keeps it up to date and starts rounds.
 * onSceneStart() sets everything up once, using the same methods that later answer the buttons;
 * isInited tells them which of the two is going on. After that a timer looks for flags and texts
 * left by achievements and the game service, and clears each as it takes it. Results are passed on
 * to their own panel, the model to animContainer.
 */
#include "mainmenuctrl.h"
#include "browser.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/init.h"
#include "services/achievementsctrl.h"
#include "services/adscontroller.h"
#include "services/advertclient.h"
#include "services/scoresyncctrl.h"
#include "stage.h"
#include <QGuiApplication>

using Prefs = PrefsController;

// Called at the start of the menu, when the application changes state and when no fullscreen
// advert is left; it can be called at any of these since it does nothing until WasOpened() is
// true.
static void rewardAdvert()
{
    if (AdsController::WasOpened()) AchievementsCtrl::UnlockAchieve(AchievementsCtrl::isAds);
}

MainMenuCtrl::MainMenuCtrl()
    : panelWeaponCtrl(new PanelWeaponChooser(this)), panelPrefsCtrl(new PanelPrefs(this)), panelResultsCtrl(new PanelResults(this)),
      panelLinksCtrl(new PanelLinks(this)), animContainer(new MainMenuAnimations(this))
{
    // Needs the panels created above, and runs before the timer starts, so no step meets a
    // half-filled menu.
    onSceneStart();
    connect(&m_step, &QTimer::timeout, this, &MainMenuCtrl::onPhysicsStep);
    m_step.start(20);
    // an advert may open another program: this notices when the user comes back
    connect(qApp, &QGuiApplication::applicationStateChanged, this, rewardAdvert);
    connect(&AdvertScreen::instance(), &AdvertScreen::changed, this, [] {
        if (AdvertScreen::instance().fullscreen.isEmpty()) rewardAdvert();
    });
}

void MainMenuCtrl::onSceneStart()
{
    // Comes first because the lines below already read the version and the preferences.
    if (!Init::isInited) Init::Initiate();
    AdsController::SetBannerVisibility(true);
    version = Init::version;
    panelPrefsCtrl->changeCurrentSettings();
    panelWeaponCtrl->onStart();
    // This is the current weapon already, but isInited is still false, so changeCurrentWeapon()
    // does not return early and fills in all the fields.
    changeCurrentWeapon(Prefs::currentWeapon);
    OnWeaponChooserHide();

    const bool isFirstStart = Prefs::runCounter <= 1;
    if (isFirstStart) Prefs::runCounter = 2;
    const bool cameFromTimedRound = gameStartMode == attaching || gameStartMode == detaching || gameStartMode == detaching_attaching;
    // The first start wins over the round before; a firing or tutorial round leads to the info
    // tab.
    changeLeftPanel(isFirstStart ? Prefs::prefs : cameFromTimedRound ? Prefs::results : Prefs::info);

    AchievementsCtrl::CheckGoldAchieves();
    rewardAdvert();
    if (Prefs::runCounter > 99) AchievementsCtrl::UnlockAchieve(AchievementsCtrl::is100Launches);
    if (wasJammed) AchievementsCtrl::UnlockAchieve(AchievementsCtrl::JamedM4A1);
    OnAchievesUpdated();
    // Set only after all the calls above, which would otherwise sound several clicks and a slide
    // at once.
    isInited = true;
    // The flag is cleared as it is read, so one request shows one advert.
    if (std::exchange(isShowInterstitialOnStart, false)) AdsController::ShowInterstitial();
}

// Shows what achievements and game service have reported: they do not change the menu themselves.
void MainMenuCtrl::onPhysicsStep()
{
    if (std::exchange(canShowAchieveMessege, false)) {
        play("SoundAchieve");
        // Whoever sets the flag must have set latest before, as it is used here unconditionally.
        // The text goes out with the changed that OnAchievesUpdated() emits.
        achievement = AchievementsCtrl::latest->description;
        OnAchievesUpdated();
    }
    if (std::exchange(ScoreSyncCtrl::syncComplete, false)) {
        panelResultsCtrl->redrawResultPanel();
        panelResultsCtrl->RedrawOverallPoints();
        AchievementsCtrl::CheckGoldAchieves();
    }
    if (!ScoreSyncCtrl::syncStatus.isEmpty()) panelResultsCtrl->showSyncStatus(std::exchange(ScoreSyncCtrl::syncStatus, {}));
    panelResultsCtrl->onPhysicsStep();
}

void MainMenuCtrl::changeCurrentWeapon(Prefs::CurrentWeapon weapon)
{
    if (weapon == Prefs::currentWeapon && isInited) return OnWeaponChooserHide();
    // Must precede GetCurrWeaponPrefs(), which is not told the weapon and looks up the current
    // one.
    Prefs::currentWeapon = weapon;
    Prefs::saveCurrent();
    const Prefs::WeaponPrefs &record = Prefs::GetCurrWeaponPrefs();
    modelName = record.description;
    hasTutorialVideo = Browser::isWebAddress(record.urlYoutubeTutorial);
    infoText = i18nController::GetWeaponInfos(weapon);
    emit changed();
    // The model itself loads a moment later, so choosing quickly loads just the last one.
    animContainer->ChangeAnimation(weapon);
    panelResultsCtrl->redrawResultPanel();
    panelWeaponCtrl->RedrawPanel();
    play("soundClick");
}

void MainMenuCtrl::changeLeftPanel(int tab)
{
    // NoMode means that the chooser is open: OnWeaponChooserShow() sets it, and hiding puts
    // ChooseMode in its place.
    if (modes == NoMode) OnWeaponChooserHide(); // the chooser covers the tab's panel
    this->tab = tab;
    emit changed();
    Prefs::currentLeftPanelItem = Prefs::CurrentLeftPanelItem(tab);
    Prefs::saveCurrent();
    play("soundSlide");
}

void MainMenuCtrl::OnWeaponChooserHide()
{
    panelWeaponCtrl->HidePanel();
    showModes(ChooseMode);
}

void MainMenuCtrl::showModes(int modes)
{
    this->modes = modes;
    emit changed();
    play("soundClick");
}

void MainMenuCtrl::OnAchievesUpdated()
{
    // The list is built anew each time; without clearing, every update would add all the entries
    // again.
    achieves.clear();
    for (const AchievementsCtrl::Achievement *achievement : AchievementsCtrl::getAchieves())
        achieves += QVariantMap{{"text", achievement->description}, {"points", achievement->points}, {"won", achievement->isUnlocked}};
    emit changed();
    panelResultsCtrl->RedrawOverallPoints();
}

void MainMenuCtrl::play(const char *clip)
{
    if (isInited) m_audio.PlayOneShot(clip);
}

void MainMenuCtrl::showLeaderBoards(const QString &resultType)
{
    play("soundClick");
    ScoreSyncCtrl::showLeaderBoards(resultType);
}

void MainMenuCtrl::ShowCurrentTutorial() { Browser::open(i18nController::GetWeaponPrefs(Prefs::currentWeapon, 1)); }

void MainMenuCtrl::startGame(GameStartMode mode)
{
    play("soundClick");
    // Remembered for onSceneStart(), which picks the tab by it.
    gameStartMode = mode;
    AdsController::SetBannerVisibility(mode == firing);
    // A gunName of "abc" loads "abc_game".
    Stage::instance().load(Prefs::GetCurrWeaponPrefs().gunName + "_game");
}

void MainMenuCtrl::startMap()
{
    play("soundClick");
    AdsController::SetBannerVisibility(false);
    Stage::instance().load("WeaponScheme");
}
