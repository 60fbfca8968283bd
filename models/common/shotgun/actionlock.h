// Holds the fore-end of a pump forward while the hammer is cocked: a stop of that asks whether it is up. Pressed, it stays
// down until the fore-end has moved, so that one finger does for both.
#pragma once
#include "core/detaildetachable.h"

class ActionLock : public DetailFixed { // fromAngle: down; toAngle: up, behind the action bar
    Q_OBJECT
    SCENE_WHEN(rises, true) // `hammer.Cocked && foreEnd.Closed`
public:
    enum State { Down, Up };
    Q_ENUM(State)
    int phase() const override { return isUp; }
    void onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex) override;
    bool isUp = false;
protected:
    void afterOnAllAttach() override { setLocalAngles(fromAngle); }
    void afterOnUpdate() override;
private:
    bool m_isPressed = false;
};
