// The chambers of a revolver's cylinder, or of a barrel that breaks open, and all their rounds. A finger pushes each round into a chamber,
// draws it out, or carries it over the table. Rods and extractor stars push rounds out, and a closing breech presses them home.
//
//     Chambers {
//         position: "0.385,0,-0.13"; count: 7; radius: 0.13; travel: 0.42 // on the axis, at the rounds' bases
//         passWhen: gate.Open; gateAt: 67; rod: rodTip                      // rounds go in and out one at a time, behind the gate
//     }
#pragma once
#include "models/common/firing/projectile.h"
#include "models/common/feeding/round.h"
#include "models/common/moving/carrier.h"

class Chambers;

class ChamberRound : public DetailDetachable {
    Q_OBJECT
public:
    ChamberRound(Chambers &chambers, int number);
    bool isAmmunition() const override { return true; }
    bool isLocked() const override;
    void load(int into); // puts it into the chamber as a live round
    void layOnTable() override; // as a live round
    using DetailDetachable::vanish;
    void show(bool fired);
    void push(float to); // pushes it out to this share of its way; near the end it comes free
    void flyOff(); // called when an ejector throws it
    void onTouchUp() override;
    bool isIn() const { return m_stage == On; }
    bool isLive() const { return isIn() && !isFired; }
    int stage() const override { return isIn() && !isAt(way()) ? 1 : m_stage; }
    float out() const;
    bool isFired = false;
    int chamber = 0; // its number, while the round is in one
    float length = 0; // units
protected:
    void onCheckState() override;
    void onMove() override;
private:
    const Way *way() const;
    void goInto(int into, const QString &sound = {});
    void leave();
    int chamberBelow() const;
    bool isFree(int chamber) const;
    Chambers &m_chambers;
    Round *m_round = nullptr;
};

class Chambers : public Fireable {
    Q_OBJECT
    SCENE_OPTION(int, count, 1)
    SCENE_OPTION(float, radius, 0) // distance from the cylinder's axis to those of the chambers
    SCENE_REQUIRED(float, travel) // distance from the bottom of a chamber to where a round is free
    SCENE_NEIGHBOUR(Projectile *, bullet)
    SCENE_REQUIRED(float, muzzleSpeed)
    SCENE_OPTION(Carrier *, throwsBack, nullptr) // the part that a shot throws back
    SCENE_OPTION(float, barrelAt, 0) // where the firing pin strikes: degrees from the top to the right, seen from behind
    SCENE_WHEN(inLineWhen, true) // the chambers are in line with barrel and firing pin
    SCENE_WHEN(passWhen, false) // rounds can go in and out
    SCENE_OPTION(float, gateAt, -1) // rounds go in and out only at this angle, in degrees; below 0: at any angle
    SCENE_OPTION(Node *, rod, nullptr) // the ejector rod, whose tip pushes out the round at the gate
    SCENE_WHEN(rodStopsWhen, false) // the rod is pushed against the cylinder, and no chamber lets it in: a sentence tells why
    SCENE_OPTION(Node *, star, nullptr) // the extractor, which pushes all rounds out by their rims
    SCENE_SHARE(breechOpen, true) // how far the breech is open, 0 .. 1. As it closes, it presses the rounds home
    SCENE_OPTION(QVariantList, startsLoaded, {}) // chambers that are loaded when a game of taking apart begins
    SCENE_OPTION(QVariantList, firingEmpty, {}) // those that are empty when firing mode begins: for safety, or to be loaded first
    SCENE_OPTION(int, spares, 0) // number of rounds on the table beyond those in the chambers
    SCENE_OPTION(int, carried, 0) // rounds in a speedloader or magazine
    SCENE_WHEN(renewsWhen, false) // cases lying about become whole rounds as this begins to hold; default: when the chambers open or close
    SCENE_OPTION(bool, renewsAll, false) // all of them, however many whole rounds lie there; else only enough to fill the chambers
    SCENE_OPTION(int, renewsFrom, 1) // cases become whole rounds only when at least this many are fired
    SCENE_OPTION(float, dropsLive, 0.6f) // how fast a whole round comes out: slowly, so that it stays in sight
    SCENE_OPTION(float, dropsFired, 1.5f) // and a case
    SCENE_OPTION(QVector3D, sparesAt, {}) // where the first spare round lies on the table
    SCENE_OPTION(QVector3D, sparesStep, {}) // from each to the next
    SCENE_OPTION(float, seatRadius, 0.15f) // radius within which a round finds its way into a chamber
    SCENE_OPTION(QQmlComponent *, bore, nullptr) // the shape of one chamber, around its axis from the rounds' bases
    SCENE_TELLS(bool, atGate, chamberAtGate() != -1) // a chamber is at the gate
    SCENE_TELLS(bool, liveAtGate, roundIn(chamberAtGate()) && roundIn(chamberAtGate())->isLive()) // with a live round in it
    SCENE_VALUE(bool, renewed, false) // cases became whole rounds when the chambers were last opened or closed
    SCENE_STATES(Loaded, Empty, Moving) // Moving: a round is partly in
    int state() const override;
    void setUp() override;
    void begin() override;
    void onUpdate() override;
    void onTick() override;
    void strike() override;
    bool isOutOfRounds() const override { return std::ranges::none_of(m_rounds, &ChamberRound::isLive); }
    void fire(int chamber, Projectile *bullet); // `bullet` is that of the chamber's own barrel, for weapons with several
    void shoot(Projectile *bullet);

    ChamberRound *roundIn(int chamber) const; // null if the chamber is empty, or -1
    int chamberAt(float degrees, float within = 2) const; // -1 if none is that close to this angle
    void loadCarried(int chamber, bool fired); // from a speedloader or magazine, if the chamber is empty
    QList<ChamberRound *> looseRounds() const; // live ones on the table
    const Way *wayOf(int chamber) const { return m_ways[size_t(chamber)]; } // from the bottom of the chamber
    const Node *mouthOf(int chamber) const { return wayOf(chamber)->end; } // where rounds go in and out
    bool isOpen(int chamber) const; // rounds can go in and out of this chamber
    const Detail *coveredBy = nullptr; // the speedloader that lies over them, or null: no other round can go in
    float gateShare() const { return std::fmod(gateAt * float(count) / 360, 1.0f); } // share of the turn to the next chamber
    QVector3D fromAxis(int chamber) const;
    bool fill(); // with live rounds: replaces fired cases, then takes rounds from outside; false if it was full
private:
    float angle(int chamber) const; // where the chamber stands now, in the same degrees as barrelAt
    // how close to the gate a chamber must be for a round to pass, in degrees
    float gateWidth() const { return 0.12f * 360 / float(count); }
    int chamberAtGate() const { return chamberAt(gateAt, gateWidth()); }
    float reached(const Node *tip, int chamber) const;
    bool standsBefore(const Node *tip, int chamber) const;
    void makeRounds();
    int placeInRow(int round) const;
    void renewCases();
    void pushRounds();
    std::vector<ChamberRound *> m_rounds;
    std::vector<Node *> m_bores; // hidden while the cylinder is see-through, because they would hide the rounds
    std::vector<Way *> m_ways; // of each chamber's round: from where it lies to where it is free
    bool m_passed = false, m_rodStopped = false;
};
