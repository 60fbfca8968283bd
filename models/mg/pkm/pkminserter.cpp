#include "models/common/feeding/feed.h"

// Rimmed rounds cannot be pushed forward out of their links. As the carrier comes back, its claw draws the next one out to
// the rear, and the cover's lever presses it down before the bolt. There it waits: `feed` takes it from this part, whose
// own bounds are the way on which a finger lifts it out through the open cover.
class PkmInserter : public DetailFixed {
    Q_OBJECT
    SCENE_NEEDED(slidesTo)
    SCENE_NEIGHBOUR(Feed *, feed)
    SCENE_REQUIRED(RoundStack *, belt)
    SCENE_NEIGHBOUR(RoundStack *, waiting) // room for one, where it waits for the bolt
    SCENE_NEIGHBOUR(Node *, drawnRound) // the one on its way
    SCENE_REQUIRED(Way *, way) // of its base: in the link .. out of it .. before the bolt
    SCENE_NEIGHBOUR(Node *, outlet) // its z axis is the way on which a round leaves that a finger takes out
    SCENE_WHEN(gripsWhen, true) // the claw: there is a belt in its reach
    SCENE_WHEN(pressesWhen, true) // the cover's lever; without it a drawn round flies out
    SCENE_STATES(Waiting, Drawn, Empty)
    bool isLocked() const override { return Detail::isLocked() || m_state != Waiting; }
    Texts::TextLine whyNoShot() const override { return m_state == Empty && !gripsWhen() ? Texts::NoBeltInFeed : Texts::NoText; }
    void onAllBegun() override
    {
        constexpr float OnSear = 0.94f; // fraction of the carrier's way
        if (!game->isAttaching()) feed->carrier->putOnWay(OnSear, feed->carrier->stroke); // the assembled gun is cocked
    }
protected:
    void resetInPlace() override
    {
        m_state = game->isAttaching() ? Empty : Waiting;
        setFraction(0);
        showRound();
    }
    void onMove() override
    {
        if (held) feed->giveBack(); // back from half way to the chamber
        if (m_state == Waiting && waiting->count == 0) enter(Empty); // the bolt has taken it
        if (m_state == Empty && back() < Grips && gripsWhen() && belt->count > 0) {
            belt->removeOne();
            enter(Drawn);
        }
        if (m_state == Drawn && !gripsWhen() && drawnBy() < Free) { // lifted out, the belt takes its round along
            belt->addOne();
            enter(Empty);
        }
        if (m_state == Drawn) draw();
        lift();
    }
private:
    static constexpr float Grips = 0.02f, Out = 0.84f, Down = 0.93f; // fractions of the carrier's way: down before the sear can catch that
    static constexpr float Free = 0.7f; // fraction of its way out of the link, after which that no longer holds it
    float back() const { return feed->carrier->isFitted() ? feed->carrier->back() : 1; }
    float drawnBy() const { return std::clamp((back() - Grips) / (Out - Grips), 0.0f, 1.0f); } // out of its link
    // The claw keeps pace with the carrier: out of the link, then down as the bolt's face has passed behind.
    void draw()
    {
        const QVector3D link = way->worldPosition(), out = way->end->worldPosition(), seat = way->lastEnd()->worldPosition();
        const float pressed = std::clamp((back() - Out) / (Down - Out), 0.0f, 1.0f);
        drawnRound->setWorldPosition(pressed > 0 ? out + (seat - out) * pressed : link + (out - link) * drawnBy());
        if (!pressesWhen() && drawnBy() > Free) throwOut();
        else if (pressed == 1) enter(Waiting);
    }
    void lift()
    {
        setFraction(held ? std::clamp(fraction() + finger.fractionDrawn(ownWay), 0.0f, 1.0f) : 0);
        if (!isAt(ownWay->end)) return;
        dropFinger();
        throwOut();
    }
    void enter(State next)
    {
        DetailFixed::enter(next);
        showRound();
    }
    void showRound()
    {
        drawnRound->visible = m_state == Drawn;
        waiting->reload(m_state == Waiting);
    }
    void throwOut()
    {
        outlet->setWorldPosition(m_state == Drawn ? drawnRound->worldPosition() : waiting->worldPosition());
        feed->cases->throwOut(feed->cases->nextCase(false), outlet, 0.5f, 0.5f, 0);
        audio->play("soundBulletOut");
        enter(Empty);
    }
};

SCENE_TYPE(PkmInserter)
#include "pkminserter.moc"
