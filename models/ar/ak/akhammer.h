#pragma once
#include "models/common/kalashnikovhammer.h"

class akHammer : public KalashnikovHammer {
    Q_OBJECT
protected:
    float pushedBack() const override;
};
