#include "models/common/revolver/cylinder.h"

// The hand also presses the cylinder forward, over the end of the barrel. Turned by a finger with the gate open, it comes to rest with a
// chamber at the gate, not under the hammer.
class NagantCylinder : public Cylinder {
    Q_OBJECT
    SCENE_WHEN(toGateWhen, false)
protected:
    void resetInPlace() override
    {
        m_isAtGate = false;
        Cylinder::resetInPlace();
    }
    void onMove() override
    {
        constexpr float Pressed = 0.010f; // units
        Cylinder::onMove();
        m_isAtGate = toGateWhen() && (m_isAtGate || m_isFree);
        if (!isFitted()) return;
        updatePose();
        setWorldPosition(worldPosition() - right() * turnedByLockwork() * Pressed);
    }
    float restsAt(float pushed) const override
    {
        const float gate = std::fmod(chambers->gateAt * float(chambers->count) / 360, 1.0f); // as a share of the turn to the next chamber
        return m_isAtGate && pushed == 0 ? std::round(m_past - gate) + gate : Cylinder::restsAt(pushed);
    }
    bool isHandEngaged() const override { return toGateWhen(); } // by the open gate
private:
    bool m_isAtGate = false;
};

SCENE_TYPE(NagantCylinder)
#include "nagantcylinder.moc"
