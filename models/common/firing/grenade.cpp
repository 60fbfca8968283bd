#include "flash.h"
#include "core/slidingpart.h"

// The grenade for a launcher under the barrel. It is loaded from the muzzle, and can be pushed out there again.
class Grenade : public SlidingPart { // it flies along its z axis
    Q_OBJECT
    SCENE_VALUE(bool, flying, false)
    SCENE_WHEN(struckWhen, false) // the launcher's trigger is pulled
    SCENE_REQUIRED(Way *, barrelWay) // from the loaded position to where the grenade leaves the barrel
    SCENE_REQUIRED(Box *, flightBox) // the grenade explodes when it leaves this box
    SCENE_NEIGHBOUR(Flash *, launchFlash)
    SCENE_NEIGHBOUR(Flash *, explosion)
    SCENE_STATES(Off = -1, Loaded, InBarrel, Fired)
    void begin() override { game->isFiring() ? layOnTable() : SlidingPart::begin(); }
    void layOnTable() override // while the weapon is put together, the launcher stays empty
    {
        SlidingPart::layOnTable();
        m_flying = false;
        if (game->isAttaching()) vanish();
    }
protected:
    void onMove() override { flying ? fly() : SlidingPart::onMove(); }
    void onCheckState() override
    {
        const bool wasStruck = std::exchange(m_isStruck, struckWhen());
        if (m_isStruck && !wasStruck && m_stage == Loaded) fire();
        if (!flying) return SlidingPart::onCheckState();
        if (m_stage == Fired && isAt(barrelWay->end)) {
            enter(Off);
            m_body->setKinematic(true); // it is moved by fly(), and does not push other bodies
        }
        if (flightBox->contains(worldPosition())) return;
        explosion->setWorldPosition(worldPosition());
        explosion->fire();
        game->trace("  the grenade goes off");
        layOnTableAnew(); // a new grenade lies where this one lay before
    }
private:
    void fire()
    {
        m_flying = true;
        game->addShot(); // so that nobody is told why no shot came
        flightBox->hangOn(game->rootDetail); // a box that the scene has inside the grenade would fly along with it
        enter(Fired);
        launchFlash->hangOnBarrel(lastWay());
        launchFlash->fire();
        game->recoils(5);
    }
    void fly()
    {
        const float tempo = m_stage == Fired ? 1 : game->tempo.ofPhysics; // free, it flies as slowly as all that is thrown
        const QVector3D ahead = forward() * inPass(30 * tempo, Unslowed);
        if (m_stage == Fired) putOnWay(worldPosition() + ahead, barrelWay);
        else setWorldPosition(worldPosition() + ahead);
        constexpr float Spin = 1200; // degrees a second, as the rifling turns it
        setLocalRotation(localRotation() * QQuaternion::fromEulerAngles(0, 0, inPass(Spin * tempo, Unslowed)));
    }
    bool m_isStruck = false;
};

SCENE_TYPE(Grenade)
#include "grenade.moc"
