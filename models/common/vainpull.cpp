#include "bulletemmiter.h"
#include "catalogue/prefscontroller.h"
#include "comesfirst.h"
#include "core/guicontroller.h"
#include "core/multitouchcontroller.h"
#include "core/sight.h"
#include "engine/camera.h"
#include "engine/shape.h"
#include "hammer.h"
#include "revolver/chambers.h"

// Whoever pulls in vain at the trigger, at the action or at what cannot move yet, reads what is missing. Not so who takes a
// grip off by its trigger, or carries it.
class VainPull : public Node {
    Q_OBJECT
public:
    void onSceneStart() override { game = scene->find<GameController>(); }
    void onFrame() override;
    void onPhysicsStep() override;
private:
    void watchTrigger();
    void tellWhyNoShot(const Trigger *trigger, int shotsBefore, float movedBefore);
    int whyNoShot(const Trigger &trigger) const;
    bool isAnyReady() const;
    float moved() const;
    GameController *game = nullptr;
    const Trigger *m_trigger = nullptr; // that a finger has
    bool m_isKept = false; // by that, and nothing has come of it
    int m_shotsBefore = 0; // it came there
    bool m_wasReady = false; // then: a hammer that fell in vain was not left uncocked
    struct Pull {
        QVector3D from; // where the finger came
        const DetailController *at = nullptr; // the part that is seen there
        const DetailController *seen = nullptr; // comes before that gives way
        const DetailController *first = nullptr; // before what it draws does
        int firstWas = 0; // in what state
        const DetailController *taken = nullptr; // what follows it, as far as that goes
        Pose takenFrom;
        int takenWas = 0; // in what state
        bool wasCaught = false; // as it came: an action
        bool hasStirred = false; // that part
        float farthest = 0; // back, of an action
    };
    void watch(Pull &pull, const DetailController &taken);
    void tellWhatIsLeft();
    float m_restsSince = 0; // s: no finger is there; 0: one was just now, or he has been told
    QHash<int, Pull> m_pulls; // by touch
};

// Some triggers cock as they are pulled through, and open bolts are cocked behind their sear.
bool VainPull::isAnyReady() const
{
    return std::ranges::any_of(game->details, [](const DetailController *part) {
        const auto *hammer = qobject_cast<const Hammer *>(part);
        return QStringList{"Cocked", "Back", "UntilLocked", "Disconnected"}.contains(part->phaseName(part->phase())) || (hammer && hammer->doubleAction);
    });
}

// While the other one is loaded.
static bool firesEmptyBarrel(const Trigger &trigger)
{
    return std::ranges::any_of(all<Hammer>(*trigger.game), [&trigger](const Hammer *hammer) {
        return hammer->fires->hinders() == Texts::BarrelIsEmpty && std::ranges::any_of(hammer->findChildren<Sear *>(), [&trigger](const Sear *sear) { return sear->when.names(&trigger); });
    });
}

// 0: something else, as a magazine that must be in; better no word than a wrong one.
int VainPull::whyNoShot(const Trigger &trigger) const
{
    if (std::ranges::any_of(game->details, isSafetyOn)) return Texts::SafetyIsOn;
    QSet<int> reasons; // 0: one of its barrels is loaded
    for (const Chamber *chamber : all<Chamber>(*game)) reasons += chamber->hinders();
    if (reasons.contains(Texts::NothingToFire) && !reasons.contains(0)) return Texts::NothingToFire; // a slide that the last round has left open, too
    if (reasons.contains(Texts::StandsOpen) || std::ranges::any_of(all<Carrier>(*game), &Carrier::standsOpen)) return Texts::StandsOpen;
    if (firesEmptyBarrel(trigger)) return Texts::BarrelIsEmpty;
    return m_wasReady || isAnyReady() ? 0 : Texts::NotCocked;
}

// What should be on the weapon and lies on the table, so that a condition does not hold.
static const DetailController *looseIn(std::initializer_list<DetailController::Need> needs)
{
    for (const auto &[condition, wanted] : needs)
        for (const When::Term &term : condition.all())
            if (const DetailController *part = term.atFault(wanted, nullptr, true); part && part->liesLoose()) return part;
    return nullptr;
}

