#include "catalogue/i18ncontroller.h"
#include "catalogue/prefscontroller.h"
#include "comesfirst.h"
#include "core/guicontroller.h"
#include "core/multitouchcontroller.h"
#include "core/tutorialanimationcontroller.h"
#include "engine/camera.h"
#include "engine/shape.h"
#include "hammer.h"
#include "holds.h"
#include "magazine.h"
#include "revolver/chambers.h"
#include "vainshot.h"

constexpr float Clearly = 0.15f; // units: it is drawn, and not only touched

struct Stand { // of a part, at one moment
    Pose pose;
    int phase = 0;
    Stand(const DetailController *part = nullptr) { if (part) pose = {part->localPosition(), part->localRotation()}, phase = part->phase(); }
    bool isLeftBy(const DetailController &part) const
    {
        const float way = qobject_cast<const Carrier *>(&part) ? 0.01f : 0.04f; // units: off its catch, an action runs by itself
        constexpr float Turn = 0.9994f; // 4 degrees
        return (part.localPosition() - pose.position).length() > way || std::abs(QQuaternion::dotProduct(part.localRotation(), pose.rotation)) < Turn;
    }
};

struct Pull {
    QVector3D from; // where the finger came
    float since = 0; // s: when
    int shotsBefore = 0;
    int stepsBefore = 0;
    float penaltyBefore = 0;
    QList<int> phasesBefore; // of all parts
    const DetailController *at = nullptr; // the part that is seen there,
    Stand atWas; // and how it stood: a catch that is pressed goes at once
    const DetailController *glass = nullptr; // in front of that, if it is all but off
    const DetailController *seen = nullptr; // what must come before that one,
    Stand seenWas; // and how it stood
    const DetailController *first = nullptr; // what must come before the finger gets any further
    const DetailController *taken = nullptr; // what follows it, as far as that goes
    Stand takenWas;
    Pose rests; // where it was a moment ago, since it was let go
    bool hasStirred = false; // that part
    float farthest = 0; // back, of an action
    QVector3D to;       // where the finger left
    float way = 0;      // units to there
};

// --- as the finger comes ---

static const DetailController *touchableWith(const GameController &game, const Node *drawn)
{
    for (; drawn; drawn = drawn->parentNode())
        if (const auto *part = qobject_cast<const DetailController *>(drawn); part && game.touchable.contains(part)) return part;
    return nullptr;
}

// The end of a belt that cannot be taken yet, in front of the weapon: its rounds answer by boxes alone.
static const DetailController *beltBefore(const GameController &game, const RayHit &drawn, const Ray &ray)
{
    for (const RayHit &hit : game.scene->physics.hits(ray, drawn.distance, Node::Untouchable))
        if (const auto *part = qobject_cast<const DetailController *>(hit.collider->owner); part && part->inherits("BeltEnd")) return part;
    return nullptr;
}

// Who takes a loose part to pieces that is drawn as glass pulls at what he sees in it.
static const DetailController *seenIn(const DetailController *box, const std::vector<RayHit> &drawn)
{
    if (!box->game->isDetaching() || !box->liesLoose() || box->shownAs == Node::solidMaterial) return box;
    for (const RayHit &hit : drawn)
        if (const DetailController *part = touchableWith(*box->game, hit.collider->owner); part && part != box && DetailController::looseWith(part) == box) return part;
    const bool isAtSpring = std::ranges::any_of(drawn, [box](const RayHit &hit) { return hit.collider->owner == box && qobject_cast<const Spring *>(hit.collider->node); }); // which stays in it: he wants out what is there
    const auto isHeldIn = [box](const DetailController *part) { return part->comesOff() && !part->liesLoose() && DetailController::looseWith(part) == box && holdOf(*part); };
    const auto held = std::ranges::find_if(box->game->details, isHeldIn);
    return isAtSpring && held != box->game->details.end() ? *held : box;
}

// Through glass he sees what lies behind, unless the glass itself can be taken, or nothing is there.
static const DetailController *partAt(const GameController &game, QVector2D screen)
{
    const DetailController *glass = nullptr;
    const Ray ray = game.scene->camera->ray(screen);
    const std::vector<RayHit> drawn = game.scene->physics.drawn(ray);
    for (const RayHit &hit : drawn) {
        const Node *owner = hit.collider->owner;
        if (const DetailController *belt = beltBefore(game, hit, ray)) return belt;
        const DetailController *part = touchableWith(game, owner);
        if (part && (owner->layer == Node::Touchable || owner->shownAs == Node::solidMaterial)) return seenIn(part, drawn);
        if (part != game.rootDetail && !glass) glass = part;
    }
    if (glass) return glass;
    for (const RayHit &hit : game.scene->physics.hits(ray, 20, Node::Untouchable)) // a belt's rounds answer by boxes alone
        if (const auto *part = qobject_cast<const DetailController *>(hit.collider->owner); part && game.touchable.contains(part)) return part;
    return nullptr;
}

