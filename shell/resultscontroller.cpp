#include "resultscontroller.h"
#include "core/guicontroller.h"
#include "services/achievementlist.h"

void ResultsController::refresh()
{
    const Catalogue::ModelEntry &entry = Catalogue::currentEntry();
    const QString points = Translation::text(Texts::PointsSuffix);
    runs.clear();
    for (const GameModes::GameMode mode : BestTimes::timedModes) {
        const BestTimes::Norm &gold = entry.norms[mode][BestTimes::gold];
        const float best = entry.times[mode];
        runs += QVariantMap{
            {"code", BestTimes::codes[mode]},
            {"time", best > 0 ? GUIController::inSeconds(best) : "__.__"},
            {"points", QString::number(entry.points(mode)) + points},
            {"medal", best > 0 ? nameOf(entry.medal(mode)) : QString()},
            {"forGold", "< " + GUIController::inSeconds(gold.time) + "   > " + QString::number(gold.points) + points},
        };
    }
    isSignedIn = Settings::isSignedIn;
    hasLeaderboards = isSignedIn && entry.hasLeaderboards();
    overallPoints = Catalogue::earnedPoints() + AchievementList::unlockedPoints();
    emit changed();
}
