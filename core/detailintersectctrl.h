// A volume on a part: while the user moves a held part through it, the part that it hangs on is see-through.
#pragma once
#include "engine/segment.h"

class DetailIntersectCtrl : public Box {
    Q_OBJECT
public:
    void onSceneStart() override;
    void onOverlapEnter(Node *other) override;
    void onOverlapExit(Node *other) override;
    void SetEnabled(bool enabled);
    bool isEnabled = true;
private:
    int collidesCounter = 0;
    int matSwap = solidMaterial;
    bool canTriggerExit = false;
};
