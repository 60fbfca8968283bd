#include "flash.h"
#include "core/game.h"

SCENE_TYPE(Flash)
SCENE_TYPE(Particles)

void Flash::setUp()
{
    Mover::setUp();
    setLocalPosition({}); // its effects alone have places
    audio->cutoffUnderWater = 300;
}

// Wherever the scene defines the effects, they move with the barrel. Those to which it gives no place appear at the muzzle.
void Flash::hangOnBarrel(const Way *barrelWay)
{
    const QVector3D muzzle = barrelWay->end->worldPosition();
    const QQuaternion ahead = QQuaternion::rotationTo({1, 0, 0}, muzzle - barrelWay->worldPosition());
    for (Particles *effect : {bare, braked, silenced, atChamber}) {
        if (!effect || effect->hangsOn() != this) continue; // it hangs there since an earlier game
        if (effect->localPosition().isNull()) effect->setWorldPose({muzzle, ahead});
        effect->hangOn(barrelWay->hangsOn());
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