// Without its bolt, its carrier or the spring that drives that, no round ever comes into the chamber, nor without a barrel.
// Those may be missing, too; or else the hammer, or the firing pin before it.
static const DetailController *missingPart(const GameController &game)
{
    for (const Carrier *carrier : all<Carrier>(game)) {
        if (carrier->liesLoose()) return carrier;
        const DetailController *spring = carrier->sprung.atFault(true); // or what should hold that; a striker may draw an action shut
        if (spring && !qobject_cast<const Hammer *>(spring)) return spring;
        if (const DetailController *barrel = looseIn({{carrier->meetsBarrel, true}})) return barrel;
    }
    for (const Chamber *chamber : all<Chamber>(game))
        if (const DetailController *cylinder = DetailController::looseWith(chamber)) return cylinder;
    for (const BulletEmmiter *feed : all<BulletEmmiter>(game)) {
        if (feed->bolt && feed->bolt->liesLoose()) return feed->bolt;
        if (const DetailController *opened = feed->fallsOut() ? feed->fallsOut.atFault(false, nullptr, true) : feed->takesRounds.atFault(true, nullptr, true)) return opened;
    }
    for (const Hammer *hammer : all<Hammer>(game)) {
        if (const DetailController *missing = DetailController::looseWith(hammer)) return missing;
        if (const DetailController *pin = looseIn({{hammer->strikes, true}, {hammer->linked, true}, {hammer->blocked, false}})) return pin;
    }
    return nullptr;
}

// One of that type that is not home: pushed out, or turned.
static const DetailController *setAside(const GameController &game, const char *type, int phase = 1)
{
    const auto part = std::ranges::find_if(game.details, [type, phase](const DetailController *part) { return part->inherits(type) && part->phase() == phase; });
    return part == game.details.end() ? nullptr : *part;
}

// With rounds, but its end is still in its box, or it has slipped out from under an open cover.
static const DetailController *beltBeside(const GameController &game)
{
    for (const BulletEmmiter *feed : all<BulletEmmiter>(game)) {
        if (!feed->stack || feed->stack->count < 1) continue;
        if (const DetailController *end = setAside(game, "BeltEnd")) return end;
        if (const DetailController *belt = DetailController::looseWith(feed->stack); belt && belt->inherits("Belt")) return belt;
    }
    return nullptr;
}

// Where no action does it: the hammer itself, drawn by a thumb, or what draws it, as barrels do that break open.
static const DetailController *whatCocks(const GameController &game)
{
    for (const Hammer *hammer : all<Hammer>(game)) {
        if (hammer->carrier) continue;
        if (game.touchable.contains(hammer)) return hammer;
        if (const DetailController *lever = hammer->lever.atFault(true, nullptr, true)) return lever;
    }
    return nullptr;
}

// Anything that changes as hammer and action run.
float VainPull::moved() const
{
    float sum = 0;
    for (const Carrier *carrier : all<Carrier>(*game)) sum += carrier->back();
    for (const Hammer *hammer : all<Hammer>(*game)) sum += hammer->pushed();
    return sum;
}

void VainPull::tellWhyNoShot(const Trigger *trigger, int shotsBefore, float movedBefore)
{
    constexpr float Looks = 0.15f; // s; in slow motion it all takes longer
    scene->callLater(this, "vain", Looks, [this, trigger, shotsBefore, movedBefore] {
        if (game->shots != shotsBefore || game->gameMode != GameController::firing || (m_trigger && !m_isKept)) return;
        if (const float now = moved(); now != movedBefore) return tellWhyNoShot(trigger, shotsBefore, now);
        const int reason = whyNoShot(*trigger);
        const DetailController *clip = setAside(*game, "StripperClip", SlidingPart::Fitted); // the bolt waits behind it
        if (clip && reason != Texts::SafetyIsOn) return tellThatComesFirst(clip);
        const DetailController *notch = setAside(*game, "HandleNotch"); // it holds an open bolt, or keeps a closed one from loading
        if (notch && reason != Texts::SafetyIsOn && std::ranges::any_of(all<BulletEmmiter>(*game), &BulletEmmiter::canFeed)) return tellThatComesFirst(notch);
        const DetailController *pin = !reason || reason == Texts::StandsOpen ? setAside(*game, "ReceiverPin") : nullptr; // the receiver may so stand open by a hair
        if (reason == Texts::SafetyIsOn) return tellThatSafetyIsOn(*game);
        if (reason == Texts::StandsOpen && !pin) return tellUser(*game, Texts::TextLine(reason));
        const DetailController *belt = reason == Texts::NothingToFire ? beltBeside(*game) : nullptr;
        const DetailController *missing = missingPart(*game), *first = missing ? missing : pin ? pin : belt ? belt : reason == Texts::NotCocked ? whatCocks(*game) : nullptr;
        if (first) return tellThatComesFirst(first);
        if (reason) return tellUser(*game, Texts::TextLine(reason));
        if (notch) return tellThatComesFirst(notch);
        tellWhatComesFirst(trigger->blocked() ? trigger->blocked : trigger->disconnected, false); // by a magazine that is out, perhaps
    });
}

