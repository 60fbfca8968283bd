#pragma once
#include "models/common/hammer.h"

// The rate reducer: pressed aside by the hammer going back, it snaps over; the falling hammer must press it back.
class RateReducer : public DetailFixed {
    Q_OBJECT
    SCENE_PART(Hammer*, hammer)
    SCENE_FIELD(float, meetsFrom) // share of the hammer's way
    SCENE_FIELD(float, meetsTo)
    SCENE_PART(DetailController*, head)
    SCENE_PART(DetailController*, spring)
    SCENE_PART(Node*, springLooksTo)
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
