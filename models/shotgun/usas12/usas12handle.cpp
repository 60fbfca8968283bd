#include "models/common/moving/cockinghandle.h"

// Let go right back, the handle drops into a notch of its slot, and stays there until it is touched again.
class Usas12Handle : public CockingHandle {
    Q_OBJECT
    SCENE_VALUE(bool, caught, false)
public:
    void onTaken() override
    {
        m_mayCatch = !caught;
        if (std::exchange(caught, false)) audio->play("latchLight");
    }
protected:
    void resetInPlace() override
    {
        CockingHandle::resetInPlace();
        caught = false;
    }
    void onMove() override
    {
        const bool dropsIn = m_stage == 1 && m_mayCatch && !held && out() > 0.97f;
        const bool was = std::exchange(caught, dropsIn || (caught && keptBackWhen()));
        if (caught != was) audio->play("latchLight");
        CockingHandle::onMove();
        m_mayCatch = m_mayCatch || out() < 0.9f;
    }
private:
    bool m_mayCatch = true; // taken out of its notch, it must first move away from there
};

SCENE_TYPE(Usas12Handle)
#include "usas12handle.moc"
