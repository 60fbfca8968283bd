/*
 * Swings the node toward a twisted pose and eases it back to rest, covering a share of the
 * remaining way each frame.
 */
#include "fireshaker.h"
#include "core/cameracontroller.h"
#include "core/gamecontroller.h"

SCENE_TYPE(FireShaker)

static bool agree(QQuaternion a, QQuaternion b) { return QQuaternion::dotProduct(a, b) > 0.999999f; }

void FireShaker::onSceneStart()
{
    game = scene->find<GameController>();
    startRot = endRot = localRotation();
}

void FireShaker::Shake(float degrees, bool isClockwise)
{
    // Measured from the rest pose, so shakes in quick succession don't add up.
    endRot = startRot * QQuaternion::fromAxisAndAngle(0, 1, 0, isClockwise ? -degrees : degrees);
    onShake = true;
    game->cameraCtrl->Shake();
}

// Back three times slower than out.
void FireShaker::onFrame()
{
    constexpr float Period = 0.05f; // s
    const QQuaternion goal = onShake ? endRot : startRot;
    if (!onShake && localRotation() == startRot) return;
    const float share = scene->frameTime / Period * game->forceScale * (onShake ? 1.5f : 0.5f);
    // Within about 0.16 degrees it snaps to exactly the rest pose, which lets later frames return
    // early.
    const bool isBack = !onShake && agree(localRotation(), startRot);
    setLocalRotation(isBack ? startRot : QQuaternion::nlerp(localRotation(), goal, std::min(1.0f, share)));
    onShake = onShake && !agree(localRotation(), endRot);
}
