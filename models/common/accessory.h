// What lies beside a weapon that is fired, for whoever wants to fit it: a bayonet, a silencer, a sight.
// By itself it slides on, and a spring latch draws it home.
#pragma once
#include "core/detaildetachable.h"

class Accessory : public DetailDetachable { // its x axis points to the butt
    Q_OBJECT
    SCENE_FIELD(Segment*, attachedBounds, AttachedBounds)    // fitted .. free
    SCENE_OPTION(DetailController*, latch, LockObj, nullptr) // moves on its own bounds
    SCENE_OPTION(Accessory*, insteadOf, insteadOf, nullptr)  // the weapon has room for one of the two
    SCENE_OPTION(bool, staysOn, staysOn, false)              // belongs to the weapon, and only whoever fires takes it off
    SOUND_FIELD(soundIn)
    SOUND_FIELD(soundOut)
public:
    enum Phase { Loose = -1, Fitted };
    Q_ENUM(Phase)
    void onAllDetach() override;
    void onAllAttach() override;
protected:
    virtual bool isExtra() const { return !staysOn; } // or it belongs to the weapon, and its kind merely lies there as well
    virtual bool canFit() const { return !insteadOf || insteadOf->AttachedPhase == Loose; } // other parts may stand in its way

    void afterOnAllAttach() override { place(AttachedBounds, fromAngle); }
    void onAttachPhase(int nextPhase) override;
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    bool m_isDrawn = false; // it has been fitted once, to take over its drawing
};
