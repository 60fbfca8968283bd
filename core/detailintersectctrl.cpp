#include "detailintersectctrl.h"
#include "detailcontroller.h"

SCENE_TYPE(DetailIntersectCtrl)

void DetailIntersectCtrl::onSceneStart() { scene->physics.volumes.push_back(this); }

void DetailIntersectCtrl::onOverlapEnter(Node *other)
{
    auto *part = qobject_cast<DetailController *>(other);
    if (!isEnabled || !part || part == parentNode() || !part->held)
        return;
    if (m_through.empty())
        matSwap = parentNode()->shownAs;
    m_through.insert(part);
    parentNode()->shownAs = transparentMaterial;
}

// Neighbours leave, too, when no finger can reach them any more: only those that were held count.
void DetailIntersectCtrl::onOverlapExit(Node *other)
{
    if (m_through.erase(other) && m_through.empty())
        parentNode()->shownAs = matSwap;
}

void DetailIntersectCtrl::SetEnabled(bool enabled)
{
    if (isEnabled && !enabled) {
        parentNode()->shownAs = solidMaterial;
        m_through.clear();
    }
    isEnabled = enabled;
}
