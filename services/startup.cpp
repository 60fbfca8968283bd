// What of this folder begins with the program. It happens while the catalogue's start-up runs.
#include "achievementsctrl.h"
#include "adscontroller.h"
#include "catalogue/init.h"
#include "scoresyncctrl.h"

static const bool isPartOfStart = [] {
    Init::onStart.push_back([] { AdsController::InitiateAds(ADVERTS); });
    PrefsController::onLoaded.push_back(AchievementsCtrl::Init);
    PrefsController::onLoaded.push_back(ScoreSyncCtrl::Init);
    return true;
}();
