#include "models/common/hammer.h"

// The rate reducer: pressed aside by the hammer going back, it snaps over; the falling hammer must press it back.
class RateReducer : public DetailFixed {
    Q_OBJECT
    SCENE_PART(Hammer*, hammer)
    SCENE_FIELD(float, meetsFrom) // share of the hammer's way
    SCENE_FIELD(float, meetsTo)
    SCENE_PART(DetailController*, head)
    SCENE_PART(DetailController*, spring)
    SCENE_PART(Node*, springLooksTo)
    SCENE_STATES(Free, Over, PressedBack)
protected:
    void afterOnAllAttach() override
    {
        state = Free;
        setLocalAngles(fromAngle);
        head->setLocalAngles(head->fromAngle);
    }
    void afterOnAllDetach() override { state = Over; }
    void afterOnUpdate() override
    {
        const float back = std::clamp((hammer->pushed() - meetsFrom) / (meetsTo - meetsFrom), 0.0f, 1.0f);
        state = back == 0 || (state == Free && back < 0.5f) ? Free : back < 1 ? PressedBack : Over;
        setFromToAnglePercentRotation(1, state == Free ? 2 * back : (1 - back) * 0.9f);
        if (state != Free) head->setFromToAnglePercentRotation(1, 1 - back);
        else head->SpringRotate(90 * StepTime, head->fromAngle);
        spring->LookToPointRotate(springLooksTo->worldPosition(), head->up());
    }
};

SCENE_TYPE(RateReducer)
#include "ratereducer.moc"
