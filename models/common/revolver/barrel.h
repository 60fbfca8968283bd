// One of several barrels, each with a hammer and a bullet of its own. Its round lies in the Chambers that they share. An
// ejector throws it out, unless it stands out already: then a hand must draw it.
#pragma once
#include "chambers.h"

class Barrel : public Chamber {
    Q_OBJECT
    SCENE_PART(Chambers*, chambers)
    SCENE_OPTION(int, chamber, 0) // its number there
    SCENE_PART(BulletFired*, bullet)
    SCENE_WHEN(ejects, false)
    Q_PROPERTY(float thrown READ thrown) // how far its ejector stands out: 0 .. 1
    Q_PROPERTY(bool throwing READ isThrowing) // until the case has flown clear of the breech
public:
    Barrel() { layer = Untouchable; }
    void onAllAttach() override { m_thrown = nullptr; m_inTheWay = 0; }
    void onAllDetach() override { m_thrown = nullptr; m_inTheWay = 0; }
    void onUpdate() override;
    void strike() override { chambers->fire(chamber, bullet); }
private:
    float thrown() const { return m_out; }
    bool isThrowing() const { return m_inTheWay > 0; }
    ChamberRound *m_thrown = nullptr;
    float m_out = 0;
    float m_inTheWay = 0; // 1 while the case is in the chamber, then falling to 0
    bool m_ejects = false;
};
