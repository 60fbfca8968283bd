// Calm and clumsy fingers.
#pragma once
#include "hand/walkthrough.h"

struct Finger {
    const char *name;
    float pace, tremble, overshoot;
    void guide(Hand &hand) const { hand.pace = pace, hand.tremble = tremble, hand.overshoot = overshoot; }
};
extern const std::vector<Finger> fingers; // the first one is the calm finger
