// The charging handle runs above the carrier and hooks it. It comes out after the carrier, once the lower
// receiver is open.
#pragma once
#include "hingedlower.h"

class ChargingHandle : public DetailDetachable { // fromAngle: fitted; toAngle: loose
    Q_OBJECT
    SCENE_PART(Carrier*, carrier)
    SCENE_PART(HingedLower*, lower)
    SCENE_PART(SlidingPart*, buffer)
    SCENE_FIELD(Segment*, attachedBounds) // pulled back .. home
    SCENE_FIELD(Segment*, preAttachedBounds) // out of the receiver .. pulled back
    SCENE_PART(Node*, carrierPushes) // on the carrier: takes it home
    SCENE_PART(Node*, carrierPulls) // on the carrier: draws it back as it leaves the receiver
    SCENE_PART(DetailController*, latch)
    SOUND_FIELD(soundIn)
    SOUND_FIELD(soundOut)
    SCENE_STATES(Loose = -1, InReceiver, SlidingOut)
protected:
    void afterOnAllAttach() override { place(attachedBounds->end(), fromAngle); }
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    bool isAhead(const Node *point) const;
    void followCarrier();
    void UpdateLock();
};
