// The chambers of a cylinder, or of a barrel that breaks open, and all their rounds: a finger pushes each into a chamber,
// draws it out, or carries it over the table. Rods and stars drive them out, a breech presses them home.
//
//     Chambers {
//         position: "0.385,0,-0.13"; count: 7; radius: 0.13; travel: 0.42 // on the axis, at the rounds' bases
//         passes: gate.Open; gate: 67; rod: rodTip                        // one at a time, behind the gate
//     }
#pragma once
#include "models/common/bulletfired.h"
#include "models/common/bulletshell.h"
#include "models/common/carrier.h"

class Chambers;

class ChamberRound : public DetailDetachable { // its phase is its chamber
    Q_OBJECT
public:
    ChamberRound(Chambers &chambers, int number);
    bool isLocked() const override;
    void load(int chamber); // alive, at the bottom of it
    void lay();             // alive, in its place on the table
    using DetailDetachable::vanish;
    void show(bool fired);
    void push(float to);    // on its way out: 0 .. 1; at its end it leaves
    void flyOff();          // thrown by an ejector
    void onTouchUp() override;
    bool isIn() const { return AttachedPhase != -1; }
    bool isLive() const { return isIn() && !isFired; }
    bool isCase() const { return isIn() && isFired; }
    bool isSeated() const;
    float out() const;
    bool isFired = false;
    float length = 0;       // units
protected:
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    const Node *path() const;
    void leave();
    int freeChamber() const;
    Chambers &m_chambers;
    BulletShell *m_look = nullptr;
};

class Chambers : public Chamber {
    Q_OBJECT
    SCENE_OPTION(int, count, 1)
    SCENE_OPTION(float, radius, 0) // from the cylinder's axis to theirs
    SCENE_FIELD(float, travel) // from the bottom until a round is free
    SCENE_PART(BulletFired*, bullet)
    SCENE_FIELD(float, muzzleSpeed)
    SCENE_OPTION(Carrier*, recoils, nullptr) // what a shot throws back
    SCENE_OPTION(float, barrelAt, 0) // degrees from the top to the right, seen from behind: there the firing pin strikes
    SCENE_WHEN(inLine, true) // with barrel and firing pin
    SCENE_WHEN(passes, false) // rounds can go in and out
    SCENE_OPTION(float, gate, -1) // degrees: only there; below 0: all round
    SCENE_OPTION(Node*, rod, nullptr) // its tip pushes out what stands at the gate
    SCENE_OPTION(Node*, star, nullptr) // lifts all by their rims
    SCENE_SHARE(breech, true) // how far that stands open, a share: closing, it presses them home
    SCENE_OPTION(QList<qreal>, waits, {}) // chambers that are loaded when the weapon is to be taken apart
    SCENE_OPTION(int, leftEmpty, -1) // the chamber that a careful owner leaves empty, under the hammer
    SCENE_OPTION(bool, full, true) // as firing begins; else its rounds lie on the table, or are carried
    SCENE_OPTION(int, spares, 0) // rounds beyond those that it holds
    SCENE_OPTION(int, carried, 0) // rounds in a speedloader or magazine
    SCENE_OPTION(int, renewsFrom, 1) // fired cases, in it and on the table, before those there are whole again
    SCENE_OPTION(QVector3D, sparesAt, {}) // on the table
    SCENE_OPTION(QVector3D, sparesStep, {})
    SCENE_OPTION(float, seat, 0.15f) // radius within which a round finds its way in
    SCENE_OPTION(QQmlComponent*, bore, nullptr) // of one chamber, drawn round its axis from the rounds' bases
    Q_PROPERTY(bool atGate READ isAtGate) // a chamber stands there
    Q_PROPERTY(bool renewed MEMBER m_isRenewed) // as it was last opened or closed, cases that lay about became whole rounds
    SCENE_STATES(Loaded, Empty, Moving) // Moving: a round is partly in
    int phase() const override;
    void onStart() override;
    void onAllAttach() override { prepare(); }
    void onAllDetach() override { prepare(); }
    void onUpdate() override;
    void onPhysicsStep() override;
    void strike() override;
    void fire(int chamber, BulletFired *bullet); // of its own barrel, where each has one
    void shoot(BulletFired *bullet);

    ChamberRound *in(int chamber) const;        // none when empty
    int at(float degrees, float within = 2) const; // the chamber that stands there; -1 while they are on their way
    bool put(int chamber, bool fired);          // a round that was carried
    QList<ChamberRound *> loose() const;        // live ones on the table
    const Node *path(int chamber) const { return m_paths[size_t(chamber)]; } // from its bottom
    Node *exit(int chamber) const { return path(chamber)->childNodes()[0]; }  // to where rounds go in and out
    bool isOpen(int chamber) const;             // a round can pass
    bool isAtGate() const { return at(gate, near()) != -1; }
    const DetailController *covered = nullptr;  // by a speedloader, through which no other round goes
    float gateShare() const { return std::fmod(gate * float(count) / 360, 1.0f); } // of the way to the next chamber, at which one stands there
    QVector3D fromAxis(int chamber) const;
    bool fill();                                // fired cases in it first, then what lies about; false when it was full
private:
    float angle(int chamber) const;             // degrees from the top to the right
    float near() const { return 0.12f * 360 / float(count); } // so close to the gate that a round can pass
    float reached(const Node *tip, int chamber) const;
    bool standsBefore(const Node *tip, int chamber) const;
    void prepare();
    void renewCases();
    std::vector<ChamberRound *> m_rounds;
    std::vector<Node *> m_bores;                // through glass they would hide the rounds
    std::vector<Node *> m_paths;                // seat, with the way out as its child
    bool m_passed = false, m_isRenewed = false;
    friend class ChamberRound;
};
