// What its owner says, now and then, when the weapon has done something fine. Never in slow motion.
//
//     Quip { says: "groovy"; when: rounds.renewed; chance: 0.25; after: 0.5 }
#pragma once
#include "core/detailcontroller.h"

class Quip : public DetailController {
    Q_OBJECT
    SCENE_FIELD(QString, says) // a clip
    SCENE_WHEN(when, false) // it is said as soon as this comes true
    SCENE_OPTION(float, chance, 1) // how often it is said then: 0 .. 1
    SCENE_OPTION(float, after, 0) // s later
    Q_PROPERTY(bool said MEMBER m_isSaid) // it was, and what it was said about still holds
public:
    Quip() { layer = Untouchable; }
    void onAllAttach() override { m_wasTrue = m_isSaid = false, m_wait = -1; }
    void onAllDetach() override { onAllAttach(); }
    void onUpdate() override;
private:
    bool m_wasTrue = false, m_isSaid = false;
    float m_wait = -1; // s until it is said; below 0 nothing is
};
