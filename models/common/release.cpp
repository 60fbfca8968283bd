#include "core/gamecontroller.h"

// A button, lever or catch: pressed, it hands the finger to the neighbour that it frees, and springs back once that is let
// go. One that frees none is a plunger: whoever it pushes asks whether it is held.
class Release : public DetailFixed { // its own bounds, or fromAngle .. toAngle: at rest .. pressed
    Q_OBJECT
    Q_PROPERTY(DetailController *frees MEMBER handsTo)
    SCENE_OPTION(QString, soundPressed, {})
    SCENE_WHEN(staysIn, false) // let go, too: what it held stands open
    SCENE_WHEN(waits, false) // once pressed it stays in while this holds, so that one finger does for both
    SCENE_TELLS(bool, holds, !pressed && !staysIn()) // it stands in the way of what it frees
    SCENE_VALUE(bool, pressed, false) // also while its finger has what it freed
protected:
    void afterOnAllAttach() override { pressed = false; } // or what it had freed would drop off as the next round begins
    void afterOnUpdate() override
    {
        const bool wasPressed = pressed;
        pressed = touchedDown || (wasPressed && (waits() || (handsTo && handsTo->touchedDownByOther)));
        springTo(pressed || staysIn(), 2);
        if (pressed && !wasPressed) soundCtrl->PlaySound(soundPressed);
    }
};

SCENE_TYPE(Release)
#include "release.moc"
