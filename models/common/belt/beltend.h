// The free end of a belt that lives in a box or drum. Lifted out of the open feed it slips back into its box by itself, and
// drawn up out of that it lies down in the feed. The belt's rounds hang on it, in a LinkBelt.
#pragma once
#include "core/gamecontroller.h"

class BeltEnd : public DetailFixed { // its own bounds: how far a finger lifts it
    Q_OBJECT
    SCENE_WHEN(leavesWhen, true) // the feed
    SCENE_WHEN(fitsWhen, true) // into it
    SCENE_WHEN(thrownOut, false) // of it, by the bolt
    SOUND_FIELD(soundIn)
    SOUND_FIELD(soundOut)
    SCENE_VALUE(float, stowed, 0) // 0 laid into the feed .. 1 in its box
    SCENE_STATES(Laid, Stowed)
    std::vector<Need> needs(bool) const override { return {{state == Laid ? leavesWhen : fitsWhen, true}, {locked, false}}; }
    bool isLocked() const override { return DetailController::isLocked() || !(state == Laid ? leavesWhen() : fitsWhen()); }
    void go(State to);
protected:
    void afterOnAllAttach() override { rest(Laid); }
    void afterOnAllDetach() override { rest(Stowed); }
    void afterOnUpdate() override;
    void onCheckState() override;
private:
    void rest(State at);
    float m_lifted = 0; // 0 .. 1
};