// A cover whose screws are out, though its step is still to come: until then it is glass, and no finger can take it.
static const DetailController *looseGlass(const GameController &game, QVector2D screen)
{
    if (game.gameMode == GameController::firing) return nullptr;
    for (const RayHit &hit : game.scene->physics.drawn(game.scene->camera->ray(screen))) {
        const Node *owner = hit.collider->owner;
        if (owner->layer == Node::Touchable || owner->shownAs == Node::solidMaterial) return nullptr;
        if (const auto *part = DetailController::drawnWith(owner); part && part->comesOff() && !part->isWall()) return part;
    }
    return nullptr;
}

static const DetailController *firstBefore(const DetailController &part)
{
    const bool isFree = part.layer == Node::Touchable && !part.isWall() && !part.isLetGo();
    if (const DetailController *first = isFree ? drawsUntil(part) : holdOf(part)) {
        const bool hasIt = first == part.handsTo && part.handsWhen(); // an ejector's crane, which its latch keeps shut
        const DetailController *before = hasIt ? holdOf(*first) : nullptr;
        return before ? before : first;
    }
    const DetailController *meant = &part; // a butt may only be something to hold the receiver by
    while (meant->handsTo && meant->handsWhen()) meant = meant->handsTo;
    if (meant->inherits("Release") && meant->handsTo && !meant->handsTo->liesLoose()) return meant->handsWhen.atFault(true, meant, true); // pressed, it does not let go yet
    return meant == &part ? nullptr : holdOf(*meant);
}

static Pull begun(const GameController &game, QVector2D screen)
{
    Pull pull;
    pull.from = game.mtCtrl->GetTouchToMovePlanePoint(screen);
    pull.since = game.scene->time();
    pull.shotsBefore = game.shots;
    pull.stepsBefore = game.stepsDone;
    pull.penaltyBefore = game.penalty;
    pull.phasesBefore = game.phases();
    pull.atWas = pull.at = partAt(game, screen);
    pull.glass = looseGlass(game, screen);
    pull.first = pull.seen = pull.at ? firstBefore(*pull.at) : nullptr;
    pull.seenWas = pull.seen;
    return pull;
}

// --- while it draws what it has ---

// A revolver's cylinder only spins under a finger that wants it off, be it with its crane.
static bool isDrawnOff(const DetailController &taken, QVector3D lag)
{
    constexpr float Straight = 0.8f;
    const auto *cylinder = taken.inherits("Cylinder") && (taken.game->isDetaching() || !taken.comesOff() || lacksParts(*taken.game)) ? qobject_cast<const SlidingPart *>(&taken) : nullptr;
    return cylinder && QVector3D::dotProduct(lag, Bounds(cylinder->firstWay()).way().normalized()) > Straight * lag.length();
}

// A safety lets a charging handle come only part of its way.
static const DetailController *safetyOn(const DetailController &handle, QVector3D lag)
{
    const bool isDrawn = handle.inherits("CockingHandle") && QVector3D::dotProduct(lag, Bounds(static_cast<const SlidingPart &>(handle).firstWay()).way()) > 0;
    for (const auto &[when, wanted] : isDrawn ? handle.needs(false) : std::vector<DetailController::Need>())
        if (!wanted && when()) return safetyIn(when);
    return nullptr;
}

// By a finger that has not gone the way on which the butt slides out with it.
static bool isOnlyFolded(const DetailController &plate, const DetailController &butt, QVector3D way)
{
    constexpr float Roughly = 0.5f;
    const auto *sliding = plate.inherits("FoldingPart") ? qobject_cast<const SlidingPart *>(&butt) : nullptr;
    return sliding && QVector3D::dotProduct(way, Bounds(sliding->firstWay()).way().normalized()) < Roughly * way.length();
}

// Across the tube on which it slides, a stock is to swing open what it sits on.
static bool isSwungOpen(const DetailController &stock)
{
    const QVector3D way = stock.fingerWay();
    return stock.property("passes").toBool() && std::abs(way.z()) > 2 * std::abs(way.x());
}

