#include "guicontroller.h"
#include "cameracontroller.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/init.h"
#include "catalogue/prefscontroller.h"
#include "catalogue/textlines.h"
#include "engine/device.h"
#include "flameemmiter.h"
#include <algorithm>

SCENE_TYPE(GUIController)

void GUIController::onSceneStart()
{
    game = scene->find<GameController>();
    if (!Init::isInited)
        Init::Initiate();
    showToggles();
}

void GUIController::showToggles()
{
    grpHandheld = Device::isHandheld() || PrefsController::winDesktopForceTouchInput;
    hasTilt = !Device::acceleration().isNull(); // gravity is always there to be measured
    tglPenaltyIsGameOver = PrefsController::penaltyIsGameOver;
    tglUseAccel = PrefsController::useAccelCamera;
    tglOneFingerCameraMove = !tglUseAccel && PrefsController::oneFingerCameraMove;
    tglTwoFingersCameraMove = !tglUseAccel && !PrefsController::oneFingerCameraMove;
    emit changed();
}

// --- while the round runs ---

void GUIController::onStartGame()
{
    UpdateTimer(0);
    m_readBy = 0;
    btnTransparent = btnTimeScale = game->gameMode == GameController::firing;
    const auto *flame = scene->find<FlameEmmiter>();
    btnWaterLevel = btnTimeScale && flame && flame->burnsUnderWater();
    longestHelp.clear();
    for (size_t step = 0; step < game->detachSteps.rows.size() + game->attachSteps.rows.size(); ++step)
        if (const QString text = i18nController::GetWeaponTutors(PrefsController::currentWeapon, game->gameMode, int(step)); text.size() > longestHelp.size()) longestHelp = text;
    emit changed();
}

void GUIController::UpdateTimer(float time)
{
    textTimer = plain(time);
    emit timerChanged();
}

void GUIController::UpdateAssemblyIndicator()
{
    const bool assembled = game->stripState == GameController::all_attached;
    const bool disassembled = game->stripState == GameController::all_detached;
    const bool secondHalf = game->gameMode == GameController::detaching_attaching2;
    if (assembled == objAssembledIndicator && disassembled == objDisassembledIndicator && secondHalf == isSecondHalf)
        return;
    isSecondHalf = secondHalf;
    objAssembledIndicator = assembled;
    objDisassembledIndicator = disassembled;
    emit changed();
}

void GUIController::ShowInGameMenu()
{
    inGameTransparentMenu = true;
    inGameBlackMenu = false;
    isTimerShown = game->isTimed();
    isTutorHelpShown = game->isTutorial();
    emit changed();
}

// Whoever has not begun yet sees all that lies there below it.
void GUIController::setHeadroom(float share)
{
    m_headroom = share;
    if (game && game->cameraCtrl && game->gameState == GameController::waiting_start) game->cameraCtrl->isFresh = !game->cameraCtrl->isZoomed;
}

void GUIController::setTutorString(const QString &tutor_str)
{
    txtTutorHelp = tutor_str;
    emit changed();
}

void GUIController::explain(const QString &why)
{
    constexpr float ToNotice = 3, Letter = 0.04f; // s
    m_readBy = why.isEmpty() ? 0 : scene->time() + ToNotice + Letter * float(why.size());
    if (why.isEmpty() && !isTutorHelpShown)
        return;
    isTutorHelpShown = !why.isEmpty();
    setTutorString(why);
}

// Of the steps that should have come before what has been done, the first; -1: the state of the parts does not tell.
static int leftOut(const StepTable &steps)
{
    const auto isDone = [](const StepRule &step) {
        return std::all_of(step.brings.begin(), step.brings.end(), [](const Condition &c) { return c.kind != Condition::Lasting || c.holds(); });
    };
    const auto begin = steps.rows.begin(), end = steps.rows.end();
    const auto first = std::find_if_not(begin, end, isDone);
    const bool isNext = first == end || std::none_of(first + 1, end, [](const StepRule &step) { return hold(step.about); });
    return isNext ? -1 : int(first - begin);
}

