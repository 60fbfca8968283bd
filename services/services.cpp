/*
 * Starts adverts, then loads achievements, and restores the sign-in last.
 */
#include "services.h"
#include "achievementlist.h"
#include "advertschedule.h"
#include "scoresync.h"

void startServices()
{
    AdvertSchedule::start(ADVERTS);
    AchievementList::load();
    ScoreSync::restoreSignIn();
}
