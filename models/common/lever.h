// A lever, or a slide with bounds of its own, that a finger draws and a spring takes home: what it works asks how far it is.
#pragma once
#include "core/detaildetachable.h"

class Lever : public DetailFixed { // from fromAngle to toAngle, about y
    Q_OBJECT
    Q_PROPERTY(float drawn MEMBER m_drawn) // 0 at rest .. 1
    Q_PROPERTY(QQmlScriptString pushed READ pushedText WRITE setPushed) // by another, at least so far: `ejectorLever.drawn`
    SCENE_OPTION(QVector3D, drag, {}) // the finger's way from end to end, where the lever's own is not to be seen
    SCENE_OPTION(QString, soundDrawn, {})
    SCENE_OPTION(QString, soundHome, {})
public:
    QQmlScriptString pushedText() const { return pushed.text; }
    void setPushed(const QQmlScriptString &text) { pushed = When(text, true); }
protected:
    void afterOnAllAttach() override { show(0); }
    void afterOnAllDetach() override { show(0); }
    void afterOnUpdate() override;
private:
    void show(float drawn) { goTo(m_drawn = drawn); }
    When pushed{false};
    float m_drawn = 0;
};
