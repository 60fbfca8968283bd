#include "ppsh41controller.h"

SCENE_TYPE(PPSh41GameCtrl)
SCENE_TYPE(PPSh41TutorCtrl)

void PPSh41GameCtrl::onSceneStart()
{
    instance = this;
    // Whoever reads another part's place comes after it: spring, sear and feed after the bolt.
    details = {PPSh41Root, upperObj, jacketObj, upperLockObj, magazineObj, magLockerObj, boltObj, recoilObj, triggerObj, selectorObj,
               searObj, disconnectorObj, BulletEmmiterObj, BulletFiredObj, safetyObj};
    half = upperObj;
    release = upperLockObj;
    trigger = triggerObj;
    interlocks = {
        // cannot be touched while
        {jacketObj, {{upperObj, PPSh41Upper::attached}}},
        {recoilObj, {{recoilObj, PPSh41RecoilSpring::predetached}, held(boltObj)}},
        {safetyObj, {{boltObj, Off}}},
        {safetyObj, {{upperObj, PPSh41Upper::opened}}},
    };

    seeThrough = {
        {{PPSh41Root, upperObj, jacketObj},               {Solid, Glass, Glass}},
        {{magazineObj},                                   {Solid, Edges, Glass}},
        {{magCoverObj},                                   {Solid, Glass, Glass}},
        {{BarrelObj, upperObj->LockObj, disconnectorObj}, {Solid, Solid, Edges}},
        {{boltObj, boltObj->ExtractorObj, safetyObj},     {Solid, Solid, Edges}},
    };
    OpenBoltGun::onSceneStart();
}

void PPSh41GameCtrl::unsetTouchingLayers()
{
    OpenBoltGun::unsetTouchingLayers();
    if (gameMode != firing) safetyObj->unsetTouchingLayer(true);
}
