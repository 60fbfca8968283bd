#include "holds.h"
#include "bulletemmiter.h"
#include "comesfirst.h"
#include "core/sight.h"
#include "engine/camera.h"
#include "hammer.h"
#include "magazine.h"

using Need = DetailController::Need;

// --- whatever it waits for ---

// Blown open, where a finger could do so, too: nobody waits for that.
static bool isByShot(const When &pushedOut)
{
    return std::ranges::any_of(pushedOut.all(), [](const When::Term &term) { return term.kind == When::Term::Value && QByteArrayList{"thrownBack", "strikes", "flies", "kicks"}.contains(term.value.name()); });
}

std::vector<Need> needsToLeave(const DetailController &part)
{
    std::vector<Need> needs = part.needs(false);
    const auto *sliding = qobject_cast<const SlidingPart *>(&part);
    if (!sliding || !sliding->isHome() || !sliding->isLetGo()) return needs;
    needs.push_back({sliding->leavesWhen, true});
    if (!isByShot(sliding->pushedOut)) needs.push_back({sliding->pushedOut, true});
    return needs;
}

struct Unmet { const DetailController *by; Need need; };

// The first need that another part does not meet, unless a finger has just taken that in its place.
static std::optional<Unmet> unmetOf(const DetailController &part)
{
    if (part.liesLoose()) return {};
    for (const Need &need : needsToLeave(part))
        if (const DetailController *first = need.when.atFault(need.wanted, &part, true); first && (need.wanted || !first->held)) return Unmet{first, need};
    return {};
}

const DetailController *keeperOf(const DetailController &first, const Need &need)
{
    const auto *action = qobject_cast<const Carrier *>(&first);
    if (!action || !action->isIn() || asksToStay(need.when, action, need.wanted)) return nullptr;
    if (!action->sprung() && !action->locked()) return nullptr;
    const DetailController *keeper = action->sprung() ? action->open.atFault(true, action, true) : action->locked.atFault(false, action, true);
    if (!keeper || qobject_cast<const Hammer *>(keeper)) return nullptr; // a cocked one stands for the round that it would fire
    const auto before = unmetOf(*keeper);
    return before && before->by != action ? before->by : keeper;
}

// Closed again, and nothing more to load by working it once more. An open bolt without a round has nothing to be drawn for.
static bool hasBeenWorked(const Carrier &action)
{
    const GameController &game = *action.game;
    const QList<const Hammer *> hammers = all<Hammer>(game);
    const auto isCocked = [&action](const Hammer *hammer) { return hammer->carrier == &action && hammer->state != Hammer::Fallen; };
    const bool isToLoad = !isLoaded(game) && std::ranges::any_of(all<BulletEmmiter>(game), &BulletEmmiter::canFeed);
    return !isToLoad && (hammers.isEmpty() || (action.phase() == Carrier::Closed && std::ranges::any_of(hammers, isCocked)));
}

// Who fires and pulls at a closed bolt, in its port or where a handle draws it, wants to load, and not to take it out, unless
// he has done so, or has begun to take the weapon apart.
static const Carrier *toLoadBy(const DetailController &part)
{
    const bool isApart = part.handsTo && !part.handsWhen(); // a pump that has let go of its action
    const bool isBolt = part.inherits("CarrierBolt") && !part.liesLoose() && !isApart;
    const auto *action = qobject_cast<const Carrier *>(isBolt ? part.property("carrier").value<DetailController *>() : &part);
    const bool mayBeTakenOut = action && (isBolt || !action->fires) && (hasBeenWorked(*action) || lacksParts(*part.game));
    const bool isReady = action && part.game->gameMode == GameController::firing && action->isIn() && action->sprung() && !mayBeTakenOut;
    return isReady && (isBolt || handleThatDraws(part)) ? action : nullptr;
}

