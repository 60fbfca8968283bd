// A finger that holds a part moves up, toward the sights: a thumb would reach for a lever there.
#pragma once
#include "core/gamecontroller.h"

class Sweep {
public:
    // In every pass: true once it has gone far enough while that holds.
    bool reaches(const DetailController *held, bool holds)
    {
        constexpr float Enough = 0.03f; // units
        const QVector3D way = holds ? held->getLocalMoveDirection(held->game->rootDetail) : QVector3D();
        const bool isUpward = std::abs(way.z()) > std::abs(way.x()); // a finger that still draws the part back wavers
        m_gone = holds ? m_gone + (isUpward ? way.z() : 0) : 0;
        return m_gone > Enough;
    }
private:
    float m_gone = 0;
};
