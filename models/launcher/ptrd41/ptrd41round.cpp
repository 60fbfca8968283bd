#include "models/common/feeding/looseround.h"

// The only round: it lies ready while the chamber is empty. A game begins with it in there.
class Ptrd41Round : public LooseRound {
    Q_OBJECT
public:
    void onAllBegun() override { vanish(); }
};

SCENE_TYPE(Ptrd41Round)
#include "ptrd41round.moc"
