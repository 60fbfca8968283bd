// One step of a tutorial: a recorded clip, cut into movements. How the parts are now tells which of these comes next: the last one that
// has something left to do, and finds all that was moved before it as that was left. As an example, a pistol's slide comes off in four:
//
//     1. draw the slide back       slide: Closed > FarBack
//     2. turn the takedown lever   lever: Up > Down
//     3. press the slide stop      slide: FarBack > Closed; the stop itself springs back
//     4. draw the slide off        slide: Closed > Off
//
// With the slide back, 2 comes next. If the slide runs home before the lever is turned, 2 no longer finds it back: 1 is shown again. After
// 3 the slide is closed, too, but the lever is down, and so 4 comes next.
#pragma once
#include "engine/animationclip.h"
#include "steps.h"

class TutorialStep {
public:
    struct Movement { // one of the clip's, with the parts themselves in place of their names
        struct Change {
            Mover *part;
            int stateBefore, stateAfter;
            bool isAlong = false; // it only moved along with what the finger took
            bool putsOn() const { return stateBefore < 0; }
            bool isMade() const; // the part is as this change leaves it. One that was put on may have been cocked since, or have run home
        };
        float from, to, letsGo; // s, in the clip
        std::vector<Change> changes = {};
        Detail *taken; // the part that the finger takes: one of these, or a catch that frees them
        QMap<QString, int> before = {}; // the states of all parts as it was recorded; those not listed were in state 0
        QString text = {}; // that tells it
        std::shared_ptr<const AnimationClip> clip = {}; // that shows it
        bool moves(const Mover *part) const { return std::ranges::find(changes, part, &Change::part) != changes.end(); }
        int stateBefore(const Mover *part) const { return before.value(part->objectName()); }
        bool isAstray(const Mover *part) const { return part->state() != stateBefore(part) && !part->objectName().isEmpty(); }
        bool isDone() const { return std::ranges::all_of(changes, &Change::isMade); }
        bool isHeld() const { return taken->held || (taken->handsTo && taken->handsTo->heldThroughOther()); } // its part, by the user
    };
    TutorialStep() = default; // an empty one
    // `text`: a line for each movement, or for several
    TutorialStep(const AnimationClip &recorded, const QString &text, const Scene &scene);
    const Movement *next() const; // null if there is no clip
    std::vector<Movement> movements;
};