// Whoever fires raises a slide stop only once the slide is back.
static const DetailController *actionAbove(const DetailController &taken)
{
    const bool isMoved = taken.inherits("BoltCatch") && taken.game->gameMode == GameController::firing && taken.property("moved").toBool();
    const auto *action = isMoved ? taken.property("carrier").value<Carrier *>() : nullptr;
    return action && action->isIn() && action->phase() == Carrier::Closed ? action : nullptr;
}

// What keeps that part from getting where the finger is. Its own way knows best; then comes what he was seen to pull at, then
// whatever holds the part that he has in its place.
static const DetailController *hindranceOf(const Pull &pull, const DetailController &taken)
{
    const QVector3D table(1, 0, 1), lag = (taken.fingerIs - taken.grabPoint()) * table, way = (taken.fingerIs - taken.takenAt) * table;
    const bool goesStraightOn = QVector3D::dotProduct(lag, way) > 0.9f * lag.length() * way.length();
    if (taken.game->stepsDone > pull.stepsBefore && goesStraightOn) return nullptr; // an action that he drew right back, to check the chamber
    const auto *action = qobject_cast<const Carrier *>(&taken);
    if (const DetailController *keeps = keptHomeFrom(taken)) return keeps;
    if (const DetailController *stop = action ? stopOf(*action, lag) : nullptr) return stop;
    if (lag.length() < Clearly) return nullptr;
    if (const DetailController *safety = safetyOn(taken, lag)) return safety;
    const DetailController *root = (taken.game->gameMode != GameController::firing || taken.inherits("FoldingPart") || isSwungOpen(taken)) && !taken.comesOff() ? taken.handsTo : nullptr; // of a sliding butt: pinned to the receiver, or held by its button
    const DetailController *rootHold = root && root->comesOff() && !isOnlyFolded(taken, *root, way) ? holdOf(*root) : nullptr;
    if (pull.hasStirred) return isDrawnOff(taken, lag) ? holdOf(taken) : taken.inherits("FoldingPart") ? rootHold : nullptr; // its plate may still unfold
    if (pull.seen) return pull.seen;
    if (const DetailController *above = actionAbove(taken)) return above;
    if (const DetailController *hold = action ? nullptr : holdOf(taken)) return hold;
    return rootHold;
}

static void follow(Pull &pull, const DetailController &taken)
{
    if (std::exchange(pull.taken, &taken) != &taken) pull.takenWas = &taken == pull.at ? pull.atWas : &taken;
    const bool stirs = !pull.hasStirred && pull.takenWas.isLeftBy(taken); // now: what held it, as a closed slide does its stop, no longer counts
    pull.hasStirred = pull.hasStirred || stirs;
    if (pull.seen && pull.seen->letsGo() == &taken) pull.first = pull.seen = nullptr; // its latch, which this finger has pressed
    const DetailController *first = hindranceOf(pull, taken);
    if (first && first == pull.at && first != &taken) first = firstBefore(*first); // he is at it already
    const auto *action = qobject_cast<const Carrier *>(&taken);
    const float back = action ? action->back() : 0;
    pull.farthest = std::max(pull.farthest, back);
    const bool isReturning = back < pull.farthest - 0.1f; // then it may pass what would stop it
    if (first || isReturning || stirs || taken.fingerWay().length() > Clearly) pull.first = isReturning ? nullptr : first;
}

// --- as it is lifted ---

// Whoever fires, and draws an action right back until it stays there, or off the catch that kept it there, wants no more, however
// far he pulls.
static bool isCocked(const Pull &pull)
{
    const auto *action = qobject_cast<const Carrier *>(pull.taken);
    if (!action || action->game->gameMode != GameController::firing) return false;
    if (pull.takenWas.phase == Carrier::Back && action->sprung() && !action->staysBack()) return true;
    const bool staysAnywhere = !action->sprung(), wasInFront = pull.takenWas.phase == Carrier::Closed || (staysAnywhere && pull.takenWas.phase == Carrier::Open);
    return wasInFront && (staysAnywhere ? action->back() > 0.9f : action->staysBack()) && !action->stoppedBy();
}

// Of a folded butt that also slides out once its button is pressed, and does not merely sit on what that lets go.
static bool slidesOutBy(const DetailController *button)
{
    const auto *butt = button ? qobject_cast<const SlidingPart *>(button->letsGo()) : nullptr;
    return butt && butt->firstWay() != butt->seatWay();
}

