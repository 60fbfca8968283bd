// The firing pin: driven in by the hammer's face, thrown back by its spring.
#pragma once
#include "core/detaildetachable.h"

class FiringPin : public DetailFixed { // its own bounds: at rest .. struck
    Q_OBJECT
    SCENE_PART(Node*, hammerFace)
public:
    FiringPin() { layer = Untouchable; }
    QString fault() const override { return track ? "" : "it needs a way to the primer: slidesTo"; }
protected:
    void afterOnAllAttach() override { setWorldPosition(track->worldPosition()); }
    void afterOnAllDetach() override { afterOnAllAttach(); }
    void afterOnUpdate() override;
};
