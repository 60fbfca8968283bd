#include "comesfirst.h"
#include "bulletemmiter.h"
#include "catalogue/i18ncontroller.h"
#include "core/guicontroller.h"
#include "core/sight.h"
#include "core/tutorialanimationcontroller.h"
#include "hammer.h"
#include "holds.h"
#include "magazine.h"
#include "revolver/chambers.h"
#include <functional>

// --- what a finger can see to, in place of a part that it does not reach ---

// What holds it where it is caught: a catch or a safety, or else the sear, which the trigger draws.
static const DetailController *catchOf(const Carrier &carrier, const DetailController *trigger)
{
    bool isOnSear = false;
    for (const FrontStop *stop : carrier.findChildren<FrontStop *>(Qt::FindDirectChildrenOnly)) {
        if (!carrier.staysBack() || !stop->when()) continue;
        if (trigger && stop->when.names(trigger)) isOnSear = true;
        else
            for (const When::Term &term : stop->when.all())
                if (const DetailController *part = term.atFault(false, &carrier, true); part && !part->comesOff()) return part;
    }
    return isOnSear && (carrier.sprung() || carrier.sprung.names(trigger)) ? trigger : nullptr; // where that lets it go without its spring, too
}

// In the chamber, where a trigger that is to let the hammer down would fire it; or the magazine from which another would follow.
static const DetailController *liveRound(const GameController &game)
{
    for (const BulletEmmiter *feed : all<BulletEmmiter>(game))
        if (feed->state == BulletEmmiter::zatvor && !feed->isFired)
            return qobject_cast<const Magazine *>(feed->magazine) && feed->magazine->phase() == 0 ? feed->magazine : feed;
    return nullptr;
}

// From which, be it a magazine or a belt, an open bolt would fire, only to be caught again.
static const DetailController *loadedMagazine(const GameController &game)
{
    for (const BulletEmmiter *feed : all<BulletEmmiter>(game))
        if (feed->canFeed()) return feed->magazine;
    return nullptr;
}

const DetailController *handleThatDraws(const DetailController &action)
{
    const auto draws = [&action](const DetailController *part) {
        return part->inherits("CockingHandle") ? part->property("carrier").value<DetailController *>() == &action : part->property("joinsRod").toBool() && part->handsTo == &action;
    };
    for (const DetailController *part : action.game->details)
        if (draws(part) && !DetailController::looseWith(part)) return part;
    return nullptr;
}

bool asksForActionThatRunsHome(const When &need)
{
    const auto *action = qobject_cast<const Carrier *>(need.atFault(true, nullptr, true));
    return action && action->isIn() && action->sprung() && action->driven(); // what only a hand works stays where that leaves it
}

bool isLoaded(const GameController &game)
{
    return std::ranges::any_of(all<Chamber>(game), [](const Chamber *chamber) { return !chamber->hinders() && !DetailController::looseWith(chamber); });
}

// Without its spring an action stays where it was drawn, and there no trigger lets the hammer go.
static const Carrier *leftOpenOver(const Hammer &hammer)
{
    const Carrier *action = hammer.carrier;
    return hammer.state != Hammer::Fallen && action && action->isIn() && action->phase() != Carrier::Closed && !action->sprung() ? action : nullptr;
}

// A cocked hammer is let down by the trigger, once nothing is left to fire; what no finger reaches is cocked by its carrier.
static const DetailController *insteadOf(const Hammer &hammer)
{
    if (const Carrier *open = leftOpenOver(hammer)) return open;
    if (const DetailController *safety = safetyIn(hammer.locked)) return safety; // till that is off, no thumb draws it either
    const GameController &game = *hammer.game;
    const DetailController *trigger = all<Trigger>(game).value(0);
    const bool isCocked = hammer.state == Hammer::Cocked;
    if (isCocked && trigger && !hammer.carrier) return trigger; // a revolver's, too
    if (game.touchable.contains(&hammer)) return &hammer;
    const DetailController *handled = isCocked ? liveRound(game) : hammer.carrier;
    if (isCocked && !handled) handled = trigger;
    return handled ? handled : &hammer;
}

