#pragma once
#include "models/common/accessory.h"

class akBayonet : public Accessory { // fitted, it covers the cleaning rod
    Q_OBJECT
protected:
    bool canFit() const override;
};
