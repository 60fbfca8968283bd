#pragma once
#include "gamemode.h"

// The menu's choice for the next game, and the messages that other parts of the program leave for the menu.
struct MenuSession {
    static inline GameModes::GameMode chosenMode = GameModes::firing;
    static inline bool wantsAdvert = false;
    static inline bool wasJammed = false; // a rifle has jammed while firing, which earns an achievement
};