// A round comes out with the action that is drawn, unless it lies in the open port.
static const DetailController *insteadOfRound(const DetailController *part)
{
    const bool isInReach = part->game->touchable.contains(part) && !part->isLocked();
    const auto *feed = qobject_cast<const BulletEmmiter *>(part);
    if (feed && feed->state == BulletEmmiter::zatvor && feed->canFeed() && qobject_cast<const Magazine *>(feed->magazine)) return feed->magazine; // or the next would follow that one
    if (qobject_cast<const Chamber *>(part) || (qobject_cast<const CartridgeStack *>(part) && !isInReach))
        if (const auto *drawn = part->property("carrier").value<DetailController *>()) return drawn;
    if (const auto *chambers = qobject_cast<const Chambers *>(part); chambers && (chambers->passes() || chambers->phase() == Chambers::Moving))
        if (const DetailController *ejector = chambers->emptiedBy()) return ejector; // or who brings rounds would read that rounds come first
    const Carrier *above = part->inherits("TopLoadedStack") ? all<Carrier>(*part->game).value(0) : nullptr;
    return above && above->isIn() && above->phase() == Carrier::Closed && above->inherits("TurnBolt") ? above : part; // it is drawn first, and stays open
}

const DetailController *whatTakesBack(const Carrier &carrier)
{
    const bool isOut = !carrier.isIn() && !carrier.liesLoose();
    return isOut && (carrier.isLocked() || (carrier.springsOut() && carrier.open())) ? carrier.open.atFault(false, &carrier, true) : nullptr;
}

// What runs inside the weapon is let go by its catch or by the trigger, or drawn by its handle.
static const DetailController *insteadOf(const Carrier &carrier)
{
    if (const DetailController *handle = carrier.game->isAttaching() && carrier.isLocked() ? whatTakesBack(carrier) : nullptr) return handle;
    const GameController &game = *carrier.game;
    const bool standsBack = carrier.phase() != Carrier::Closed && !carrier.staysBack(); // its handle may be home already
    const bool mayLeave = game.isDetaching() && carrier.open();
    if (!carrier.isIn() || (!carrier.isLocked() && (standsBack || mayLeave))) return &carrier; // it is taken itself, as when it is half out
    const DetailController *trigger = all<Trigger>(game).value(0), *holder = catchOf(carrier, trigger);
    if (!holder) {
        const When *kept = carrier.keptBackBy();
        const DetailController *notch = kept ? kept->atFault(false, nullptr, true) : nullptr, *handle = handleThatDraws(carrier);
        const bool isFree = carrier.open() && !carrier.sprung() && !carrier.isLocked(); // drawn by its handle, it would still be in
        return notch && notch->inherits("HandleNotch") ? notch : handle && !isFree ? handle : &carrier;
    }
    if (const DetailController *loaded = holder == trigger && carrier.fires ? loadedMagazine(game) : nullptr) return loaded;
    if (game.touchable.contains(holder) && isSeenFromAnySide(*holder)) return holder;
    const auto *raises = holder->property("raisedBy").value<DetailController *>(); // a catch that no finger reaches
    return raises ? raises : &carrier;
}

static const DetailController *handleOf(const DetailController *part)
{
    if (const auto *hammer = qobject_cast<const Hammer *>(part)) part = insteadOf(*hammer);
    part = insteadOfRound(part);
    const auto *carrier = qobject_cast<const Carrier *>(part);
    return carrier ? insteadOf(*carrier) : part;
}

// An action is not: it stands open.
bool standsAjar(const DetailController *part)
{
    const auto *sliding = qobject_cast<const SlidingPart *>(part);
    return sliding && !qobject_cast<const Carrier *>(sliding) && sliding->comesOff() && !sliding->liesLoose() && !sliding->isHome();
}

