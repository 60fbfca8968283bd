// A part that fits in more than one place.
#pragma once
#include "slidingpart.h"

// A second place where the same part fits: `orInto: OtherSeat { fittedAt: "2.45,0,-0.5"; fitsWhen: stock.On; Stretch { ... } }`
class OtherSeat : public Node {
    Q_OBJECT
    SCENE_REQUIRED(QVector3D, fittedAt)
    SCENE_OPTION(QVector3D, homeAngles, {}) // its angles there, and while it is carried
    SCENE_WHEN(fitsWhen, true)
    SCENE_OPTION(Node *, fittedTo, nullptr) // what carries this seat, and takes the part along; default: what carries the first one
public:
    QString fault() const override { return stretches().isEmpty() ? "it needs a Stretch" : ""; }
    QList<Stretch *> stretches() const { return findChildren<Stretch *>(Qt::FindDirectChildrenOnly); }
};

class TwoSeatPart : public SlidingPart {
    Q_OBJECT
    SCENE_OPTION(OtherSeat *, orInto, nullptr)
    // for what goes on whichever side of the weapon is up: how much further it is turned on the left one; 0,0,0: it also comes off to
    // either side
    SCENE_OPTION(QVector3D, turnsOnLeft, Unset)
    SCENE_TELLS(bool, elsewhere, m_stage != Off && m_isElsewhere) // the part is in the other seat, or on its way into it or out of it
public:
    QString fault() const override
    {
        const QString fault = SlidingPart::fault();
        return fault.isEmpty() && orInto && orInto->fittedTo ? faultOfHolder(orInto->fittedTo) : fault;
    }
protected:
    bool canFit() const override { return m_isElsewhere ? orInto->fitsWhen() : SlidingPart::canFit(); }
    void setUp() override;
    void resetInPlace() override;
    void onMove() override;
    void changeSeat();
    bool m_isOnLeft = false; // it is turned for the left side of the weapon, in both seats
    bool m_isElsewhere = false; // the part uses the other seat: it is there or on its way
private:
    bool isUnusedNearer() const;
    void turnSide(bool left);
    struct {
        QList<Stretch *> stretches;
        Node *fittedTo;
        QVector3D homeAngles, handAngles;
    } m_unused; // the seat that it does not use; its own fields are about the other
};
