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

void GUIController::showText(const QString &shown)
{
    text = shown;
    emit changed();
}

void GUIController::showRateOfFire(int rate)
{
    constexpr int Most = 1849;
    m_rateSince = scene->time();
    rateOfFire = Settings::showRateOfFire ? std::min(rate, Most) : 0;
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
    const auto type = game->gameMode == GameController::attaching   ? BestTimes::assembling
                      : game->gameMode == GameController::detaching ? BestTimes::disassembling
                                                                    : BestTimes::disassembling_assembling;
    Catalogue::ModelEntry &entry = Catalogue::currentEntry();
    const int pts = entry.pointsFor(total(), type);
    points = QString::number(pts) + Translation::text(Texts::PointsSuffix);
    medal = Catalogue::nameOf(entry.medalFor(pts, type));
    isNewRecord = entry.setIfBest(total(), type);
    targets.clear();
    for (const BestTimes::Norm &norm : entry.norms[type])
        targets += "< " + inSeconds(norm.time) + "\n> " + QString::number(norm.points) + Translation::text(Texts::PointsSuffix);
    emit changed();
    for (const auto &[run, code] : BestTimes::runs)
        if (isNewRecord && run == type) onNewBest(code);
}
