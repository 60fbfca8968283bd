// Whoever pulls the trigger and hears no shot reads why. Not so who takes a grip off by its trigger, or carries it.
#pragma once
#include "trigger.h"

class VainShot {
public:
    explicit VainShot(GameController &game) : game(game) {}
    void watch(); // each step while one fires
private:
    void lookWhy(const Trigger &trigger, int shotsBefore, float movedBefore);
    void tellWhy(const Trigger &trigger) const;
    int reason(const Trigger &trigger) const;
    const DetailController *whatIsAmiss(int reason) const;
    bool isAnyReady() const;
    float moved() const;
    qsizetype ajar() const;
    GameController &game;
    const Trigger *m_trigger = nullptr; // that a finger has
    bool m_isKept = false; // by that, and nothing has come of it
    int m_shotsBefore = 0; // it came there
    qsizetype m_ajarBefore = 0; // then
    bool m_wasReady = false; // then: a hammer that fell in vain was not left uncocked
};
