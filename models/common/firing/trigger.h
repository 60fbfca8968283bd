// Turns, or slides along its own way. A moving finger leads it; one that rests on it, or only clicks, pulls it through.
#pragma once
#include "core/game.h"

class Trigger : public DetailFixed { // homeAngles: at rest; endAngles: pulled, which is the smaller angle
    Q_OBJECT
    SCENE_VALUE(float, pulled, 0) // 0 at rest .. 1 fully pulled
    SCENE_WHEN(blockedWhen, false) // a safety blocks the trigger while this holds
    SCENE_OPTION(float, blockedFraction, 0.4f) // the fraction of its way to which the blocked trigger can still move
    // another part pushes it back, such as a hammer or its sear: a condition, or how far, such as `hammer.cockedFraction`
    SCENE_FRACTION(pushedBack, false)
    SCENE_OPTION(float, pushedFraction, 0.5f) // the fraction of its way to which that pushes it at most
    SCENE_OPTION(bool, pullsFromThere, false) // a pull begins where it is pushed back to, as in double action; else where it rests
    SCENE_OPTION(float, resets, 0) // fraction of its way: let go so far, it takes hold of the sear again, with a click; default: at rest
    SCENE_TELLS(bool, reset, pulled < reconnectsAt()) // let go so far
    SCENE_WHEN(pulledByRodWhen, false) // a rod pulls this trigger while this holds, moved by a trigger elsewhere in the weapon
    SCENE_WHEN(disconnectsWhen, false) // the trigger loses the sear when this holds, until it has been let go
    SCENE_WHEN(launchesWhen, false) // the trigger works a grenade launcher while this holds, and not the weapon itself
    SCENE_VALUE(bool, connected, true) // the trigger acts on the sear
    SCENE_TELLS(bool, trips, isThrough() && connected) // the pulled trigger holds the sear out of the hammer's notch
    // how far the trigger turns the sear: 0 .. 1
    SCENE_TELLS(float, onSear, connected ? std::max(0.0f, (pulled - beginsAt()) / (1 - beginsAt())) : 0)
    SOUND_OPTION(soundPushed)
    SCENE_STATES(Released, Through)
    QString fault() const override
    {
        return ownWay || endAngles.y() < homeAngles.y() ? "" : "it needs swings to a smaller angle, at which it is pulled: [95, 70]";
    }

    bool isThrough() const { return m_state == Through; } // all the way, and not let go far enough since to take hold of the sear again
    bool comesThrough = false; // in this pass
    void onTaken() override;
    void onLetGo() override;
    void onClick() override { m_isClicked = true; }

protected:
    void resetInPlace() override;
    void onCheckState() override;
    void onMove() override;
private:
    // in degrees; a unit counts as 180
    float travel() const { return ownWay ? 180 * ownWay->span().length() : homeAngles.y() - endAngles.y(); }
    float keptBackTo() const;
    float furthest() const { return blockedWhen() ? std::max(keptBackTo(), blockedFraction) : 1; }
    float beginsAt() const { return pullsFromThere ? keptBackTo() : 0; } // where a pull begins
    float reconnectsAt() const;
    void awaitShot(int shotsBefore); // if none comes, the user is told why
    QString whyNone() const;
    void moveToward(float to, float speed, Pace pace = Unslowed);
    bool m_isClicked = false; // a mere click pulls it all the way
    // and then lets it go, as slowly as the action moves: in slow motion it would else be too soon for that. No finger pulls it meanwhile
    bool m_returns = false;
    bool m_isPulled = false; // by the finger that has last taken it: through, or as far as a safety lets it
    float m_ledTo = 0; // where a moving finger has led it. Pressed against a safety, it goes there once that is off
};
