#include "resultscontroller.h"
#include "catalogue/translation.h"
#include "services/achievementlist.h"

void ResultsController::refreshRuns()
{
    Data::ModelRecord &record = Data::currentRecord();
    const QString seconds = Translation::text(Texts::SecondsSuffix), points = Translation::text(Texts::PointsSuffix);
    runs.clear();
    for (const auto &[type, code] : Data::kinds) {
        const Data::Norm &gold = record.norms.of(type)->front();
        const float best = *record.times.of(type);
        runs += QVariantMap{
            {"code", code},
            {"time", best > 0 ? plain(best) + seconds : "__.__"},
            {"points", QString::number(best > 0 ? *record.points.of(type) : 0) + points},
            {"medal", best > 0 ? Data::nameOf(*record.medals.of(type)) : QString()},
            {"forGold", "< " + plain(gold.time) + seconds + "   > " + QString::number(gold.points) + points},
        };
    }
    const bool isEarly = record.releaseOrder <= Data::LastWithLeaderboards;
    hasLeaderboards = Data::GPGLoggedIn && isEarly;
    hasNoLeaderboards = Data::GPGLoggedIn && !isEarly;
    emit changed();
}

void ResultsController::refreshOverallPoints()
{
    overallPoints = Data::pointsOfAllModels + AchievementList::unlockedPoints();
    emit changed();
}

void ResultsController::showSyncStatus(const QString &status)
{
    syncStatus = status;
    emit changed();
}

void ResultsController::noticeSignIn()
{
    if (isLoggedIn == Data::GPGLoggedIn) return;
    isLoggedIn = Data::GPGLoggedIn;
    emit changed();
}
