#include "guicontroller.h"
#include "tutorial.h"

SCENE_TYPE(GUIController)

// --- while the game runs ---

void GUIController::onStartGame()
{
    text = m_task = "";
    rateOfFire = 0;
    emit changed();
    emit timerChanged();
}

void GUIController::showTask(const QString &line)
{
    m_task = line;
    backToTask();
}

void GUIController::showText(const QString &shown)
{
    text = shown;
    emit changed();
}

bool GUIController::explains(const Detail *part) const
{
    const auto *asked = game->tutorial->movement();
    return game->isFiring() || (asked && (asked->taken == part || asked->taken->handsTo == part));
}

void GUIController::showRateOfFire(int rate)
{
    constexpr int Most = 1849; // what is measured varies a little, and the fastest weapon fires 1800
    m_rateSince = scene->time();
    rateOfFire = Settings::showRateOfFire ? std::min(rate, Most) : 0;
    emit changed();
}

void GUIController::onFrame()
{
    if (rateOfFire > 0 && scene->time() - m_rateSince >= 2) showRateOfFire(0);
}

// --- the end menu ---

void GUIController::showResult(bool isRecord)
{
    isNewRecord = isRecord;
    const Catalogue::ModelEntry &entry = Catalogue::entryOf(scene->name());
    const int earned = entry.pointsFor(game->total(), game->gameMode());
    points = Translation::points(earned);
    medal = nameOf(entry.medalFor(earned, game->gameMode()));
    targets.clear();
    for (const BestTimes::Norm &norm : entry.norms[game->gameMode()])
        targets += "< " + Translation::seconds(norm.time) + "\n> " + Translation::points(norm.points);
    emit changed();
}
