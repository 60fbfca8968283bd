#include "gameservicepanels.h"
#include "services/servicescreens.h"

static_assert(int(GameServicePanels::Failed) == int(LeaderboardScreen::Failed));

void GameServicePanels::onNews()
{
    if (isSignInAsked == SignInScreen::isAsked && leaderboard == LeaderboardScreen::state)
        return;
    isSignInAsked = SignInScreen::isAsked;
    player = SignInScreen::player;
    problem = isSignInAsked ? SignInScreen::problem : LeaderboardScreen::problem;
    isKnown = SignInScreen::isKnown;
    formerly = SignInScreen::formerly;
    folder = SignInScreen::folder.isEmpty() ? QUrl() : QUrl::fromLocalFile(SignInScreen::folder);
    leaderboard = LeaderboardScreen::state;
    players = int(LeaderboardScreen::entries.size());
    emit changed();
}

void GameServicePanels::accept(const QString &player, const QUrl &folder, bool isFormer)
{
    SignInScreen::accept(player, folder.toLocalFile(), isFormer);
    onNews();
}

void GameServicePanels::cancel()
{
    SignInScreen::cancel();
    onNews();
}

// One at a time: there may be thousands, and nobody sees them all.
QVariantMap GameServicePanels::entry(int index) const
{
    const LeaderboardScreen::Entry &entry = LeaderboardScreen::entries.at(index);
    return {{"place", entry.place}, {"player", entry.player}, {"result", entry.result}, {"isOwn", entry.isOwn}};
}

void GameServicePanels::closeLeaderboard()
{
    LeaderboardScreen::close();
    onNews();
}
