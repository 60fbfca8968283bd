#include "guicontroller.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/textlines.h"

SCENE_TYPE(GUIController)

// --- while the round runs ---

void GUIController::onStartGame()
{
    txtTutorHelp.clear();
    emit changed();
    emit timerChanged();
}

void GUIController::setTutorString(const QString &tutor_str)
{
    txtTutorHelp = tutor_str;
    emit changed();
}

void GUIController::showRateOfFire(int rate)
{
    constexpr int Most = 1849;
    m_rateSince = scene->time();
    rateOfFire = PrefsController::showRateOfFire ? std::min(rate, Most) : 0;
    emit changed();
}

void GUIController::onFrame()
{
    if (rateOfFire > 0 && scene->time() - m_rateSince >= 2) showRateOfFire(0);
}

void GUIController::actionBack()
{
    if (game->isRunning()) actionPause();
    else if (btnResume()) actionResume();
}

// --- the end menu ---

QString GUIController::inSeconds(float time) { return plain(time) + i18nController::text(Texts::SecondsSuffix); }

void GUIController::onWin()
{
    using Prefs = PrefsController;
    if (!resultPanel()) return emit changed();
    const auto type = game->gameMode == GameController::attaching   ? Prefs::assembling
                      : game->gameMode == GameController::detaching ? Prefs::disassembling
                                                                    : Prefs::disassembling_assembling;
    Prefs::WeaponPrefs &record = Prefs::GetCurrWeaponPrefs();
    const int pts = record.calcPtResult(result(), type);
    textPointsBig = QString::number(pts) + i18nController::text(Texts::PointsSuffix);
    imgMedal = Prefs::nameOf(record.calcMedalResult(pts, type));
    txtNewRecord = record.trySetResult(result(), type);
    targets.clear();
    for (const Prefs::Norm &norm : *record.normative.of(type))
        targets += "< " + inSeconds(norm.time) + "\n> " + QString::number(norm.points) + i18nController::text(Texts::PointsSuffix);
    emit changed();
    for (const auto &[kind, code] : Prefs::kinds)
        if (txtNewRecord && kind == type) onNewBest(code);
}