void VainPull::watchTrigger()
{
    for (const Trigger *trigger : all<Trigger>(*game)) {
        if (m_trigger || !trigger->fires() || !trigger->held || (trigger->handsTo && trigger->handsWhen())) continue;
        m_trigger = trigger;
        m_shotsBefore = game->shots;
        m_wasReady = isAnyReady();
        game->guiCtrl->explain({});
    }
    if (!m_trigger) return;
    constexpr float Patience = 0.6f; // s: who keeps it pulled reads why, too
    const bool wasKept = std::exchange(m_isKept, m_trigger->held && scene->time() - m_trigger->takenSince > Patience);
    if (m_isKept && !wasKept) tellWhyNoShot(m_trigger, m_shotsBefore, moved());
    const DetailController *grip = m_trigger->handsTo;
    if (grip && grip->phase() == -1) m_trigger = nullptr; // it came off by that
    else if (!m_trigger->held && !(grip && grip->handed)) tellWhyNoShot(std::exchange(m_trigger, nullptr), m_shotsBefore, moved());
}

// --- what does not follow the finger ---

constexpr float Clearly = 0.15f; // units: it is drawn, and not only touched

static const DetailController *holdOf(const DetailController &part, bool isKeeper = false);

// An action that must come out first, but is itself kept in: pulled at, it would only run back and home again. Then what
// keeps it there, or holds that.
static const DetailController *unlessKeptIn(const DetailController *first, const When &need)
{
    const auto *action = qobject_cast<const Carrier *>(first);
    const auto mustLeave = [first](const When::Term &term) { return term.part == first && term.phase.mask == Off.mask; };
    if (!action || !action->isIn() || !action->sprung() || !std::ranges::any_of(need.all(), mustLeave)) return first;
    const DetailController *keeper = action->open.atFault(true, first, true);
    if (!keeper || qobject_cast<const Hammer *>(keeper)) return first; // a cocked one stands for the round that it would fire
    const DetailController *before = holdOf(*keeper, true);
    return before && before != first ? before : keeper;
}

// What keeps that part where it is: what holds it, or the catch that would push it out.
static const DetailController *holdOf(const DetailController &part, bool isKeeper)
{
    if (part.onlyForFiring && part.game->gameMode != GameController::firing) return &part; // nothing that he does would free it: he is told the next step
    const bool isBolt = part.inherits("CarrierBolt") && !part.liesLoose();
    const auto *action = qobject_cast<const Carrier *>(isBolt ? part.property("carrier").value<DetailController *>() : &part);
    const bool isToRun = action && !isKeeper && part.game->gameMode == GameController::firing && action->isIn() && action->sprung();
    if (isToRun && (isBolt || handleThatDraws(part))) return action; // who fires and pulls at the bolt in its port wants to load, not to take it out
    auto needs = part.liesLoose() ? std::vector<DetailController::Need>() : part.needs(false);
    if (const auto *sliding = qobject_cast<const SlidingPart *>(&part); sliding && sliding->isHome()) {
        needs.push_back({sliding->leavesWhen, true});
        if (sliding->isLetGo()) needs.push_back({sliding->pushedOut, true});
    }
    for (const auto &[when, wanted] : needs)
        if (const DetailController *first = when.atFault(wanted, &part, true); first && (wanted || !first->held)) { // not what this finger took in its place
            const DetailController *kept = isKeeper ? first : unlessKeptIn(first, when);
            return kept == &part ? first : kept; // a spring that itself keeps it in
        }
    for (const SlidingPart *led : all<SlidingPart>(*part.game))
        if (led->drawnBy == &part && led->isHome()) return holdOf(*led); // a crane, pulled by its cylinder
    for (const DetailController *latch : part.game->details)
        if (latch->inherits("Release") && latch->letsGo() == &part && !part.liesLoose() && part.isLocked() && part.game->touchable.contains(latch)) return latch; // of a stock that slides
    return nullptr;
}

