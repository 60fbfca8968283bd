#include "models/common/feeding/feed.h"

// Here the breech stands still and the barrel runs. Forward, it leaves the case behind, which is thrown out; coming back it
// meets the next round half way up from the magazine, and takes it over. Drawn forward once more before it is home, it finds
// that round in its way: the round is thrown out whole.
class Schwarzlose1908Feed : public Feed {
    Q_OBJECT
public:
    bool isBoltOverTop() const override { return false; } // nor is the barrel
protected:
    void onMove() override
    {
        if (m_state == Feeding) ride(std::clamp(1 - carrier->back() / Leaves, 0.0f, 1.0f));
        if (m_state == Chambered) putAt(chamberWay, {});
    }
    void onCheckState() override
    {
        const float forward = carrier->back();
        const bool isLoaded = hasRoundToFeed() && carrier->state() != Carrier::Off;
        if (!isLoaded) giveBack();
        isBoltBehindRound = isLoaded && (isBoltBehindRound || forward > Waits); // here: the barrel is ahead of it
        if (m_state == Chambered && forward > Leaves) eject();
        else if (m_state == Feeding && carrier->state() == Carrier::Closed) toChamber();
        else if (m_state == Feeding && m_up > 0.5f && forward > Waits) { // it is in the barrel's way
            stack->removeOne();
            eject();
        } else if (m_state == Empty && isBoltBehindRound && forward < Leaves) {
            take(stack);
            m_up = 0;
            isBoltBehindRound = false;
        }
        if (extractor) extractor->turnToward(extractor->homeAngles, 600);
    }
private:
    static constexpr float Leaves = 0.82f, Waits = 0.9f; // fractions of the barrel's way
    // From the magazine's lips over the ramp to the breech. Past the ramp nothing takes it back.
    void ride(float fraction)
    {
        if (m_up > 0.5f) fraction = std::max(m_up, fraction);
        m_up = fraction;
        const bool isOnRamp = fraction > 0.5f;
        putOnWay(isOnRamp ? fraction * 2 - 1 : fraction * 2, isOnRamp ? feedWay->next : feedWay);
        setLocalAngles(rampAngle * (1 - std::abs(fraction * 2 - 1)));
    }
    float m_up = 0; // fraction of its way from the lips to the breech
};

SCENE_TYPE(Schwarzlose1908Feed)
#include "schwarzlose1908feed.moc"
