#include "guicontroller.h"
#include "catalogue/translation.h"
#include "catalogue/textlines.h"

SCENE_TYPE(GUIController)

// --- while the game runs ---

void GUIController::onStartGame()
{
    text.clear();
    emit changed();
    emit timerChanged();
}

void GUIController::showText(const QString &tutor_str)
{
    text = tutor_str;
    emit changed();
}

void GUIController::showRateOfFire(int rate)
{
    constexpr int Most = 1849;
    m_rateSince = scene->time();
    rateOfFire = Data::showRateOfFire ? std::min(rate, Most) : 0;
    emit changed();
}

void GUIController::onFrame()
{
    if (rateOfFire > 0 && scene->time() - m_rateSince >= 2) showRateOfFire(0);
}

void GUIController::actionBack()
{
    if (game->isRunning()) actionPause();
    else if (isPaused()) actionResume();
}

// --- the end menu ---

QString GUIController::inSeconds(float time) { return plain(time) + Translation::text(Texts::SecondsSuffix); }

void GUIController::onWin()
{
    if (!hasResult()) return emit changed();
    const auto type = game->gameMode == GameController::attaching   ? Data::assembling
                      : game->gameMode == GameController::detaching ? Data::disassembling
                                                                    : Data::disassembling_assembling;
    Data::ModelRecord &record = Data::currentRecord();
    const int pts = record.pointsFor(total(), type);
    points = QString::number(pts) + Translation::text(Texts::PointsSuffix);
    medal = Data::nameOf(record.medalFor(pts, type));
    isNewRecord = record.setIfBest(total(), type);
    targets.clear();
    for (const Data::Norm &norm : *record.norms.of(type))
        targets += "< " + inSeconds(norm.time) + "\n> " + QString::number(norm.points) + Translation::text(Texts::PointsSuffix);
    emit changed();
    for (const auto &[kind, code] : Data::kinds)
        if (isNewRecord && kind == type) onNewBest(code);
}
