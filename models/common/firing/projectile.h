// The bullet that leaves the barrel, and the rate of fire measured from shot to shot.
#pragma once
#include "flash.h"
#include <functional>

class Projectile : public Mover {
    Q_OBJECT
    SCENE_REQUIRED(Way *, barrelWay) // from just ahead of the chamber to the muzzle
    SCENE_NEIGHBOUR(Flash *, flash)
    SCENE_OPTION(Flash *, impact, nullptr) // the flash where the bullet ends its flight: armour, for anti-tank rifles
    SCENE_TELLS(bool, flies, visible)
    SCENE_VALUE(bool, leaves, false) // just now it leaves the barrel
    SCENE_TELLS(bool, kicks, flown() < 10 && flies() && hasLeftBarrel()) // for a moment after it has left the barrel
public:
    Projectile() { visible = false; }
    void begin() override;
    void onMove() override;
    int state() const override { return fireCount; }
    QString stateName(int state) const override { return state ? QString::number(state) : "Unfired"; }

    void fire(float speed, const std::function<void()> &onLeave = {}); // m/s; called when it has left the barrel
    float flown() const { return (worldPosition() - barrelWay->worldPosition()).length(); }
    bool hasLeftBarrel() const { return hangsOn() == scene->root; } // of one that flies: before that it moves with the barrel

    int fireCount = 0; // shots since the game began
    float averageRateOfFire = 0; // in the last burst, rounds a minute
    float early = 0; // s by which the shot was due before its pass, for weapons that fire faster than passes can show

private:
    void runThroughBarrel(float step); // units
    void measureRateOfFire();
    bool m_hasFlashed = false;
    float m_speed = 0, m_firedAt = 0;
    int m_shotsInBurst = 0, m_slowMotionBefore = 0; // at the last shot
    QVector3D m_ahead; // the direction of flight, of length 1
    std::function<void()> m_onLeave;
};
