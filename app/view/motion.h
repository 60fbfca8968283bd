// Works out where to draw each part between two ticks: there are 50 ticks a second, but up to 240 frames.
#pragma once
#include "engine/node.h"
#include <unordered_map>

class Motion {
public:
    void follow(const Node *node); // starts to record this node and its parents
    void stepped(); // right after a tick
    // Call it before and after each Scene::frame(). What moved outside a tick (a game that is laid out again, the
    // recoiling weapon, the tutorial's hint) is then drawn at its new place at once.
    void settle();
    Pose at(const Node *node, float tickFraction) const; // tickFraction: 0 gives the pose before the last tick, 1 the pose after it

private:
    struct Track {
        const Node *parent = nullptr;
        Pose from = {}, to = {}; // before and after the last tick, relative to the parent
        Pose seen; // the world pose at the last call of stepped() or settle()
        bool shown = false; // after the last tick
        bool travels = false; // drawn on its way from `from` to `to`; else at `to`, and `from` means nothing
    };
    std::unordered_map<const Node *, Track> m_tracks;
};
