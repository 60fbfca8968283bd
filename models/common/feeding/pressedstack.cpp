#include "engine/curve.h"
#include "magazine.h"

// Rounds that the bolt, or the carrier alone, presses down, as it does the follower. How far: fraction of the carrier's way, rounds,
// fraction ...
class PressedStack : public RoundStack {
    Q_OBJECT
    SCENE_REQUIRED(QList<qreal>, byBolt)
    SCENE_REQUIRED(QList<qreal>, byCarrier)
    SCENE_REQUIRED(QList<qreal>, followerByBolt)
    SCENE_REQUIRED(QList<qreal>, followerByCarrier)
protected:
    float columnPressed() const override
    {
        const auto *own = qobject_cast<const SlidingPart *>(m_magazine);
        const bool isGoingIn = own && own->state() == 1; // on its first stretch
        const bool isUnderCarrier = feed->carrier->isFitted() && feed->carrier->state() != Carrier::FarBack;
        if (isGoingIn && isUnderCarrier) return std::max(0.0f, 1 - own->out() * own->firstWay()->span().length() / pitch);
        const bool isRoundLeaving = feed->state() == Feed::Feeding || (feed->state() == Feed::Empty && feed->isBoltBehindRound);
        return isRoundLeaving ? 0 : pressed(byBolt, byCarrier);
    }
    float followerPressed() const override { return pressed(followerByBolt, followerByCarrier); }
private:
    float pressed(const QList<qreal> &byBolt, const QList<qreal> &byCarrier) const
    {
        if (!feed->well.magazine->isFitted() || !feed->reachesRoundsWhen() || feed->carrier->state() == Carrier::Off) return 0;
        return valueAt(feed->bolt->isOff() ? byCarrier : byBolt, feed->carrier->back());
    }
};

SCENE_TYPE(PressedStack)
#include "pressedstack.moc"
