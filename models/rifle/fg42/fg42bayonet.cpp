#include "models/common/moving/slidingpart.h"

// The bayonet fits its socket either way: pointing back it is stowed, pointing forward it is fixed. A hand that takes it by
// the tip turns it to be fixed, one that takes it by its socket turns it back.
class Fg42Bayonet : public SlidingPart {
    Q_OBJECT
    SCENE_VALUE(bool, reversed, false)
protected:
    void onTaken() override
    {
        SlidingPart::onTaken();
        constexpr float Tip = 0.4f, Socket = 0.15f; // units from its origin, in the socket
        const float away = (finger.grabPoint() - worldPosition()).length();
        m_toFix = away > Tip || (reversed && away > Socket);
    }
    void onMove() override
    {
        if (finger.tookLoose && finger.hasMoved) turnRound(m_toFix); // a mere touch leaves it as it lies
        SlidingPart::onMove();
    }
    void resetInPlace() override
    {
        turnRound(false);
        SlidingPart::resetInPlace();
    }
private:
    void turnRound(bool toFix) // in the hand, on the table and on the weapon
    {
        reversed = toFix;
        homeAngles = handAngles = tableAngles = {0, toFix ? 180.0f : 0.0f, 0};
        for (Stretch *stretch : std::as_const(m_stretches)) stretch->turnsFrom = stretch->turnsTo = homeAngles;
    }
    bool m_toFix = false; // the finger has taken it so
};

SCENE_TYPE(Fg42Bayonet)
#include "fg42bayonet.moc"
