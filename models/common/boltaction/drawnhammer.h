// A hammer, striker or cocking piece that a finger can draw as well. Drawn right back and then aside it turns over, onto
// safe or off it; in a bolt that is out of the weapon it is pulled on, out of its notch or into it. Which sear then holds
// it, the scene tells by `turned`.
#pragma once
#include "models/common/hammer.h"

class DrawnHammer : public Hammer { // one that rides in a bolt stays upright while that turns
    Q_OBJECT
    SCENE_OPTION(QVector3D, turnedAngle, {}) // turned over in the weapon; none: there it is only drawn. Out of it, it turns back with the bolt
    Q_PROPERTY(bool turned MEMBER turned)
    SOUND_FIELD(soundToggle)
public:
    bool turned = false;
protected:
    void afterOnAllAttach() override;
    void afterOnAllDetach() override;
    void afterOnUpdate() override;
    void onCheckState() override;
private:
    float m_pulledOn = 0; // units, since it was right back
};
