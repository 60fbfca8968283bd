// A lower receiver that hangs on the upper one by two push pins. With the rear pin out it swings open on the front one;
// with that out too it slides off.
#pragma once
#include "models/common/carrier.h"
#include "models/common/slider.h"
#include "models/common/slidingpart.h"

class HingedLower : public DetailDetachable { // fromAngle: closed; toAngle: open as far as it goes
    Q_OBJECT
    SCENE_PART(Carrier*, carrier) // it must be home, or out
    SCENE_PART(Slider*, frontPin)
    SCENE_OPTION(Slider*, rearPin, nullptr) // or something else holds it, see opensWhen
    SCENE_WHEN(opensWhen, true) // besides
    SCENE_WHEN(flungOpen, false) // by a shot, while no pin holds it
    SCENE_WHEN(closesWhen, true) // nothing in it sticks out
    SCENE_OPTION(bool, hangs, true) // taken apart, on its front pin. Or it lies beside, and both are out
    SCENE_FIELD(Segment*, attachedBounds) // on its pin .. slid off
    SCENE_OPTION(float, rattles, 1.5f) // degrees, while it is closed with its rear pin out
    SCENE_OPTION(float, stopsAt, 0) // degrees: there it meets a carrier that is not home, or what sticks out
    SCENE_TELLS(float, open, AttachedPhase == Hinged ? getFromToAnglePercentRotation(1, ajar(), toAngle) : 0) // share of its swing
    SOUND_FIELD(soundClose)
    SOUND_FIELD(soundOpen)
    SOUND_FIELD(soundIn)
    SOUND_FIELD(soundOut)
    SCENE_STATES(Loose = -1, Closed, Hinged, Sliding)
    std::vector<Need> needs(bool toHome) const override;
    bool isOpenAndStill() const { return AttachedPhase != Closed && !held; }
    void onAllDetach() override;
    void onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex) override;
    void onTouchUp() override;
    void onTouch(QVector3D touchPosition) override { DetailDetachable::onTouch(touchPosition + m_lever); }
    bool isWall() const override { return AttachedPhase == Closed && !isUnpinned(); }

protected:
    void afterOnAllAttach() override { place(attachedBounds, fromAngle); }
    void onAttachPhase(int nextPhase) override;
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    QVector3D openBy(float degrees) const { return fromAngle + QVector3D(0, toAngle.y() > fromAngle.y() ? degrees : -degrees, 0); }
    QVector3D ajar() const { return openBy(rattles); } // where the swing begins
    bool isUnpinned() const;
    bool isClear() const; // nothing keeps it from closing
    void takeLever(QVector3D finger);
    void turnBetween(QVector3D from, QVector3D to); // whichever of them is the greater angle
    QVector3D m_lever;
    bool m_isTold = false; // to this finger, why it neither opens nor closes
    float m_widest = 0;    // share of its way that this finger has had it open
    bool m_shuts = false;  // let go when it was nearly shut, it goes on
};

class ReceiverPin : public Slider {
    Q_OBJECT
    SCENE_STATES(In, Out)
};
