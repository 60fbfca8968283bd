#include "pps43controller.h"

SCENE_TYPE(pps43GameCtrl)
SCENE_TYPE(pps43TutorCtrl)

void pps43GameCtrl::onSceneStart()
{
    instance = this;
    // Whoever reads another part's place comes after it: the spring and the feed after the bolt.
    details = {pps43Root, stockObj, lowerObj, lowerReleaseObj, magazineObj, magazineLockObj, triggerObj, safetyObj, boltObj, recoilObj,
               BulletEmmiterObj, BulletFiredObj};
    half = lowerObj;
    release = lowerReleaseObj;
    trigger = triggerObj;
    interlocks = {
        // cannot be touched while
        {boltObj,   {held(safetyObj)}},
        {safetyObj, {held(boltObj)}},
        {safetyObj, {held(triggerObj)}},
    };

    seeThrough = {
        {{pps43Root, lowerObj},   {Solid, Glass, Glass}},
        {{magazineObj},           {Solid, Solid, Glass}},
        {{safetyObj, BarrelObj},  {Solid, Solid, Edges}},
    };
    OpenBoltGun::onSceneStart();
}

void pps43GameCtrl::unsetTouchingLayers()
{
    OpenBoltGun::unsetTouchingLayers();
    if (boltObj->isRunning()) safetyObj->unsetTouchingLayer(true);
}
