#include "core/gamecontroller.h"

// A lever, or a slide with bounds of its own, that a finger draws and a spring takes home: what it works asks how far it is.
class Lever : public DetailFixed { // from fromAngle to toAngle, about y
    Q_OBJECT
    Q_PROPERTY(float drawn MEMBER m_drawn) // 0 at rest .. 1
    SCENE_SHARE(pushed, false) // by another, at least so far: `ejectorLever.drawn`
    SCENE_OPTION(bool, button, false) // what its text tells to press: a finger that only rests on it, or taps it, presses it right down
    SCENE_TELLS(bool, pressed, held || m_isTapped) // by a finger
    SCENE_OPTION(QString, soundDrawn, {})
    SCENE_OPTION(QString, soundHome, {})
public:
    void onTouchUp() override
    {
        m_isTapped = button && isOnlyTapped();
        DetailFixed::onTouchUp();
    }
protected:
    void afterOnAllAttach() override { show(0); }
    void afterOnUpdate() override
    {
        constexpr float Springs = 4 * StepTime, Trembles = 0.03f; // of its way in a pass; units
        const float was = m_drawn;
        m_isTapped = m_isTapped && was < 1;
        const bool isPressed = m_isTapped || (held && button && fingerWay().length() < Trembles);
        const float way = isPressed ? Springs * game->timeScale : held ? taken() : -Springs * game->timeScale;
        show(std::clamp(was + way, pushed.value(), 1.0f));
        if (m_drawn == 1 && was < 1) soundCtrl->PlaySound(soundDrawn);
        if (m_drawn == 0 && was > 0) soundCtrl->PlaySound(soundHome);
    }
private:
    void show(float drawn) { goTo(m_drawn = drawn); }
    float m_drawn = 0;
    bool m_isTapped = false;
};

SCENE_TYPE(Lever)
#include "lever.moc"
