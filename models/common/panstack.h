// The rounds of a pan that lies on the weapon: all round its middle, their noses inward. Those left turn on by one place with
// each that is taken, and the rotor with them. More than fit in one turn lie in a spiral.
#pragma once
#include "magazine.h"

class PanStack : public CartridgeStack {
    Q_OBJECT
    SCENE_FIELD(float, radius) // of the rounds' bases
    SCENE_OPTION(float, climb, 0) // height that the spiral gains in a turn
    SCENE_OPTION(DetailController*, rotor, nullptr)
public:
    void onUpdate() override;
protected:
    bool isCovered() const override { return CartridgeStack::isCovered() && (!rotor || rotor->shownAs == solidMaterial); }
    Pose place(float depth, float side) const override;
};
