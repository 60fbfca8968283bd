#include "core/slidingpart.h"

// The bayonet fits its socket either way: pointing back it is stowed, pointing forward it is fixed. A hand that takes it by
// the tip turns it to be fixed, one that takes it by its socket turns it back.
class Fg42Bayonet : public SlidingPart {
    Q_OBJECT
    SCENE_TELLS(bool, reversed, !m_turned.isNull())
protected:
    void onTaken() override
    {
        SlidingPart::onTaken();
        constexpr float Tip = 0.4f, Socket = 0.15f; // units from its origin, in the socket
        const float away = (finger.grabPoint() - worldPosition()).length();
        m_toFix = away > Tip || (reversed() && away > Socket);
    }
    void onMove() override
    {
        if (finger.tookLoose && finger.hasMoved) m_turned = {0, m_toFix ? 180.0f : 0.0f, 0}; // a mere touch leaves it as it lies
        SlidingPart::onMove();
    }
    QQuaternion tableRotation() const override { return SlidingPart::tableRotation() * QQuaternion::fromEulerAngles(m_turned); }
private:
    bool m_toFix = false; // the finger has taken it so
};

SCENE_TYPE(Fg42Bayonet)
#include "fg42bayonet.moc"
