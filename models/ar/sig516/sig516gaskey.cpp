#include "models/common/slidingpart.h"

// The gas key closes the gas block ahead of the piston. A tap turns it to its other setting, which shuts the gas off: then
// every shot is loaded by hand. Held, it comes out.
class sig516GasKey : public SlidingPart {
    Q_OBJECT
    SCENE_VALUE(bool, shut, false)
    SCENE_FIELD(float, shutAt) // degrees round its own length
public:
    void onTouchUp() override
    {
        constexpr float Tap = 0.25f; // s
        if (state <= 1 && isTakenFitted() && scene->time() - takenSince < Tap) {
            shut = !shut;
            game->say(objectName() + (shut ? ": shut" : ": open"));
            soundCtrl->PlaySound("latchLight");
        }
        SlidingPart::onTouchUp();
    }
protected:
    void afterOnAllAttach() override
    {
        usual();
        SlidingPart::afterOnAllAttach();
    }
    void afterOnUpdate() override
    {
        SlidingPart::afterOnUpdate();
        if (isOff()) return usual(); // at which it goes on again
        const float turn = 240 * StepTime, left = (shut ? shutAt : 0) - m_roll;
        m_roll += std::clamp(left, -turn, turn);
        if (left != 0) show();
    }
private:
    void usual() { shut = false, m_roll = 0; }
};

SCENE_TYPE(sig516GasKey)
#include "sig516gaskey.moc"