// A penalty is seen as it is given, and whoever reads why does it right the next time.
void GUIController::watchPenalty()
{
    if (game->penalty == penalty) return;
    const bool isMore = game->penalty > penalty;
    penalty = game->penalty;
    emit changed();
    if (!isMore) return;
    const int step = leftOut(game->isDetaching() ? game->detachSteps : game->attachSteps);
    const auto lesson = game->isDetaching() ? GameController::tutorial_detach : GameController::tutorial_attach;
    const auto &texts = i18nController::i18nStrArray;
    explain(step < 0 ? texts[Texts::StepOutOfOrder] : texts[Texts::ComesFirst] + '\n' + i18nController::GetWeaponTutors(PrefsController::currentWeapon, lesson, step));
}

void GUIController::onFrame()
{
    watchPenalty();
    if (m_readBy > 0 && scene->time() > m_readBy)
        explain({});
}

void GUIController::showLevels()
{
    imgTransparentLevel = game->transparentLevel;
    imgTimeScaleLevel = game->timeScaleLevel;
    imgWaterLevel = game->waterLevel;
    emit changed();
}

// --- menus ---

void GUIController::ShowPauseMenu()
{
    inGameTransparentMenu = false;
    inGameBlackMenu = true;
    isPenaltyToggleShown = ResultPanel = isTutorHelpShown = txtGameOver = txtTutorSuccess = false;
    objPause = true;
    btnResume = game->gameState == GameController::paused;
    emit changed();
}

void GUIController::ShowEndGameMenu()
{
    const bool won = game->gameState == GameController::win;
    inGameTransparentMenu = false;
    inGameBlackMenu = true;
    isPenaltyToggleShown = !game->isTutorial();
    ResultPanel = won && !game->isTutorial();
    txtTutorSuccess = won && game->isTutorial();
    hasLearntBoth = game->gameMode == GameController::tutorial_attach;
    txtGameOver = !won;
    objPause = isTutorHelpShown = txtNewRecord = btnResume = false;
    if (ResultPanel)
        showResult();
    emit changed();
}

void GUIController::showResult()
{
    using Prefs = PrefsController;
    const QString seconds = i18nController::achievePlusSeconds, points = i18nController::achievePlusPoints;
    result = game->getRoundTimer() + game->penalty;
    textTimerBig = plain(game->getRoundTimer()) + seconds;
    textPenaltyBig = plain(game->penalty) + seconds;
    textResultBig = plain(result) + seconds;

    Prefs::WeaponPrefs &record = Prefs::GetCurrWeaponPrefs();
    const auto type = game->gameMode == GameController::attaching ? Prefs::assembling
        : game->gameMode == GameController::detaching ? Prefs::disassembling : Prefs::disassembling_assembling;
    const int pts = record.calcPtResult(result, type);
    textPointsBig = QString::number(pts) + points;
    imgMedal = Prefs::nameOf(record.calcMedalResult(pts, type));
    txtNewRecord = record.trySetResult(result, type);
    txtForTimes.clear();
    txtForPts.clear();
    forTimes.clear();
    for (const Prefs::Norm &norm : *record.normative.of(type)) {
        txtForTimes += "< " + plain(norm.time) + seconds;
        txtForPts += "> " + QString::number(norm.points) + points;
        forTimes += qreal(norm.time);
    }
    if (!txtNewRecord) return;
    for (const auto &[kind, code] : Prefs::kinds)
        if (kind == type) onNewBest(code);
}

// After a tutorial: taken apart, it wants to be put together; then one knows it well enough for the clock.
void GUIController::actionGoOn()
{
    game->gameMode = hasLearntBoth ? GameController::detaching : GameController::tutorial_attach;
    game->Replay();
}

// --- quick settings ---

void GUIController::actionQuickPrefChange(bool penaltyIsGameOver, bool useAccel, bool oneFinger)
{
    PrefsController::penaltyIsGameOver = penaltyIsGameOver;
    PrefsController::useAccelCamera = useAccel;
    if (!useAccel)
        PrefsController::oneFingerCameraMove = oneFinger;
    PrefsController::saveCurrent();
    showToggles();
}

void GUIController::PlayClickSound(bool isActive)
{
    if (isActive)
        audioSource.PlayOneShot("click", 1);
}
