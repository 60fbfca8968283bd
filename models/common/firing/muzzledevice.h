// Brakes, flash hiders and silencers. The one on the muzzle decides how a shot flashes.
#pragma once
#include "flash.h"
#include "core/slidingpart.h"

class MuzzleDevice : public SlidingPart {
    Q_OBJECT
    SCENE_OPTION(bool, silences, false)
public:
    static Flash::Kind flash(const Scene &scene)
    {
        for (const MuzzleDevice *device : scene.all<MuzzleDevice>())
            if (!device->isOff() && !device->elsewhere()) return device->silences ? Flash::Silenced : Flash::Braked;
        return Flash::Bare;
    }
};
