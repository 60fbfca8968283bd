#include "core/slidingpart.h"

// Pins that are all alike: a loose one goes into any free hole to which it is brought, if there is a part in that for it to hold.
//
//     PinHole { id: stockHole; position: "0.6,0,-0.1" } // a condition asks: stockHole.Filled
//     AnyHolePart { id: pin1; hole: stockHole; holes: [stockHole, gripHole]; fittedAt: "0.6,0,-0.1"; Stretch { to: "0.6,-0.35,-0.1" } }
class AnyHolePart;

class PinHole : public Piece { // a hole for any of several pins; its position is that of the middle of a fitted one
    Q_OBJECT
    SCENE_WHEN(fitsWhen, true) // a pin can go in only while this holds: there is a part for it to hold
    SCENE_WHEN(freeWhen, true) // pins can go in and out only while this holds: no part covers the hole
    SCENE_STATES(Empty, Filled)
    int state() const override;
    bool isFree() const { return !takenBy() && fitsWhen() && freeWhen(); }
    const AnyHolePart *takenBy() const; // the pin that is in it, or on its way; or null
    QList<AnyHolePart *> pins; // that can go into it
};

class AnyHolePart : public SlidingPart { // the scene lays it in its first hole, with one Stretch
    Q_OBJECT
    SCENE_NEIGHBOUR(PinHole *, hole) // the hole in which the pin is when the weapon is assembled
    SCENE_REQUIRED(QQmlScriptString, holes)
public:
    QString fault() const override
    {
        if (stretches().size() > 1) return "it takes a single Stretch, which leads out of any of its holes";
        return nodesListed(holes).contains(hole) ? SlidingPart::fault() : "its own hole is none of its holes";
    }
    void begin() override { aimAt(hole), SlidingPart::begin(); }
    const PinHole *entered() const { return isOff() ? nullptr : m_aimedAt; } // or on its way into it or out of it
    bool isLocked() const override { return SlidingPart::isLocked() || (isFitted() && !m_aimedAt->freeWhen()); }
protected:
    void setUp() override
    {
        SlidingPart::setUp();
        for (Node *node : nodesListed(holes))
            if (auto *each = qobject_cast<PinHole *>(node)) m_holes += each;
        for (PinHole *each : std::as_const(m_holes)) each->pins += this;
        m_aimedAt = hole;
    }
    void onFitted() override
    {
        if (held) return;
        for (AnyHolePart *own : std::as_const(m_aimedAt->pins))
            if (own->hole == m_aimedAt && own->isOff() && !own->held) return changePlaces(own);
    }
    bool canFit(const Seat &seat) const override { return m_aimedAt->isFree() && SlidingPart::canFit(seat); }
    // Carried, or with its hole taken by another pin, it turns to the free hole that is nearest on the screen.
    void onMove() override
    {
        if (isOff() && (held || m_aimedAt->takenBy())) aimAtNearest();
        SlidingPart::onMove();
    }
private:
    void aimAtNearest()
    {
        PinHole *nearest = nullptr;
        for (PinHole *each : std::as_const(m_holes))
            if (each->isFree() && (!nearest || distanceTo(each) < distanceTo(nearest))) nearest = each;
        if (nearest && nearest != m_aimedAt) aimAt(nearest);
    }
    float distanceTo(const PinHole *each) const // on the screen, from the pin to the point where it would go in
    {
        return offsetFromSight(each->worldPose() * lastWay()->end->localPosition()).length();
    }
    // Nobody can tell two pins apart, so the hole gets its own, the one that a lesson shows, and this pin lies where that lay.
    void changePlaces(AnyHolePart *own)
    {
        const Pose lay = own->worldPose();
        own->aimAt(m_aimedAt);
        own->setWorldPose(worldPose());
        own->enterStretch(On, 0);
        setWorldPose(lay);
        enter(Off);
    }
    void aimAt(PinHole *next)
    {
        m_aimedAt = next;
        lastWay()->setWorldPose(next->worldPose());
        m_seats.front().hangOn(next->hangsOn()); // a pin in a folding stock moves with the stock
    }
    QList<PinHole *> m_holes;
    PinHole *m_aimedAt = nullptr; // in which it is, or into which it would go
};

int PinHole::state() const { return takenBy() && takenBy()->isFitted(); }

const AnyHolePart *PinHole::takenBy() const
{
    const auto pin = std::ranges::find(pins, this, &AnyHolePart::entered);
    return pin == pins.end() ? nullptr : *pin;
}

SCENE_TYPE(PinHole)
SCENE_TYPE(AnyHolePart)
#include "anyholepart.moc"
