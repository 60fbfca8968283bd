#include "models/common/moving/slidingpart.h"

// The bayonet fits its socket either way: pointing back it is stowed, pointing forward it is fixed. A hand that takes it by
// the tip turns it round.
class Fg42Bayonet : public SlidingPart {
    Q_OBJECT
    SCENE_VALUE(bool, reversed, false)
public:
    void onTaken() override
    {
        constexpr float Tip = 0.4f; // units from its socket
        if (isOff() && held && (grabPoint() - worldPosition()).length() > Tip) reversed = !reversed;
    }
    void begin() override
    {
        reversed = false;
        SlidingPart::begin();
    }
};

SCENE_TYPE(Fg42Bayonet)
#include "fg42bayonet.moc"
