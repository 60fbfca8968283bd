#include "core/game.h"

// A button, lever or catch. Pressed, it hands the finger to the part that it frees (`handsTo`). Without one it is a plunger, which others
// ask about.
class Release : public DetailFixed { // at rest .. pressed: along its own way, or from homeAngles to endAngles
    Q_OBJECT
    SCENE_OPTION(QString, soundPressed, {})
    SCENE_WHEN(staysInWhen, false) // it stays pressed without a finger while this holds, because the part that it held is open
    // once pressed, it stays in while this holds, so that one finger is enough for it and the part that it frees
    SCENE_WHEN(waitsWhen, false)
    SCENE_WHEN(barredWhen, false) // while this holds, pressing it does not free the part
    SCENE_VALUE(bool, pressed, false) // it is pressed, or the finger that pressed it still holds the part that it freed
    SCENE_STATES(Holding, Free) // the part that it frees
    int state() const override { return pressed || staysInWhen() ? Free : Holding; }
protected:
    void onLetGo() override
    {
        if (pressed && barredWhen()) emit game->movedInVain(this, Texts::HeldInPlace);
    }
    void resetInPlace() override { m_pressed = false; } // or the part that it had freed would come off when the next game begins
    void onMove() override
    {
        const bool wasPressed = pressed;
        m_pressed = held || (wasPressed && (waitsWhen() || (handsTo && handsTo->heldThroughOther())));
        springToward(pressed || staysInWhen(), 4);
        if (pressed && !wasPressed) audio->play(soundPressed);
    }
};

SCENE_TYPE(Release)
#include "release.moc"
