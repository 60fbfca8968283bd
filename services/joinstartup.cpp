// Adds this folder's part to the start of the program, see catalogue/startup.h.
#include "achievementlist.h"
#include "advertschedule.h"
#include "catalogue/startup.h"
#include "scoresync.h"

static const bool isPartOfStart = [] {
    Startup::onStart.push_back([] { AdvertSchedule::start(ADVERTS); });
    Startup::onLoaded.push_back(AchievementList::load);
    Startup::onLoaded.push_back(ScoreSync::restoreSignIn);
    return true;
}();
