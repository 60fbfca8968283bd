// The trigger housing in the butt, and the two parts that keep it there.
#pragma once
#include "models/common/stateddetail.h"

// Slides out to the rear; a fallen hammer's head catches in the stock.
class augUSM : public StatedDetail {
    Q_OBJECT
    SCENE_FIELD(Segment*, attachBounds, AttachBounds)       // seated .. against the butt's place
    SCENE_FIELD(Segment*, preAttachBounds, PreAttachBounds) // .. clear of the stock
    SCENE_FIELD(Node*, preattachByFirePosition, PreattachByFirePosition)
    SOUND_FIELD(soundConnect)
    SOUND_FIELD(soundDisconnect)
    SOUND_FIELD(soundDetach)
    SOUND_FIELD(soundAttach)
public:
    enum State { detached = -1, attached, preattached };
    Q_ENUM(State)
    void PreAttachByFire();
protected:
    Node *path(int state) const override { return state == attached ? AttachBounds : PreAttachBounds; }
    void afterOnUpdate() override;
    void onCheckState() override;
};

// A pin across the butt: held, it turns out of its notch and comes out by itself.
class augUSM_lock : public StatedDetail {
    Q_OBJECT
    SCENE_FIELD(Segment*, attachBounds, AttachBounds) // seated .. out
    SCENE_FIELD(QVector3D, detachAngle, DetachAngle)  // of a loose pin
    SOUND_FIELD(soundConnect)
    SOUND_FIELD(soundDisconnect)
public:
    enum State { detached = -1, attached };
    Q_ENUM(State)
protected:
    Node *path(int) const override { return AttachBounds; }
    void afterOnUpdate() override;
    void onCheckState() override;
private:
    bool canConnect = true; // it comes out toward the finger: there it must not slip back at once
};

class augButt : public StatedDetail { // its z axis points to the rear
    Q_OBJECT
    SCENE_FIELD(Segment*, attachBounds, AttachBounds) // seated .. off
    SOUND_FIELD(soundConnect)
    SOUND_FIELD(soundDisconnect)
public:
    enum State { detached = -1, attached };
    Q_ENUM(State)
    void DetachByFire();
protected:
    Node *path(int) const override { return AttachBounds; }
    void afterOnUpdate() override;
    void onCheckState() override;
};
