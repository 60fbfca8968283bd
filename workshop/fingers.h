// Tries every movement of a walk-through from many visible spots, with calm and with clumsy fingers: from how
// much of what a user sees of a part does it do what it should?
#pragma once
#include "hand/walkthrough.h"

struct Finger {
    const char *name;
    float pace, tremble, overshoot;
    void guide(Hand &hand) const { hand.pace = pace, hand.tremble = tremble, hand.overshoot = overshoot; }
};
extern const std::vector<Finger> fingers; // the calm one first
const Finger *fingerCalled(const QString &name); // calm slow fast hasty trembling; null: there is none

struct Trial {
    QString action, finger;
    int done = 0, tried = 0;
    QString where; // it fails, in the weapon's drawing
    bool isGood() const { return tried > 0 && done * 20 >= tried * 19; }
};
// `only` those movements whose line holds these words; all when empty.
std::vector<Trial> tryFingers(Scene &scene, GameModes::GameMode mode, int spots, const QString &only, const std::function<void(const Trial &)> &tell);
