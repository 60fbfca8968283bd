// The bolt catch. An empty magazine's follower lifts it, and then it holds the carrier open.
#pragma once
#include "core/detaildetachable.h"

class m4a1SlideStop : public DetailFixed { // turns on its own z: fromAngle down, toAngle up
    Q_OBJECT
    SOUND_FIELD(soundUp)
    SOUND_FIELD(soundDown)
public:
    enum Phase { Down, Up };
    Q_ENUM(Phase)
    int phase() const override { return OnSlideStop; }
    float getPushedPercent() const { return getFromToAnglePercentRotation(2); }
    void onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex) override;
    bool OnSlideStop = false; // high enough to hold the carrier

protected:
    void afterOnAllDetach() override { afterOnAllAttach(); }
    void afterOnAllAttach() override;
    void afterOnUpdate() override;
private:
    float highest() const;
    void playSounds();
    bool m_letsGo = false; // pressed while it holds the carrier
};
