// The loaded grenade, and the rocket that it becomes.
#pragma once
#include "core/bulletemmiter.h"
#include "core/bulletfired.h"
#include "models/common/slidingpart.h"

// It leaves the tube on its charge, opens its fins and spins, its tracer glowing; well away from the shoulder its own
// motor lights.
class rpg7Rocket : public BulletFired {
    Q_OBJECT
    SCENE_PART(FlameEmmiter*, motor)
    SCENE_PART(FlameEmmiter*, blast)
    SCENE_PART(FlameEmmiter*, crater) // besides, when its fuze was bare
    SCENE_WHEN(bare, false)
    SCENE_FIELD(Particles*, trail)
    Q_PROPERTY(float flown READ flown) // units
public:
    void onUpdate() override;
private:
    void burn();
    float flown() const { return flies ? getFireDistance() : 0; }
    bool m_isLit = false;
};

class rpg7Tube : public Chamber {
    Q_OBJECT
    SCENE_PART(SlidingPart*, grenade)
    SCENE_PART(SlidingPart*, tail)     // its charge
    SCENE_PART(SlidingPart*, cap)       // over its fuze
    SCENE_PART(SlidingPart*, key)       // which holds that
    SCENE_PART(rpg7Rocket*, rocket)
    SCENE_PART(BulletPool*, sleeves) // of the charge, thrown out behind the grenade
public:
    enum State { Empty, Loaded };
    Q_ENUM(State)
    rpg7Tube() { layer = Untouchable; }
    int phase() const override { return grenade->isHome() && grenade->visible; }
    void onAllAttach() override;
    void onAllDetach() override { sleeves->HideAll(); }
    void onUpdate() override;
    void strike() override;
private:
    void layOutNext();
};
