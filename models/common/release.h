// A button, lever or catch: pressed, it hands the finger to the neighbour that it frees, and springs back once that is let
// go. One that frees none is a plunger: whoever it pushes asks whether it is held.
#pragma once
#include "core/detaildetachable.h"

class Release : public DetailFixed { // its own bounds, or fromAngle .. toAngle: at rest .. pressed
    Q_OBJECT
    Q_PROPERTY(DetailController *frees MEMBER handsTo)
    SCENE_OPTION(QString, soundPressed, {})
    SCENE_WHEN(staysIn, false) // let go, too: what it held stands open
    Q_PROPERTY(bool pressed MEMBER m_isPressed) // also while its finger has what it freed
protected:
    void afterOnUpdate() override;
private:
    bool m_isPressed = false;
};
