// Adds this folder's part to the start of the program, see catalogue/init.h.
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
