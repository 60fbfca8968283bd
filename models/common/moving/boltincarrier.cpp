#include "carrier.h"
#include "engine/curve.h"

// A bolt in its carrier, which first moves it along its first stretch, and so unlocks it. If it comes off in another way, `unlocks` says on
// which it unlocks.
class BoltInCarrier : public SlidingPart {
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, carrier)
    // how far the carrier moves the bolt: fraction of the carrier's way, fraction of the stretch, fraction, fraction ...
    SCENE_REQUIRED(QList<qreal>, led)
    SCENE_OPTION(Way *, unlocks, nullptr) // on the carrier: from locked to where it comes off; on the receiver: the bolt's whole way back
    SCENE_OPTION(QVector3D, lockedAngle, {}) // additional angle of the locked bolt
    SCENE_OPTION(QList<qreal>, turns,
                 {}) // how much of lockedAngle: fraction of the carrier's way, fraction of the angle, fraction, fraction ...
    SCENE_WHEN(ridesWhen, true) // the carrier moves the bolt only while this holds
    // a finger moves the bolt along `unlocks` while this holds: it runs in the receiver, without its carrier
    SCENE_WHEN(runsFreeWhen, false)
    SCENE_VALUE(float, back, 1) // how far back it is on `unlocks`: 0 locked .. 1 where it comes off
protected:
    bool isDrawn() const override
    {
        if (!runsFreeWhen()) return SlidingPart::isDrawn();
        const bool isDrawnOut = drawnOn(*stretches()[0]) > -finger.fractionDrawn(unlocks); // rather than forward
        return SlidingPart::isDrawn() && isDrawnOut && back > 0.7f;
    }
    void onFitted() override { m_back = 1; }
    bool isOverWay(const Seat &seat) const override
    {
        return SlidingPart::isOverWay(seat) || (unlocks && isOver(unlocks, homeAngles, homeAngles));
    }
    void resetInPlace() override
    {
        SlidingPart::resetInPlace();
        ride();
    }
    void moveFitted() override
    {
        if (ridesWhen()) ride();
    }
private:
    void ride()
    {
        const float ledTo = valueAt(led, carrier->back());
        if (carrier->isFitted()) m_back = ledTo;
        else if (!runsFreeWhen()) m_back = 1;
        else if (held) m_back = std::clamp(back + finger.fractionDrawn(unlocks), 0.0f, 1.0f);
        if (unlocks) putOnWay(back, unlocks);
        else setOut(ledTo);
        if (!turns.isEmpty()) setLocalAngles(homeAngles + lockedAngle * valueAt(turns, carrier->back()));
    }
};

SCENE_TYPE(BoltInCarrier)
#include "boltincarrier.moc"
