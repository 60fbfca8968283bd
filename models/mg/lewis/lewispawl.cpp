#include "models/common/moving/carrier.h"

// Keeps the clock spring wound while the grip, which lifts it, is off: it clicks over the wheel's teeth as the rod is drawn
// back, and lets that come no further forward than the last of them.
class LewisPawl : public DetailFixed { // homeAngles: lifted; endAngles: behind a tooth
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, rod)
    SCENE_NEIGHBOUR(Node *, tooth) // where that stops the rod
    SCENE_WHEN(liftedWhen, false)
    SCENE_VALUE(float, wound, 0) // fraction of the rod's way that it holds
    SCENE_STATES(Lifted, Holding)
protected:
    void onMove() override
    {
        const bool drops = m_state == Lifted;
        m_state = liftedWhen() ? Lifted : Holding;
        if (m_state == Lifted) {
            m_wound = 0;
            return turnToward(homeAngles, turnSpeed);
        }
        constexpr float Teeth = 18; // pass it as the rod goes all its way
        const float passed = rod->back() * Teeth + 0.01f, whole = std::floor(passed);
        if (whole / Teeth > wound) {
            m_wound = whole / Teeth;
            if (!drops) audio->play("screwClick");
        }
        tooth->setWorldPosition(rod->stroke->worldPosition() + rod->stroke->span() * wound);
        setFraction(1 - 0.6f * (passed - whole)); // it climbs the next one
    }
};

SCENE_TYPE(LewisPawl)
#include "lewispawl.moc"
