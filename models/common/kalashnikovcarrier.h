// The carrier with its piston. Without its spring it goes further back, where its rails end: there its rear
// turns up, and it slides out of the receiver.
#pragma once
#include "core/detaildetachable.h"
#include "core/flameemmiter.h"

class KalashnikovCarrier : public DetailDetachable { // its z axis points to the butt
    Q_OBJECT
    SCENE_FIELD(Segment*, lockedBounds, LockedBounds)     // while it goes this way, the bolt turns
    SCENE_FIELD(Segment*, hammeredBounds, HammeredBounds) // the whole stroke, as the hammer feels it
    SCENE_FIELD(Segment*, blockedByHammerBounds, BlockedByHammerBounds) // all that a selector on safe allows
    SCENE_FIELD(Segment*, attachedBounds, AttachedBounds)
    SCENE_FIELD(Segment*, attachedBounds2, AttachedBounds2)
    SCENE_FIELD(Segment*, attachedBounds3, AttachedBounds3)
    SCENE_FIELD(Segment*, attachedBounds4, AttachedBounds4)
    SCENE_FIELD(Segment*, attachedBounds5, AttachedBounds5)
    SCENE_FIELD(QVector3D, detachedAngle, detachedAngle)
    SCENE_OPTION(float, thrownBackAt, thrownBackAt, 25)  // units a second, by a shot
    SCENE_OPTION(float, runsHomeAt, runsHomeAt, 20)      // at the end of its way home,
    SCENE_OPTION(float, startsHomeAt, startsHomeAt, 1)   // and as it leaves the rear
    SOUND_FIELD(soundIn1)
    SOUND_FIELD(soundIn2)
    SOUND_FIELD(soundOut)
    SOUND_FIELD(soundBack)
    SOUND_FIELD(soundFront)
public:
    enum Phase { Loose = -1, Front, Rear, BehindSpring, Turning, SlidingOut };
    Q_ENUM(Phase)
    void Fire() { isFireBack = true; }
    void EndFire();

    // 0 .. 1; wherever it has left that way, 1
    float getAttachedPercent() const { return along(AttachedBounds, Front, Front); }
    float getLockedPercent() const { return along(LockedBounds, Front, Front); }
    float getHammeredPercent() const { return along(HammeredBounds, Front, Rear); }
    float getNoRecoilAttachedPercent() const { return along(AttachedBounds3, BehindSpring, BehindSpring); }
    float getRotatingAttachedPercent() const;
    bool isFireBack = false;

protected:
    void afterOnStart() override { fireShakerObj = scene->find<FireShaker>(); }
    void afterOnAllDetach() override;
    void afterOnAllAttach() override;
    void onAttachPhase(int nextPhase) override;
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    float along(const Segment *way, Phase from, Phase to) const;
    bool isBlocked() const;
    const Segment *stroke() const;
    void springHome();
    void turnOut();
    FireShaker *fireShakerObj = nullptr;
};
