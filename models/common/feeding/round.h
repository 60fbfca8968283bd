// One round, whole or fired: a loose body that clinks when it is thrown out. Its origin is the middle of its base, its nose points ahead.
#pragma once
#include "core/detaildetachable.h"

class Round : public Node {
    Q_OBJECT
    SCENE_REQUIRED(Node *, onlyWhole) // the part that is seen only until it is fired: the bullet
    SCENE_OPTION(Node *, onlyFired, nullptr) // the part that is seen only on a fired case
public:
    bool isAmmunition() const override { return true; }
    void setUp();
    void onContact(const Contact &contact) override;
    void onTick() override;

    void show(bool fired); // makes it visible without a body of its own, as in a magazine or on the bolt
    void lendTo(DetailDetachable *part); // its shapes go to the part, so that fingers can touch them; those of a fired case stay here
    void hide(); // and forgets that it was thrown out

    bool isFired = false;
    std::unique_ptr<Body> body;
    PartAudio audio;

private:
    Game *game = nullptr;
    DetailDetachable *m_lentTo = nullptr; // it is seen and heard as this part
    float m_hitSpeed = 0;
    float m_flown = 0; // ticks since it was thrown out; in slow motion they count less
};
