#include "besttimes.h"
#include "catalogue.h"
#include "engine/store.h"
#include <cmath>

using Record = BestTimes::Record;

static float tenths(float time) { return float(std::nearbyint(double(time) * 10) / 10); }

// Points are counted so that the gold time earns 1000.
BestTimes::Norms::Norms(float bronze, float silver, float gold)
{
    for (size_t medal = 0; medal < size(); ++medal) {
        const float time = tenths(std::array{gold, silver, bronze}[medal]);
        at(medal) = {time, int(std::nearbyint(tenths(gold) / time * 1000))};
    }
}

int Record::calcPtResult(float result, ResultType resultType) const
{
    const float gold = goldTime(resultType), most = std::trunc(gold) * 1000;
    return result > 0 ? int(std::min(gold * 1000 / result, most)) : 0;
}

// A run's points are rounded down, but a medal's are rounded to the nearest: a run in exactly the silver time may earn only
// bronze.
BestTimes::MedalType Record::calcMedalResult(int points, ResultType resultType) const
{
    for (const MedalType medal : {gold, silver, bronze})
        if (const Norms *norms = normative.of(resultType); norms && points >= norms->at(medal).points) return medal;
    return no_medal;
}

static QString keyOf(const Record &record, BestTimes::ResultType kind) { return record.gunName + '.' + Catalogue::nameOf(kind); }

void Record::Init()
{
    for (const auto &[kind, code] : kinds)
        if (const QString key = keyOf(*this, kind); store().contains(key)) *result.of(kind) = store().value(key).toFloat();
        else store().setBest(key, 0);
    refreshPtResults();
}

bool Record::trySetResult(float res, ResultType res_type)
{
    const float time = float(std::round(double(res) * 1000) / 1000);
    float *best = result.of(res_type);
    if (!best || time <= 0 || (*best > 0 && time >= *best)) return false;
    *best = time;
    store().setBest(keyOf(*this, res_type), double(time));
    refreshPtResults();
    return true;
}

void Record::refreshPtResults()
{
    isAllGold = true;
    for (const auto &[kind, code] : kinds) {
        const int points = calcPtResult(*result.of(kind), kind);
        *ptResult.of(kind) = points;
        *medalResult.of(kind) = calcMedalResult(points, kind);
        isAllGold &= *medalResult.of(kind) == gold;
    }
    OverallPts = 0;
    for (const auto &[weapon, record] : Catalogue::WeaponsPrefs)
        OverallPts += record.ptResult.assembling + record.ptResult.disassembling + record.ptResult.disassembling_assembling;
}
