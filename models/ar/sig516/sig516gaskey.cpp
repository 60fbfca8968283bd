#include "core/slidingpart.h"

// The gas key closes the gas block ahead of the piston. Each time it is let go in its seat it has turned to its other setting,
// which shuts the gas off: then every shot is loaded by hand. Held on, it comes out.
class Sig516GasKey : public SlidingPart {
    Q_OBJECT
    SCENE_TELLS(bool, shut, !m_turned.isNull())
    SCENE_REQUIRED(float, shutAt) // degrees round its own length
protected:
    void onLetGo() override
    {
        constexpr int Unscrewed = 1; // its first stretch
        if (!isOff() && m_stage <= Unscrewed && finger.tookFitted) {
            m_turned = {shut() ? 0 : shutAt, 0, 0};
            updatePose();
            game->trace(objectName() + (shut() ? ": shut" : ": open"));
            audio->play("latchLight");
        }
        SlidingPart::onLetGo();
    }
    void onMove() override
    {
        SlidingPart::onMove();
        if (isOff()) m_turned = {}; // as it goes on again
    }
};

SCENE_TYPE(Sig516GasKey)
#include "sig516gaskey.moc"
