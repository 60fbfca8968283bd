#include "fireshaker.h"
#include "flameemmiter.h"
#include "slidingpart.h"

// What the launcher under a barrel fires: loaded from its muzzle, or pushed out there again.
class Grenade : public SlidingPart { // its z axis points where it flies
    Q_OBJECT
    SCENE_VALUE(bool, flying, false)
    SCENE_WHEN(struck, false) // by the launcher's trigger
    SCENE_FIELD(Segment*, fireBounds) // loaded .. as far as the barrel leads it
    SCENE_FIELD(Box*, fireBox) // it goes off where it leaves this
    SCENE_PART(FlameEmmiter*, launchFlame)
    SCENE_PART(FlameEmmiter*, explosion)
    SCENE_OPTION(bool, loaded, false) // the weapon lies there with it; only whoever fires has to load it
    SCENE_STATES(Loose = -1, Loaded, InBarrel, Fired)
    void onAllAttach() override
    {
        visible = true;
        loaded && game->gameMode == GameController::firing ? onAllDetach() : SlidingPart::onAllAttach();
    }
    // Whoever puts the weapon together leaves it empty.
    void onAllDetach() override
    {
        SlidingPart::onAllDetach();
        if (loaded && game->isAttaching()) vanish();
    }
protected:
    void afterOnAllDetach() override { flying = false; }
    void afterOnUpdate() override { AttachedPhase == Fired || flying ? fly() : SlidingPart::afterOnUpdate(); }
    void onCheckState() override
    {
        if (!std::exchange(m_wasStruck, struck()) && struck() && AttachedPhase == Loaded) fire();
        if (!flying) return SlidingPart::onCheckState();
        if (AttachedPhase == Fired && isAtEnd(fireBounds)) {
            Detach();
            m_body->setKinematic(true); // it flies by itself, and pushes nothing about
        }
        if (!fireBox->contains(worldPosition())) explode();
    }
private:
    void fire()
    {
        flying = true;
        fireBox->hangOn(scene->root); // drawn inside it, it would fly along
        AttachPhase(Fired);
        launchFlame->burnAt(seatWay());
        launchFlame->Fire();
        scene->find<FireShaker>()->Shake(5, game->rootDetail->flipped);
    }
    void fly()
    {
        const QVector3D ahead = forward() * 15 * StepTime * game->TimeScale;
        AttachedPhase == Fired ? springMove(ahead, fireBounds) : setWorldPosition(worldPosition() + ahead);
        constexpr float Spin = 12; // degrees in each update pass: the rifling's
        setLocalRotation(localRotation() * QQuaternion::fromEulerAngles(0, 0, Spin * game->TimeScale));
    }
    void explode()
    {
        explosion->setWorldPosition(worldPosition());
        explosion->Fire();
        game->say("  the grenade goes off");
        onAllDetach(); // another one lies where it lay
    }
    bool m_wasStruck = false;
};

SCENE_TYPE(Grenade)
#include "grenadelauncher.moc"
