#include "models/common/revolver/cylinder.h"

// The hand also presses the cylinder forward, over the end of the barrel. Turned by a finger with the gate open, it comes to rest with a
// chamber at the gate, not under the hammer.
class NagantCylinder : public Cylinder {
    Q_OBJECT
    SCENE_WHEN(toGateWhen, false)
protected:
    void resetInPlace() override
    {
        m_isTurnedByFinger = false;
        Cylinder::resetInPlace();
    }
    void onMove() override
    {
        constexpr float Pressed = 0.010f; // units
        Cylinder::onMove();
        if (m_handAt > 0 && !toGateWhen()) m_isTurnedByFinger = false;
        if (held && finger.hasMoved && turnsWhen()) m_isTurnedByFinger = true;
        if (!isFitted()) return;
        updatePose();
        setWorldPosition(worldPosition() - right() * m_handAt * Pressed);
    }
    void settle(float pushed) override
    {
        const float gate =
            std::fmod(chambers->gateAt * float(chambers->count) / 360, 1.0f); // as a fraction of the turn to the next chamber
        if (m_isTurnedByFinger && toGateWhen() && pushed == 0) goToward(std::round(m_past - gate) + gate);
        else Cylinder::settle(pushed);
    }
    bool isHandEngaged() const override { return toGateWhen(); } // by the open gate
private:
    bool m_isTurnedByFinger = false;
};

SCENE_TYPE(NagantCylinder)
#include "nagantcylinder.moc"