// Put on, but kept from going home by another that is to go in before that.
static const DetailController *keptAjar(const DetailController *part)
{
    const auto *sliding = qobject_cast<const SlidingPart *>(part);
    const bool isAjar = sliding && !sliding->liesLoose() && !sliding->isHome() && !part->game->isDetaching();
    return isAjar ? sliding->closesWhen.atFault(true, part, true) : nullptr;
}

static const DetailController *whatToSeeTo(const DetailController *part, const DetailController *taken, bool isToStay)
{
    part = handleOf(part);
    const bool isToComeOff = taken && taken != part && !isToStay; // so nothing need bring it home
    if (const DetailController *wanting = isToComeOff ? nullptr : keptAjar(part); wanting && wanting != taken) return wanting;
    const bool wantsActionOff = part == taken && qobject_cast<const Carrier *>(part) && part->phase() == Carrier::Closed;
    const DetailController *live = wantsActionOff ? liveRound(*part->game) : nullptr; // he has not unloaded
    return live ? live : part;
}

// --- safeties ---

// A notch from which a thumb draws the hammer on is none.
bool isSafetyOn(const DetailController *part)
{
    const QString state = part->phaseName(part->phase());
    const bool isSafety = part->phases().contains("Fire") || part->objectName().contains("safety", Qt::CaseInsensitive);
    const auto *hammer = qobject_cast<const Hammer *>(part);
    return hammer && !hammer->carrier ? false : state == "Safe" || (isSafety && (state == "Locked" || state.startsWith("On")));
}

const DetailController *safetyIn(const When &condition)
{
    for (const When::Term &term : condition.all())
        if (const DetailController *part = term.atFault(false, nullptr, false); part && isSafetyOn(part)) return part;
    return nullptr;
}

// --- the words ---

void tellUser(const GameController &game, const QString &text, const DetailController *about)
{
    game.say("  " + QString(text).replace('\n', ' '));
    game.guiCtrl->explain(text, about);
}

// Turned over, a weapon may hide the handle by which that is worked.
static bool isHandleHidden(const Carrier *action)
{
    const DetailController *handle = action ? handleThatDraws(*action) : nullptr;
    return handle && handle->game->guiCtrl->thatComesFirst(handle).endsWith(i18nController::i18nStrArray[Texts::TurnOver]);
}

void tellUser(const GameController &game, Texts::TextLine text, const DetailController *about)
{
    const QString words = i18nController::i18nStrArray[text];
    const bool isRevolver = text == Texts::NothingToFire && all<Carrier>(game).isEmpty(); // the rest asks to work its action
    const bool isToTurn = (text == Texts::WorkAction || text == Texts::NotCocked) && isHandleHidden(qobject_cast<const Carrier *>(about));
    tellUser(game, isRevolver ? i18nController::firstSentence(words) : isToTurn ? game.guiCtrl->andTurnOver(words) : words, about);
}

static void tellThatComesFirst(const DetailController *part, const QString &todo)
{
    const QString turn = '\n' + i18nController::i18nStrArray[Texts::TurnOver];
    QString text = part->game->guiCtrl->thatComesFirst(part);
    if (!todo.isEmpty()) text.insert(text.size() - (text.endsWith(turn) ? turn.size() : 0), '\n' + todo); // once he has turned it over, the rest still holds
    tellUser(*part->game, text, part);
}

static void tellThatComesFirst(const DetailController *part, Texts::TextLine todo) { tellThatComesFirst(part, i18nController::i18nStrArray[todo]); }

// Of several he may just have taken off another; and the only one may be on the side that nobody sees.
void tellThatSafetyIsOn(const GameController &game)
{
    const auto &texts = i18nController::i18nStrArray;
    QList<DetailController *> safeties = game.touchable;
    safeties.removeIf([](const DetailController *part) {
        return part->liesLoose() || !(part->phases().value("Safe").mask || part->objectName().contains("safety", Qt::CaseInsensitive));
    });
    const auto isHammer = [](const DetailController *part) { return qobject_cast<const Hammer *>(part); }; // which the safety holds, or is one itself
    if (!std::ranges::all_of(safeties, isHammer)) safeties.removeIf(isHammer);
    const auto on = std::ranges::find_if(safeties, isSafetyOn);
    const QString comesFirst = on == safeties.end() ? QString() : game.guiCtrl->thatComesFirst(*on);
    const QString which = safeties.size() > 1 ? comesFirst : comesFirst.endsWith(texts[Texts::TurnOver]) ? texts[Texts::TurnOver] : QString();
    tellUser(game, which.isEmpty() ? texts[Texts::SafetyIsOn] : texts[Texts::SafetyIsOn] + '\n' + which, on == safeties.end() ? nullptr : *on);
}

