// The rate reducer in the butt: each shot throws its weight back, and on slow fire the sear keeps the slide until the
// weight's spring has brought it home again.
#pragma once
#include "models/common/carrier.h"

class bar1918a2Actuator : public DetailFixed { // its own bounds: home .. thrown
    Q_OBJECT
    SCENE_PART(Carrier*, carrier)
    SCENE_OPTION(float, trip, 0.06f) // s there and back
    SOUND_FIELD(soundHit)                  // home again
public:
    enum State { Home, Thrown, Returning };
    Q_ENUM(State)
    int phase() const override { return m_state; }
protected:
    void afterOnAllAttach() override { rest(); }
    void afterOnAllDetach() override { rest(); }
    void afterOnUpdate() override;
private:
    void rest();
    State m_state = Home;
    bool m_slideRunsBack = false;
};
