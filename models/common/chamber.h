#pragma once
#include "core/detailcontroller.h"

// What a firing pin strikes.
class Chamber : public DetailController {
    Q_OBJECT
public:
    Chamber() { layer = Untouchable; }
    virtual void strike() = 0; // it fires if there is a live round
};