// Of what is yet to be done, the step that sees to that part, or else the first.
static int stepFor(const DetailController *part)
{
    const GameController &game = *part->game;
    const auto &rows = game.steps()->rows;
    const int next = game.nextStep();
    if (next >= 0 && std::ranges::find(rows[size_t(next)].covers, part) != rows[size_t(next)].covers.end()) return next; // glass until that is done
    for (size_t i = size_t(std::max(0, next)); i < rows.size(); ++i)
        if (rows[i].handled.contains(part) && !hold(rows[i].about)) return int(i);
    return next;
}

static void tellStep(const GameController &game, int step, bool isAnswer = true)
{
    if (step < 0) return;
    game.guiCtrl->explainNext(step, isAnswer);
    game.say("  " + QString(game.guiCtrl->txtTutorHelp).replace('\n', ' '));
}

// Without it the round is not won. What only had to be so at the time, as a hammer let down, can perhaps no longer be done.
static bool isStillWanted(const StepRule &step, const StepTable &table)
{
    return std::ranges::any_of(table.rows.back().wants, [&step](const Condition &end) {
        const auto bringsIt = [&end](const Condition &c) { return c.part == end.part && c.kind == Condition::Lasting; };
        return end.kind == Condition::Lasting && !end.holds() && std::ranges::any_of(step.about, bringsIt);
    });
}

// What was left out costs no more, and comes next if the round is not won without it. Else he goes on from where he is. -1: none.
static int stepToDo(const GameController &game)
{
    const auto &rows = game.steps()->rows;
    size_t reached = rows.size(); // past the last that is done
    while (reached > 0 && !game.isDone(reached - 1)) --reached;
    for (size_t i = 0; i < rows.size(); ++i)
        if (!game.isDone(i) && (i >= reached || isStillWanted(rows[i], *game.steps()))) return int(i);
    return -1;
}

void tellNextStep(const GameController &game) { tellStep(game, stepToDo(game)); }

// Whoever takes the weapon apart is helped most by what a lesson would show him now. But not who is at that already, or just
// brings a part back: he has to know what keeps it.
bool isTakingApart(const GameController &game, const DetailController *taken)
{
    const int next = game.isDetaching() && !(taken && taken->liesLoose()) ? stepToDo(game) : -1;
    return next >= 0 && (!taken || game.tutor->takenNext(next) != taken);
}

bool isOnTooEarly(const DetailController *part) { return part->game->isAttaching() && stepToDo(*part->game) < stepFor(part); }

void tellHowToTakeOff(const DetailController *part)
{
    const QString how = part->game->tutor->howToTakeOff(part);
    if (!how.isEmpty()) tellUser(*part->game, how, part);
}

