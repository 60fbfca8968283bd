// How calmly or clumsily a finger moves.
#pragma once
#include "hand/walkthrough.h"

struct Manner {
    const char *name;
    float pace, tremble, overshoot;
    void guide(Hand &hand) const { hand.pace = pace, hand.tremble = tremble, hand.overshoot = overshoot; }
};
extern const std::vector<Manner> manners; // the first one is calm
