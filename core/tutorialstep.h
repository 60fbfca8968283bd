// One step of a tutorial: a recorded clip, cut into movements. How the parts are now tells which of these comes next. As an example, a
// pistol's slide comes off in four:
//
//     1. draw the slide back       slide: Closed > FarBack
//     2. turn the takedown lever   lever: Up > Down
//     3. press the slide stop      slide: FarBack > Closed; the stop itself springs back
//     4. draw the slide off        slide: Closed > Off
//
// With the slide back, 2 comes next. If the slide runs home before the lever is turned, 1 has come undone, and is shown again. After 3 the
// slide is closed, too, but there a later movement has taken it on from where 1 left it: 1 stays done, and 4 comes next.
#pragma once
#include "engine/animationclip.h"
#include "steps.h"

class TutorialStep {
public:
    struct Movement { // one of the clip's, with the parts themselves in place of their names
        struct Change {
            Mover *part;
            int stateBefore, stateAfter;
        };
        float from, to; // s, in the clip
        std::vector<Change> changes;
        Detail *taken; // the part that the finger takes: one of these, or a catch that frees them
        QVector3D grabPoint; // where it takes that, in the part's coordinates
    };
    TutorialStep() = default; // an empty one
    TutorialStep(const AnimationClip &recorded, const Scene &scene);
    AnimationClip clip;
    std::vector<Movement> movements;

    const Movement *advance(); // to the first movement that is not done, or has come undone; null if there is no clip
    void watch(); // every tick: notices movements that leave all as it was, such as a pulled trigger
private:
    bool hasMovedOn(const Movement::Change &change, size_t movement) const;
    bool isThere(const Movement::Change &change, size_t movement) const;
    bool isDone(size_t movement) const;
    void passDone();
    size_t firstOpen() const;
    size_t m_passed = 0; // the movements before this one have been done; some may have come undone
    bool m_wasAway = false; // a part of movement m_passed has left its state since that is shown
};
