// The hammer of this rifle falls slowly: on its way it must turn the rate reducer over.
#pragma once
#include "models/common/kalashnikovhammer.h"

class ak74Hammer : public KalashnikovHammer {
    Q_OBJECT
    SCENE_FIELD(float, autoSearDeep, AutoCockedAngle2) // degrees at which the automatic sear holds it behind the carrier's back half
    SCENE_FIELD(float, slowerStart, SlowerStartAngle)  // between these it turns the rate reducer
    SCENE_FIELD(float, slowerEnd, SlowerEndAngle)
    SCENE_OPTION(QString, soundOnAutoCock2, soundOnAutoCock2, "soundOnAutoCock")
public:
    bool isOnDeepAutoSear() const { return sears[Automatic].angle == AutoCockedAngle2; }
    float getHammer2SlowerPercent() const;
protected:
    void onCheckState() override;
    float pushedBack() const override;
    float fallSpeed() const override;
};

class ak74AutoSear : public DetailFixed {
    Q_OBJECT
    void afterOnUpdate() override;
};

class ak74BackSear : public DetailFixed {
    Q_OBJECT
    void afterOnAllAttach() override { setLocalAngles(fromAngle); }
    void afterOnUpdate() override;
};

// Pressed aside by the hammer going back, it snaps over; the falling hammer must press it back.
class ak74Slower : public DetailFixed {
    Q_OBJECT
    SCENE_FIELD(DetailController*, head, HeadObj)
    SCENE_FIELD(DetailController*, spring, SpringObj)
    SCENE_FIELD(Node*, springLooksTo, SpringLookToPoint)
public:
    bool isCocked = false;
protected:
    void afterOnAllAttach() override;
    void afterOnAllDetach() override { isCocked = true; }
    void afterOnUpdate() override;
};
