#include "models/common/moving/slidingpart.h"

// The gas key closes the gas block ahead of the piston. Each time it is let go in its seat it has turned to its other setting,
// which shuts the gas off: then every shot is loaded by hand. Held on, it comes out.
class Sig516GasKey : public SlidingPart {
    Q_OBJECT
    SCENE_VALUE(bool, shut, false)
    SCENE_REQUIRED(float, shutAt) // degrees round its own length
public:
    void onTouchUp() override
    {
        if (!isOff() && m_stage <= Unscrewed && isTakenFitted()) {
            set(!shut);
            updatePose();
            game->trace(objectName() + (shut ? ": shut" : ": open"));
            audio->play("latchLight");
        }
        SlidingPart::onTouchUp();
    }
protected:
    void resetInPlace() override
    {
        set(false);
        SlidingPart::resetInPlace();
    }
    void onMove() override
    {
        SlidingPart::onMove();
        if (isOff()) set(false); // at which it goes on again
    }
private:
    static constexpr int Unscrewed = 1; // its first stretch
    void set(bool shuts)
    {
        shut = shuts;
        m_roll = shut ? shutAt : 0;
    }
};

SCENE_TYPE(Sig516GasKey)
#include "sig516gaskey.moc"
