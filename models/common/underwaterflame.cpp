#include "core/flameemmiter.h"
#include "core/gamecontroller.h"

// Of a weapon that also fires under water: there it gives bubbles, not fire.
class UnderwaterFlame : public FlameEmmiter { // psSilencer: the bubbles
    Q_OBJECT
public:
    void Fire() override
    {
        flashType = game->waterLevel ? Silencer : Default;
        FlameEmmiter::Fire();
    }
    bool burnsUnderWater() const override { return true; }
};

SCENE_TYPE(UnderwaterFlame)
#include "underwaterflame.moc"
