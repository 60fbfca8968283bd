// The bolt carrier of an Armalite, which its charging handle draws out of the open receiver, too. One that jams stops short
// of home now and then, until the forward assist has pushed it there or that handle has drawn it back.
#pragma once
#include "models/common/bulletfired.h"
#include "models/common/carrier.h"

class ArmaliteCarrier : public Carrier {
    Q_OBJECT
    SCENE_PART(DetailController*, handle)
    SCENE_PART(Node*, handleHook) // on that
    SCENE_PART(BulletFired*, bullet)
    SCENE_OPTION(bool, jams, false)
    SCENE_WHEN(pushedHome, false) // by the forward assist, a little with every press
    SCENE_WHEN(cleaned, false) // then it counts anew
public:
    void InitiateJam(bool isNotFirstTime);
    bool isJammed = false;
    int jamCondition = 300; // shots until it jams

protected:
    void afterOnAllAttach() override;
    void afterOnUpdate() override;
    Reach reach() const override;
    void onThrownBack() override;
private:
    void followHandle(); // out of the receiver: on the second of its stretches
    void pushHome();
    float m_jammedAt = 0;
    bool m_wasPushed = false;
};
