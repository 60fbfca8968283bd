// What is clamped to the rail: the carrying handle with its sight, or the optical sight in its place.
#pragma once
#include "core/detaildetachable.h"

class m4a1Sights : public DetailDetachable {
    Q_OBJECT
    SCENE_FIELD(Segment*, attachedBounds, AttachedBounds) // on the rail .. lifted off it
    SCENE_FIELD(DetailController*, screw1, screwObj1)     // fromAngle: tight; toAngle: loose
    SCENE_FIELD(DetailController*, screw2, screwObj2)
    SCENE_OPTION(bool, isSpare, isSpare, false)           // lies beside the weapon, where there is firing
    SOUND_FIELD(soundIn)
    SOUND_FIELD(soundOut)
public:
    enum Phase { Loose = -1, OnRail };
    Q_ENUM(Phase)
    void onAllDetach() override { isSpare ? DetailDetachable::onAllDetach() : onAllAttach(); }
    void show(bool shown);

protected:
    void afterOnAllAttach() override;
    void onAttachPhase(int) override { setLocalAngles(fromAngle); }
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    void UpdateScrews();
    float screw_p = 0; // 0 tight .. 1 loose
};
