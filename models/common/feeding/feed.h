// What brings rounds through an action, one at a time. The closing bolt takes one from the magazine's lips up the ramp into the chamber;
// the extractor draws it back, and it is thrown out. A round on the `tray`, in front of the open bolt, comes first. Its state tells where
// that one round is, and this node moves with it: the origin is the round's base.
#pragma once
#include "models/common/firing/fireable.h"
#include "models/common/firing/projectile.h"
#include "cases.h"
#include "models/common/moving/carrier.h"
#include "roundstack.h"

class Feed : public Fireable {
    Q_OBJECT
    SCENE_NEIGHBOUR(Cases *, cases)
    SCENE_NEIGHBOUR_IF_ANY(RoundStack *, stack) // the rounds of the magazine
    SCENE_NEEDED(stack)
    SCENE_OPTION(RoundStack *, tray, nullptr)
    SCENE_NEIGHBOUR(Detail *, magazine) // the part without which no rounds come: where the magazine is fixed, what closes or carries it
    SCENE_NEIGHBOUR(Carrier *, carrier)
    SCENE_NEIGHBOUR_IF_ANY(Detail *, bolt) // default: the carrier
    SCENE_OPTION(QVector3D, face, {}) // the closed bolt's face, on which the chambered round's base rests
    SCENE_NEIGHBOUR(Projectile *, bullet)
    SCENE_REQUIRED(float, muzzleSpeed) // m/s
    SCENE_ABOVE_0(muzzleSpeed)
    // recoil drives the action, from the moment of the shot; else gas does, once the bullet has passed. Slow motion shows it
    SCENE_OPTION(bool, recoilDriven, false)
    SCENE_OPTION(bool, startsLoaded, false) // a round is in the chamber when taking apart begins; it always is before a closed bolt
    SCENE_OPTION(bool, firingLoaded, false) // there is one when firing mode begins, too
    SCENE_WHEN(reachesRoundsWhen, true) // the magazine's rounds lie where the bolt reaches them
    SCENE_WHEN(fallsOutWhen, false) // the round falls out of the chamber while this holds, because no barrel surrounds it
    SCENE_WHEN(keepsRoundWhen, false) // the round stays on the bolt, wherever that goes, while this holds
    SCENE_OPTION(bool, risesEarly, false) // a round rises to the lips while the bolt is still behind them, not only when the bolt passes
    SCENE_NEIGHBOUR_IF_ANY(Mover *, extractor) // snaps over each round's rim. homeAngles: closed; endAngles: pushed aside
    SCENE_NEIGHBOUR_IF_ANY(Way *, feedWay) // the way of a round's base: from the lips over the ramp into the chamber
    SCENE_NEEDED(feedWay)
    SCENE_NEIGHBOUR_IF_ANY(Way *, chamberWay) // the way of its base from the chamber straight back to the port
    SCENE_OPTION(QVector3D, lips, Unset) // where the base is at the lips; default: the position of the stack
    SCENE_OPTION(QVector3D, ramp, Unset) // where the base is when the round's nose reaches the bore
    SCENE_OPTION(float, ejectsAt, 0) // the x coordinate at which the round is thrown out
    SCENE_OPTION(QVector3D, lipsAngle, {}) // the round's angles at the lips
    SCENE_OPTION(QVector3D, rampAngle, {}) // the round's angles when its base is at `ramp`
    SCENE_OPTION(QVector3D, ejectAngle, QVector3D(0, 0, 20)) // the round's angles when it is thrown out
    SCENE_TELLS(bool, ranDry, well.magazine->isFitted() && well.stack->count == 0) // the follower of an empty magazine is up
    SCENE_STATES(Feeding, Chambered, Empty) // the round is on its way from the magazine; in the chamber or on the bolt; gone
    Feed() { visible = false; }

    bool isAmmunition() const override { return true; }
    int state() const override { return m_state; }
    void onRead() override;
    void setUp() override;
    void begin() override;

    void strike() override
    {
        if (m_state == Chambered && !isFired() && hasBolt() && !fallsOutWhen()) fire();
    }
    Texts::TextLine whyNoShot() const override;
    virtual void toChamber(); // a round is in the chamber
    void giveBack(); // one that is not in the chamber yet lies in the magazine or on the tray again
    bool hasRoundToFeed() const { return well.magazine->isFitted() && well.stack->hasTop(); }
    // the stack's top round has left it, and is seen here instead
    bool hasTakenTopOf(const RoundStack *from) const { return m_state == Feeding && visible && m_source == from; }
    virtual bool isBoltOverTop() const
    {
        return well.magazine->isFitted() && hasBolt() && reachesRoundsWhen() && !isBoltBehind(well.feedWay);
    }
    bool isFired() const { return m_round->isFired; } // what is in the chamber is only a case
    // What feeds it now: as the scene says, until another magazine that fits goes in
    struct Well {
        Detail *magazine = nullptr;
        RoundStack *stack = nullptr;
        const Way *feedWay = nullptr;
    } well;
    bool isBoltBehindRound = false; // the next one, which it takes along when it closes

protected:
    Round *m_round = nullptr; // what is seen of it
    int m_state = Empty;
    void onMove() override;
    void onCheckState() override;
    void putOn(State next, const Way *way);
    void take(RoundStack *from); // its top round, which then lies at the start of its way
    void fire();
    void eject(); // throws it out
    void unload(); // there is no round any more

private:
    bool hasBolt() const { return !bolt->isOff() && !carrier->isOff(); }
    bool isLaidIn() const { return tray && tray->count > 0; }
    bool canTakeFrom(const RoundStack *source) const
    {
        return hasBolt() && (source == tray ? isLaidIn() : reachesRoundsWhen() && hasRoundToFeed());
    }
    const Node *startFrom(const RoundStack *source) const { return source == tray ? static_cast<const Node *>(tray) : well.feedWay; }
    void passRim()
    {
        if (extractor) extractor->setLocalAngles(extractor->endAngles);
    }
    // measured along the chamber's own way, so that it does not matter in which direction the weapon points
    QVector3D backward() const { return chamberWay->span().normalized(); }
    float behindChamber(QVector3D at) const { return QVector3D::dotProduct(at - chamberWay->worldPosition(), backward()); } // units
    float boltAt() const { return behindChamber(bolt->planToWorld() * face); } // by its place: its handle can move the bolt home, too
    bool isBoltBehind(const Node *place) const { return boltAt() > behindChamber(place->worldPosition()); }
    void rideBeforeBolt();
    void levelOut(float gone); // fraction of its way into the chamber
    void rideOnBolt();
    bool isDrawnOut() const;
    RoundStack *m_source = nullptr; // where the round comes from, and counts until it is in the chamber
    float m_thrownOutAt = -1; // time at which the last round was thrown out, s
};
