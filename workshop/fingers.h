// How somebody moves: calmly, or clumsily.
#pragma once
#include "hand/walkthrough.h"

struct Finger {
    const char *name;
    float pace, tremble, overshoot;
    void guide(Hand &hand) const { hand.pace = pace, hand.tremble = tremble, hand.overshoot = overshoot; }
};
extern const std::vector<Finger> fingers; // the calm one first
const Finger *fingerCalled(const QString &name); // calm slow fast hasty trembling; null: there is none
