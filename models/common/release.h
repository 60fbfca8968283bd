// A button, lever or catch that frees its neighbour: pressed, it hands that the finger, and springs back once it is let go.
#pragma once
#include "core/detaildetachable.h"

class Release : public DetailFixed { // its own bounds, or fromAngle .. toAngle: at rest .. pressed
    Q_OBJECT
    Q_PROPERTY(DetailController *frees MEMBER handsTo REQUIRED)
protected:
    void afterOnUpdate() override
    {
        const bool isPressed = touchedDown || handsTo->touchedDownByOther;
        if (qobject_cast<Segment *>(moveBoundsObj)) slide(isPressed, 2);
        else SpringRotate(360 * StepTime, isPressed ? toAngle : fromAngle);
    }
};
