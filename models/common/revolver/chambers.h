// The chambers of a revolver's cylinder, or of barrels that break open, with all their rounds. Fingers put rounds in and take them out.
// Rods and extractor stars push them out, too, and a closing breech presses them home.
//
//     Chambers {
//         position: "0.385,0,-0.13"; count: 7; radius: 0.13; travel: 0.42 // on the axis, at the rounds' bases
//         passWhen: gate.Open; gateAt: 67; rod: rodTip                      // rounds go in and out one at a time, behind the gate
//     }
#pragma once
#include "chamberround.h"
#include "models/common/firing/fireable.h"
#include "models/common/firing/projectile.h"
#include "models/common/moving/carrier.h"

class Chambers : public Fireable {
    Q_OBJECT
    // --- the chambers ---
    SCENE_OPTION(int, count, 6)
    SCENE_ABOVE_0(count)
    SCENE_OPTION(float, radius, 0.15f) // distance from the cylinder's axis to those of the chambers
    SCENE_REQUIRED(float, travel) // distance from the bottom of a chamber to where a round is free
    SCENE_ABOVE_0(travel)
    SCENE_OPTION(QQmlComponent *, bore, nullptr) // the shape of one chamber, around its axis from the rounds' bases
    // --- the shot ---
    SCENE_NEIGHBOUR(Projectile *, bullet)
    SCENE_REQUIRED(float, muzzleSpeed)
    SCENE_ABOVE_0(muzzleSpeed)
    SCENE_NEIGHBOUR_IF_ANY(Carrier *, carrier) // a shot throws it back
    SCENE_OPTION(float, barrelAt, 0) // where the firing pin strikes: degrees from the top to the right, seen from behind
    SCENE_WHEN(inLineWhen, true) // the chambers are in line with barrel and firing pin
    // --- how rounds go in and out ---
    SCENE_WHEN(passWhen, false) // rounds can go in and out
    SCENE_WHEN(coveredWhen, false) // a speedloader lies over them: no other round can go in
    SCENE_OPTION(float, gateAt, -1) // only at this angle, in degrees; below 0: at any angle
    SCENE_OPTION(float, seatRadius, 0.15f) // radius within which a round finds its way into a chamber
    SCENE_ABOVE_0(seatRadius)
    SCENE_OPTION(Node *, rod, nullptr) // the ejector rod, whose tip pushes out the round at the gate
    SCENE_WHEN(rodStopsWhen, false) // the rod is pushed against the cylinder, and no chamber lets it in: a sentence tells why
    SCENE_OPTION(Node *, star, nullptr) // the extractor, which pushes all rounds out by their rims
    SCENE_FRACTION(breechOpen, true) // how far the breech is open, 0 .. 1. As it closes, it presses the rounds home
    SCENE_OPTION(float, dropsLive, 0.6f) // how fast a whole round comes out: slowly, so that it stays in sight
    SCENE_OPTION(float, dropsFired, 1.5f) // and a case
    // --- where the rounds are when a game begins ---
    SCENE_OPTION(QList<int>, startsLoaded, {}) // chambers that are loaded when a game of taking apart begins
    SCENE_OPTION(QList<int>, firingEmpty, {}) // those that are empty when firing mode begins: for safety, or to be loaded first
    SCENE_OPTION(int, carried, 0) // number of rounds in a speedloader or magazine
    SCENE_OPTION(QVector3D, sparesAt, {}) // where the first of as many rounds lies on the table as there are chambers; default: none does
    SCENE_OPTION(QVector3D, sparesStep, {}) // from each to the next
    // --- how cases that lie about become whole rounds ---
    SCENE_WHEN(renewsWhen, false) // as this begins to hold; default: when the chambers open or close
    SCENE_OPTION(bool, renewsAll, false) // all of them, however many whole rounds lie there; else only enough to fill the chambers
    SCENE_VALUE(bool, renewed, false) // some did when that was last due
    // --- what conditions can ask ---
    SCENE_TELLS(int, cases, int(std::ranges::count(m_rounds, true, &ChamberRound::isFired))) // in the chambers and outside
    SCENE_TELLS(bool, atGate, chamberAtGate() != -1) // a chamber is at the gate
    SCENE_TELLS(bool, liveAtGate, roundIn(chamberAtGate()) && roundIn(chamberAtGate())->isLive()) // with a live round in it
    SCENE_STATES(Loaded, Empty, Moving) // Moving: a round is partly in
    int state() const override;
    void onRead() override;
    void setUp() override;
    void begin() override;
    void onMove() override;
    void onTick() override;

