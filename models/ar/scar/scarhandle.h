// The charging handle, which fits the carrier from either side.
#pragma once
#include "models/common/twosidedpart.h"

class scarHandle : public TwoSidedPart { // its stretches lead out on the right side
    Q_OBJECT
protected:
    void changeSides(bool left) override;
};
