// Every part that fingers can take, and how they move it.
#pragma once
#include "catalogue/textlines.h"
#include "finger.h"
#include "mover.h"

class Detail : public Mover {
    Q_OBJECT
    // the finger's movement that takes the part from one limit to the other, when the part's own movement can't be seen from above
    SCENE_OPTION(QVector3D, fingerWay, {})
    SCENE_VALUE(bool, held, false) // a finger holds it
    SCENE_TELLS(bool, heldThroughOther, finger.isHandedOn) // that finger was handed over by another part
    SCENE_TELLS(bool, fingerHasMoved, finger.hasMoved) // so this is no click: `handsWhen: safety.fingerHasMoved`
    SCENE_TELLS(float, heldFor, held ? scene->time() - finger.takenAt : 0) // s: a click is short
    SCENE_WHEN(lockedWhen, false) // no finger can take the part while this holds
    SCENE_OPTION(bool, touchable, true) // false: no finger takes it, but another part can hand one over
    SCENE_OPTION(bool, onlyForFiring, false) // fingers can take it only in firing mode
    SCENE_OPTION(Detail *, handsTo, nullptr) // the part that gets the finger instead of this one
    SCENE_WHEN(handsWhen, true) // `handsTo` gets the finger only while this holds
public:
    // --- what belongs together ---
    virtual bool isLeftBehind() const { return false; } // what holds it has moved away without it, as a slide from its barrel
    virtual bool isLoose() const { return false; } // on the table or in a hand
    static Detail *ownerOf(const Node *node); // the part that this node is or belongs to, or null. A piece belongs to a part
    static Detail *looseOwnerOf(const Node *node); // the loose part that it belongs to, or null when it is on the weapon
    // on the weapon, or on the same loose part
    static bool areTogether(const Node *a, const Node *b) { return looseOwnerOf(a) == looseOwnerOf(b); }

    // --- the finger that holds it ---
    Finger finger{this};
    // `place`: under the finger, at the height of the weapon's middle; `grabbedAt`: the point of the part that it touches
    void onTouchDown(QVector3D place, QVector3D grabbedAt, int withFinger);
    void dropFinger(); // if one holds it: that lets go, or must take the part anew to move it on
    virtual void onClick() {} // the finger lets go without having moved; called before onLetGo
    virtual bool isLocked() const;
    void updateLock(); // whether fingers can take it now
    // What a user is told who pulls the trigger in vain, if this part is why. A safety that is on calls its state Safe
    virtual Texts::TextLine whyNoShot() const { return stateName(state()) == "Safe" ? Texts::SafetyIsOn : Texts::NoText; }
    // it moves toward the table or away from it, where a finger can't be drawn: it goes as long as the finger rests on it
    bool isPushButton() const;
    virtual bool comesByItself() const { return false; } // off the weapon, as long as a finger rests on it: pins, screws

    // --- handing the finger on: a handle does to its slide, which is then `heldThroughOther` ---
    bool handsFingerOn() const { return handsTo && handsWhen(); } // as the scene says
    void handFingerTo(Detail *other) { handFingerTo(other, finger.at); }
    void handFingerTo(Detail *other, QVector3D grabbedAt);

    // --- where it is ---
    QQuaternion planAxes() const; // of the weapon's plan, turned as the weapon now lies, or the loose part on which this one hangs
    QVector3D tableAt; // where it is laid on the table; only of what comes off
    virtual std::vector<Pose> ends() const; // the poses at the ends of all its ways, in the world
    void addColliders(Node *node); // a finger on this node takes the part

protected:
    virtual void onTaken() {} // a finger has taken the part
    virtual void onLetGo() {} // called while the finger still holds it
    void loseFinger(); // without onLetGo
    void onBuilt() override { addSupport(); }
    void addSupport(); // on the weapon: what is thrown off then falls onto it and not through it
    std::unique_ptr<Body> m_support;
private:
    std::vector<std::unique_ptr<Body>> m_shells; // of the weapon's outer pieces that are Nodes of their own, and can turn to glass
};
