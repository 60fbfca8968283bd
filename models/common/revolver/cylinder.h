// A revolver's cylinder. The lockwork's hand turns it chamber by chamber, or a finger does. Its stretches say how it comes off.
#pragma once
#include "chambers.h"
#include "models/common/feeding/refillable.h"
#include "core/slidingpart.h"

class Cylinder : public SlidingPart, public Refillable {
    Q_OBJECT
    SCENE_NEIGHBOUR(Chambers *, chambers)
    SCENE_FRACTION(hand, false) // how far the lockwork's hand has turned it toward the next chamber; 1: that is under the hammer
    SCENE_OPTION(QList<qreal>, led, {}) // how far the hand turns the cylinder: value, fraction, value, fraction ...
    SCENE_WHEN(turnsWhen, true) // a finger can turn the cylinder, in the direction in which the hand does
    SCENE_OPTION(bool, turnsBack, false) // `turnsWhen` then allows only the other direction
    SCENE_OPTION(bool, toNext, false) // a finger turns the cylinder by one chamber at a time, and must then take it again
    SCENE_WHEN(spinsWhen, false) // the cylinder turns freely in both directions, and goes on turning when it is let go
    SCENE_OPTION(float, flung, 0) // the speed at which it begins to spin when `spinsWhen` becomes true, in chambers a second
    SCENE_OPTION(bool, rolls, false) // the cylinder turns by one chamber while it is taken out of the frame
    SCENE_OPTION(float, grip, 0.2f) // the radius at which a finger turns it
    SCENE_ABOVE_0(grip)
    Q_PROPERTY(QVector3D fingerWay MEMBER fingerWay) // or the finger's way that turns it by one chamber
public:
    bool isLocked() const override { return Detail::isLocked(); } // a finger may always turn it
    bool takesRounds() const override { return chambers->passWhen.isGiven() && !chambers->isFull(); } // else no hand loads it
    void fill() override;
protected:
    bool isDrawn() const override;
    void resetInPlace() override;
    void onMove() override;
    virtual void settle(float pushed); // moves it while no finger turns it; `pushed`: as far as the lockwork's hand pushes it
    void goToward(float place);
    virtual bool isHandEngaged() const { return false; } // it does not let go of the turned cylinder, and takes it back with it
    // fractions of the way from the chamber under the hammer to the next: where the cylinder stands, and where the lockwork's hand does
    float m_past = 0, m_handAt = 0;
private:
    void turn(float handTo);
    float handGoesTo() const; // in this pass
    void spin();
    float chambersDrawn();
    void countPassed(); // the chambers that have passed the hammer since the last one
    float m_chamber = 0; // the number of the chamber under the hammer, counted on past a full turn
    float m_speed = 0; // at which it spins, in chambers a second
};
