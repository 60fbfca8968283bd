#pragma once
#include "models/common/cartridgestack.h"

// The bolt runs over the top round and presses the column down, or an empty magazine's follower.
class akMagBullets : public CartridgeStack {
    Q_OBJECT
protected:
    float columnPressed() const override;
    float followerPressed() const override;
};
