#include "models/common/slidingpart.h"

// The finger lever hangs a little open, and so blocks the trigger, until a hand squeezes it shut.
class win1873Lever : public SlidingPart {
    Q_OBJECT
    SCENE_WHEN(squeezed, false)
    SCENE_WHEN(sprung, true) // let go, it swings shut, or wide open
protected:
    void afterOnUpdate() override
    {
        m_row[0]->letGo = sprung() ? Stretch::Nearer : Stretch::Stays;
        SlidingPart::afterOnUpdate();
        if (!isHome()) return;
        constexpr float Ajar = 0.02f, Opens = 0.3f * StepTime, Shuts = 1.5f * StepTime; // shares of its way; before a quick finger has drawn the trigger
        rest(std::clamp(squeezed() ? 0 : Ajar, out() - Shuts, out() + Opens));
    }
};

SCENE_TYPE(win1873Lever)
#include "win1873lever.moc"
