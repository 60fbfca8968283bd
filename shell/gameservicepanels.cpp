#include "gameservicepanels.h"
#include "services/servicescreens.h"

static_assert(int(GameServicePanels::Failed) == int(LeaderboardScreen::Failed));

void GameServicePanels::onPhysicsStep()
{
    if (isSignInAsked == SignInScreen::isAsked && leaderboard == LeaderboardScreen::state)
        return;
    isSignInAsked = SignInScreen::isAsked;
    player = SignInScreen::player;
    problem = isSignInAsked ? SignInScreen::problem : LeaderboardScreen::problem;
    isKnown = SignInScreen::isKnown;
    folder = SignInScreen::folder.isEmpty() ? QUrl() : QUrl::fromLocalFile(SignInScreen::folder);
    leaderboard = LeaderboardScreen::state;
    entries.clear();
    for (const LeaderboardScreen::Entry &entry : LeaderboardScreen::entries)
        entries += QVariantMap{{"place", entry.place}, {"player", entry.player}, {"result", entry.result}, {"isOwn", entry.isOwn}};
    emit changed();
}

void GameServicePanels::accept(const QString &player, const QUrl &folder)
{
    SignInScreen::accept(player, folder.toLocalFile());
    onPhysicsStep();
}

void GameServicePanels::cancel()
{
    SignInScreen::cancel();
    onPhysicsStep();
}

void GameServicePanels::closeLeaderboard()
{
    LeaderboardScreen::close();
    onPhysicsStep();
}
