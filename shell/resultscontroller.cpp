#include "resultscontroller.h"
#include "catalogue/translation.h"
#include "services/achievementlist.h"

void ResultsController::refreshRuns()
{
    const Catalogue::ModelRecord &record = Catalogue::currentRecord();
    const QString seconds = Translation::text(Texts::SecondsSuffix), points = Translation::text(Texts::PointsSuffix);
    runs.clear();
    for (const auto &[run, code] : BestTimes::runs) {
        const BestTimes::Norm &gold = record.norms[run][BestTimes::gold];
        const float best = record.times[run];
        runs += QVariantMap{
            {"code", code},
            {"time", best > 0 ? plain(best) + seconds : "__.__"},
            {"points", QString::number(record.points[run]) + points},
            {"medal", best > 0 ? Catalogue::nameOf(record.medals[run]) : QString()},
            {"forGold", "< " + plain(gold.time) + seconds + "   > " + QString::number(gold.points) + points},
        };
    }
    isSignedIn = Settings::isSignedIn;
    hasLeaderboards = isSignedIn && record.hasLeaderboards();
    emit changed();
}

void ResultsController::refreshOverallPoints()
{
    overallPoints = BestTimes::pointsOfAllModels + AchievementList::unlockedPoints();
    emit changed();
}

void ResultsController::showSyncStatus(const QString &status)
{
    syncStatus = status;
    emit changed();
}
