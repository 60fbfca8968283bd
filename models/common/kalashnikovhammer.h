// Three sears hold the hammer: the trigger's, one that holds it until the carrier is home, and one that
// holds it after each single shot until the trigger is let go.
#pragma once
#include "hammer.h"

class KalashnikovHammer : public Hammer {
    Q_OBJECT
    SCENE_FIELD(float, frontSearStart, FrontSearStartCockedAngle) // degrees from which it rides over the sear
    SCENE_FIELD(float, frontSear, FrontSearCockedAngle)           // degrees at which the sear holds it
    SCENE_FIELD(float, backSearStart, BackSearStartCockedAngle)
    SCENE_FIELD(float, backSear, BackSearCockedAngle)
    SCENE_FIELD(float, autoSear, AutoCockedAngle)
    SCENE_OPTION(float, strikesBelow, strikesBelow, 1)            // degrees
    SOUND_FIELD(soundOnFrontCock)
    SOUND_FIELD(soundOnBackCock)
    SOUND_FIELD(soundOnAutoCock)
public:
    enum Sears { Automatic, Front, Back };
    enum Phase { Free, Caught, Cocked }; // Cocked: by the trigger's sear
    Q_ENUM(Phase)
    int phase() const override { return isOn(Front) ? Cocked : isHeld() ? Caught : Free; }
    float getHammer2FrontSearPercent() const { return isOn(Front) ? 0 : over(FrontSearStartCockedAngle, FrontSearCockedAngle); }
    float getHammer2BackSearPercent() const { return isOn(Back) ? 0 : over(BackSearStartCockedAngle, BackSearCockedAngle); }

protected:
    void afterOnStart() override;
    void afterOnAllAttach() override;
    void afterOnAllDetach() override;
    void onSear(const Sear &sear) override;
    bool reachesPin() const override;
private:
    float over(float start, float end) const;
    void setCockSounds(bool canPlay);
};
