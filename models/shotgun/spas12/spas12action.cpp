#include "core/gamecontroller.h"
#include "models/common/moving/carrier.h"

// What runs along the tube. Gas throws it back, and its spring closes it at once; as a pump it runs home slowly when the hand lets go.
class Spas12Action : public Carrier {
    Q_OBJECT
    SCENE_WHEN(pumpedWhen, false)
protected:
    void moveFitted() override
    {
        constexpr float Closes = 1; // share of its stroke a second
        const float was = back();
        Carrier::moveFitted();
        const bool isEased = pumpedWhen() && !held && game->tempo.slowMotionLevel == 0; // slow motion slows it enough
        if (isEased) setShareOn(stroke, std::max(back(), was - inPass(Closes)));
    }
};

SCENE_TYPE(Spas12Action)
#include "spas12action.moc"
