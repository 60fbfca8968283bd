// The magazine of a pump or lever action, and what lifts its rounds.
#pragma once
#include "models/common/carrier.h"
#include "engine/curve.h"
#include "models/common/toploadedstack.h"

// A tube under the barrel, in which the rounds lie one behind the other. The newest is at its mouth. A finger pushes them
// in past the latch, and draws them out again: touched, the tube lets the first one go.
class TubeMagazine : public TopLoadedStack {
    Q_OBJECT
    SCENE_WHEN(heldBack, false) // its column rests on the second latch, a little further in
public:
    bool canTake() const override { return open() && kept(); } // a full one stops the round on its way in
    bool isLocked() const override { return DetailController::isLocked() || !open() || pressedIn > 0; }
    void onTaken() override { if (count > 0) TopLoadedStack::onTaken(); } // an empty one may hand the finger on
protected:
    float columnPressed() const override { return std::max(TopLoadedStack::columnPressed(), heldBack() ? 0.035f : 0); }
    Pose place(float depth, float) const override { return {{-depth * pitch, 0, 0}, {}}; }
};

// Lifts the round that the tube lets go. The action catches it at the rear of its way, and coming home brings it up to
// where the bolt takes the round. Whoever turns back before that finds the round on the lifter again.
class Lifter : public TopLoadedStack { // its own position: the base of the round that lies on it
    Q_OBJECT
    SCENE_PART(TubeMagazine*, tube)
    SCENE_PART(Carrier*, carrier)
    SCENE_FIELD(QList<qreal>, led) // share of the carrier's way, share of the lift, share, share ...; caught at the last of them, free before the first
    SCENE_FIELD(QVector3D, liftsTo) // where the round's base then is
    SCENE_OPTION(QList<qreal>, raised, {}) // likewise, where the opening action already lifts it
    SCENE_OPTION(QVector3D, liftedAngle, {})
    SCENE_OPTION(QVector3D, over, {}) // of two that it can hold, the base of the upper one, before the chamber
    SCENE_OPTION(bool, inLine, false) // a round pushed into the tube comes to lie on it, and pushes the one there on
    SCENE_WHEN(takes, true) // the tube lets one go onto it, one a stroke
    Q_PROPERTY(float lift MEMBER m_lift) // what is seen of it asks for that: 0 down .. 1
    SCENE_STATES(Empty, Loaded, Arriving)
    Lifter() { capacity = 1; pitch = 0; loaded = 0; }
    int phase() const override { return TopLoadedStack::phase() == 0 ? Empty : m_arrived < 1 ? Arriving : Loaded; }
    bool isLocked() const override { return TopLoadedStack::isLocked() || m_arrived < 1; }
    void onStart() override;
    void onAllAttach() override;
    void onUpdate() override;
    void take() override;
protected:
    float columnPressed() const override { return 0; }
    Pose placeOf(int above) const override;
private:
    void rise();
    Curve m_led{}, m_raised{};
    QVector3D m_way; // up
    bool m_isCaught = false, m_hasTaken = false; // in this stroke
    float m_lift = 0, m_arrived = 1;
};
