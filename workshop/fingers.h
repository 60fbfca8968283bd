// Tries every movement of a walk-through from many visible spots, with calm and clumsy fingers. This shows from which
// parts of its visible surface a part works as it should.
#pragma once
#include "hand/walkthrough.h"

struct Finger {
    const char *name;
    float pace, tremble, overshoot;
    void guide(Hand &hand) const { hand.pace = pace, hand.tremble = tremble, hand.overshoot = overshoot; }
};
extern const std::vector<Finger> fingers; // the first one is the calm finger
const Finger *fingerCalled(const QString &name); // calm, slow, fast, hasty or trembling; null if there is no such finger

struct Trial {
    QString action, finger;
    int done = 0, tried = 0;
    QString where; // where it fails, in the weapon's drawing, and why
    bool isGood() const { return tried > 0 && done * 20 >= tried * 19; }
};
// Tries only movements whose line contains `only`; all if that is empty.
std::vector<Trial> tryFingers(Scene &scene, GameModes::GameMode mode, int spots, const QString &only,
                              const std::function<void(const Trial &)> &tell);
