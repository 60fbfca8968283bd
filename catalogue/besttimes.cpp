#include "besttimes.h"
#include "engine/store.h"
#include <cmath>

// No run earns more than one that takes a second.
int BestTimes::pointsFor(float result, GameModes::GameMode mode) const
{
    return result > 0 ? int(norms[mode][gold].time * 1000 / std::max(result, 1.0f)) : 0;
}

// A run's points are rounded down, but a medal's are rounded to the nearest: a run in exactly the silver time may earn only
// bronze.
BestTimes::Medal BestTimes::medalFor(int earned, GameModes::GameMode mode) const
{
    for (const Medal medal : {gold, silver, bronze})
        if (earned >= norms[mode][medal].points) return medal;
    return noMedal;
}

bool BestTimes::isAllGold() const
{
    return std::ranges::all_of(timedModes, [this](GameModes::GameMode mode) { return medal(mode) == gold; });
}

QString BestTimes::keyOf(GameModes::GameMode mode) const
{
    static constexpr PerTimedMode<const char *> keys{"assembling", "disassembling",
                                                     "disassembling_assembling"}; // players' files have these names
    return name + '.' + keys[mode];
}

void BestTimes::readStoredTimes()
{
    for (const GameModes::GameMode mode : timedModes)
        if (const QString key = keyOf(mode); store().contains(key)) times[mode] = store().value(key).toFloat();
        else store().setBest(key, 0);
}

bool BestTimes::setIfBest(float seconds, GameModes::GameMode mode)
{
    const float time = float(std::round(double(seconds) * 1000) / 1000);
    float &best = times[mode];
    if (time <= 0 || (best > 0 && time >= best)) return false;
    best = time;
    store().setBest(keyOf(mode), double(time));
    return true;
}
