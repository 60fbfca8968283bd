// The free end of a belt that lives in a box or drum. Lifted out of the open feed it slips back into its box by itself, and
// drawn up out of that it lies down in the feed. The belt's rounds hang on it, in a LinkBelt.
#pragma once
#include "core/detaildetachable.h"

class BeltEnd : public DetailFixed { // its own bounds: how far a finger lifts it
    Q_OBJECT
    SCENE_WHEN(leavesWhen, true) // the feed
    SCENE_WHEN(fitsWhen, true) // into it
    SCENE_WHEN(thrownOut, false) // of it, by the bolt
    SOUND_FIELD(soundIn)
    SOUND_FIELD(soundOut)
    Q_PROPERTY(float stowed MEMBER m_stowed) // 0 laid into the feed .. 1 in its box
public:
    enum State { Laid, Stowed };
    Q_ENUM(State)
    int phase() const override { return m_state; }
    bool isLocked() const override { return DetailController::isLocked() || !(m_state == Laid ? leavesWhen() : fitsWhen()); }
    void go(State to);
    float m_stowed = 0;
protected:
    void afterOnAllAttach() override { rest(Laid); }
    void afterOnAllDetach() override { rest(Stowed); }
    void afterOnUpdate() override;
    void onCheckState() override;
private:
    void rest(State at);
    State m_state = Laid;
    float m_lifted = 0; // 0 .. 1
};
