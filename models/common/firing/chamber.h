#pragma once
#include "core/detail.h"

// A chamber, or several, whose round the firing pin can strike.
class Chamber : public Detail {
    Q_OBJECT
public:
    Chamber() { touchable = false; }
    virtual void strike() = 0; // called when the firing pin strikes; fires if there is a live round
    virtual bool hasRoundForOpenBolt() const { return false; } // that an open bolt fires as it closes
    virtual bool isOutOfRounds() const { return true; } // no live round is in it, nor can one come from what feeds it
};
