// What is fitted to muzzle and rail.
#pragma once
#include "models/common/muzzledevice.h"

class ak74Muzzle : public MuzzleDevice { // the muzzle brake, and the silencer in its place
    Q_OBJECT
protected:
    bool isExtra() const override;
    bool canFit() const override;
    void onHome() override;
    void onOff() override;
    void afterOnUpdate() override;
};

class ak74Bayonet : public Accessory { // its ring sits on the muzzle brake
    Q_OBJECT
protected:
    bool canFit() const override;
};

// The optical sight slides onto the rail from behind. Whoever touches it opens its clamp.
class ak74Optics : public Accessory {
    Q_OBJECT
public:
    enum Phase { Loose = -1, Clamped, OnRail };
    Q_ENUM(Phase)
protected:
    void afterOnAllDetach() override { LockObj->setLocalAngles(LockObj->toAngle); }
    void afterOnAllAttach() override;
    void onAttachPhase(int nextPhase) override;
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    bool isClampOpen() const;
};
