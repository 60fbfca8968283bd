#include "engine/store.h"
#include "i18ncontroller.h"
#include <cmath>

using P = PrefsController;

static float tenths(float time) { return float(std::nearbyint(double(time) * 10) / 10); }

// The points of a run that takes the time, where the gold time earns 1000.
static int threshold(float goldTime, float time) { return int(std::nearbyint(goldTime / time * 1000)); }

P::Normative::Normative(float a1, float a2, float a3, float d1, float d2, float d3, float da1, float da2, float da3)
    : assToBronzeTime(tenths(a1)), assToSilverTime(tenths(a2)), assToGoldTime(tenths(a3)),
      disToBronzeTime(tenths(d1)), disToSilverTime(tenths(d2)), disToGoldTime(tenths(d3)),
      dis_assToBronzeTime(tenths(da1)), dis_assToSilverTime(tenths(da2)), dis_assToGoldTime(tenths(da3)),
      assToBronzePts(threshold(assToGoldTime, assToBronzeTime)),
      assToSilverPts(threshold(assToGoldTime, assToSilverTime)),
      assToGoldPts(threshold(assToGoldTime, assToGoldTime)),
      disToBronzePts(threshold(disToGoldTime, disToBronzeTime)),
      disToSilverPts(threshold(disToGoldTime, disToSilverTime)),
      disToGoldPts(threshold(disToGoldTime, disToGoldTime)),
      dis_assToBronzePts(threshold(dis_assToGoldTime, dis_assToBronzeTime)),
      dis_assToSilverPts(threshold(dis_assToGoldTime, dis_assToSilverTime)),
      dis_assToGoldPts(threshold(dis_assToGoldTime, dis_assToGoldTime))
{
}

P::WeaponPrefs::WeaponPrefs(CurrentWeapon w)
    : weapon(w), gunName(nameOf(w)), description(i18nController::GetWeaponPrefs(w, 0)),
      urlYoutubeTutorial(i18nController::GetWeaponPrefs(w, 1)), GoogleDriveDiagramURL(i18nController::GetWeaponPrefs(w, 2))
{
}

float P::WeaponPrefs::goldTime(ResultType kind) const
{
    const Normative &n = normative;
    return kind == assembling ? n.assToGoldTime
        : kind == disassembling ? n.disToGoldTime
        : kind == disassembling_assembling ? n.dis_assToGoldTime : 0;
}

int P::WeaponPrefs::calcPtResult(float result, ResultType resultType) const
{
    const float gold = goldTime(resultType), most = std::trunc(gold) * 1000;
    return result > 0 ? int(std::min(gold * 1000 / result, most)) : 0;
}

// A run's points are cut off, the thresholds rounded: a run in exactly the silver time may earn only bronze.
P::MedalType P::WeaponPrefs::calcMedalResult(int points, ResultType resultType) const
{
    const Normative &n = normative;
    const auto medal = [points](int toGold, int toSilver, int toBronze) {
        return points >= toGold ? gold : points >= toSilver ? silver : points >= toBronze ? bronze : no_medal;
    };
    switch (resultType) {
    case assembling: return medal(n.assToGoldPts, n.assToSilverPts, n.assToBronzePts);
    case disassembling: return medal(n.disToGoldPts, n.disToSilverPts, n.disToBronzePts);
    case disassembling_assembling: return medal(n.dis_assToGoldPts, n.dis_assToSilverPts, n.dis_assToBronzePts);
    }
    return no_medal;
}

// --- best times ---

constexpr P::ResultType Kinds[] = {P::assembling, P::disassembling, P::disassembling_assembling};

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
    for (const ResultType kind : Kinds) {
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
    for (const ResultType kind : Kinds)
        if (const QString key = keyOf(*this, kind, Elsewhere); *elsewhere.of(kind) > 0 || Store::has(key))
            Store::setFloat(key, *elsewhere.of(kind));
    refreshPtResults();
}

void P::WeaponPrefs::refreshPtResults()
{
    isAllGold = true;
    for (const ResultType kind : Kinds) {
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
