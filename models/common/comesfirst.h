// Why a part does not come off, go on or close: the scene's condition names another that must be seen to first.
#pragma once
#include "catalogue/textlines.h"
#include "core/gamecontroller.h"

class Carrier;

template <class Kind> QList<const Kind *> all(const GameController &game)
{
    QList<const Kind *> parts;
    for (const DetailController *part : game.details)
        if (auto *one = qobject_cast<const Kind *>(part)) parts += one;
    return parts;
}

bool isLoaded(const GameController &game); // a hammer would fire, falling now
bool isSafetyOn(const DetailController *part);
bool standsAjar(const DetailController *part); // put on, but not home: half a weapon, a barrel off its lock
const DetailController *looseIn(const When &condition, bool wanted = true); // what should be on the weapon and lies on the table, so that this does not hold
const DetailController *safetyIn(const When &condition); // that makes it true
bool asksForActionThatRunsHome(const When &need); // if it were drawn back and let go
const DetailController *handleThatDraws(const DetailController &action); // a part of its own, on the weapon
const DetailController *whatTakesBack(const Carrier &carrier); // that has run forward out of its seat, where no finger reaches it, or would only run there again: its handle, or the barrel that keeps it in
void tellUser(const GameController &game, Texts::TextLine text, const DetailController *about = nullptr); // until that moves
void tellUser(const GameController &game, const QString &text, const DetailController *about = nullptr);
bool tellToClose(const GameController &game); // to whoever pulls the trigger, while an action stands open, on its catch or without its spring, and keeps the hammer cocked
bool tellToShut(const DetailController *part); // a half of the weapon that stands open, to whoever wants to fire
void tellHow(const DetailController *part); // what is still to be done with it, while one takes the weapon apart or puts it together, in the lesson's words
void tellNextStep(const GameController &game); // likewise, of the first step that is left
void tellWhatIsLeft(const GameController &game); // likewise
void tellHowToTakeOff(const DetailController *part);
bool isTakingApart(const GameController &game, const DetailController *taken); // and has steps left
bool isOnTooEarly(const DetailController *part); // while one puts the weapon together: something else has to go in before it
void tellThatSafetyIsOn(const GameController &game); // to whoever pulls the trigger
bool asksToStay(const When &need, const DetailController *one, bool wanted = true); // but elsewhere: drawn back, or closed; not that it is off
bool letsGoElsewhere(const DetailController &safety, const DetailController *taken); // and not as it stands to fire
void tellThatComesFirst(const DetailController *part, const DetailController *taken = nullptr, bool isToStay = false); // taken: by the finger that did so in vain
bool tellToDrawOn(const Carrier *action, const When &need, bool wanted = true); // by hand, further back, if that waits for it
bool tellHowItLeaves(const Carrier *action); // to whoever fires, and pulls at what comes off only after it: drawn by its name alone, it would run home again
void tellToEmpty(const DetailController *action); // to whoever pulls at what waits for its clip to be out
void tellWhatComesFirst(const When &need, bool wanted = true, const DetailController *brought = nullptr); // to whoever has just tried in vain, with that part