// Doing as he is told must cost nobody a penalty: what holds a part that is to be moved much later may itself have to wait.
static bool isForLater(const DetailController *first, const DetailController *taken)
{
    if (const auto *pin = first->property("pin").value<DetailController *>()) first = pin; // steps take that in hand, and not its hole
    const GameController &game = *first->game;
    const int next = game.steps() ? stepToDo(game) : -1;
    const auto *sliding = qobject_cast<const SlidingPart *>(taken);
    const bool isBrought = taken && (taken->liesLoose() || (game.isAttaching() && sliding && !sliding->isHome() && !sliding->isTakenFitted())); // else, putting it together, he wants off what he put on too early
    const bool isToBring = game.isAttaching() && first->liesLoose(); // the carriers without which an open lever does not close
    if (next < 0 || (isBrought || isToBring) == game.isDetaching()) return false;
    const auto &rows = game.steps()->rows;
    const auto brings = [first](const StepRule &step) { return std::ranges::find(step.about, first, &Condition::part) != step.about.end(); };
    const bool isToGoOn = first->liesLoose() && std::ranges::any_of(rows, brings); // a carrier has its bolt before that, though the lesson takes it in hand
    const auto handles = [&](const StepRule &step) { return isToGoOn ? brings(step) : step.handled.contains(first); };
    const auto isWanted = [taken](const Condition &c) { return c.part == taken && c.kind == Condition::Lasting && !c.holds(); };
    for (int i = 0; i <= next; ++i)
        if (!game.isDone(size_t(i)) && (handles(rows[size_t(i)]) || std::ranges::any_of(rows[size_t(i)].about, isWanted))) return false;
    return std::ranges::any_of(rows, handles);
}

// To whoever wants a part off that stays on, as what holds it moves only in firing, or whom names lead round in a circle; or who
// has laid one down beside its place.
void tellHow(const DetailController *part) { isForLater(part, part) ? tellNextStep(*part->game) : tellStep(*part->game, stepFor(part)); }

// Pressed and drawn on, a trigger takes some bolts over their stop, or its own grip off: who is only told to press it lets it go
// again. What it draws may not have been taken at all.
static bool drawsOut(const DetailController *trigger, const DetailController *taken)
{
    return trigger && trigger->handsTo && (!taken || trigger->handsTo == taken) && trigger->game->isDetaching();
}

// Unasked, to whoever waits: it is no answer to what he did.
void tellWhatIsLeft(const GameController &game) { tellStep(game, stepToDo(game), false); }

// Wanted is that state, or else its end. An action that must only not be closed may be drawn back.
static bool asksToComeOff(const When::Term &state, bool wanted)
{
    const quint32 fine = wanted ? state.phase.mask : ~state.phase.mask;
    return fine == Off.mask || ((fine & Off.mask) && !(fine & On.mask) && !qobject_cast<const Carrier *>(state.part));
}

bool asksToStay(const When &need, const DetailController *one, bool wanted)
{
    const std::function<bool(const When::Term &, bool)> asks = [&](const When::Term &term, bool wanted) {
        return term.kind == When::Term::State ? term.part == one && !asksToComeOff(term, wanted) && (wanted || term.phase.accepts(one->phase()))
             : term.kind == When::Term::Value ? term.owner == one && QByteArray(term.value.name()) == "back"
             : std::ranges::any_of(term.of, [&](const When::Term &part) { return asks(part, wanted != (term.kind == When::Term::Not)); });
    };
    return std::ranges::any_of(need.all(), [&](const When::Term &term) { return asks(term, wanted); });
}

// Until one fires: what held it moves only then, and a hammer goes no further than its half cock.
static bool isStuck(const DetailController &part)
{
    const auto *hammer = qobject_cast<const Hammer *>(&part);
    return part.game->gameMode != GameController::firing && (part.onlyForFiring || (hammer && hammer->blocked()));
}

bool letsGoElsewhere(const DetailController &safety, const DetailController *taken)
{
    const auto *held = qobject_cast<const SlidingPart *>(taken);
    const quint32 fire = safety.phases().value("Fire").mask;
    const auto isOther = [&](const When::Term &term) { return term.kind == When::Term::State && term.part == &safety && !(term.phase.mask & fire); };
    return held && fire && std::ranges::any_of(held->leavesWhen.all(), isOther);
}

