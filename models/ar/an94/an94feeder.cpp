#include "models/common/feeding/feed.h"

// A round comes in two steps: while the carrier runs back, the rammer is drawn forward by its cable, and takes the next one from
// the magazine onto the feeder. There the bolt finds it as it returns. A carrier that is let go before it has emptied the chamber
// leaves a round there that nothing takes: with another one pressing from below, it blocks the rammer, and so the carrier.
class An94Feeder : public RoundStack { // its own position: the base of the round that lies there
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, carrier)
    SCENE_WHEN(ramsWhen, true) // the cable takes the rammer along
    SCENE_TELLS(bool, blocked, state() == Loaded && feed->state() == Feed::Chambered && feed->hasRoundToFeed())
    SCENE_TELLS(float, filled, count > 0 ? m_at : 0) // 0 .. 1 as a round comes in
    SOUND_OPTION(soundBlocked)
    SCENE_STATES(Empty, Loaded)
    int state() const override { return filled() == 1; }
    bool belongsToPart() const override { return false; }

    void setUp() override
    {
        RoundStack::setUp();
        m_lips = feed->lips - localPosition();
    }
    void resetInPlace() override { fill(game->isDetaching()); } // the weapon lies there with one in the chamber, and the next one here
    void onMove() override
    {
        constexpr float From = 0.25f, To = 0.85f; // of the carrier's way
        const float back = carrier->isFitted() ? carrier->back() : 0;
        const bool wasBehind = std::exchange(m_isBehind, back < From);
        const bool passesLips = wasBehind && !m_isBehind;
        if (passesLips && count == 0 && ramsWhen() && feed->hasRoundToFeed()) takeNext();
        if (m_at < 1 && !feed->magazine->isFitted()) { // it goes with the magazine that is taken out
            feed->stack->addOne();
            fill(false);
        }
        m_at = std::clamp((back - From) / (To - From), m_at, 1.0f);
        if (blocked() && back < From) audio->playOnce(soundBlocked);
        else if (!blocked()) audio->setReady(soundBlocked, true);
        RoundStack::onMove();
    }

protected:
    Pose placeOf(int above) const override
    {
        return Pose{(m_lips + QVector3D(0, m_side, 0)) * (1 - m_at), {}} * RoundStack::placeOf(above);
    }
private:
    void takeNext()
    {
        m_side = feed->stack->sideOf(feed->stack->count);
        feed->stack->removeOne();
        addOne();
        m_at = 0;
    }
    void fill(bool round)
    {
        m_at = 1;
        reload(round);
    }
    bool m_isBehind = true; // the rammer is behind the magazine's next round
    QVector3D m_lips; // of the magazine, relative to where the round lies on the feeder
    float m_at = 1; // how far the round has come from the lips: 0 .. 1
    float m_side = 0; // to which side of the magazine it lay there, in units
};

SCENE_TYPE(An94Feeder)
#include "an94feeder.moc"
