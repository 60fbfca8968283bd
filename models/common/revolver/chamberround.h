// A round of the Chambers. A finger pushes it into a chamber, draws it out, or carries it over the table.
#pragma once
#include "models/common/feeding/round.h"
#include "core/game.h"

class Chambers;

class ChamberRound : public DetailDetachable {
    Q_OBJECT
public:
    ChamberRound(Chambers &chambers, int number);
    bool isAmmunition() const override { return true; }
    bool isLocked() const override;
    bool isIn() const { return m_stage == On; } // a chamber, but not always right home
    bool isLive() const { return isIn() && !isFired(); }
    float out() const { return way()->fractionAt(worldPosition()); } // how far it stands out of its chamber: 0 .. 1

    // --- puts it there, also out of a finger or a chamber ---
    void load(int into, bool fired = false);
    void layOnTable(); // as a live round
    void hide(bool fired = false); // until it is loaded, or needed on the table

    void show(bool fired) { m_round->show(fired); }
    void push(float to); // pushes it out to this fraction of its way; near the end it comes free
    bool isFired() const { return m_round->isFired; }
    int chamber = 0; // its number, while the round is in one
    float length = 0; // units
protected:
    int stage() const override { return isIn() && !isAt(way()) ? 1 : m_stage; } // 1: not right home in its chamber
    void onLetGo() override;
    void onCheckState() override;
    void onMove() override;
private:
    const Way *way() const; // from the bottom of its chamber to where it is free
    void goInto(int into, const QString &sound = {});
    void leave();
    int chamberBelow() const;
    Chambers &m_chambers;
    Round *m_round = nullptr;
};
