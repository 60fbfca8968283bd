#include "carrier.h"
#include "models/common/feeding/feed.h"

// A bolt that strikes as its spring closes it: an open bolt the round that it has brought along, and any a barrel that nothing holds.
class StrikingBolt : public Carrier {
    Q_OBJECT
    SCENE_OPTION(Feed *, fires, nullptr) // what an open bolt fires
    SCENE_OPTION(float, firesFrom, 0.1f) // drawn back by more than this fraction of its stroke and let go, it strikes
    // a finger that closes it this fast fires, too: fraction of its stroke in a pass. 0: at any speed, since its firing pin stands out
    SCENE_OPTION(float, firesAtSpeed, 1)
    SCENE_WHEN(barrelFixedWhen, true) // the barrel is held in its place. The bolt strikes a loose one without firing
    SCENE_VALUE(bool, hitsBarrel, false) // the bolt has just closed against a loose barrel
public:
    bool isOpenBolt() const override { return fires; }
    Texts::TextLine whyNoShot() const override
    {
        if (!fires) return Carrier::whyNoShot();
        if (!barrelFixedWhen()) return Texts::NotAssembled;
        const Texts::TextLine why = fires->whyNoShot();
        return why == Texts::NoText && !caught ? Texts::NotReady : why;
    }
protected:
    void resetInPlace() override
    {
        Carrier::resetInPlace();
        m_isArmed = m_hitsBarrel = false;
    }
    void onCheckState() override
    {
        m_hitsBarrel = false;
        if (isFitted()) strikeIfClosed();
        Carrier::onCheckState();
    }
private:
    // Closed by hand or by its handle, or without a spring, it does not strike, unless its firing pin always stands out.
    void strikeIfClosed()
    {
        const bool isEased = firesAtSpeed > 0 && (held || !sprungWhen() || isLedHome());
        m_isArmed = back() > firesFrom || (m_isArmed && !isEased);
        if (!isClosed() || fliesBack) return;
        const bool isPushedHard = held && -finger.fractionDrawn(stroke) > firesAtSpeed;
        m_hitsBarrel = m_isArmed && !barrelFixedWhen();
        const bool canFire = fires && !hitsBarrel;
        if (canFire && (m_isArmed || isPushedHard)) fires->strike();
        if (!canFire || fires->state() == Feed::Chambered) m_isArmed = false; // else the round gets there just after the bolt
    }
    bool isLedHome() const // it follows its handle, which is in the user's hand
    {
        const Detail *leader = m_stops.front.stop ? ownerOf(m_stops.front.stop->on) : nullptr;
        return leader && leader->held && m_stops.isAtFront(back());
    }
    bool m_isArmed = false; // it was far enough back to strike as its spring closes it
};

SCENE_TYPE(StrikingBolt)
#include "strikingbolt.moc"
