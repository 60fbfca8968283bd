// A tube under the barrel, in which the rounds lie one behind the other. The newest is at its mouth. A finger pushes them
// in past the latch, and draws them out again: touched, the tube lets the first one go.
#pragma once
#include "models/common/toploadedstack.h"

class TubeMagazine : public TopLoadedStack {
    Q_OBJECT
    SCENE_WHEN(heldBack, false) // its column rests on the second latch, a little further in
public:
    bool canTake() const override { return open() && kept(); } // a full one stops the round on its way in
    bool isLocked() const override { return DetailController::isLocked() || !open() || pressedIn > 0; }
    void onTaken() override;
protected:
    float columnPressed() const override { return std::max(TopLoadedStack::columnPressed(), heldBack() ? 0.035f : 0); }
    Pose place(float depth, float) const override { return {{-depth * pitch, 0, 0}, {}}; }
};
