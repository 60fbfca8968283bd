// What swings open, and what comes out after the bolt.
#pragma once
#include "models/common/hingedreceiver.h"
#include "models/common/rodspring.h"

// Receiver cover, jacket and barrel in one: the muzzle goes down, the rear up.
class PPSh41Upper : public HingedReceiver {
    Q_OBJECT
    SCENE_FIELD(QVector3D, blockedByBulletAngle, BlockedByBulletAngle) // a round in the chamber holds it by the bolt
protected:
    QVector3D furthest() const override;
};

using PPSh41Jacket = ReceiverNose;
using PPSh41UpperLock = ReceiverRelease;

// Without the bolt it lies loosely in the receiver.
class PPSh41RecoilSpring : public RodSpring {
    Q_OBJECT
public:
    enum State { detached = -1, attached, predetached };
    Q_ENUM(State)
protected:
    void onCheckState() override;
};
