// A volume on a part: while the user moves a held part through it, the part that it hangs on is see-through.
#pragma once
#include "engine/segment.h"
#include <set>

class DetailIntersectCtrl : public Box {
    Q_OBJECT
public:
    void onSceneStart() override;
    void onOverlapEnter(Node *other) override;
    void onOverlapExit(Node *other) override;
    void SetEnabled(bool enabled);
    bool isEnabled = true;
private:
    std::set<Node *> m_through; // held parts that pass through now
    int matSwap = solidMaterial;
};
