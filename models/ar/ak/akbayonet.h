// The bayonet lies beside a weapon that is fired; fitted, it covers the cleaning rod.
#pragma once
#include "core/detaildetachable.h"

class akBayonet : public DetailDetachable { // its x axis points to the butt
    Q_OBJECT
    SCENE_FIELD(Segment*, attachedBounds, AttachedBounds) // fitted .. free
    SCENE_FIELD(DetailController*, latch, LockObj)        // moves on its own bounds
    SOUND_FIELD(soundIn)
    SOUND_FIELD(soundOut)
public:
    enum Phase { Loose = -1, Fitted };
    Q_ENUM(Phase)
    void onAllDetach() override;
    void onAllAttach() override;
protected:
    void afterOnAllAttach() override { place(AttachedBounds, fromAngle); }
    void onAttachPhase(int nextPhase) override;
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    void UpdateLock();
    bool m_isDrawn = false; // it has been fitted once, to take over its drawing
};