// A handle, or a bolt, that still draws its carrier: where that must be for it to come off. Or a butt that only swings.
static const DetailController *stillDraws(const DetailController &part)
{
    return (part.game->isDetaching() || part.onlyForFiring) && part.comesOff() && part.handsTo && part.handsWhen() ? part.handsWhen.atFault(false, &part, true) : nullptr;
}

// A folded butt that hides it from whoever would do as he is told; or else the part itself.
static const DetailController *unlessUnderButt(const DetailController *part)
{
    if (part->inherits("FoldingPart") || isSeenFromAnySide(*part)) return part;
    Scene &scene = *part->scene;
    const Ray sight = scene.camera->rayThrough(part->worldPose() * scene.physics.bodyShape(const_cast<DetailController *>(part)).centre);
    for (const RayHit &hit : scene.physics.drawn(sight))
        if (const auto *over = qobject_cast<const DetailController *>(hit.collider->owner); over && over->inherits("FoldingPart") && !over->isLocked() && !part->isOn(over)) return over;
    return part;
}

// A piston in its tube cannot be drawn before the handle that holds it, nor a pin be pushed under a butt: those are to be named.
static const DetailController *inSight(const DetailController *first)
{
    constexpr int Deepest = 4;
    for (int i = 0; i < Deepest; ++i) {
        const auto *sliding = qobject_cast<const SlidingPart *>(first);
        const bool isKept = sliding ? sliding->isHome() && !qobject_cast<const Carrier *>(first) : first->inherits("FoldingPart") && first->isLocked();
        const auto *action = qobject_cast<const Carrier *>(first->parentNode());
        const bool drawsAction = first->game->isDetaching() && first->layer != Node::Touchable && action && action->isIn(); // whoever pulls at a firing pin has the bolt
        const bool isShut = first->inherits("Release") && !first->liesLoose() && first->isLocked(); // a latch, by its lid or by what is to come off before
        if (!isShut && (!isKept || (isSeen(*first) && !drawsAction))) break;
        const DetailController *before = holdOf(*first);
        if (!before || before == first) break;
        first = before;
    }
    return unlessUnderButt(first);
}

static const DetailController *partAt(const GameController &game, QVector2D screen)
{
    const auto *part = qobject_cast<const DetailController *>(game.scene->physics.seen(game.scene->camera->ray(screen)));
    return part && part != game.rootDetail && game.touchable.contains(part) ? part : nullptr;
}

static bool isDrawn(const RayHit &hit) { return qobject_cast<const Shape *>(hit.collider->node); } // and not a TouchBox

// What must come before the part that is seen there, on the weapon, can be touched, or comes off.
static const DetailController *firstBefore(const GameController &game, QVector2D screen)
{
    const Ray ray = game.scene->camera->ray(screen);
    auto locked = game.scene->physics.hits(ray, 20, Node::Untouchable), free = game.scene->physics.hits(ray, 20, Node::Touchable);
    QSet<const Node *> glass; // he sees through it, but means that itself if it comes before what lies behind
    for (const RayHit &hit : locked)
        if (hit.collider->owner->shownAs != Node::solidMaterial) glass += hit.collider->owner;
    std::erase_if(locked, [&glass](const RayHit &hit) { return glass.contains(hit.collider->owner); });
    const auto seen = std::ranges::find_if(locked, isDrawn), drawn = std::ranges::find_if(free, isDrawn);
    const auto isOver = [&](const RayHit &hit) { return drawn != free.end() && drawn->distance < hit.distance; };
    const auto *over = drawn != free.end() && (locked.empty() || isOver(locked[0])) ? qobject_cast<const DetailController *>(drawn->collider->owner) : nullptr;
    if (over && over != game.rootDetail && (over->isWall() || over->isLetGo())) return holdOf(*over);
    if (const DetailController *draws = over ? stillDraws(*over) : nullptr) return draws;
    for (const Node *node = locked.empty() ? nullptr : (seen != locked.end() && !isOver(*seen) ? *seen : locked[0]).collider->owner; node; node = node->parentNode()) {
        const auto *part = qobject_cast<const DetailController *>(node);
        if (!part || !game.touchable.contains(part)) continue;
        const DetailController *first = holdOf(*part), *holds = first && glass.contains(first) ? holdOf(*first) : nullptr;
        if (holds) return holds;
        return !over || over == first ? first : nullptr;
    }
    return nullptr;
}