const DetailController *holdOf(const DetailController &part)
{
    if (part.onlyForFiring && part.game->gameMode != GameController::firing) return &part; // nothing that he does would free it: he is told the next step
    if (const Carrier *action = toLoadBy(part)) return action;
    if (const auto unmet = unmetOf(part)) {
        const DetailController *keeper = keeperOf(*unmet->by, unmet->need);
        return keeper && keeper != &part ? keeper : unmet->by; // a spring may itself keep the action in
    }
    for (const SlidingPart *led : all<SlidingPart>(*part.game)) { // a crane, pulled by its cylinder
        if (led->drawnBy != &part) continue;
        if (led->isHome()) return holdOf(*led);
        if (const When *on = led->goesOnWhen(); on && !(*on)()) return on->atFault(true, led, true);
    }
    for (const DetailController *latch : part.game->details)
        if (latch->inherits("Release") && latch->letsGo() == &part && !part.liesLoose() && part.isLocked() && part.game->touchable.contains(latch)) return latch; // of a stock that slides
    return nullptr;
}

// --- what it is joined to ---

const DetailController *drawsUntil(const DetailController &part)
{
    return part.comesOff() && part.handsTo && part.handsWhen() ? part.handsWhen.atFault(false, &part, true) : nullptr;
}

const DetailController *keptHomeFrom(const DetailController &latch)
{
    const auto opens = [&latch](const When::Term &term) {
        return term.kind == When::Term::Value && term.owner == &latch && QByteArrayList{"held", "pressed", "drawn"}.contains(term.value.name()) && term.holds();
    };
    for (const SlidingPart *sliding : all<SlidingPart>(*latch.game)) {
        if (!sliding->isHome() || !std::ranges::any_of(sliding->pushedOut.all(), opens)) continue;
        if (const DetailController *keeps = sliding->pushedOut.atFault(true, &latch, true)) return keeps;
    }
    return nullptr;
}

// --- an action ---

float toItsWayOut(const Carrier &action) { return (Bounds(action.firstWay()).start() - action.worldPosition()).length(); }

bool lacksParts(const GameController &game)
{
    return std::ranges::any_of(all<SlidingPart>(game), [](const SlidingPart *part) { return part->liesLoose() && !part->extra && !qobject_cast<const Magazine *>(part); });
}

// In turn: what it rests on as it is pushed home, what it meets as it is drawn back, and what keeps it in as it is drawn off.
const DetailController *stopOf(const Carrier &action, QVector3D lag)
{
    if (!action.isIn()) return nullptr;
    constexpr float Clearly = 0.15f; // units: it is drawn, and not only touched
    const bool isShut = action.back() < 0.05f, isRightBack = action.back() > 0.95f || action.caught;
    const float far = isShut ? 0.35f : 0.25f; // more than to make sure of that, or to look into it
    const QVector3D back = Bounds(action.stroke).way().normalized(), out = Bounds(action.firstWay()).way().normalized();
    const float backward = QVector3D::dotProduct(lag, back), outward = QVector3D::dotProduct(lag, out);
    const bool isDetaching = action.game->isDetaching(), leavesInFront = QVector3D::dotProduct(out, back) < 0.5f; // or aside

    const bool isKeptFromLeaving = isDetaching && leavesInFront && action.open() && outward > far; // further in front
    if (backward < -Clearly || isKeptFromLeaving) {
        if (action.caught) { // nothing would take it home, were it let go
            for (const FrontStop *stop : action.findChildren<FrontStop *>(Qt::FindDirectChildrenOnly))
                if (const DetailController *safety = safetyIn(stop->when)) return safety; // beside the sear
            const DetailController *spring = action.sprung.atFault(true, &action, true);
            return spring && spring->liesLoose() ? spring : &action;
        }
        if (const When *stop = action.keptBackBy()) return stop->atFault(false, nullptr, true); // a handle in its notch
    }
    const bool leavesForward = QVector3D::dotProduct(out, back) < -0.5f;
    const bool isAtItsWayOut = action.open() && !leavesForward && toItsWayOut(action) < 0.02f; // a bared bolt is drawn no further than that
    if (const When *stop = backward > Clearly && !isAtItsWayOut ? action.stoppedBy() : nullptr) {
        if (const DetailController *safety = safetyIn(*stop)) return safety;
        const DetailController *first = stop->atFault(false, nullptr, true);
        if (action.back() < 0.2f || !action.sprung() || qobject_cast<const Magazine *>(first)) return first; // whose next round finds no room
    }
    const bool isFiring = action.game->gameMode == GameController::firing;
    if (isFiring && isShut && !action.driven()) return nullptr; // a pump, pushed home once more
    const DetailController *keeps = action.open.atFault(true, &action, true);
    const DetailController *holder = keeps ? holdOf(*keeps) : nullptr;
    const bool isApart = isFiring && lacksParts(*action.game), isOnlyButt = !isApart && keeps && keeps->inherits("FoldingPart"); // else a butt is in nobody's way
    const bool isKeeperFree = keeps && !isOnlyButt && (!holder || holder == &action); // it could come off now
    const float aside = (lag - backward * back).length();
    const bool isLiftedOff = aside > 0.4f && aside > 0.5f * lag.length(), isHauled = isRightBack && backward > 1; // up from its rails, or far beyond its stop
    if (isApart && !leavesInFront && (isLiftedOff || isHauled) && isKeeperFree && (keeps->comesOff() || keeps->inherits("FoldingPart"))) return keeps;
    if (isApart && !leavesInFront && (isLiftedOff || isHauled) && holder && holder->comesOff() && isSeen(*keeps)) return holder; // of a spring that lies bare
    const bool isBared = !isFiring || ((action.staysBack() || !action.sprung()) && isKeeperFree); // else whoever fires draws it back once more, to let it go
    const bool isPushedOff = leavesInFront && isDetaching && backward < -far; // as most slides go
    const bool isLifted = isFiring && !leavesInFront && lag.length() > far && backward > -Clearly; // out of its open receiver
    const DetailController *spring = action.sprung.atFault(true, &action, true);
    const bool staysThere = isShut || (spring && spring->liesLoose()); // wherever it was drawn, once that is out
    const bool isLiftedOut = isLifted && staysThere && backward < Clearly && keeps && keeps->comesOff(); // by who would not load it
    const bool mayLeave = leavesInFront ? isDetaching || isShut || !action.sprung() : isLiftedOut || (isBared && isRightBack); // many are drawn back first
    if (!mayLeave || !(isPushedOff || isLifted || outward > far)) return nullptr;
    const bool isHeldCover = holder && holder != &action && !qobject_cast<const Trigger *>(holder);
    const bool isDrawnOn = isFiring && keeps && keeps->comesOff() && backward > 0.7f * lag.length(); // and not lifted
    const bool isCovered = !leavesInFront && action.sprung() && (isHeldCover || isDrawnOn);
    return isCovered ? nullptr : keeps; // under its cover, it is only cocked
}