// What is to be done with it, where its name does not tell; 0: it does.
static int howToSeeTo(const DetailController &part, const DetailController *taken, bool isToStay)
{
    const auto *trigger = qobject_cast<const Trigger *>(&part);
    if (trigger && safetyIn(trigger->blocked)) return Texts::SafetyOffForThat;
    const bool isFiring = part.game->gameMode == GameController::firing;
    if (isFiring && isSafetyOn(&part)) return letsGoElsewhere(part, taken) ? 0 : Texts::TakeSafetyOff;
    const bool isInItsPlace = taken && taken->liesLoose() && qobject_cast<const Magazine *>(taken); // a box on whose seat he brings a magazine
    if (isFiring && !isInItsPlace && part.property("besideFeed").toBool()) return Texts::LayBeltIn;
    if (isFiring && part.inherits("TubeMagazine")) return Texts::WorkAction; // no finger draws them out of it
    if (part.inherits("HandleNotch")) return part.phaseName(part.phase()) == "Notched" ? Texts::OutOfItsNotch : Texts::IntoItsNotch;
    const auto *action = qobject_cast<const Carrier *>(&part);
    const bool isBrought = taken && taken->liesLoose() && DetailController::looseWith(&part) != taken; // what he has there, and not what sits in it
    const bool isToGoOn = part.game->isAttaching() || isBrought;
    const bool isOn = part.comesOff() && !part.liesLoose();
    const bool isToBeTakenOut = isFiring && qobject_cast<const Magazine *>(&part); // "first the magazine" could as well be to put one in
    if (!isToStay) return (isToGoOn || isToBeTakenOut) && isOn ? Texts::TakeItOff : 0; // put on before another that it keeps out
    if (!action && part.phaseName(part.phase()) == "Open") return Texts::CloseIt;
    if (!action) return isBrought && !part.liesLoose() && part.phases().contains("Open") ? Texts::OpenIt : 0;
    const bool opensBack = part.game->rootDetail->worldRotation().conjugated().rotatedVector(Bounds(action->stroke).way()).x() > 0;
    if (action->isIn() && action->phase() != Carrier::Closed && (!action->sprung() || action->staysBack())) return Texts::CloseIt; // its spring has come off, or a catch keeps it there
    return opensBack && action->isIn() && action->phase() == Carrier::Closed && action->layer == Node::Touchable ? Texts::DrawItBack : 0; // a lever that works an unseen one swings
}

// What waits for a hammer that is down wants it cocked: by a thumb, or by the action that does so.
static bool isToBeCocked(const Hammer *hammer, const DetailController *by)
{
    const bool isDown = hammer && (hammer->state == Hammer::Fallen || hammer->state == Hammer::HalfCocked || hammer->state == Hammer::Notched);
    const auto *action = qobject_cast<const Carrier *>(by);
    return isDown && (by == hammer || by->inherits("CockingHandle") || (action && action->isIn() && action->sprung() && action->phase() == Carrier::Closed));
}

// Let go, a pistol's slide runs home, and what waits for it to stand back waits for ever: its safety keeps it there, or for
// whoever fires its slide stop.
static bool isCaughtByThumb(const Carrier &action)
{
    const auto isRaised = [&action](const DetailController *part) {
        return action.game->gameMode == GameController::firing && part->property("bySweep").toBool() && part->property("carrier").value<Carrier *>() == &action;
    };
    return std::ranges::any_of(action.game->details, [&](const DetailController *part) { return (part->turnedBy() == &action || isRaised(part)) && !DetailController::looseWith(part); });
}

// Its latch was opened and stays so: it is to come off.
static bool isUnlatched(const SlidingPart &part)
{
    return std::ranges::any_of(part.game->details, [&part](const DetailController *latch) {
        return latch->turnsByTap() && latch->phase() != latch->firstPhase() && part.leavesWhen.names(latch);
    });
}

