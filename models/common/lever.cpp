#include "core/gamecontroller.h"

// A lever, or a slide with bounds of its own, that a finger draws and a spring takes home: what it works asks how far it is.
class Lever : public DetailFixed { // from fromAngle to toAngle, about y
    Q_OBJECT
    Q_PROPERTY(float drawn MEMBER m_drawn) // 0 at rest .. 1
    SCENE_SHARE(pushed, false) // by another, at least so far: `ejectorLever.drawn`
    SCENE_OPTION(QString, soundDrawn, {})
    SCENE_OPTION(QString, soundHome, {})
protected:
    void afterOnAllAttach() override { show(0); }
    void afterOnUpdate() override
    {
        constexpr float Home = 4 * StepTime; // of its way in a pass
        const float was = m_drawn;
        show(std::clamp(was + (held ? taken() : -Home * game->timeScale), pushed.value(), 1.0f));
        if (m_drawn == 1 && was < 1) soundCtrl->PlaySound(soundDrawn);
        if (m_drawn == 0 && was > 0) soundCtrl->PlaySound(soundHome);
    }
private:
    void show(float drawn) { goTo(m_drawn = drawn); }
    float m_drawn = 0;
};

SCENE_TYPE(Lever)
#include "lever.moc"