static bool hasGotItsWay(const GameController &game, const Pull &pull)
{
    if (isCocked(pull)) return true;
    const DetailController *taken = pull.taken;
    const bool isActionMeant = qobject_cast<const Carrier *>(pull.first) || qobject_cast<const Carrier *>(taken);
    if (isActionMeant && game.shots != pull.shotsBefore) return true; // another finger fires, and it runs by itself
    const bool isFolded = taken && taken->inherits("FoldingPart") && !slidesOutBy(pull.first);
    if ((isFolded || qobject_cast<const Hammer *>(taken)) && !game.isDetaching() && taken->phase() != pull.takenWas.phase) return true; // cocked by its knob, or a stock that is folded: he wanted no more
    if (!pull.first) return false;
    if (taken && taken->inherits("Release") && pull.first->phase() != pull.phasesBefore[game.details.indexOf(pull.first)]) return true; // a latch, which waits for what it has just opened
    if (pull.first != pull.seen) return false;
    const auto *action = qobject_cast<const Carrier *>(taken);
    const bool isStopped = action && action->stoppedBy(); // after a little way, as by a lever that holds it shut
    const bool onlyGives = isStopped || (game.isDetaching() && isActionMeant && taken && taken->phase() == pull.takenWas.phase); // an open bolt, a little way behind its sear
    return pull.seen->phase() != pull.seenWas.phase || (taken && !onlyGives && pull.takenWas.isLeftBy(*taken)); // a pin that one touch pushes, and what that holds
}

// A pin in a bolt that lies there comes along with it. Who carries that farther only lays it elsewhere.
static const DetailController *holdInLoose(const Pull &pull)
{
    constexpr float Carried = 1; // units
    const bool isLoose = pull.taken && pull.taken->liesLoose() && pull.takenWas.phase == -1 && !pull.taken->game->isAttaching();
    const bool isInIt = pull.at && pull.at != pull.taken && pull.at->comesOff() && DetailController::looseWith(pull.at) == pull.taken; // and not what it lies on, nor a trigger, which stays in its group
    return isLoose && isInIt && pull.hasStirred && pull.way < Carried ? holdOf(*pull.at) : nullptr;
}

// Who wants to turn an old revolver's cylinder, or to unload it, draws the hammer only half way.
static bool isForHalfCock(const DetailController *first)
{
    return std::ranges::any_of(all<Chambers>(*first->game), [first](const Chambers *chambers) { return chambers->halfCocked.atFault(true) == first; });
}

// What he pulls at waits for that one, though not for it to come off.
static bool needsThere(const DetailController *pulled, const DetailController *first)
{
    if (!pulled || pulled == first) return false;
    if (pulled->inherits("BoltCatch") && pulled->property("carrier").value<Carrier *>() == first) return true;
    const auto asks = [=](const DetailController::Need &need) { return asksToStay(need.when, first, need.wanted) && need.when.atFault(need.wanted, pulled, true) == first; }; // and does not stand so already
    const auto *sliding = qobject_cast<const SlidingPart *>(pulled);
    const bool isThrown = sliding && sliding->isHome() && asks({sliding->pushedOut, true}); // open, by an action that runs home
    const auto waits = [&asks](const DetailController &part) { return std::ranges::any_of(needsToLeave(part), asks); };
    const auto *root = qobject_cast<const SlidingPart *>(pulled->handsTo); // of a stock, which folds while that is on, and comes off without
    const bool isInTheWay = root && root->leavesWhen.names(first) && !asksToStay(root->leavesWhen, first);
    return isThrown || waits(*pulled) || (pulled->handsTo && ((!isInTheWay && asks({pulled->handsWhen, false})) || waits(*pulled->handsTo)));
}

// Who fires and flicks a safety or a selector the wrong way means that, and not the guard on which it sits. Unless he was at
// another such lever, which cannot be turned yet.
static bool isFlicked(const Pull &pull)
{
    constexpr float Longest = 0.35f; // units: who draws further wants more than a lever
    const auto isLever = [](const DetailController *part) { return part && (part->inherits("Toggle") || qobject_cast<const Hammer *>(part)); };
    const bool isFiring = pull.taken && pull.taken->game->gameMode == GameController::firing;
    const auto *below = isFiring ? qobject_cast<const SlidingPart *>(DetailController::drawnWith(pull.taken->parentNode())) : nullptr;
    const QVector3D off = below ? Bounds(below->firstWay()).way().normalized() : QVector3D(); // none where it first swings
    const bool isAside = !off.isNull() && QVector3D::dotProduct(pull.to - pull.from, off) < 0.5f * pull.way; // past a guard that comes off downward
    return isFiring && (pull.way < Longest || isAside) && pull.first == pull.seen && isLever(pull.taken) && (pull.at == pull.taken || !isLever(pull.at));
}

