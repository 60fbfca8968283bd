// A magazine that slides straight out of its well: pulled, or pushed out a little by its catch.
#pragma once
#include "magazine.h"

class MagazineCatch : public DetailFixed { // fromAngle: at rest; toAngle: pushed aside
    Q_OBJECT
    SOUND_FIELD(soundClick)
public:
    void PushOnce(); // by the magazine's edge
protected:
    void afterOnAllAttach() override { setLocalAngles(fromAngle); }
    void afterOnAllDetach() override { setLocalAngles(fromAngle); }
    void afterOnUpdate() override { SpringRotate(45 * StepTime, fromAngle); }
};

class SlidingMagazine : public Magazine {
    Q_OBJECT
    SCENE_FIELD(Segment*, attachBounds, AttachBounds) // seated .. clear of the well
    SCENE_OPTION(MagazineCatch*, catchLever, catchLever, nullptr)
    SCENE_OPTION(float, releasedTo, releasedTo, 0.3f) // share of its way to which it jumps as its catch lets go
    SOUND_FIELD(soundAttach)
    SOUND_FIELD(soundConnect)
    SOUND_FIELD(soundDisconnect)
    SOUND_FIELD(soundDetach)
public:
    enum State { detached = -1, attached, preattached };
    Q_ENUM(State)
    void Release();

protected:
    virtual void onCatch() { if (catchLever) catchLever->PushOnce(); } // passed, either way

    Node *path(int) const override { return AttachBounds; }
    void onCheckState() override;
};
