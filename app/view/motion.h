// Physics takes 50 steps a second, the screen shows up to 240 pictures: where does everything stand in between?
#pragma once
#include "engine/node.h"
#include <unordered_map>

class Motion {
public:
    void follow(const Node *node); // from now on
    void stepped();                // right after a physics step
    // Before and after a frame: what was moved by anything but a step (a round laid out afresh, a shaken
    // weapon, a ghost that shows a movement) already stands where it belongs.
    void settle();
    Pose at(const Node *node, float sinceStep) const; // 0: where the last step found it, 1: where it took it

private:
    struct Track {
        const Node *parent = nullptr;
        Pose from, to;     // on the parent's axes
        Pose seen;         // in the world, when last looked at
        bool shown = false;
        bool travels = false;
    };
    static Pose local(const Node *node) { return {node->localPosition(), node->localRotation()}; }
    std::unordered_map<const Node *, Track> m_tracks;
};