void tellThatComesFirst(const DetailController *part, const DetailController *taken, bool isToStay)
{
    const GameController &game = *part->game;
    if (game.isTutorial() && game.nextStep() >= 0) return; // it shows it
    if (isTakingApart(game, taken)) return tellNextStep(game);
    const auto *hammer = qobject_cast<const Hammer *>(part);
    const bool isLeftOpen = hammer && leftOpenOver(*hammer);
    const DetailController *asked = std::exchange(part, whatToSeeTo(part, taken, isToStay));
    if (part != asked && part == keptAjar(asked)) isToStay = asksToStay(static_cast<const SlidingPart *>(asked)->closesWhen, part);
    const auto *action = qobject_cast<const Carrier *>(part);
    if (part == taken && action && action->staysBack()) return tellUser(game, Texts::DrawItBack);
    if (part == taken) return; // who works it needs no word
    if (part->inherits("ReceiverPin") && !game.touchable.contains(part)) return; // an axle that never leaves
    if (game.guiCtrl->hasExplainedSince(game.scene->time())) return; // what the finger was seen to pull at counts, not what else it had
    const bool isToPress = qobject_cast<const Trigger *>(part) && (part != asked || !part->comesOff()); // which lets go of what was asked for
    int how = isLeftOpen ? Texts::CloseIt : howToSeeTo(*part, taken, isToStay);
    if (isToPress && how != Texts::SafetyOffForThat) how = Texts::PressIt;
    if (how == Texts::DrawItBack && part == asked && action->sprung() && isCaughtByThumb(*action)) how = Texts::CatchItOpen;
    if (!how && isToBeCocked(hammer, part)) how = Texts::DrawItBack;
    if ((!how || how == Texts::DrawItBack) && taken && taken->inherits("BoltCatch") && !taken->property("bySweep").toBool()) how = Texts::HoldItBack; // let go, it only runs home again
    if (how == Texts::DrawItBack && action && action->isIn() && !action->sprung() && taken && taken->liesLoose()) how = Texts::OpenIt; // for a round that is brought: a hand's bolt stays there
    const bool isToGoBack = game.isDetaching() && part->liesLoose(); // a Fedorov's bolt, which frees its barrel
    const bool wantsItOff = game.isAttaching() && taken && !taken->liesLoose(); // put on too early: the lesson's words are for the other way
    const bool mayGoRound = game.gameMode != GameController::firing && how != Texts::TakeItOff && how != Texts::OpenIt && !isToGoBack && !wantsItOff;
    if (isStuck(*part) || (mayGoRound && game.guiCtrl->goesRound(part))) return tellHow(part);
    const bool isOnlyWorked = action && isToStay && how == Texts::DrawItBack; // which costs nobody a penalty
    if (how != Texts::TakeItOff && !isOnlyWorked && isForLater(part, taken)) return tellNextStep(game);
    const auto *fitted = qobject_cast<const SlidingPart *>(part);
    const bool isAjar = game.gameMode == GameController::firing && standsAjar(part) && fitted->phaseName(fitted->phase()) != "Sliding" && isToStay && !taken && !how; // a barrel that a touch on its lock has turned, and not what he is drawing off
    const bool isToBeDrawn = part->inherits("DrawnHammer") && !part->isLocked() && !game.isDetaching() && DetailController::looseWith(part); // in a bolt that lies there, complete
    if (how == Texts::TakeItOff) return tellUser(game, game.guiCtrl->thatComesFirst(part, Texts::TakeItOff), part);
    const bool isMissing = game.gameMode == GameController::firing && part->liesLoose() && !how; // he may have taken it off for what now waits for it
    const bool staysOn = game.isDetaching() && !part->comesOff() && part != game.rootDetail; // a catch: its name does not tell where it is to go
    const bool isFiring = game.gameMode == GameController::firing;
    const bool isAsAtFirst = isFiring && !how && part->phase() == part->property("startsOpen").toInt();
    const bool isToSwing = part->inherits("FoldingPart") && (isAsAtFirst || how == Texts::OpenIt); // as it is taken apart: a butt plate gives only one way, and a butt seems open as it is
    const bool isToLift = isFiring && part->inherits("BeltEnd") && !how; // out of the feed, before its box comes off
    const QString off = isToSwing || isToLift || (isAjar && isUnlatched(*fitted)) ? game.tutor->howToTakeOff(part) : QString();
    const QString todo = !off.isEmpty() ? off
                       : isToGoBack || isAjar || isToBeDrawn || isMissing ? game.tutor->howToPutOn(part) // its name alone would only send him to where it lies
                       : how ? i18nController::i18nStrArray[how] : staysOn ? game.tutor->howToGoOnWith(part) : QString();
    tellThatComesFirst(part, todo);
}

