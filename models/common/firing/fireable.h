#pragma once
#include "core/detail.h"

// What a hammer or a striker fires: `fires: feed`. Any chambers will do, or a launcher's tube.
class Fireable : public Mover {
    Q_OBJECT
public:
    virtual void strike() = 0; // called when the firing pin strikes; fires if there is a live round
    virtual Texts::TextLine whyNoShot() const = 0; // what a user is told if that would fire nothing now
};
