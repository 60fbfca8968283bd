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

// A run's points are cut off, the thresholds rounded: a run in exactly the silver time may earn only bronze.
P::MedalType P::WeaponPrefs::calcMedalResult(int points, ResultType resultType) const
{
    for (const MedalType medal : {gold, silver, bronze})
        if (const Norms *norms = normative.of(resultType); norms && points >= norms->at(medal).points) return medal;
    return no_medal;
}

// --- best times ---

static QString keyOf(const P::WeaponPrefs &record, P::ResultType kind, const QString &from = {})
{
    return P::ofPlayer(from + record.gunName + '.' + P::nameOf(kind));
}

static const QString Elsewhere = "elsewhere.";

static bool isBetter(float time, float than) { return time > 0 && (than <= 0 || time < than); }

// The first player's keys are those from before he gave his name. A corrected name leads to the keys of the old one.
static QString keysOf(const QString &player)
{
    const QString corrected = "results." + player;
    return Store::has(corrected) ? Store::getText(corrected)
        : player == Store::getText("firstPlayer") ? QString() : player + '.';
}

void P::findPlayer() { playersKeys = keysOf(Store::getText("player")); }

bool P::choosePlayer(const QString &id)
{
    Store::setText("player", id);
    if (!Store::has("firstPlayer"))
        Store::setText("firstPlayer", id, Store::First);
    Store::save();
    const QString before = playersKeys;
    findPlayer();
    if (playersKeys == before)
        return false;
    for (auto &[weapon, record] : WeaponsPrefs)
        record.Init();
    return true;
}

bool P::isPlayerKnown(const QString &id)
{
    return !Store::has("firstPlayer") || Store::getText("firstPlayer") == id || Store::has("results." + id)
        || Store::has(id + '.' + nameOf(ak) + '.' + nameOf(assembling));
}

void P::correctPlayer(const QString &mistyped, const QString &id) { Store::setText("results." + id, keysOf(mistyped)); }

void P::WeaponPrefs::Init()
{
    for (const auto &[kind, code] : kinds) {
        const QString key = keyOf(*this, kind);
        float &time = *own.of(kind) = Store::getFloat(key);
        if (!Store::has(key))
            Store::setFloat(key, 0, Store::First);
        else if (time > 0 && time < leastTime(kind)) // forged by somebody, when such times were still taken in
            Store::setFloat(key, time = 0);
        *elsewhere.of(kind) = Store::getFloat(keyOf(*this, kind, Elsewhere));
    }
    refreshPtResults();
}

bool P::WeaponPrefs::trySetResult(float res, ResultType res_type)
{
    const float time = float(std::round(double(res) * 1000) / 1000);
    float *best = own.of(res_type);
    if (!best || !isBetter(time, *best))
        return false;
    const bool isBest = isBetter(time, *result.of(res_type));
    const QString key = keyOf(*this, res_type);
    Store::setFloat(key, time, Store::Least);
    Store::save();
    *best = Store::getFloat(key); // another copy of the program may have known a better one
    refreshPtResults();
    return isBest && *best == time;
}

void P::WeaponPrefs::hear(const Result &times)
{
    elsewhere = times;
    for (const auto &[kind, code] : kinds)
        if (const QString key = keyOf(*this, kind, Elsewhere); *elsewhere.of(kind) > 0 || Store::has(key))
            Store::setFloat(key, *elsewhere.of(kind));
    refreshPtResults();
}

void P::WeaponPrefs::refreshPtResults()
{
    isAllGold = true;
    for (const auto &[kind, code] : kinds) {
        *result.of(kind) = isBetter(*elsewhere.of(kind), *own.of(kind)) ? *elsewhere.of(kind) : *own.of(kind);
        const int points = calcPtResult(*result.of(kind), kind);
        *ptResult.of(kind) = points;
        *medalResult.of(kind) = calcMedalResult(points, kind);
        isAllGold &= *medalResult.of(kind) == gold;
    }
    OverallPts = 0;
    for (const auto &[weapon, record] : WeaponsPrefs)
        OverallPts += record.ptResult.assembling + record.ptResult.disassembling + record.ptResult.disassembling_assembling;
}
