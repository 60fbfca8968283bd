// The rate reducer: the bolt, thrown back by a shot, knocks a weight down the grip. A hook keeps the bolt at the rear until a
// spring has brought the weight up again.
#pragma once
#include "models/common/carrier.h"

class vz61Reducer : public DetailFixed { // its bounds: up .. down
    Q_OBJECT
    SCENE_PART(Carrier*, bolt)
    SCENE_WHEN(meets, true) // the bolt reaches it
    SOUND_FIELD(soundDown)
    SOUND_FIELD(soundUp)
public:
    enum State { Idle, Falling, Rising };
    Q_ENUM(State)
    int phase() const override { return state; }
    State state = Idle;
protected:
    void afterOnAllAttach() override;
    void afterOnAllDetach() override { afterOnAllAttach(); }
    void afterOnUpdate() override;
private:
    float m_down = 0; // share of its way
    bool m_wasThrown = false;
};
