// The cases and links that a port throws out: a fixed number of loose bodies, used in turn, that fly, tumble and come to rest.
#pragma once
#include "round.h"
#include <random>

class Cases : public Node {
    Q_OBJECT
    SCENE_OPTION(QQmlComponent *, round, nullptr) // default: the Game's round
    SCENE_NEIGHBOUR(Node *, port) // cases fly out along its z axis
    SCENE_OPTION(float, flyOutForce, 5)
    SCENE_OPTION(float, maxRandomForce, 2)
public:
    virtual Round *ejectNext(bool isFired) { return throwOut(nextCase(isFired), port, flyOutForce, maxRandomForce, 50); } // may be null
    Round *nextCase(bool isFired); // now visible
    Round *throwOut(Round *round, Node *from, float force, float randomForce, float torque);
    void onSceneStart() override;
    void fling(Body &body, const Node *from, float force, float randomForce, float torque); // out along the z axis of `from`

    std::vector<Round *> pool;
    int thrown = 0; // number thrown out in this game

protected:
    virtual void begin(); // of a game
    Game *game = nullptr;
private:
    float random(float from, float to) { return from + (to - from) * float(m_random()) / float(std::minstd_rand::max()); }
    std::minstd_rand m_random; // seeded the same for each game, so that a game played twice ends the same
};
