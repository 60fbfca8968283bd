#include "flash.h"
#include "core/gamecontroller.h"

SCENE_TYPE(Flash)

void Flash::setUp()
{
    Mover::setUp();
    setLocalPosition({}); // its effects alone have places
    audio->cutoffUnderWater = 300;
}

// The effects move with the barrel, even if the scene defines them outside it. Those to which it gives no place appear at the muzzle.
void Flash::hangOnBarrel(const Way *barrelWay)
{
    const QVector3D muzzle = barrelWay->end->worldPosition(), ahead = muzzle - barrelWay->worldPosition();
    for (Particles *fire : {bare, braked, silenced, atChamber}) {
        if (!fire || fire->hangsOn() != this) continue;
        if (fire->localPosition().isNull()) fire->setWorldPose({muzzle, QQuaternion::rotationTo({1, 0, 0}, ahead)});
        fire->hangOn(barrelWay->hangsOn());
    }
}

bool Flash::burnsAhead(QVector3D bullet, QVector3D ahead) const
{
    return kind == Silenced && silenced && QVector3D::dotProduct(silenced->worldPosition() - bullet, ahead) > 0.01f;
}

void Flash::burn(Particles *fire, const QString &sound)
{
    audio->play(sound, loudness.value());
    if (fire) fire->play();
}

void Flash::fire()
{
    Particles *effects[] = {bare, braked, silenced};
    const QString sounds[] = {soundDefault, soundMuzzle, soundSilent};
    Kind shown = kind;
    if (kind == Braked && !braked) shown = Bare; // a muzzle brake without an effect of its own
    if (game->tempo.isUnderWater || muffledWhen()) shown = Silenced;
    burn(effects[shown], sounds[shown]);
}
