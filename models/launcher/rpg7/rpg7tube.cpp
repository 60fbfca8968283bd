#include "core/game.h"
#include "models/common/feeding/feed.h"

// The grenade slides into the muzzle until its stud stands at the notch there: it must be turned to go home, by a finger that moves up or
// down. Out it comes by a straight draw.
class Rpg7Grenade : public SlidingPart {
    Q_OBJECT
protected:
    float drawnOn(const Stretch &stretch) const override
    {
        constexpr float Turns = 0.2f; // units: the finger's way for the whole turn
        const float drawn = SlidingPart::drawnOn(stretch);
        return &stretch != stretches()[0] || drawn > 0 ? drawn : -std::abs(finger.drawnOnWeapon().z()) / Turns;
    }
    Texts::TextLine whyNotOn() const override { return Texts::ChargeMissing; } // nothing else keeps it out
    void onCheckState() override
    {
        const int was = m_stage;
        SlidingPart::onCheckState();
        if (m_stage != Turned || was <= Turned) return;
        audio->play("rodHome");
        game->tell(Texts::TurnGrenade);
    }
    void onFitted() override
    {
        dropFinger(); // which still moves
        game->showsText({}); // how to turn it has been read
    }
private:
    static constexpr int Turned = 1; // its first stretch
};

// The rocket that the loaded grenade becomes. It leaves the tube on its charge, opens its fins and spins, its tracer glowing;
// well away from the shoulder its own motor lights.
class Rpg7Rocket : public Projectile {
    Q_OBJECT
    SCENE_NEIGHBOUR(Flash *, motor)
    SCENE_NEIGHBOUR(Flash *, crater) // besides its impact, when its fuze was bare
    SCENE_WHEN(bareWhen, false)
    SCENE_REQUIRED(Particles *, trail)
    SCENE_TELLS(float, flown, flies() ? Projectile::flown() : 0) // units
public:
    void onMove() override
    {
        const float before = flown();
        const bool flew = flies();
        fly();
        if (flew && !flies() && bareWhen()) crater->fire();
        if (flies() && hasLeftBarrel()) burnOn(before);
    }
private:
    void fly()
    {
        constexpr float OutOfSight = 5; // units: there slow motion only keeps the user waiting
        Projectile::onMove();
        const bool isHurried = game->tempo.slowMotionLevel > 0 && flown() > OutOfSight;
        const float next = flown() + 1;
        while (isHurried && flies() && flown() < next) Projectile::onMove();
    }
    void burnOn(float from)
    {
        constexpr float LightsAt = 12, Spin = 9; // units; degrees in a unit
        const bool isLit = flown() > LightsAt;
        if (isLit && from <= LightsAt) motor->fire();
        trail->size = isLit ? 2.2f : 0.6f;
        trail->play();
        setLocalRotation(localRotation() * QQuaternion::fromEulerAngles(Spin * (flown() - from), 0, 0));
    }
};

// Holds one grenade, its charge screwed on behind. Its shot makes that the rocket, and the next one lies ready.
class Rpg7Tube : public Fireable {
    Q_OBJECT
    SCENE_NEIGHBOUR(SlidingPart *, grenade)
    SCENE_NEIGHBOUR(SlidingPart *, tail) // its charge
    SCENE_NEIGHBOUR(SlidingPart *, cap) // over its fuze
    SCENE_NEIGHBOUR(SlidingPart *, key) // which holds that
    SCENE_NEIGHBOUR(SlidingPart *, pgo7) // its telescope
    SCENE_NEIGHBOUR(Rpg7Rocket *, rocket)
    SCENE_NEIGHBOUR(Cases *, sleeves) // of the charge, thrown out behind the grenade
    SCENE_STATES(Empty, Loaded)
    int state() const override { return grenade->isFitted() && grenade->visible; }
    Texts::TextLine whyNoShot() const override { return state() == Empty ? Texts::NothingToFire : Texts::NoText; }
    void onPortrait() override // people know it with grenade and telescope
    {
        for (SlidingPart *part : {grenade, pgo7}) {
            part->visible = true;
            part->fit();
        }
    }
    void onMove() override
    {
        if (grenade->isFitted() && !grenade->visible && !rocket->flies() && game->isFiring()) layOutNext();
    }
    void strike() override
    {
        if (state() != Loaded) return;
        grenade->visible = false;
        rocket->fire(50, [this] {
            game->recoils();
            sleeves->ejectNext(true);
        });
        for (SlidingPart *part : {cap, key})
            if (part->isFitted()) part->hangOn(rocket); // it flies along
    }
private:
    // With its cap on, but without its charge: that is screwed on only before it is loaded. The last one's sleeve goes.
    void layOutNext()
    {
        for (Round *sleeve : sleeves->pool) sleeve->hide();
        grenade->layOnTable();
        cap->fit();
        key->fit();
        tail->layOnTable();
        audio->play("soundReload");
        game->trace("  the next grenade lies ready");
    }
};

SCENE_TYPE(Rpg7Grenade)
SCENE_TYPE(Rpg7Rocket)
SCENE_TYPE(Rpg7Tube)
#include "rpg7tube.moc"
