// The lever cocks the weapon also by a swing: whoever holds it wide open and drives on forward throws the weapon round
// the hand, once about, and it closes by its own weight.
#pragma once
#include "models/common/slidingpart.h"

class win1887Lever : public SlidingPart {
    Q_OBJECT
    SCENE_FIELD(QVector3D, hand) // in the loop, round which the weapon turns
    SCENE_WHEN(swingsWhen, true)       // all that holds the lever is in its place
    SCENE_OPTION(QString, soundSwing, "pumpBack")
    SCENE_WHEN(drawnHome, false)       // all but closed, it is: by the hand that pulls the trigger
    SCENE_WHEN(fallsOpen, false)       // nothing holds it up any more
    Q_PROPERTY(bool spins READ spins)
    Q_PROPERTY(bool swung MEMBER m_isSwung) // closed by a swing, and not opened since
public:
    bool spins() const { return m_left > 0; }
protected:
    void afterOnAllAttach() override;
    void afterOnUpdate() override;
    void onCheckState() override { if (!spins()) SlidingPart::onCheckState(); }
private:
    void driveOn();
    void close();
    void spin();
    void turnWeapon(float degrees, float lifted);
    bool m_isSwung = false;
    float m_driven = 0; // by the finger, past the open lever: 0 .. 1, from which it flies round
    float m_left = 0;   // of the turn: 1 .. 0
};
