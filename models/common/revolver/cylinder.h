// A revolver's cylinder: turned by the lockwork's hand, chamber by chamber, or by a finger. Whatever holds it in the frame
// or on its crane, its stretches tell.
#pragma once
#include "chambers.h"
#include "engine/curve.h"
#include "models/common/prop.h"
#include "models/common/slidingpart.h"

class Cylinder : public SlidingPart {
    Q_OBJECT
    SCENE_PART(Chambers*, chambers)
    Q_PROPERTY(QQmlScriptString hand READ handText WRITE setHand) // how far that has come: 1 past the next chamber's place
    SCENE_OPTION(QList<qreal>, led, {}) // by that: value, share, value, share ...
    SCENE_WHEN(turns, true) // a finger can turn it, the way in which the hand does
    SCENE_WHEN(spins, false) // both ways, and on by itself
    SCENE_OPTION(float, flung, 0) // chambers a second at which it starts to spin as soon as it can
    SCENE_OPTION(float, forward, 0) // units that it is pressed forward as well, over the end of the barrel
    SCENE_OPTION(bool, rolls, false) // out of its frame, by one chamber
    SCENE_OPTION(float, grip, 0.2f) // its radius, where a finger takes it
    SCENE_OPTION(Prop*, ammoBox, nullptr) // dropped on it, the cylinder is filled again
    SOUND_FIELD(soundReload)
public:
    QQmlScriptString handText() const { return hand.text; }
    void setHand(const QQmlScriptString &text) { hand = When(text, true); }
    bool isLocked() const override { return DetailController::isLocked(); } // it can always be turned
    void OnCollision(const Contact &contact) override;
protected:
    bool isDrawn() override;
    void afterOnAllAttach() override;
    void afterOnAllDetach() override;
    void afterOnUpdate() override;
private:
    float fingerStep() const;
    float rest() const;
    float pushed() const { return led.isEmpty() ? hand.value() : Curve::of(led).at(hand.value()); }
    void turn();
    void spin();
    void showTurned();
    When hand{false};
    float m_turned = 0;     // chambers gone by; the next one is on its way
    float m_pressed = 0;    // share of that
    float m_metAt = 0;      // share of the way to the next one, at which the hand met it
    float m_turnedTo = NAN; // by a finger, at half cock: the chamber to which it then goes on, or back
    float m_speed = 0;      // chambers a second
    bool m_isTaken = false; // the hand has turned it, and must first come back
    bool m_isHeld = false;  // by its lockwork, in the last pass
};
