// The sear of an open bolt. The trigger draws it down, the bolt presses it down as it runs over it, and behind that it
// rises again: after a single shot even while the trigger is still pulled.
#pragma once
#include "carrier.h"
#include "trigger.h"

class BoltSear : public DetailController { // fromAngle: up, before the bolt; toAngle: drawn down
    Q_OBJECT
    SCENE_PART(Carrier*, bolt)
    SCENE_PART(Trigger*, trigger)
    SCENE_OPTION(float, meets, 0.04f) // share of the bolt's way from which on that stands over it
    SCENE_OPTION(float, pressed, 0.66f) // share of its own way by which the bolt then presses it down
    SCENE_WHEN(underBolt, true) // else its housing is off, and nothing presses it
    Q_PROPERTY(float down MEMBER m_down) // 0 up .. 1
public:
    bool movesItself() const override { return false; }
    bool isLed() const override { return true; }
    void onAllAttach() override { m_down = 0, onUpdate(); }
    void onUpdate() override;
private:
    float m_down = 0;
};
