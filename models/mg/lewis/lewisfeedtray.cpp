#include "models/common/feeding/feed.h"

// As the rod runs back, the arm lays the next round down before the bolt. When the pan is lifted off then, that one stays there,
// and is fired before any other.
class LewisFeedTray : public RoundStack { // its own position: the base of that round
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, rod)
    bool belongsToPart() const override { return false; }
    void resetInPlace() override { reload(0); }
    void onMove() override
    {
        constexpr float LaidDown = 0.84f; // fraction of the rod's way
        const bool isPanOn = feed->magazine->isFitted();
        const bool isLiftedOff = std::exchange(m_wasPanOn, isPanOn) && !isPanOn;
        const bool isLaidDown = feed->stack->count > 0 && rod->isFitted() && rod->back() > LaidDown;
        if (isLiftedOff && isLaidDown && count == 0) {
            feed->stack->removeOne();
            addOne();
        }
        RoundStack::onMove();
    }
private:
    bool m_wasPanOn = false;
};

SCENE_TYPE(LewisFeedTray)
#include "lewisfeedtray.moc"
