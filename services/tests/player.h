#pragma once
#include "catalogue/tests/freshstart.h"
#include "services/achievementsctrl.h"
#include "services/scoresyncctrl.h"

// A player who shares a folder with others.
class Player : public FreshStart {
protected:
    using A = AchievementsCtrl;
    using S = ScoreSyncCtrl;

    Player() { i18nController::choose(i18nController::english); }
    ~Player() override { S::service.signIn({}, {}); }

    static P::Result &best(P::CurrentWeapon weapon) { return P::GetCurrWeaponPrefs(weapon).result; }
    bool signIn(const QString &player) const { return S::service.signIn(player, QUrl::fromLocalFile(shared.path())); }

    QTemporaryDir shared;
};
