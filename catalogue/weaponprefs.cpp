#include "engine/store.h"
#include "i18ncontroller.h"
#include <cmath>
#include <utility>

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

int P::WeaponPrefs::calcPtResult(float result, ResultType resultType) const
{
    const Normative &n = normative;
    const float goldTime = resultType == assembling ? n.assToGoldTime
        : resultType == disassembling ? n.disToGoldTime
        : resultType == disassembling_assembling ? n.dis_assToGoldTime : 0;
    const float most = std::trunc(goldTime) * 1000;
    return result > 0 ? int(std::min(goldTime * 1000 / result, most)) : 0;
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

static QString keyOf(const P::WeaponPrefs &record, P::ResultType kind)
{
    return P::ofPlayer(record.gunName + '.' + P::nameOf(kind));
}

void P::findPlayer()
{
    const QString player = Store::getText("player");
    playersKeys = player == Store::getText("firstPlayer") ? QString() : player + '.';
}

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

void P::WeaponPrefs::Init()
{
    for (const ResultType kind : {assembling, disassembling, disassembling_assembling}) {
        const QString key = keyOf(*this, kind);
        *result.of(kind) = Store::getFloat(key);
        if (!Store::has(key))
            Store::setFloat(key, 0, Store::First);
    }
    refreshPtResults();
}

bool P::WeaponPrefs::offer(float res, ResultType res_type)
{
    const float time = float(std::round(double(res) * 1000) / 1000);
    float *best = result.of(res_type);
    const bool isBest = best && time > 0 && (*best <= 0 || time < *best);
    if (isBest) {
        *best = time;
        Store::setFloat(keyOf(*this, res_type), time, Store::Least);
    }
    refreshPtResults();
    return isBest;
}

bool P::WeaponPrefs::trySetResult(float res, ResultType res_type)
{
    if (!offer(res, res_type))
        return false;
    Store::save();
    float &best = *result.of(res_type);
    const float own = std::exchange(best, Store::getFloat(keyOf(*this, res_type)));
    if (best == own)
        return true;
    refreshPtResults(); // another copy of the program knew a better one
    return false;
}

void P::WeaponPrefs::refreshPtResults()
{
    isAllGold = true;
    for (const ResultType kind : {assembling, disassembling, disassembling_assembling}) {
        const int points = calcPtResult(*result.of(kind), kind);
        *ptResult.of(kind) = points;
        *medalResult.of(kind) = calcMedalResult(points, kind);
        isAllGold &= *medalResult.of(kind) == gold;
    }
    OverallPts = 0;
    for (const auto &[weapon, record] : WeaponsPrefs)
        OverallPts += record.ptResult.assembling + record.ptResult.disassembling + record.ptResult.disassembling_assembling;
}
