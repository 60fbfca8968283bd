/*
 * Prepares what the result panel shows for the current weapon as finished strings and flags. Each
 * method fills its own fields and then emits changed.
 */
#include "panelresults.h"
#include "catalogue/i18ncontroller.h"
#include "services/achievementsctrl.h"

using Prefs = PrefsController;

void PanelResults::redrawResultPanel()
{
    Prefs::WeaponPrefs &record = Prefs::GetCurrWeaponPrefs();
    const QString seconds = i18nController::text(Texts::SecondsSuffix), points = i18nController::text(Texts::PointsSuffix);
    runs.clear();
    for (const auto &[type, code] : Prefs::kinds) {
        const Prefs::Norm &gold = record.normative.of(type)->front();
        // A best time of 0 means no run yet: the row then shows "__.__", 0 points and no medal,
        // whatever the record holds.
        const float best = *record.result.of(type);
        runs += QVariantMap{
            {"code", code},
            {"time", best > 0 ? plain(best) + seconds : "__.__"},
            {"points", QString::number(best > 0 ? *record.ptResult.of(type) : 0) + points},
            {"medal", best > 0 ? Prefs::nameOf(*record.medalResult.of(type)) : QString()},
            {"forGold", "< " + plain(gold.time) + seconds + "   > " + QString::number(gold.points) + points},
        };
    }
    const bool isEarly = record.gameReleaseOrder <= Prefs::LastWithLeaderboards;
    // Signed in, exactly one of these two flags is true; signed out, both are false.
    hasLeaderboards = Prefs::GPGLoggedIn && isEarly;
    hasNoLeaderboards = Prefs::GPGLoggedIn && !isEarly;
    emit changed();
}

void PanelResults::RedrawOverallPoints()
{
    overallPoints = Prefs::OverallPts + AchievementsCtrl::getUnlockedPoints();
    emit changed();
}

void PanelResults::showSyncStatus(const QString &status)
{
    syncStatus = status;
    emit changed();
}

void PanelResults::onPhysicsStep()
{
    // This runs on every physics step, so the signal is sent only when the login state has
    // flipped.
    if (isLoggedIn == Prefs::GPGLoggedIn) return;
    isLoggedIn = Prefs::GPGLoggedIn;
    emit changed();
}
