// What the eye sees of the two sears and the firing pin; the hammer knows who holds it.
#pragma once
#include "core/detaildetachable.h"

class akAutoSear : public DetailFixed {
    Q_OBJECT
    void afterOnUpdate() override;
};

class akBackSear : public DetailFixed {
    Q_OBJECT
    void afterOnAllAttach() override { setLocalAngles(fromAngle); }
    void afterOnUpdate() override;
};

class akStriker : public DetailFixed {
    Q_OBJECT
    SCENE_FIELD(Segment*, travel, travel) // at rest .. struck
    SCENE_FIELD(Node*, hammerFace, hammer2strikerPusher)
    void afterOnAllAttach() override { setWorldPosition(travel->worldPosition()); }
    void afterOnUpdate() override;
};
