// Rimmed rounds cannot be pushed forward out of their links. As the carrier comes back, its claw draws the next one out to
// the rear, and the cover's lever presses it down before the bolt. There it waits: `feed` takes it from this part, whose
// own bounds are the way on which a finger lifts it out through the open cover.
#pragma once
#include "models/common/belt/belt.h"

class PkmBelt : public LinkBelt { // moves on as the carrier comes back, not as it runs home
    Q_OBJECT
public:
    void giveRound();
    void takeBack();
    bool advance(float back) override;
};

class PkmBox : public Belt { // feeds by way of the inserter
    Q_OBJECT
protected:
    void onHome() override {}
};

class PkmInserter : public DetailFixed {
    Q_OBJECT
    SCENE_PART(Carrier*, carrier)
    SCENE_PART(PkmBelt*, belt)
    SCENE_PART(CartridgeStack*, waiting) // room for one, where it waits for the bolt
    SCENE_PART(Node*, drawn)               // the round on its way
    SCENE_FIELD(Segment*, way)                // of its base: in the link .. out of it .. before the bolt
    SCENE_PART(BulletPool*, pool)
    SCENE_PART(Node*, outlet)             // its z axis is the way on which a round leaves that a finger takes out
    SCENE_WHEN(gripsWhen, true)                    // the claw: there is a belt in its reach
    SCENE_WHEN(holds, true)                        // the cover presses rounds down; without it a drawn one flies out
public:
    enum State { Waiting, Drawn, Empty };
    Q_ENUM(State)
    int phase() const override { return m_state; }
    bool isLocked() const override { return DetailController::isLocked() || m_state != Waiting; }
protected:
    void afterOnStart() override;
    void afterOnAllAttach() override { start(1); }
    void afterOnAllDetach() override { start(0); }
    void afterOnUpdate() override;
private:
    void start(int rounds);
    void enter(State next);
    void throwOut();
    State m_state = Empty;
    float m_lifted = 0;
};
