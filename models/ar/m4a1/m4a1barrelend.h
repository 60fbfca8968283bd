// What is screwed to the muzzle: the flash hider, or the suppressor in its place. Held, it unscrews itself.
#pragma once
#include "core/detaildetachable.h"

class m4a1BarrelEnd : public DetailDetachable { // turns about its own x, from fromAngle to toAngle, on its way along the thread
    Q_OBJECT
    SCENE_FIELD(Segment*, attachedBounds, AttachedBounds) // screwed on .. off the thread
    SCENE_OPTION(bool, isSpare, isSpare, false)           // lies beside the weapon, where there is firing
    SOUND_FIELD(soundIn)
    SOUND_FIELD(soundOut)
public:
    enum Phase { Loose = -1, OnThread };
    Q_ENUM(Phase)
    void onAllDetach() override { isSpare ? DetailDetachable::onAllDetach() : onAllAttach(); }
    void onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex) override;
    void show(bool shown);

protected:
    void afterOnAllAttach() override { place(AttachedBounds, fromAngle); }
    void onAttachPhase(int nextPhase) override;
    void onCheckState() override;
    void afterOnUpdate() override;
};