// --- where nobody reaches it ---

// A piston in its tube cannot be drawn before the handle that holds it, nor a latch be pressed under its lid.
static bool canBeSeenTo(const DetailController &part)
{
    if (part.inherits("Release")) return part.liesLoose() || !part.isLocked();
    const auto *sliding = qobject_cast<const SlidingPart *>(&part);
    const bool isKept = sliding ? sliding->isHome() && !qobject_cast<const Carrier *>(sliding) : part.inherits("FoldingPart") && part.isLocked();
    const auto *action = qobject_cast<const Carrier *>(part.parentNode());
    const bool drawsAction = part.game->isDetaching() && part.layer != Node::Touchable && action && action->isIn(); // whoever pulls at a firing pin has the bolt
    return !isKept || (isSeen(part) && !drawsAction && !drawsUntil(part)); // a handle that joins the bolt to its rod would be drawn for ever
}

// A folded butt that hides it from whoever would do as he is told; or else the part itself.
static const DetailController *unlessUnderButt(const DetailController *part)
{
    const auto *pin = part->property("pin").value<DetailController *>(); // a hole itself is not to be seen
    if (part->inherits("FoldingPart") || isSeenFromAnySide(pin ? *pin : *part)) return part;
    Scene &scene = *part->scene;
    const Ray sight = scene.camera->rayThrough(part->worldPose() * scene.physics.bodyShape(const_cast<DetailController *>(part)).centre);
    for (const RayHit &hit : scene.physics.drawn(sight))
        if (const auto *over = qobject_cast<const DetailController *>(hit.collider->owner); over && over->inherits("FoldingPart") && !over->isLocked() && !part->isOn(over)) return over;
    return part;
}

const DetailController *withinReach(const DetailController *first)
{
    constexpr int Deepest = 4;
    for (int i = 0; i < Deepest && !canBeSeenTo(*first); ++i) {
        const DetailController *until = drawsUntil(*first), *before = until ? until : holdOf(*first);
        if (!before || before == first) break;
        first = before;
    }
    return unlessUnderButt(first);
}
