// The catalogue, the best times and the settings, as the rest of the program uses them: under one name.
#pragma once
#include "settings.h"
#include <functional>
#include <vector>

class Data : public Catalogue, public BestTimes, public Settings {
public:
    static ModelRecord &currentRecord() { return recordOf(currentWeapon); }
    static ModelRecord &recordOf(Model weapon) { return records.at(weapon); }

    // Called once, before anything reads a setting.
    static void load()
    {
        fillCatalogue();
        loadSettings();
        for (const auto &start : onLoaded) start();
    }

    // Other folders add functions to this list. They run once catalogue and settings are loaded: first the achievements, then
    // the game service.
    static inline std::vector<std::function<void()>> onLoaded;
};
