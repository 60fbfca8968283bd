// The gas key closes the gas block ahead of the piston. A tap turns it to its other setting, which shuts the gas off: then
// every shot is loaded by hand. Held, it comes out.
#pragma once
#include "models/common/slidingpart.h"

class sig516GasKey : public SlidingPart {
    Q_OBJECT
    Q_PROPERTY(bool shut MEMBER m_isShut)
    SCENE_FIELD(float, shutAt) // degrees round its own length
    SCENE_OPTION(QString, soundChange, "latchLight")
public:
    void onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex) override;
    void onTouchUp() override;
protected:
    void afterOnAllAttach() override;
    void afterOnAllDetach() override { m_isShut = false, m_roll = 0; }
    void afterOnUpdate() override;
private:
    bool m_isShut = false, m_isTapped = false;
    float m_heldSince = 0; // s
};