// What keeps the action from going on with the finger: a safety, a lock, the catch that it rests on, or what holds it off its
// way out to the front.
static const DetailController *stopOf(const Carrier &action, QVector3D lag)
{
    const float pulled = action.back() < 0.05f ? 0.35f : 0.25f; // units: more than to make sure that it is shut, or to look into it
    const QVector3D back = Bounds(action.stroke).way().normalized(), out = Bounds(action.firstWay()).way().normalized();
    const float ahead = QVector3D::dotProduct(lag, back);
    if (!action.isIn()) return nullptr;
    const bool leavesAside = QVector3D::dotProduct(out, back) < 0.5f, isDetaching = action.game->isDetaching();
    const bool isKeptOff = isDetaching && leavesAside && action.open() && QVector3D::dotProduct(lag, out) > pulled; // it leaves further in front
    if (ahead < -Clearly || isKeptOff) {
        if (action.caught) return &action;
        if (const When *stop = action.keptBackBy()) return stop->atFault(false, nullptr, true);
    }
    if (const When *stop = ahead > Clearly ? action.stoppedBy() : nullptr) {
        const DetailController *safety = safetyIn(*stop);
        if (safety || action.back() < 0.2f || !action.sprung()) return safety ? safety : stop->atFault(false, nullptr, true);
    }
    const bool mayLeave = leavesAside ? isDetaching || action.back() < 0.05f || !action.sprung() : isDetaching && !action.sprung() && action.back() > 0.95f; // many are drawn back first
    const bool isPushedOff = leavesAside && isDetaching && -ahead > pulled; // forward, as most slides go
    return mayLeave && (isPushedOff || QVector3D::dotProduct(lag, out) > pulled) ? action.open.atFault(true, &action, true) : nullptr;
}

// What keeps the part home that this latch should open: a revolver's cocked hammer.
static const DetailController *keptHome(const DetailController &latch)
{
    const auto opens = [&latch](const When::Term &term) { return term.kind == When::Term::Value && term.owner == &latch && QByteArrayList{"held", "pressed", "drawn"}.contains(term.value.name()) && term.holds(); };
    for (const SlidingPart *sliding : all<SlidingPart>(*latch.game)) {
        if (!sliding->isHome() || !std::ranges::any_of(sliding->pushedOut.all(), opens)) continue;
        if (const DetailController *keeps = sliding->pushedOut.atFault(true, &latch, true)) return keeps;
    }
    return nullptr;
}

static bool isLeft(const Pose &place, const DetailController &part)
{
    constexpr float Way = 0.04f, OffItsCatch = 0.01f, Turn = 0.9994f; // units; 4 degrees
    return (part.localPosition() - place.position).length() > (qobject_cast<const Carrier *>(&part) ? OffItsCatch : Way) || std::abs(QQuaternion::dotProduct(part.localRotation(), place.rotation)) < Turn;
}

// A revolver's cylinder, which only spins under a finger that wants it off.
static bool isDrawnOff(const DetailController &taken, QVector3D lag)
{
    constexpr float Straight = 0.8f;
    const auto *cylinder = taken.inherits("Cylinder") && taken.game->isDetaching() ? qobject_cast<const SlidingPart *>(&taken) : nullptr;
    return cylinder && QVector3D::dotProduct(lag, Bounds(cylinder->firstWay()).way().normalized()) > Straight * lag.length();
}

