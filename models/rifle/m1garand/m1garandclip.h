// The clip goes in with all its rounds and stays. Once its latch lets go, the spring under it throws it out, ringing.
#pragma once
#include "models/common/magazine.h"

class m1garandClip : public Magazine {
    Q_OBJECT
    SCENE_WHEN(latchOpens, false)
public:
    void onAllDetach() override; // it belongs to whoever fires
    void prepare(bool fires) override;
    bool isLocked() const override { return Magazine::isLocked() || isHome() || stack->count < stack->capacity; }
protected:
    void onCheckState() override;
private:
    void throwOut();
};