// Whoever fires and draws a handle along that rests in its notch wants it out of there.
static bool isLeftInNotch(const Pull &pull)
{
    const auto isNotched = [&pull] { return pull.taken->phaseName(pull.taken->phase()) == "Notched" && pull.taken->phase() == pull.takenWas.phase; };
    const bool isHandle = pull.taken && pull.taken->inherits("HandleNotch") && pull.taken->game->gameMode == GameController::firing;
    return isHandle && pull.way > Clearly && isNotched() && !(pull.first && pull.taken->isOn(pull.first));
}

// Screws and pins come out under a finger that only rests on them.
static bool isHeldInVain(const Pull &pull)
{
    constexpr float Tap = 0.3f; // s
    const auto *part = qobject_cast<const SlidingPart *>(pull.at);
    return part && part->comesOutHeld() && part->scene->time() - pull.since > Tap;
}

// Whoever takes the weapon apart or puts it together, and has moved nothing for good, looks for what comes next.
static bool isAtLoss(const GameController &game, const Pull &pull)
{
    const bool isAtWeapon = pull.taken ? pull.takenWas.phase != -1 : pull.at && !pull.at->liesLoose(); // what lies there is only laid elsewhere
    const bool isRoundOut = pull.taken && pull.taken->phase() != pull.takenWas.phase; // drawn out of a barrel, beside another
    return pull.way > Clearly && isAtWeapon && !isRoundOut && game.stepsDone == pull.stepsBefore && game.phases() == pull.phasesBefore;
}

// Whoever pushes an open bolt home by what sits on its end wants nothing off it.
static bool isPushedHome(const Pull &pull, const DetailController *first)
{
    const auto *action = qobject_cast<const Carrier *>(first);
    const bool ridesOnIt = action && action->isIn() && pull.at && pull.at != first && pull.at->isOn(first);
    return ridesOnIt && action->game->isAttaching() && QVector3D::dotProduct(pull.to - pull.from, Bounds(action->stroke).way()) < 0;
}

// Whoever fires, and has bared an action, or has put it on too early, may lift it only further back, where its rails end.
static bool isShortOfItsWayOut(const Pull &pull)
{
    constexpr float Short = 0.1f; // units
    const auto *action = qobject_cast<const Carrier *>(pull.taken);
    const bool isMeantToLeave = action && (action->game->gameMode == GameController::firing || isOnTooEarly(action));
    const bool isLiftedInVain = isMeantToLeave && !pull.hasStirred && pull.way > Clearly;
    return isLiftedInVain && action->isIn() && action->open() && toItsWayOut(*action) > Short;
}

// Whoever fires has opened what keeps it in: a trigger guard, a takedown lever, or the lower half.
static bool isLetOff(const DetailController *action)
{
    const When *keptIn = action->keptIn();
    const auto opens = [](const DetailController *part) { return part->turnsByTap() || (qobject_cast<const SlidingPart *>(part) && !part->comesOff()); };
    const auto isOpened = [keptIn, opens](const DetailController *part) { return opens(part) && part->phase() != part->firstPhase() && keptIn->names(part); };
    return keptIn && std::ranges::any_of(all<DetailController>(*action->game), isOpened);
}

// What still lies there does not go in while that is on, even if all else has been done since.
static bool isInTheWay(const DetailController *part)
{
    const auto waitsForIt = [part](const SlidingPart *other) {
        return other->liesLoose() && !other->extra && other->fitsWhen.atFault(true, nullptr, true) == part && !asksToStay(other->fitsWhen, part);
    };
    return part->game->isAttaching() && std::ranges::any_of(all<SlidingPart>(*part->game), waitsForIt);
}

// Put on before what goes under it.
static bool isToComeOffAgain(const DetailController *part)
{
    return part && part->comesOff() && !part->liesLoose() && (isOnTooEarly(part) || isInTheWay(part)) && !part->game->tutor->howToTakeOff(part).isEmpty();
}

// Straight back, where its rear end has to be tilted up first.
static bool isMagazineDrawnAskew(const Pull &pull)
{
    const auto *magazine = qobject_cast<const Magazine *>(pull.taken);
    const QList<Stretch *> way = magazine ? magazine->findChildren<Stretch *>(Qt::FindDirectChildrenOnly) : QList<Stretch *>();
    return !way.isEmpty() && magazine->isHome() && !holdOf(*magazine) && QVector3D::dotProduct(pull.to - pull.from, Bounds(way.last()->way).way()) > 0;
}

