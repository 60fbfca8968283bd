// One step of a tutorial: a recorded clip, cut into movements. It knows which movement comes next.
#pragma once
#include "engine/animation.h"
#include "steps.h"

class TutorialStep {
public:
    struct Movement {
        struct Change {
            Detail *part;
            int stateBefore, stateAfter;
        };
        float from, to; // s, in the clip
        std::vector<Change> changes;
        Detail *taken; // the part that the finger takes: one of these, or a catch that frees them
        QVector3D grabPoint; // where it takes that, in the part's coordinates
    };
    AnimationClip clip;
    std::vector<Movement> movements;

    const Movement *next(); // the first movement that is not done, or has come undone; null if there is no clip
    void watch(); // every tick: notices movements that leave all as it was, such as a pulled trigger
private:
    bool hasMovedOn(const Movement::Change &change, size_t movement) const;
    bool isThere(const Movement::Change &change, size_t movement) const;
    bool isDone(size_t movement) const;
    size_t advance();
    size_t m_passed = 0; // the movements before this one are done
    bool m_wasAway = false; // a part of movement m_passed has left its state since that is shown
};
