#include "models/common/slidingpart.h"

// A butt that slides along the receiver: pushed in, drawn out, or off. It is laid down drawn out.
class apspecStock : public SlidingPart {
    Q_OBJECT
    void afterOnAllAttach() override
    {
        SlidingPart::afterOnAllAttach();
        AttachedPhase = 1;
        m_isLocked = true;
        rest(1);
    }
};

SCENE_TYPE(apspecStock)
#include "apspecstock.moc"
