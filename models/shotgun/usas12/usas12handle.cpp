#include "models/common/moving/cockinghandle.h"

// Let go right back, the handle drops into a notch of its slot, and stays there until it is touched again.
class Usas12Handle : public CockingHandle {
    Q_OBJECT
    SCENE_VALUE(bool, caught, false)
public:
    void onTaken() override
    {
        m_isLeavingNotch = caught;
        setCaught(false);
    }
protected:
    void resetInPlace() override
    {
        CockingHandle::resetInPlace();
        caught = false;
    }
    void onMove() override
    {
        const bool isOverNotch = m_stage == 1 && out() > 0.97f;
        if (isOverNotch && !held && !m_isLeavingNotch) setCaught(true);
        else if (!keptBackWhen()) setCaught(false);
        CockingHandle::onMove();
        if (out() < 0.9f) m_isLeavingNotch = false;
    }
private:
    void setCaught(bool now)
    {
        if (std::exchange(caught, now) != now) audio->play("latchLight");
    }
    bool m_isLeavingNotch = false; // it does not drop in again before it has moved away from there
};

SCENE_TYPE(Usas12Handle)
#include "usas12handle.moc"