bool tellHowItLeaves(const Carrier *action)
{
    const bool runsHome = action && action->game->gameMode == GameController::firing && action->isIn() && action->sprung() && action->open();
    const QString how = runsHome ? action->game->tutor->howToTakeOff(action) : QString();
    if (!how.isEmpty()) tellUser(*action->game, how, action);
    return !how.isEmpty();
}

void tellToEmpty(const DetailController *action) { tellThatComesFirst(action, Texts::DrawUntilEmpty); }

bool tellToClose(const GameController &game)
{
    const DetailController *trigger = all<Trigger>(game).value(0);
    for (const Hammer *hammer : all<Hammer>(game)) {
        const bool isCaught = hammer->state == Hammer::Cocked && hammer->carrier && hammer->carrier->isIn() && hammer->carrier->staysBack();
        const DetailController *stop = isCaught ? catchOf(*hammer->carrier, trigger) : nullptr;
        if (stop && stop != trigger && game.touchable.contains(stop)) return tellThatComesFirst(stop, nullptr), true;
        if (const Carrier *open = leftOpenOver(*hammer)) {
            if (drawsOut(trigger, open)) return tellHow(trigger), true;
            tellThatComesFirst(open, Texts::CloseIt);
            return true;
        }
    }
    return false;
}

bool tellToShut(const DetailController *part)
{
    if (!standsAjar(part)) return false;
    tellThatComesFirst(part, part->game->tutor->howToPutOn(part));
    return true;
}

// Turned up, but not drawn back, a bolt is open, and yet nothing can be loaded.
bool tellToDrawOn(const Carrier *action, const When &need, bool wanted)
{
    const std::function<bool(const When::Term &)> asksForMore = [&](const When::Term &term) {
        const bool isItsPlace = term.kind == When::Term::Value && term.owner == action && QByteArray(term.value.name()) == "back";
        return isItsPlace ? term.compared == (wanted ? '>' : '<') && term.holds() != wanted : std::ranges::any_of(term.of, asksForMore);
    };
    const bool isAsked = action && action->isIn() && !action->sprung() && std::ranges::any_of(need.all(), asksForMore);
    if (isAsked) tellThatComesFirst(action, Texts::DrawItBack);
    return isAsked;
}

const DetailController *looseIn(const When &condition, bool wanted)
{
    for (const When::Term &term : condition.all())
        if (const DetailController *part = term.atFault(wanted, nullptr, true); part && part->liesLoose()) return part;
    return nullptr;
}

// Whoever fires without a part may work the action for ever: that is named first, but for what is in the way of both.
void tellWhatComesFirst(const When &need, bool wanted, const DetailController *brought)
{
    const DetailController *part = need.atFault(wanted, nullptr, true);
    const bool isInTheWay = part && part->comesOff() && !part->liesLoose() && !asksToStay(need, part, wanted);
    const DetailController *missing = part && !isInTheWay && part->game->gameMode == GameController::firing ? looseIn(need, wanted) : nullptr;
    if (missing) part = missing;
    if (!part) return;
    if (const auto *chambers = qobject_cast<const Chambers *>(part); chambers && brought && brought->liesLoose() && chambers->passes() && chambers->isFull() && !chambers->emptyCase())
        return tellUser(*part->game, Texts::ChambersAreFull); // to whoever brings a speedloader
    if (wanted && tellToDrawOn(qobject_cast<const Carrier *>(part), need)) return;
    const auto *fitted = qobject_cast<const SlidingPart *>(part);
    const DetailController *holds = part->game->isAttaching() ? keeperOf(*part, {need, wanted}) : fitted && fitted->isWall() ? fitted->leavesWhen.atFault(true, part, true) : nullptr;
    tellThatComesFirst(holds && holds != brought ? holds : part, brought, asksToStay(need, part)); // he may just have pulled at that one
}
