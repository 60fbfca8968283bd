// Shows whoever fires how a part comes out that he might not expect to: its ghost leaves on its way, again and again, until
// a finger takes it. `WayOut { of: clip; when: lid.Open && rounds.Empty }`
// Or how a carrier must first be drawn back: `WayOut { of: bolt; when: drum.held && bolt.Closed }`
#pragma once
#include "core/tutorialanimationcontroller.h"

class WayOut : public Hint {
    Q_OBJECT
    SCENE_WHEN(when, true)
public:
    void onFrame() override;
private:
    float m_time = 0;
};
