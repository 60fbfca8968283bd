// The rounds of a helical magazine: from its mouth down into the tube, and along that on a screw thread to the front.
#pragma once
#include "models/common/cartridgestack.h"

class pp19Stack : public CartridgeStack {
    Q_OBJECT
    SCENE_FIELD(float, middle)     // how far the tube's middle lies below the top round
    SCENE_FIELD(float, radius)     // of the screw
    SCENE_FIELD(float, lead)         // along the tube, in a whole turn
    SCENE_PART(DetailController*, screw) // its thread leads the rounds; it turns with them
public:
    void onUpdate() override;
protected:
    Pose place(float depth, float side) const override;
private:
    static constexpr float RoundTurn = 36; // degrees of the screw, from one round to the next
};
