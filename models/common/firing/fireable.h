#pragma once
#include "core/detail.h"

// What a hammer, a striker or an open bolt fires: `fires: feed`. Any chambers will do, or a launcher's tube.
class Fireable : public Mover {
    Q_OBJECT
public:
    virtual void strike() = 0; // called when the firing pin strikes; fires if there is a live round
    virtual bool hasRoundForOpenBolt() const { return false; } // that an open bolt fires as it closes
    virtual bool isOutOfRounds() const { return true; } // no live round is in it, nor can one come from what feeds it
};
