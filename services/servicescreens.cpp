/*
 * Ends the two screens and tells whoever opened them. The state is reset and the callback taken
 * out before it is called, so it runs at most once and may itself open the screen again.
 */
#include "servicescreens.h"
#include <utility>

static void answer(bool isAccepted)
{
    SignInScreen::isAsked = false;
    if (const auto onAnswer = std::exchange(SignInScreen::onAnswer, {}))
        onAnswer(isAccepted);
}

void SignInScreen::accept(const QString &player, const QString &folder, bool isFormer)
{
    SignInScreen::isFormer = isFormer;
    SignInScreen::player = player.simplified();
    SignInScreen::folder = folder;
    answer(!SignInScreen::player.isEmpty());
}

void SignInScreen::cancel() { answer(false); }

void LeaderboardScreen::close()
{
    state = Closed;
    if (const auto closed = std::exchange(onClose, {}))
        closed();
}
