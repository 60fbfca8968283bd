/*
 * The first device in the scene's node list that is neither off nor elsewhere decides the flash.
 */
#include "muzzledevice.h"

SCENE_TYPE(MuzzleDevice)

Flash::Kind MuzzleDevice::flash(const Scene &scene)
{
    for (Node *node : scene.nodes)
        if (auto *device = qobject_cast<MuzzleDevice *>(node); device && !device->isOff() && !device->elsewhere())
            return device->silences ? Flash::Silenced : Flash::Braked;
    return Flash::Bare;
}