// Whoever fires has begun to take the weapon apart, and drew that only a little of its way off, or the wrong way: a spring's end, not yet out of its slot.
static bool hasSlippedBack(const Pull &pull)
{
    const auto *part = qobject_cast<const SlidingPart *>(pull.taken);
    const bool isWorked = qobject_cast<const Carrier *>(part) || qobject_cast<const Magazine *>(part);
    const auto isFree = [](const Stretch *stretch) { return stretch->when(); }; // a handle is only worked, until what it joins is out
    return part && !isWorked && !part->extra && part->comesOff() && part->isHome() && lacksParts(*part->game) && !holdOf(*part) && std::ranges::all_of(part->findChildren<Stretch *>(Qt::FindDirectChildrenOnly), isFree);
}

// A clip that stays until its last round is out, or these rounds.
static const Carrier *thatEmpties(const DetailController &held)
{
    const auto *clip = qobject_cast<const Magazine *>(&held);
    if (!clip) clip = qobject_cast<const Magazine *>(held.parentNode());
    return clip && clip->outlet && clip->isHome() ? all<Carrier>(*held.game).value(0) : nullptr;
}

// A bolt that stands open, but must come right back for what he pulls at.
static bool isToldToDrawOn(const DetailController *pulled, const DetailController *first)
{
    const auto *action = qobject_cast<const Carrier *>(first);
    const auto isTold = [action](const DetailController::Need &need) { return tellToDrawOn(action, need.when, need.wanted); };
    return pulled && action && std::ranges::any_of(needsToLeave(*pulled), isTold);
}

// Whoever fires taps a trigger to pull it. While that is locked, as in an open receiver, his finger has only what it sits on.
static bool isTriggerTapped(const Pull &pull)
{
    return pull.at != pull.taken && qobject_cast<const Trigger *>(pull.at) && pull.at->game->gameMode == GameController::firing;
}

// The hand that pulls a lever rifle's trigger squeezes the lever shut first: a mere tap does neither.
static bool isTappedInOpenLever(const Pull &pull)
{
    return isTriggerTapped(pull) && pull.way < Clearly && pull.taken && pull.taken == pull.at->handsTo && pull.taken->phaseName(pull.taken->phase()) == "Open";
}

// What he has just taken off was the last of its step, but for a lever that is to be shut again: that he would not miss until
// the next part costs him a penalty.
static bool isOnlyToBeShut(const GameController &game, const Pull &pull)
{
    const int next = game.isDetaching() && pull.taken && pull.taken->liesLoose() && pull.takenWas.phase != -1 ? game.nextStep() : -1;
    if (next < 0) return false;
    const QList<Condition> &about = game.steps()->rows[size_t(next)].about;
    const bool isOfStep = std::ranges::find(about, pull.taken, &Condition::part) != about.end();
    return isOfStep && !hold(about) && std::ranges::all_of(about, [](const Condition &c) { return c.holds() || (c.kind == Condition::Lasting && !c.part->comesOff()); });
}

