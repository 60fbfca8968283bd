#include "besttimes.h"
#include "engine/store.h"
#include <cmath>

// No run earns more than one that takes a second.
int BestTimes::pointsFor(float seconds, GameModes::GameMode mode) const
{
    return seconds > 0 ? int(norms[mode][gold].time * 1000 / std::max(seconds, 1.0f)) : 0;
}

// A run's points are rounded down, but a medal's are rounded to the nearest: a run in exactly the silver time may earn only
// bronze.
BestTimes::Medal BestTimes::medalFor(int points, GameModes::GameMode mode) const
{
    for (const Medal medal : {gold, silver, bronze})
        if (points >= norms[mode][medal].points) return medal;
    return noMedal;
}

bool BestTimes::isAllGold() const
{
    return std::ranges::all_of(timedModes, [this](GameModes::GameMode mode) { return medal(mode) == gold; });
}

QString BestTimes::keyOf(GameModes::GameMode mode) const
{
    // players' files have these names
    static constexpr PerTimedMode<const char *> keys{"assembling", "disassembling", "disassembling_assembling"};
    return name + '.' + keys[mode];
}

float BestTimes::best(GameModes::GameMode mode) const { return store().value(keyOf(mode)).toFloat(); }

bool BestTimes::setIfBest(float seconds, GameModes::GameMode mode) const
{
    const double time = std::round(double(seconds) * 1000) / 1000;
    const float before = best(mode);
    const bool isBest = time > 0 && !(before > 0 && float(time) >= before);
    if (isBest) store().setBest(keyOf(mode), time);
    return isBest;
}
