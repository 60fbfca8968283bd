// The receiver cover: held by the return spring's end, which looks out through a hole in its rear.
#pragma once
#include "core/detaildetachable.h"

class KalashnikovCover : public DetailDetachable { // its z axis points to the butt
    Q_OBJECT
    SCENE_FIELD(Segment*, attachedBounds, AttachedBounds) // front edge in its groove .. free
    SCENE_FIELD(QVector3D, detachedAngle, detachedAngle)
    SCENE_OPTION(float, snapsShutFrom, snapsShutFrom, 0.5f) // let go further open than this share, it stays up
    SOUND_FIELD(soundIn1)
    SOUND_FIELD(soundIn2)
    SOUND_FIELD(soundOut1)
    SOUND_FIELD(soundOut2)
public:
    enum Phase { Loose = -1, Closed, Tilting, Sliding };
    Q_ENUM(Phase)
protected:
    void afterOnAllAttach() override { place(AttachedBounds, toAngle); }
    void onAttachPhase(int nextPhase) override;
    void onCheckState() override;
    void afterOnUpdate() override;
};