// What a finger that has it is still ahead of, or presses in vain.
void VainPull::watch(Pull &pull, const DetailController &taken)
{
    const QVector3D lag = (taken.fingerIs - taken.grabPoint()) * QVector3D(1, 0, 1);
    const auto *action = qobject_cast<const Carrier *>(&taken);
    const float back = action ? action->back() : 0;
    pull.farthest = std::max(pull.farthest, back);
    if (pull.seen && pull.seen->letsGo() == &taken) pull.first = pull.seen = nullptr; // its latch, which this finger has pressed
    const DetailController *first = keptHome(taken);
    if (!first && action) first = stopOf(*action, lag);
    const DetailController *whole = taken.inherits("BoltCatch") && game->isDetaching() ? taken.handsTo : taken.inherits("CockingHandle") || !pull.hasStirred || isDrawnOff(taken, lag) ? &taken : nullptr; // a slide stop's lever
    const bool isToldElsewhere = qobject_cast<const Trigger *>(&taken) && game->gameMode == GameController::firing;
    if (!first && !isToldElsewhere && lag.length() > Clearly) first = pull.seen && !pull.hasStirred ? pull.seen : whole && !action ? holdOf(*whole) : nullptr;
    if (pull.at && pull.at != &taken && lag.length() > Clearly && (first == pull.at || (!first && !pull.hasStirred))) {
        const DetailController *hold = holdOf(*pull.at);
        first = hold ? hold : stillDraws(*pull.at);
    }
    const DetailController *root = game->isDetaching() && !taken.comesOff() ? taken.handsTo : nullptr;
    if (!first && root && root->comesOff() && !pull.hasStirred && lag.length() > Clearly) first = holdOf(*root); // a sliding butt, still pinned to the receiver by its root
    if (first == pull.at && first && first->letsGo() == &taken) first = nullptr; // he has pressed it, and then drawn the wrong way
    const bool isReturning = back < pull.farthest - 0.1f; // then it may pass what would stop it
    if (first || isReturning || taken.fingerWay().length() > Clearly) pull.first = isReturning ? nullptr : first;
}

// Who wants to turn an old revolver's cylinder, or to unload it, draws the hammer only half way.
static bool isForHalfCock(const DetailController *first)
{
    return std::ranges::any_of(all<Chambers>(*first->game), [first](const Chambers *chambers) { return chambers->halfCocked.atFault(true) == first; });
}

// Everything is off, or on again, and yet the round is not won: he waits for that, while a catch stands as it stood, perhaps on
// the far side.
void VainPull::tellWhatIsLeft()
{
    constexpr float Patience = 2; // s
    if (!game->mtCtrl->touches().empty()) m_restsSince = scene->time();
    if (m_restsSince == 0 || scene->time() - m_restsSince < Patience) return;
    m_restsSince = 0;
    const StepTable &steps = game->isDetaching() ? game->detachSteps : game->attachSteps;
    if (steps.rows.empty() || game->gameMode == GameController::firing) return;
    const DetailController *left = nullptr;
    for (const Condition &c : steps.rows.back().wants) {
        if (c.kind != Condition::Lasting || c.holds()) continue;
        if (game->isDetaching() ? c.part->comesOff() : c.part->liesLoose()) return;
        left = left ? left : c.part;
    }
    if (left) tellThatComesFirst(left);
}

