#pragma once

// What the menu chose for the next round, and what others leave for the menu to show when it is open again.
struct MenuSession {
    enum GameStartMode { attaching, detaching, detaching_attaching, firing, tutorial_attach, tutorial_detach };

    static inline GameStartMode gameStartMode = firing;
    static inline bool isShowInterstitialOnStart = false;
    static inline bool canShowAchieveMessege = false; // one has just been unlocked
    static inline bool wasJammed = false; // a rifle has jammed in the user's hands, which earns an achievement
};
