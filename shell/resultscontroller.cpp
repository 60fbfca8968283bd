/*
 * Builds one row for each timed mode from the current catalogue entry and then emits changed.
 */
#include "resultscontroller.h"
#include "catalogue/translation.h"

void ResultsController::refresh()
{
    const Catalogue::ModelEntry &entry = Catalogue::currentEntry();
    runs.clear();
    for (const GameModes::GameMode mode : BestTimes::timedModes) {
        const BestTimes::Norm &gold = entry.norms[mode][BestTimes::gold];
        // A time of 0 means that the mode has no result yet, so placeholders replace the time and
        // the medal.
        const float best = entry.times[mode];
        runs += QVariantMap{
            {"code", BestTimes::codes[mode]},
            {"time", best > 0 ? Translation::seconds(best) : "__.__"},
            {"points", Translation::points(entry.points(mode))},
            {"medal", best > 0 ? nameOf(entry.medal(mode)) : QString()},
            {"forGold", "< " + Translation::seconds(gold.time) + "   > " + Translation::points(gold.points)},
        };
    }
    emit changed();
}
