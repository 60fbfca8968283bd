#pragma once
#include "gamemode.h"

// The menu's choice for the next round, and the messages that other parts of the program leave for the menu.
struct MenuSession {
    using GameStartMode = GameModes::GameMode;
    using enum GameModes::GameMode;

    static inline GameStartMode gameStartMode = firing;
    static inline bool isShowInterstitialOnStart = false;
    static inline bool canShowAchieveMessege = false; // an achievement was unlocked, and the menu has yet to show it
    static inline bool wasJammed = false; // a rifle has jammed while firing, which earns an achievement
};
