#pragma once
#include "models/common/hammer.h"

// The closing carrier leaves it on one of three sears: the trigger's nose, the disconnector or the automatic one.
class m4a1Hammer : public Hammer {
    Q_OBJECT
    SCENE_FIELD(float, cockedFront, CockedFrontAngle) // degrees at which the trigger's nose holds it,
    SCENE_FIELD(float, cockedBack, CockedBackAngle)   // the disconnector
    SCENE_FIELD(float, autoCocked, AutoCockedAngle)   // and the automatic sear
    SOUND_FIELD(soundAutoCock)
    SOUND_FIELD(soundCockFront)
    SOUND_FIELD(soundCockBack)
public:
    enum SearOn { Nose, Disconnector, Automatic };
    enum Phase { Fallen, OnNose, OnDisconnector, OnAutomatic };
    Q_ENUM(Phase)
    int phase() const override { return isOn(Automatic) ? OnAutomatic : isOn(Disconnector) ? OnDisconnector : isOn(Nose) ? OnNose : Fallen; }
    float getHammerToSearPercent() const;     // how far it lets a sear come, as it rides past it
    float getHammerToAutoSearPercent() const;

protected:
    void afterOnStart() override;
    void afterOnAllDetach() override { rest(CockedFrontAngle, true); }
    void afterOnAllAttach() override { rest(fromAngle.y(), false); }
    void onCheckState() override;
    float pushedBack() const override;
    float fallSpeed() const override { return 20000 - 17500 * getPercent(); }
    void onSear(const Sear &sear) override;
    bool reachesPin() const override;
};
