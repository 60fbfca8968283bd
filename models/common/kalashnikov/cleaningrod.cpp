#include "models/common/slidingpart.h"

// The cleaning rod under the barrel. The stop behind it gives way to its tail.
class CleaningRod : public SlidingPart {
    Q_OBJECT
    SCENE_PART(DetailController*, stop) // moves on its own bounds
protected:
    void afterOnUpdate() override
    {
        SlidingPart::afterOnUpdate();
        stop->setInCurrentBoundsPercentPosition(AttachedPhase == Loose ? 0 : std::max(0.0f, 1 - out() / 0.7f));
    }
};

SCENE_TYPE(CleaningRod)
#include "cleaningrod.moc"
