#include "panelresults.h"
#include "catalogue/i18ncontroller.h"
#include "services/achievementsctrl.h"
#include "services/scoresyncctrl.h"
#include "services/servicescreens.h"

using Prefs = PrefsController;

static QString plain(float number) { return QString::number(double(number), 'g', 7); }

void PanelResults::redrawResultPanel()
{
    Prefs::WeaponPrefs &record = Prefs::GetCurrWeaponPrefs();
    const Prefs::Normative &n = record.normative;
    const struct { Prefs::ResultType type; const char *code; float goldTime; int goldPoints; } kinds[] = {
        {Prefs::disassembling, "d", n.disToGoldTime, n.disToGoldPts},
        {Prefs::assembling, "a", n.assToGoldTime, n.assToGoldPts},
        {Prefs::disassembling_assembling, "da", n.dis_assToGoldTime, n.dis_assToGoldPts},
    };
    const QString seconds = i18nController::achievePlusSeconds, points = i18nController::achievePlusPoints;
    runs.clear();
    for (const auto &[type, code, goldTime, goldPoints] : kinds) {
        const float best = *record.result.of(type);
        runs += QVariantMap{
            {"code", code},
            {"time", best > 0 ? plain(best) + seconds : "__.__"},
            {"points", QString::number(best > 0 ? *record.ptResult.of(type) : 0) + points},
            {"medal", best > 0 ? Prefs::nameOf(*record.medalResult.of(type)) : QString()},
            {"seconds", best},
            {"goldTime", goldTime},
            {"forGold", "< " + plain(goldTime) + seconds + "   > " + QString::number(goldPoints) + points},
        };
    }
    const bool isEarly = record.gameReleaseOrder <= Prefs::LastWithLeaderboards;
    hasLeaderboards = Prefs::GPGLoggedIn && isEarly;
    txtGPGlimits = Prefs::GPGLoggedIn && !isEarly;
    emit changed();
}

void PanelResults::RedrawOverallPoints()
{
    overallPoints = Prefs::OverallPts + AchievementsCtrl::getUnlockedPoints();
    emit changed();
}

void PanelResults::showSyncStatus(const QString &status)
{
    txtSyncStatus = status;
    emit changed();
}

void PanelResults::onPhysicsStep()
{
    if (trouble != ScoreSyncCtrl::trouble) {
        trouble = ScoreSyncCtrl::trouble;
        emit changed();
    }
    if (GPG_loggedIn == Prefs::GPGLoggedIn)
        return;
    GPG_loggedIn = Prefs::GPGLoggedIn;
    isOnlyHere = GPG_loggedIn && SignInScreen::folder.isEmpty();
    redrawResultPanel(); // its leaderboards come and go with the player
}
