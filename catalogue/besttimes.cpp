#include "besttimes.h"
#include "catalogue.h"
#include "engine/store.h"
#include <cmath>

using Record = BestTimes::Record;

static float tenths(float time) { return float(std::nearbyint(double(time) * 10) / 10); }

// Points are counted so that the gold time earns 1000.
BestTimes::MedalNorms::MedalNorms(float bronze, float silver, float gold)
{
    for (size_t medal = 0; medal < size(); ++medal) {
        const float time = tenths(std::array{gold, silver, bronze}[medal]);
        at(medal) = {time, int(std::nearbyint(tenths(gold) / time * 1000))};
    }
}

int Record::pointsFor(float result, RunKind kind) const
{
    const float gold = goldTime(kind), most = std::trunc(gold) * 1000;
    return result > 0 ? int(std::min(gold * 1000 / result, most)) : 0;
}

// A run's points are rounded down, but a medal's are rounded to the nearest: a run in exactly the silver time may earn only
// bronze.
BestTimes::Medal Record::medalFor(int points, RunKind kind) const
{
    for (const Medal medal : {gold, silver, bronze})
        if (const MedalNorms *own = norms.of(kind); own && points >= own->at(medal).points) return medal;
    return noMedal;
}

static QString keyOf(const Record &record, BestTimes::RunKind kind) { return record.name + '.' + Catalogue::nameOf(kind); }

void Record::readStoredTimes()
{
    for (const auto &[kind, code] : kinds)
        if (const QString key = keyOf(*this, kind); store().contains(key)) *times.of(kind) = store().value(key).toFloat();
        else store().setBest(key, 0);
    countPointsAndMedals();
}

bool Record::setIfBest(float seconds, RunKind kind)
{
    const float time = float(std::round(double(seconds) * 1000) / 1000);
    float *best = times.of(kind);
    if (!best || time <= 0 || (*best > 0 && time >= *best)) return false;
    *best = time;
    store().setBest(keyOf(*this, kind), double(time));
    countPointsAndMedals();
    return true;
}

void Record::countPointsAndMedals()
{
    isAllGold = true;
    for (const auto &[kind, code] : kinds) {
        const int earned = pointsFor(*times.of(kind), kind);
        *points.of(kind) = earned;
        *medals.of(kind) = medalFor(earned, kind);
        isAllGold &= *medals.of(kind) == gold;
    }
    pointsOfAllModels = 0;
    for (const auto &[weapon, record] : Catalogue::records)
        pointsOfAllModels += record.points.assembling + record.points.disassembling + record.points.disassembling_assembling;
}
