#pragma once
#include <functional>

// What the menu chose for the next round, and what others leave for the menu to show when it is open again.
struct MenuSession {
    enum GameStartMode { attaching, detaching, detaching_attaching, firing, tutorial_attach, tutorial_detach };

    static inline GameStartMode gameStartMode = firing;
    static inline bool isShowInterstitialOnStart = false;
    static inline bool canShowAchievement = false;
    static inline std::function<void()> tellMenu = [] {}; // achievements, game service or its screens have something to show
    static inline bool wasJammed = false; // a rifle has jammed in the user's hands, which earns an achievement
};
