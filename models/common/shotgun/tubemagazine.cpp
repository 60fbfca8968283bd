#include "tubemagazine.h"

SCENE_TYPE(TubeMagazine)

void TubeMagazine::onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex)
{
    if (count > 0) TopLoadedStack::onTouchDown(touchPosition, pivotPoint, touchIndex);
    else DetailController::onTouchDown(touchPosition, pivotPoint, touchIndex); // which may hand the finger on
}
