#pragma once
#include "carrier.h"

// A slide on the cocking handle that goes into a notch of the receiver, with the bolt closed or on its sear.
// A finger that rests on the handle pushes it, or one that only taps it; one that pulls has the bolt.
class HandleSafety : public DetailFixed { // its own bounds, on the bolt: off .. on
    Q_OBJECT
    SCENE_PART(Carrier*, bolt)
    SCENE_OPTION(bool, onlyClosed, false) // there is no notch for the cocked bolt
    SCENE_OPTION(bool, byTap, false) // in and out; who rests there is about to pull
    SOUND_FIELD(soundSafetyOn)
    SOUND_FIELD(soundSafetyOff)
public:
    enum State { Free, OnClosed, OnCocked };
    Q_ENUM(State)
    int phase() const override { return state; }
    void onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex) override;
    State state = Free;
protected:
    void afterOnAllAttach() override;
    void afterOnAllDetach() override { afterOnAllAttach(); }
    void afterOnUpdate() override;
    void onCheckState() override;
private:
    State notch() const;  // that it faces
    void push(State next);
    State m_touched = Free; // the notch that it has faced ever since the finger came
    float m_rested = 0;    // s
};