static void tellWhy(const GameController &game, const Pull &pull)
{
    if (isOnlyToBeShut(game, pull)) return tellWhatIsLeft(game);
    const auto *trigger = qobject_cast<const Trigger *>(pull.taken);
    if (trigger && game.gameMode != GameController::firing && tellToClose(game)) return;
    if (pull.glass && !pull.hasStirred && pull.way > Clearly) return tellHow(pull.glass);
    if (isTappedInOpenLever(pull)) return tellThatComesFirst(pull.taken, nullptr, true);
    if (isLeftInNotch(pull)) return tellThatComesFirst(pull.taken, nullptr, true);
    const DetailController *before = pull.first ? pull.first : holdInLoose(pull);
    const auto answersTaps = [&pull] { return pull.taken->inherits("Toggle") || (pull.taken->turnsByTap() && !holdOf(*pull.taken)) || pull.taken->property("byTap").toBool() || (pull.taken != pull.at && (!pull.taken->comesOff() || DetailController::looseWith(pull.taken) || pull.taken->handed)); }; // a lever clicks on, or tells why not; a pin is through at once; a small catch is hit through what it stands on, and so is what lies there; or it has let that go
    const bool isLeverTapped = pull.at && pull.at != pull.taken && (pull.at->turnsByTap() || pull.at->property("byTap").toBool()); // which cannot be turned yet
    const bool isOnlyTapped = pull.way < Clearly && (pull.taken ? (before == pull.taken && !isLeverTapped) || answersTaps() : !isLeverTapped) && !isHeldInVain(pull) && !isTriggerTapped(pull);
    if (game.guiCtrl->hasExplainedSince(pull.since) || isOnlyTapped || isFlicked(pull)) return; // he reads what that cost him, or what the part itself said
    if (!before && isShortOfItsWayOut(pull)) return game.isAttaching() || lacksParts(game) || isLetOff(pull.taken) ? tellHowToTakeOff(pull.taken) : tellUser(game, Texts::DrawItBack);
    if (!before || hasGotItsWay(game, pull)) return;
    if (before == pull.at && before->onlyForFiring && game.gameMode != GameController::firing) return pull.taken ? void() : tellUser(game, Texts::OnlyForFiring); // through it he has what he meant: a latch between a stock's arms
    if (isTakingApart(game, pull.at)) return tellNextStep(game);
    const DetailController *first = withinReach(before);
    if (isTriggerTapped(pull) && tellToShut(first)) return;
    if (isForHalfCock(first)) return tellUser(game, Texts::HalfCock);
    if (const Carrier *action = thatEmpties(*before)) return tellToEmpty(action);
    if (isPushedHome(pull, first)) return tellHow(first);
    if (isToldToDrawOn(pull.at, first) || (pull.at && isToldToDrawOn(pull.at->handsTo, first))) return;
    const bool isOnlySeen = first == pull.seen && first != pull.at && !pull.hasStirred; // what the finger has is not what he means
    const auto waitsForIt = [first](const DetailController *part) { return needsThere(part, first); };
    const bool isNext = game.isDetaching() && first != pull.at; // what he pulls at: he knows that, but not what it waits for
    const DetailController *wanted = pull.first && !isNext ? pull.taken : pull.at; // not the bolt in which that sits, and which lies there
    if (letsGoElsewhere(*first, pull.at)) return tellThatComesFirst(first, pull.at);
    const bool isToStay = (waitsForIt(pull.at) || waitsForIt(pull.taken) || waitsForIt(before)); // before: a barrel's lock, which an open bolt bares
    const bool isWantedOff = !isToStay && pull.at && pull.at != first && !pull.at->liesLoose();
    const bool isNamingItself = first == pull.at && !qobject_cast<const Carrier *>(first) && first->comesOff() && !DetailController::looseWith(first) && game.gameMode == GameController::firing;
    if (const QString frees = isNamingItself ? game.tutor->whatFrees(first) : QString(); !frees.isEmpty())
        return tellUser(game, i18nController::i18nStrArray[Texts::ComesFirst] + '\n' + frees);
    if (isWantedOff && tellHowItLeaves(qobject_cast<const Carrier *>(first))) return;
    tellThatComesFirst(first, isOnlySeen && !isNext ? nullptr : wanted, isToStay);
}

// What he drew at is to come off, or first what keeps that in: a lower half, closed since.
static void tellHowToGetOff(const DetailController *part)
{
    const When *kept = part->keptIn();
    const DetailController *keeper = kept && part->game->isAttaching() ? kept->atFault(true, part, true) : nullptr;
    keeper && !keeper->liesLoose() ? tellThatComesFirst(keeper, part) : tellHowToTakeOff(part);
}

// --- all fingers ---

// Whoever pulls in vain at what cannot move yet, and lets go, reads what comes first; and so does who pulls the trigger.
class VainPull : public Node {
    Q_OBJECT
public:
    void onSceneStart() override;
    void onFrame() override;
    void onPhysicsStep() override;
private:
    void tellWhoWaits();
    void tellWhatIsNext();
    GameController *game = nullptr;
    std::optional<VainShot> m_shot;
    float m_restsSince = 0; // s: no finger is there; 0: one was just now, or he has been told
    QHash<int, Pull> m_pulls; // by touch
    std::optional<Pull> m_last; // that has ended,
    float m_endedAt = 0; // s: then
};

void VainPull::onSceneStart()
{
    game = scene->find<GameController>();
    m_shot.emplace(*game);
}

void VainPull::onPhysicsStep()
{
    if (game->gameMode == GameController::firing) m_shot->watch();
}

