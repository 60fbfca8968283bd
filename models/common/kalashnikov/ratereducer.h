#pragma once
#include "models/common/hammer.h"

// The rate reducer: pressed aside by the hammer going back, it snaps over; the falling hammer must press it back.
class RateReducer : public DetailFixed {
    Q_OBJECT
    SCENE_PART(Hammer*, hammer, hammer)
    SCENE_FIELD(float, meetsFrom, from) // share of the hammer's way
    SCENE_FIELD(float, meetsTo, to)
    SCENE_PART(DetailController*, head, HeadObj)
    SCENE_PART(DetailController*, spring, SpringObj)
    SCENE_PART(Node*, springLooksTo, SpringLookToPoint)
public:
    enum State { Free, Over, PressedBack };
    Q_ENUM(State)
    int phase() const override { return state; }
    State state = Free;
protected:
    void afterOnAllAttach() override;
    void afterOnAllDetach() override { state = Over; }
    void afterOnUpdate() override;
};
