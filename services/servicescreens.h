// The two screens that the game service needs. The program's screens look here what is asked for, show it,
// and answer with the functions.
#pragma once
#include <QString>
#include <functional>
#include <vector>

// Who plays, and in which folder his results meet those of other machines and players.
struct SignInScreen {
    static inline bool isAsked = false;
    static inline QString player, folder; // to begin with: those of last time; no folder: results stay on this machine
    static inline QString problem;        // why he is asked again
    static inline bool isKnown = false;   // somebody of that name has results there: is it he?
    static inline QString formerly;       // the results on this machine have another name: is it his, mistyped?

    static inline bool isFormer = false;  // his answer
    static void accept(const QString &player, const QString &folder, bool isFormer = false); // a name of nothing but spaces counts as cancelled
    static void cancel();

    static inline std::function<void(bool isAccepted)> onAnswer;
};

struct LeaderboardScreen {
    struct Entry {
        int place; // from 1; equal results share it
        QString player;
        QString result; // as it is shown: "14.123 s" or "2600 pts"
        bool isOwn;
    };
    enum State { Closed, Loading, Shown, Failed };

    static inline State state = Closed;
    static inline std::vector<Entry> entries; // the best first
    static inline QString problem;            // why it failed

    static void close();

    static inline std::function<void()> onClose;
};