// A lesson shows it, but for what is left open after its last step.
void VainPull::onFrame()
{
    const bool isShown = game->isTutorial() && game->nextStep() >= 0;
    if (!game->mtCtrl->touches().empty()) m_restsSince = scene->time();
    if (game->isRunning() && !isShown) tellWhoWaits();
    if (game->isTutorial() || !game->isRunning()) return m_pulls.clear();
    tellWhatIsNext();
    for (const Touch &touch : game->mtCtrl->touches()) {
        if (touch.phase == Touch::Began) m_pulls[touch.id] = begun(*game, touch.position);
        Pull &pull = m_pulls[touch.id];
        const DetailController *taken = game->mtCtrl->heldBy(touch.id);
        const bool isBehind = taken && taken == pull.first && taken != pull.at && taken->inherits("Toggle"); // a clip on the far end of the pin that it holds, taken in that one's place
        if (taken && !taken->isWall() && !isBehind) follow(pull, *taken);
        if (!touch.isEndedOrCanceled()) continue;
        const bool movesView = !taken && !pull.taken && touch.id != MultiTouchController::Mouse && PrefsController::oneFingerCameraMove;
        pull.to = game->mtCtrl->GetTouchToMovePlanePoint(touch.position);
        pull.way = (pull.to - pull.from).length();
        if (!movesView) tellWhy(*game, pull), m_last = pull, m_endedAt = scene->time();
        m_pulls.remove(touch.id);
    }
}

// What he drew and let go, as a slide, has run home by then.
void VainPull::tellWhatIsNext()
{
    constexpr float Home = 0.6f; // s
    if (!m_last || (game->gameMode == GameController::firing && !hasSlippedBack(*m_last) && !isMagazineDrawnAskew(*m_last))) return;
    const bool isTold = game->guiCtrl->hasExplainedSince(m_last->since) || game->penalty > m_last->penaltyBefore, hasGoneOn = !game->mtCtrl->touches().empty() || scene->time() > m_endedAt + Home;
    const DetailController *taken = m_last->taken;
    const Pose was = std::exchange(m_last->rests, Stand(taken).pose);
    const bool isOnItsWay = taken && (was.position != taken->localPosition() || was.rotation != taken->localRotation()); // a receiver that he has swung all but shut
    const bool isToTell = !isTold && !hasGoneOn && !isOnItsWay && isAtLoss(*game, *m_last);
    if (isToTell) game->gameMode == GameController::firing || isToComeOffAgain(m_last->taken) ? tellHowToGetOff(m_last->taken) : tellNextStep(*game);
    if (isToTell || isTold || hasGoneOn) m_last.reset();
}

// Everything is off, or on again, and yet the round is not won: he waits for that, while a catch stands as it stood, perhaps on
// the far side.
void VainPull::tellWhoWaits()
{
    constexpr float Patience = 2; // s
    if (m_restsSince == 0 || scene->time() - m_restsSince < Patience) return;
    m_restsSince = 0;
    const StepTable *steps = game->steps();
    if (!steps || steps->rows.empty()) return;
    const auto isToGoOn = [](const Condition &c) { return c.kind != Condition::Still && c.part->liesLoose() && !c.holds(); }; // and not a belt that is to stay out
    const auto bringsMore = [&isToGoOn](const StepRule &step) { return std::ranges::any_of(step.brings, isToGoOn); };
    if (!game->isDetaching() && std::ranges::any_of(steps->rows, bringsMore)) return;
    const auto isToComeOff = [this](const DetailController *part) { return game->isDetaching() && part->comesOff() && !DetailController::looseWith(part); };
    const bool hasReachedEnd = game->isDone(steps->rows.size() - 1); // what he left out may be hidden: a case in the butt
    const Condition *left = nullptr;
    for (const Condition &c : steps->rows.back().wants) {
        if (c.kind != Condition::Lasting || c.holds()) continue;
        if (!hasReachedEnd && isToComeOff(c.part)) return;
        left = left ? left : &c;
    }
    const auto open = std::ranges::find_if(game->details, &DetailController::standsOpen);
    if (!left && game->isAttaching() && open != game->details.end()) return tellThatComesFirst(*open, nullptr, true);
    if (!left) return;
    const bool isToBeDoneInTurn = game->isDetaching() && !hasReachedEnd; // a lever shut again, in the lesson's words
    if (isToComeOff(left->part) || DetailController::looseWith(left->part) || isToBeDoneInTurn) return tellWhatIsLeft(*game); // or it sits in what lies there: a striker in its bolt
    tellThatComesFirst(left->part, nullptr, !left->phase.accepts(-1)); // a bolt that is in, but still open, is to be closed
}

SCENE_TYPE(VainPull)
#include "vainpull.moc"
