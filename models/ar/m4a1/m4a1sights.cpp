#include "m4a1controller.h"

SCENE_TYPE(m4a1Sights)

void m4a1Sights::afterOnUpdate()
{
    Accessory::afterOnUpdate();
    for (DetailController *screw : {screwObj1, screwObj2})
        screw->SpringRotate(700 * StepTime, touchedDown || AttachedPhase == Loose ? screw->toAngle : screw->fromAngle);
}