// Whoever draws or presses in vain, and lets go, reads what comes first. A lesson shows it.
void VainPull::onFrame()
{
    if (game->isTutorial() || !game->isRunning()) return m_pulls.clear();
    tellWhatIsLeft();
    for (const Touch &touch : game->mtCtrl->touches()) {
        const QVector3D at = game->mtCtrl->GetTouchToMovePlanePoint(touch.position);
        const DetailController *taken = game->mtCtrl->heldBy(touch.id);
        if (touch.phase == Touch::Began) {
            const DetailController *part = partAt(*game, touch.position), *before = firstBefore(*game, touch.position);
            const DetailController *meant = part; // a butt may only be something to hold the receiver by
            while (meant && meant->handsTo && meant->handsWhen()) meant = meant->handsTo;
            const DetailController *first = !before && meant && (meant != part || part->layer == Untouchable) ? holdOf(*meant) : before;
            m_pulls[touch.id] = {at, part, first, first, first ? first->phase() : 0};
            m_pulls[touch.id].wasCaught = std::ranges::any_of(all<Carrier>(*game), [](const Carrier *action) { return action->caught; });
        }
        Pull &pull = m_pulls[touch.id];
        const bool isBehind = taken && taken == pull.first && taken != pull.at && taken->inherits("Toggle"); // a clip on the far end of the pin that it holds, taken in that one's place
        const bool movesView = !taken && !pull.taken && touch.id != MultiTouchController::Mouse && PrefsController::oneFingerCameraMove;
        if (taken && !taken->isWall() && !isBehind) {
            if (pull.taken != taken) pull.takenFrom = {taken->localPosition(), taken->localRotation()}, pull.takenWas = taken->phase();
            const auto *action = qobject_cast<const Carrier *>(taken);
            const bool isOffItsCatch = pull.wasCaught && action && !action->caught; // by a hair's breadth: more is not needed
            const bool yields = !taken->letsGo() && taken->property("yields").toBool(); // a plunger, which stirs but little
            pull.hasStirred = pull.hasStirred || yields || isOffItsCatch || isLeft(pull.takenFrom, *taken);
            if (isOffItsCatch) pull.first = nullptr;
            watch(pull, *(pull.taken = taken));
        }
        else if (!pull.taken && (movesView || (pull.first && pull.first->phase() != pull.firstWas))) pull.first = nullptr;
        if (!touch.isEndedOrCanceled()) continue;
        Pull ended = m_pulls.take(touch.id);
        constexpr float Carried = 1; // units: farther he lays the whole of it elsewhere
        const bool isOnLoose = ended.at && ended.taken && ended.at != ended.taken && ended.taken->liesLoose() && ended.takenWas == -1 && ended.hasStirred && !game->isAttaching();
        if (isOnLoose && !ended.first && (at - ended.from).length() < Carried) ended.first = holdOf(*ended.at), ended.seen = nullptr; // a pin in a bolt that lies there, and came along
        const bool isActionMeant = qobject_cast<const Carrier *>(ended.first) || qobject_cast<const Carrier *>(ended.taken);
        const bool runsItself = isActionMeant && m_trigger && m_trigger->held && game->shots != m_shotsBefore; // while another finger fires
        const bool isSeenTo = ended.first && ended.first == ended.seen && ended.first->phase() != ended.firstWas; // a pin that one touch pushes, or the hole that it left
        const bool hasClicked = ended.taken && ended.first == ended.seen && isLeft(ended.takenFrom, *ended.taken); // and what that pin holds
        const bool isCocked = !game->isDetaching() && qobject_cast<const Hammer *>(ended.taken) && ended.taken->phase() != ended.takenWas; // by its knob: he wanted no more
        const bool tellsItself = ended.first == ended.taken && ended.taken && ended.taken->inherits("Toggle"); // why it does not turn
        if (!ended.first || tellsItself || isSeenTo || hasClicked || isCocked || runsItself || (!ended.taken && (at - ended.from).length() < Clearly)) continue;
        ended.first = inSight(ended.first);
        const bool isToStay = std::ranges::any_of(std::initializer_list<const DetailController *>{ended.at, ended.taken}, [&ended](const DetailController *pulled) {
            const bool isHanded = pulled && pulled->handsTo && asksToStay(pulled->handsWhen, ended.first, false);
            return isHanded || (pulled && std::ranges::any_of(pulled->needs(false), [&ended](const DetailController::Need &need) { return asksToStay(need.when, ended.first, need.wanted); }));
        });
        isForHalfCock(ended.first) ? tellUser(*game, Texts::HalfCock) : tellThatComesFirst(ended.first, ended.first == ended.seen && ended.first != ended.at && !ended.hasStirred ? nullptr : ended.taken, isToStay);
    }
}

void VainPull::onPhysicsStep()
{
    if (game->gameMode == GameController::firing) watchTrigger();
}

SCENE_TYPE(VainPull)
#include "vainpull.moc"
