#include "engine/store.h"
#include "i18ncontroller.h"
#include <cmath>

using P = PrefsController;

static float tenths(float time) { return float(std::nearbyint(double(time) * 10) / 10); }

// Points are counted so that the gold time earns 1000.
P::Norms::Norms(float bronze, float silver, float gold)
{
    for (size_t medal = 0; medal < size(); ++medal) {
        const float time = tenths(std::array{gold, silver, bronze}[medal]);
        at(medal) = {time, int(std::nearbyint(tenths(gold) / time * 1000))};
    }
}

P::WeaponPrefs::WeaponPrefs(CurrentWeapon w)
    : weapon(w), gunName(nameOf(w)), description(i18nController::GetWeaponPrefs(w, 0)),
      urlYoutubeTutorial(i18nController::GetWeaponPrefs(w, 1))
{
}

int P::WeaponPrefs::calcPtResult(float result, ResultType resultType) const
{
    const float gold = goldTime(resultType), most = std::trunc(gold) * 1000;
    return result > 0 ? int(std::min(gold * 1000 / result, most)) : 0;
}

// A run's points are rounded down, but a medal's are rounded to the nearest: a run in exactly the silver time may earn only
// bronze.
P::MedalType P::WeaponPrefs::calcMedalResult(int points, ResultType resultType) const
{
    for (const MedalType medal : {gold, silver, bronze})
        if (const Norms *norms = normative.of(resultType); norms && points >= norms->at(medal).points) return medal;
    return no_medal;
}

// --- best times ---

static QString keyOf(const P::WeaponPrefs &record, P::ResultType kind) { return record.gunName + '.' + P::nameOf(kind); }

void P::WeaponPrefs::Init()
{
    for (const auto &[kind, code] : kinds)
        if (const QString key = keyOf(*this, kind); store().contains(key)) *result.of(kind) = store().value(key).toFloat();
        else store().setValue(key, 0);
    refreshPtResults();
}

bool P::WeaponPrefs::trySetResult(float res, ResultType res_type)
{
    const float time = float(std::round(double(res) * 1000) / 1000);
    float *best = result.of(res_type);
    if (!best || time <= 0 || (*best > 0 && time >= *best)) return false;
    *best = time;
    store().setValue(keyOf(*this, res_type), double(time));
    refreshPtResults();
    return true;
}

void P::WeaponPrefs::refreshPtResults()
{
    isAllGold = true;
    for (const auto &[kind, code] : kinds) {
        const int points = calcPtResult(*result.of(kind), kind);
        *ptResult.of(kind) = points;
        *medalResult.of(kind) = calcMedalResult(points, kind);
        isAllGold &= *medalResult.of(kind) == gold;
    }
    OverallPts = 0;
    for (const auto &[weapon, record] : WeaponsPrefs)
        OverallPts += record.ptResult.assembling + record.ptResult.disassembling + record.ptResult.disassembling_assembling;
}
