// Keeps the clock spring wound while the grip, which lifts it, is off: it clicks over the wheel's teeth as the rod is drawn
// back, and lets that come no further forward than the last of them.
#pragma once
#include "models/common/carrier.h"

class lewisPawl : public DetailFixed { // fromAngle: lifted; toAngle: behind a tooth
    Q_OBJECT
    SCENE_PART(Carrier*, rod)
    SCENE_PART(Node*, tooth) // where that stops the rod
    SCENE_WHEN(lifted, false)
    Q_PROPERTY(float wound MEMBER m_wound) // share of the rod's way that it holds
    SOUND_FIELD(soundTooth)
public:
    enum State { Lifted, Holding };
    Q_ENUM(State)
    int phase() const override { return m_state; }
protected:
    void afterOnAllAttach() override { m_state = Lifted, m_wound = 0; }
    void afterOnAllDetach() override { m_state = Lifted, m_wound = 0; }
    void afterOnUpdate() override;
private:
    State m_state = Lifted;
    float m_wound = 0;
};
