// Does just what a lesson shows: it copies the strokes of the shown finger, and turns the weapon over when it is asked to.
#pragma once
#include "game/gamecontroller.h"

class Hint;

class Pupil {
public:
    explicit Pupil(Scene &scene);
    bool finishes(); // the lesson that runs: wins it
    void doAsShown(); // once

private:
    void wait(int ticks);
    Scene &m_scene;
    GameController &m_game;
    const Hint *m_finger; // that the lesson shows
};
