#include "openboltgun.h"

void RodSpring::afterOnUpdate()
{
    const OpenBolt *bolt = openBoltGun()->boltObj;
    if (touchedDown) StatedDetail::afterOnUpdate();
    else if (state != -1) springMove((AttachedBounds->worldPosition() - worldPosition()).normalized() * StepTime, fromAngle);
    if (isFitted() && bolt->state == OpenBolt::predetached2) LookToPointRotate(bolt->worldPosition());
    if (isFitted() && bolt->state != OpenBolt::detached) RecoilSpringObj->keepInBounds({}, RecoilSpringAttachedPoint);
    else RecoilSpringObj->springMoveKeepingAngles(forward() * 5 * StepTime);
}
