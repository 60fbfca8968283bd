// A magazine that hangs in by its front edge and rocks home until the catch behind it snaps.
#pragma once
#include "magazine.h"

class RockingMagazine : public Magazine { // fromAngle: home; toAngle: rocked out
    Q_OBJECT
    SCENE_FIELD(Segment*, attachedBounds, AttachedBounds)       // home .. rocked out
    SCENE_FIELD(Segment*, preAttachedBounds, PreAttachedBounds) // rocked out .. free of its well
    SCENE_FIELD(DetailController*, catchLever, LockObj)
    SOUND_FIELD(soundClipIn1)
    SOUND_FIELD(soundClipIn2)
    SOUND_FIELD(soundClipOut1)
    SOUND_FIELD(soundClipOut2)
public:
    enum Phase { Loose = -1, Seated, Rocking, Sliding };
    Q_ENUM(Phase)

protected:
    Node *path(int state) const override { return state == Sliding ? PreAttachedBounds : AttachedBounds; }
    void onAttachPhase(int nextPhase) override;
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    void travel();
    void UpdateLock();
    void followTurn() { setInCurrentBoundsPercentPosition(getFromToAnglePercentRotation(1), AttachedBounds); }
};
