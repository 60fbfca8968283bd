#pragma once
#include "core/detail.h"

// What a hammer, a striker or an open bolt fires: `fires: feed`. Any chambers will do, or a launcher's tube.
class Fireable : public Mover {
    Q_OBJECT
public:
    virtual void strike() = 0; // called when the firing pin strikes; fires if there is a live round
    virtual Texts::TextLine whyNoShot() const = 0; // what a user is told if that would fire nothing now
    virtual bool hasRoundForOpenBolt() const { return false; } // that an open bolt fires as it closes
};
