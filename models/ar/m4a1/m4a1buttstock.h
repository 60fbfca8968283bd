// The stock slides on the buffer tube from notch to notch.
#pragma once
#include "core/detaildetachable.h"

class m4a1Buttstock : public DetailFixed { // its own bounds: pushed in .. drawn out
    Q_OBJECT
    SCENE_OPTION(int, notches, notches, 5)
    SCENE_FIELD(DetailController*, lever, lockObj)
    SCENE_FIELD(DetailController*, lockPin, lockPinObj) // its own bounds: in a notch .. withdrawn
    SOUND_FIELD(soundPush)
    SOUND_FIELD(soundRelease)
public:
    int phase() const override { return state; }
    int state = 2; // the nearest notch

protected:
    void afterOnAllDetach() override { afterOnAllAttach(); }
    void afterOnAllAttach() override;
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    float at(int notch) const { return float(notch) / float(notches - 1); }
    void UpdateLock();
};
