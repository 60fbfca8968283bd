/*
 * Opens either the sign-in form or the leaderboard, never both: show() picks by whether the
 * service is authenticated, and accept(), once signed in, repeats the show() that led to the form.
 */
#include "gameservicepanels.h"
#include "catalogue/i18ncontroller.h"
#include "engine/store.h"
#include "services/scoresyncctrl.h"

GameServicePanels::GameServicePanels(QObject *parent)
    : QObject(parent), player(store().value("player").toString()), folder(QUrl::fromLocalFile(store().value("folder", dataFolder()).toString()))
{
}

void GameServicePanels::show(const QString &resultType)
{
    m_asked = resultType;
    problem.clear();
    isLeaderboardOpen = ScoreSyncCtrl::service.authenticated();
    isSignInAsked = !isLeaderboardOpen;
    ScoreSyncCtrl::trySendLeaderboards(resultType);
    leaderboard.clear();
    for (const auto &[player, score, isOwn] : ScoreSyncCtrl::leaderboard(resultType)) {
        // Scores of any type but "o" are in thousandths of a second: 12500 becomes 12.5 before
        // plain() writes it.
        const QString result = resultType == "o" ? QString::number(score) + i18nController::text(Texts::PointsSuffix)
                                                 : plain(float(score) / 1000) + i18nController::text(Texts::SecondsSuffix);
        leaderboard += QVariantMap{{"player", player}, {"result", result}, {"isOwn", isOwn}};
    }
    emit changed();
}

void GameServicePanels::accept(const QString &player, const QUrl &folder)
{
    this->player = player.simplified();
    this->folder = folder;
    if (ScoreSyncCtrl::signIn(this->player, folder.toLocalFile()))
        return show(m_asked);
    // The form stays open and m_asked is kept, so another accept() can still lead to the
    // leaderboard first asked for.
    problem = i18nController::about(Texts::FolderMissing, folder.toLocalFile());
    emit changed();
}

void GameServicePanels::close()
{
    isSignInAsked = isLeaderboardOpen = false;
    emit changed();
}
