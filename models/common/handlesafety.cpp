#include "carrier.h"

// A slide on the cocking handle that goes into a notch of the receiver, with the bolt closed or on its sear.
// A click pushes it in and out, and a finger that rests on the handle pushes it in; one that pulls has the bolt.
class HandleSafety : public DetailFixed { // its own bounds, on the bolt: off .. on
    Q_OBJECT
    SCENE_PART(Carrier*, bolt)
    SCENE_OPTION(bool, onlyClosed, false) // there is no notch for the cocked bolt
    SCENE_OPTION(bool, byTap, false) // only so, in and out; who rests there is about to pull
    SOUND_FIELD(soundSafetyOn)
    SOUND_FIELD(soundSafetyOff)
    SCENE_STATES(Free, OnClosed, OnCocked)
    void onTaken() override
    {
        m_rested = 0;
        m_isPushed = false;
        const bool hasBolt = !handsTo || !handsWhen();
        m_touched = hasBolt ? notch() : Free;
        ToggleTouchToOther(hasBolt ? bolt : handsTo);
    }
protected:
    void afterOnAllAttach() override
    {
        state = m_touched = Free;
        m_rested = 0;
        place(track, fromAngle);
    }
    void afterOnUpdate() override { slide(state != Free, 1); }
    void onCheckState() override
    {
        constexpr float Still = 0.01f, ToPush = 0.33f, Trembles = 0.05f; // units a pass; s; units
        if (m_touched == Free) return;
        const QVector3D way = bolt->fingerWay();
        const bool isLifted = !bolt->handed, isDrawn = !isLifted && (bolt->getLocalMoveDirection().length() > Still || way.length() > Trembles);
        if (isDrawn && way.x() >= 0 && state != Free && (byTap || m_isPushed)) push(Free); // and the bolt comes along: the finger had only rested there before it pulled
        if (isDrawn || notch() != m_touched) return void(m_touched = Free);
        m_rested += StepTime / GameController::UpdateMultiplier;
        const bool isToLetGo = state != Free && !byTap; // as the finger leaves, or one that rests before it pulls would fire
        if (!m_isPushed && (isLifted ? isToLetGo || m_rested < ToPush : !isToLetGo && !byTap && m_rested > ToPush)) {
            push(state == Free ? m_touched : Free);
            m_isPushed = true;
        }
        if (isLifted) m_touched = Free;
    }
private:
    State notch() const // that it faces, or is in: there the bolt has some play
    {
        if (bolt->thrownBack) return Free;
        if (state != Free) return State(state);
        return bolt->phase() == Carrier::Closed ? OnClosed : !onlyClosed && bolt->phase() == Carrier::Back && bolt->back() < 0.86f ? OnCocked : Free;
    }
    void push(State next)
    {
        game->say(QString("%1: %2 > %3").arg(objectName(), phaseName(state), phaseName(next)));
        state = next;
        soundCtrl->PlaySound(next == Free ? soundSafetyOff : soundSafetyOn);
    }
    State m_touched = Free; // the notch that it has faced ever since the finger came
    float m_rested = 0;      // s
    bool m_isPushed = false; // by that finger, in or out
};

SCENE_TYPE(HandleSafety)
#include "handlesafety.moc"
