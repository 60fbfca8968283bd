// A magazine that hangs in by its front edge and rocks home until the catch behind it snaps.
#pragma once
#include "cartridgestack.h"
#include "prop.h"

class RockingMagazine : public DetailDetachable { // fromAngle: home; toAngle: rocked out
    Q_OBJECT
    SCENE_FIELD(Segment*, attachedBounds, AttachedBounds)       // home .. rocked out
    SCENE_FIELD(Segment*, preAttachedBounds, PreAttachedBounds) // rocked out .. free of its well
    SCENE_FIELD(CartridgeStack*, stack, MagazineBulletsObj)
    SCENE_FIELD(DetailController*, catchLever, LockObj)
    SCENE_OPTION(Prop*, reloadObject, reloadObject, nullptr) // dropped on it, the magazine is filled again
    SOUND_FIELD(soundClipIn1)
    SOUND_FIELD(soundClipIn2)
    SOUND_FIELD(soundClipOut1)
    SOUND_FIELD(soundClipOut2)
    SOUND_FIELD(soundReload)
public:
    enum Phase { Loose = -1, Seated, Rocking, Sliding };
    Q_ENUM(Phase)
    void OnCollision(const Contact &contact) override;
    bool isReloadOnDetach = false;

protected:
    virtual void onUnlatched() {}
    virtual void onOut() {}
    virtual void onHome() {}

    void afterOnStart() override { MagazineBulletsObj->onStart(); }
    void afterOnAllDetach() override { MagazineBulletsObj->onAllDetach(); }
    void afterOnAllAttach() override;
    void onAttachPhase(int nextPhase) override;
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    void travel();
    void UpdateLock();
    void followTurn() { setInCurrentBoundsPercentPosition(getFromToAnglePercentRotation(1), AttachedBounds); }
};
