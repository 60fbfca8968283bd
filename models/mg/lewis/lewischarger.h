// The cocking handle, which goes into the rod from either side.
#pragma once
#include "models/common/twosidedpart.h"

class lewisCharger : public TwoSidedPart { // its stretches lead out on the right side
    Q_OBJECT
protected:
    void changeSides(bool left) override;
};