    // --- the chambers, by their numbers ---
    const Way *wayOf(int chamber) const { return m_ways[size_t(chamber)]; } // of its round: from the bottom to where that is free
    const Node *mouthOf(int chamber) const { return wayOf(chamber)->end; } // where rounds go in and out
    int chamberAt(float degrees, float within = 2) const; // -1 if none is that close to this angle
    bool isOpen(int chamber) const; // rounds can go in and out of this chamber
    bool isFree(int chamber) const { return chamber != -1 && isOpen(chamber) && !roundIn(chamber); } // one can go in
    QVector3D fromAxis(int chamber) const;

    // --- the rounds ---
    ChamberRound *roundIn(int chamber) const; // null if the chamber is empty, or -1
    QList<ChamberRound *> looseRounds() const; // live ones on the table
    void loadCarried(int chamber, bool fired); // from a speedloader or magazine, if the chamber is empty
    bool isFull() const { return std::ranges::count_if(m_rounds, &ChamberRound::isLive) == count; } // of live rounds
    void fill(); // with live rounds: replaces fired cases, then takes rounds from outside

    // --- the shot ---
    void strike() override;
    void fire(int chamber, Projectile *bullet); // `bullet` is that of the chamber's own barrel, for weapons with several
    void shoot(Projectile *bullet);
    Texts::TextLine whyNoShot() const override { return whyNoShotFrom(chamberUnderPin()); }
    Texts::TextLine whyNoShotFrom(int chamber) const;
protected:
    void onBuilt() override;
private:
    float angle(int chamber) const; // where the chamber stands now, in the same degrees as barrelAt
    // how close to the gate a chamber must be for a round to pass, in degrees
    float gateWidth() const { return 0.12f * 360 / float(count); }
    int chamberUnderPin() const { return chamberAt(barrelAt, 0.3f * 360 / float(count)); }
    int chamberAtGate() const { return chamberAt(gateAt, gateWidth()); }
    int placeInRow(int round) const;
    void renewCases(); // if that is due in this pass
    void pushRounds(); // out, by the extractor or the rod; and home, by the breech
    // out of its chamber: fraction of the way to where it is free
    float pushedByStar(const ChamberRound &round) const;
    float pushedByRod(const ChamberRound &round) const;
    std::vector<ChamberRound *> m_rounds; // first those of the chambers, then the spare ones, then those that are carried
    std::vector<Node *> m_bores; // hidden while the cylinder is see-through, because they would hide the rounds
    std::vector<Way *> m_ways;
    bool m_couldRenew = false, m_rodStopped = false; // in the last pass
};

// One of several barrels, with its own hammer and bullet; its round is in the Chambers of all.
class Barrel : public Fireable {
    Q_OBJECT
    SCENE_NEIGHBOUR(Chambers *, chambers)
    SCENE_OPTION(int, chamber, 0) // the number of its chamber
    SCENE_NEIGHBOUR(Projectile *, bullet)
    SCENE_TELLS(float, roundOut, chambers->roundIn(chamber) ? chambers->roundIn(chamber)->out() : 0) // how far its round stands out: 0 .. 1
public:
    QString fault() const override { return chamber >= 0 && chamber < chambers->count ? "" : "its Chambers lack this chamber"; }
    void strike() override { chambers->fire(chamber, bullet); }
    Texts::TextLine whyNoShot() const override { return chambers->whyNoShotFrom(chamber); }
};
