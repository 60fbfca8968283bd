#pragma once
#include "catalogue/tests/freshstart.h"
#include "services/achievementsctrl.h"
#include "services/scoresyncctrl.h"
#include "services/servicescreens.h"
#include <QCoreApplication>
#include <QElapsedTimer>

template<class Condition> bool waitFor(Condition isTrue, int ms = 10000)
{
    QElapsedTimer timer;
    timer.start();
    while (!isTrue() && timer.elapsed() < ms)
        QCoreApplication::processEvents(QEventLoop::AllEvents, 10);
    return isTrue();
}

// The program on a machine whose player shares a folder with others.
class Player : public FreshStart {
protected:
    using A = AchievementsCtrl;
    using S = ScoreSyncCtrl;

    Player()
    {
        i18nController::English();
        startAgain();
    }
    ~Player() override { quit(); }

    static void quit()
    {
        waitFor([] { return !S::isSyncing; });
        S::service.reset();
    }
    void startAgain()
    {
        quit();
        restart();
    }

    void signIn(const QString &name = "Ann")
    {
        S::showLeaderBoards("o");
        SignInScreen::accept(name, shared.path());
        ASSERT_TRUE(waitFor([] { return LeaderboardScreen::state == LeaderboardScreen::Shown; }));
        sync(LeaderboardScreen::close);
    }

    // What the results panel shows in the meantime.
    static QStringList sync(const std::function<void()> &start = S::TrySyncGame)
    {
        S::syncStatus.clear();
        start();
        EXPECT_TRUE(waitFor([] { return !S::isSyncing; }));
        return S::syncStatus;
    }

    static P::Result &best(P::CurrentWeapon weapon) { return P::GetCurrWeaponPrefs(weapon).result; }

    QTemporaryDir shared;
};
