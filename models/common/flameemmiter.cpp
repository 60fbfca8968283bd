#include "flameemmiter.h"
#include "catalogue/prefscontroller.h"
#include "engine/device.h"
#include "core/gamecontroller.h"

static const SceneType<FlameEmmiter> isFlashKnown("Flash");

void FlameEmmiter::onSceneStart()
{
    onStart();
    soundCtrl->underWater = 300;
}

// The effects move with the weapon, even if the scene defines them outside it: each at the place where it is drawn, or at the muzzle.
void FlameEmmiter::burnAt(const Segment *barrel)
{
    const QVector3D muzzle = barrel->end()->worldPosition(), ahead = muzzle - barrel->worldPosition();
    const bool isBeside = !drawnWith(parentNode());
    for (Particles *fire : {psDefault, psMuzzle, psSilencer, psChamber}) {
        if (!fire || fire->parentNode() != this) continue;
        const Pose drawn{fire->localPosition(), fire->localRotation()};
        const bool hasPlace = !drawn.position.isNull();
        if (hasPlace && !isBeside) continue;
        fire->hangOn(barrel->parentNode());
        fire->setWorldPose(hasPlace ? game->rootDetail->worldPose() * drawn : Pose{muzzle, QQuaternion::rotationTo({1, 0, 0}, ahead)});
    }
}

bool FlameEmmiter::burnsAhead(QVector3D bullet, QVector3D way) const
{
    return flashType == Silencer && psSilencer && QVector3D::dotProduct(psSilencer->worldPosition() - bullet, way) > 0.01f;
}

void FlameEmmiter::burn(Particles *fire, const QString &sound)
{
    constexpr float Lifetime = 0.05f; // s
    soundCtrl->PlaySound(sound, loudness.value());
    if (!fire) return;
    fire->Play();
    scene->callLater(fire, "Stop", Lifetime, [fire] { fire->Stop(); });
}

void FlameEmmiter::Fire()
{
    Particles *effects[] = {psDefault, psMuzzle, psSilencer};
    const QString sounds[] = {soundDefault, soundMuzzle, soundSilent};
    const bool changesNothing = flashType == Muzzle && !psMuzzle; // a muzzle brake without an effect of its own
    const FlashType type = game->waterLevel || muffled() ? Silencer : changesNothing ? Default : flashType;
    burn(effects[type], sounds[type]);
    if (PrefsController::vibrateOnFire) Device::vibrate();
}
