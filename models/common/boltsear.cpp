#include "carrier.h"
#include "trigger.h"

// The sear of an open bolt. The trigger draws it down, the bolt presses it down as it runs over it, and behind that it
// rises again: after a single shot even while the trigger is still pulled.
class BoltSear : public DetailController { // fromAngle: up, before the bolt; toAngle: drawn down
    Q_OBJECT
    SCENE_PART(Carrier*, bolt)
    SCENE_PART(Trigger*, trigger)
    SCENE_OPTION(float, meets, 0.04f) // share of the bolt's way from which on that stands over it
    SCENE_OPTION(float, pressed, 0.66f) // share of its own way by which the bolt then presses it down
    SCENE_WHEN(underBolt, true) // else its housing is off, and nothing presses it
    SCENE_VALUE(float, down, 0) // 0 up .. 1
public:
    bool movesItself() const override { return false; }
    bool isLed() const override { return true; }
    void onAllAttach() override { down = 0, onUpdate(); }
    void onUpdate() override
    {
        const float rises = 10 * StepTime / GameController::UpdateMultiplier * game->timeScale;
        const bool isUnderBolt = underBolt() && bolt->isIn() && bolt->state != Carrier::Back && bolt->back() > meets;
        const float drawn = trigger->connected ? trigger->pulled : 0;
        down = std::max({drawn, isUnderBolt ? pressed : 0, down - rises});
        setFromToAnglePercentRotation(down);
    }
};

SCENE_TYPE(BoltSear)
#include "boltsear.moc"
