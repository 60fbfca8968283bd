#include "detailintersectctrl.h"
#include "detailcontroller.h"
#include <algorithm>

SCENE_TYPE(DetailIntersectCtrl)

void DetailIntersectCtrl::onSceneStart() { scene->physics.volumes.push_back(this); }

void DetailIntersectCtrl::onOverlapEnter(Node *other)
{
    auto *part = qobject_cast<DetailController *>(other);
    if (!isEnabled || !part || part == parentNode() || !part->touchedDown)
        return;
    if (collidesCounter == 0)
        matSwap = parentNode()->shownAs;
    canTriggerExit = true;
    ++collidesCounter;
    parentNode()->shownAs = transparentMaterial;
}

void DetailIntersectCtrl::onOverlapExit(Node *)
{
    const bool wasLast = collidesCounter <= 1;
    collidesCounter = std::max(0, collidesCounter - 1);
    if (!wasLast || !canTriggerExit)
        return;
    parentNode()->shownAs = matSwap;
    canTriggerExit = false;
}

void DetailIntersectCtrl::SetEnabled(bool enabled)
{
    if (isEnabled && !enabled) {
        parentNode()->shownAs = solidMaterial;
        collidesCounter = 0;
        canTriggerExit = false;
    }
    isEnabled = enabled;
}
