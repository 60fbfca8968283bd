#include "bulletemmiter.h"
#include "catalogue/prefscontroller.h"
#include "comesfirst.h"
#include "core/guicontroller.h"
#include "core/multitouchcontroller.h"
#include "engine/camera.h"
#include "hammer.h"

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
    void tellWhyNoShot(const DetailController *trigger, int shotsBefore, float movedBefore);
    int whyNoShot() const;
    float moved() const;
    void watchHands();
    const DetailController *pushedOutPin() const;
    GameController *game = nullptr;
    const DetailController *m_trigger = nullptr; // that a finger has
    bool m_isKept = false; // by that, and nothing has come of it
    int m_shotsBefore = 0; // it came there
    bool m_wasReady = false; // then: a hammer that fell in vain was not left uncocked
    struct Held { const DetailController *first = nullptr; float farthest = 0; }; // what comes before it gives way; how far back it has been
    QHash<const DetailController *, Held> m_held; // in fingers
    const DetailController *m_first = nullptr;  // comes before what lies under a finger can be touched
    int m_firstWas = 0; // in what state
    int m_touch = 0;
    QVector3D m_touchedAt;
};

static bool isSafetyOn(const DetailController &part)
{
    const QString state = part.phaseName(part.phase());
    const bool isSafety = part.phases().contains("Fire") || part.objectName().contains("safety", Qt::CaseInsensitive);
    return state == "Safe" || (isSafety && (state == "Locked" || state.startsWith("On")));
}

// Some triggers cock as they are pulled through, and open bolts are cocked behind their sear.
static bool isReady(const DetailController &part)
{
    const auto *hammer = qobject_cast<const Hammer *>(&part);
    const QString state = part.phaseName(part.phase());
    return state == "Cocked" || state == "Back" || (hammer && hammer->doubleAction);
}

// 0: something else, as a magazine that must be in; better no word than a wrong one.
int VainPull::whyNoShot() const
{
    QSet<int> reasons;
    bool isLoaded = false, isCocked = m_wasReady; // one of its barrels, or hammers
    for (const DetailController *part : std::as_const(game->details)) {
        isCocked = isCocked || isReady(*part);
        if (auto *chamber = qobject_cast<const Chamber *>(part)) {
            reasons += chamber->hinders();
            isLoaded = isLoaded || !chamber->hinders();
        } else if (auto *carrier = qobject_cast<const Carrier *>(part)) {
            if (carrier->standsOpen()) reasons += Texts::StandsOpen;
        } else if (isSafetyOn(*part)) {
            return Texts::SafetyIsOn;
        }
    }
    if (reasons.contains(Texts::NothingToFire) && !isLoaded) return Texts::NothingToFire; // a slide that the last round has left open, too
    return reasons.contains(Texts::StandsOpen) ? Texts::StandsOpen : isCocked ? 0 : Texts::NotCocked;
}

// What should be on the weapon and lies on the table, so that a condition does not hold.
static const DetailController *looseIn(const When &condition)
{
    for (const When::Term &term : condition.all())
        if (const DetailController *part = term.atFault(true, nullptr, true); part && part->liesLoose()) return part;
    return nullptr;
}

// Without its bolt, its carrier or the spring that drives that, no round ever comes into the chamber. That may be missing, too;
// or else the hammer, or the firing pin before it.
static const DetailController *missingPart(const GameController &game)
{
    for (const DetailController *part : std::as_const(game.details)) {
        const auto *carrier = qobject_cast<const Carrier *>(part);
        if (carrier && carrier->liesLoose()) return carrier;
        if (const DetailController *spring = carrier ? carrier->sprung.atFault(true) : nullptr) return spring; // or what should hold that
        if (const DetailController *cylinder = qobject_cast<const Chamber *>(part) ? DetailController::looseWith(part) : nullptr) return cylinder;
        const auto *feed = qobject_cast<const BulletEmmiter *>(part);
        if (feed && feed->bolt && feed->bolt->liesLoose()) return feed->bolt;
    }
    for (const DetailController *part : std::as_const(game.details)) {
        const auto *hammer = qobject_cast<const Hammer *>(part);
        if (!hammer) continue;
        if (const DetailController *loose = DetailController::looseWith(hammer)) return loose;
        for (const When *need : {&hammer->strikes, &hammer->linked})
            if (const DetailController *loose = looseIn(*need)) return loose;
    }
    return nullptr;
}

// Anything that changes as hammer and action run.
float VainPull::moved() const
{
    float all = 0;
    for (const DetailController *part : std::as_const(game->details)) {
        if (const auto *carrier = qobject_cast<const Carrier *>(part)) all += carrier->back();
        else if (const auto *hammer = qobject_cast<const Hammer *>(part)) all += hammer->pushed();
    }
    return all;
}

void VainPull::tellWhyNoShot(const DetailController *pulled, int shotsBefore, float movedBefore)
{
    constexpr float Looks = 0.15f; // s; in slow motion it all takes longer
    scene->callLater(this, "vain", Looks, [this, pulled, shotsBefore, movedBefore] {
        if (game->shots != shotsBefore || game->gameMode != GameController::firing || (m_trigger && !m_isKept)) return;
        if (const float now = moved(); now != movedBefore) return tellWhyNoShot(pulled, shotsBefore, now);
        const DetailController *pin = pushedOutPin();
        const int reason = whyNoShot();
        if (pin && (!reason || reason == Texts::StandsOpen)) return tellThatComesFirst(pin);
        if (reason == Texts::SafetyIsOn || reason == Texts::StandsOpen) return tellUser(*game, Texts::TextLine(reason));
        if (const DetailController *missing = missingPart(*game)) return tellThatComesFirst(missing);
        if (reason) return tellUser(*game, Texts::TextLine(reason));
        for (const DetailController *part : std::as_const(game->details))
            if (part->inherits("HandleNotch") && part->phaseName(part->phase()) == "Notched") return tellThatComesFirst(part); // it holds an open bolt
        const auto *trigger = qobject_cast<const Trigger *>(pulled);
        if (!trigger) return;
        if (trigger->blocked()) tellWhatComesFirst(trigger->blocked, false);
        else if (trigger->disconnected()) tellWhatComesFirst(trigger->disconnected, false); // by a magazine that is out
    });
}

void VainPull::watchTrigger()
{
    for (const DetailController *part : std::as_const(game->details)) {
        const auto *trigger = qobject_cast<const Trigger *>(part);
        if (m_trigger || !trigger || !trigger->fires() || !part->held || (part->handsTo && part->handsWhen())) continue;
        m_trigger = part;
        m_shotsBefore = game->shots;
        m_wasReady = std::ranges::any_of(game->details, [](const DetailController *part) { return isReady(*part); });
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

// --- the action ---

constexpr float Pull = 0.15f; // units

// What must be drawn first, as a round in the chamber still holds a part, there or round the one that the finger has: nothing
// to be seen says why.
static const DetailController *roundThatHolds(const DetailController &held)
{
    const auto *action = qobject_cast<const Carrier *>(&held);
    if (!held.isWall() && !(action && action->isIn() && action->back() < 0.05f)) return nullptr;
    QList<const Node *> nodes{&held};
    for (const RayHit &hit : held.scene->physics.hits(held.scene->camera->rayThrough(held.takenAt), 20, Node::Untouchable)) nodes += hit.collider->owner;
    for (const Node *node : std::as_const(nodes))
        for (; node; node = node->parentNode()) {
            const auto *part = qobject_cast<const SlidingPart *>(node);
            if (!part || !part->isHome() || part->leavesWhen()) continue;
            const DetailController *fault = part->leavesWhen.atFault(true, nullptr, true);
            const auto *drawn = fault ? fault->property("carrier").value<DetailController *>() : nullptr;
            if (qobject_cast<const Carrier *>(fault)) return fault;
            if (drawn && (qobject_cast<const Chamber *>(fault) || qobject_cast<const CartridgeStack *>(fault))) return drawn;
        }
    return nullptr;
}

static const DetailController *safetyIn(const When &condition)
{
    for (const When::Term &term : condition.all())
        if (const DetailController *part = term.atFault(false, nullptr, false); part && isSafetyOn(*part)) return part;
    return nullptr;
}

// What keeps it from going on with the finger, which is so far ahead of it: a safety, a lock, or what holds it off its way out
// to the front.
static const DetailController *stopOf(const DetailController &action)
{
    constexpr float Clearly = 0.5f; // units: more than to make sure that it is shut
    const QVector3D lag = (action.fingerIs - action.grabPoint()) * QVector3D(1, 0, 1);
    const auto *carrier = qobject_cast<const Carrier *>(&action);
    if (action.inherits("CockingHandle") && lag.length() > Pull)
        for (const auto &[when, wanted] : action.needs(false))
            if (const DetailController *part = when.atFault(wanted, nullptr, true)) return part;
    if (!carrier || !carrier->isIn()) return nullptr;
    const QVector3D back = Bounds(carrier->stroke).way().normalized(), out = Bounds(carrier->leaves).way().normalized();
    if (const When *stop = QVector3D::dotProduct(lag, back) > Pull ? carrier->stoppedBy() : nullptr) {
        const DetailController *safety = safetyIn(*stop);
        return safety || carrier->back() > 0.2f ? safety : stop->atFault(false, nullptr, true);
    }
    const bool isDrawnOff = carrier->back() < 0.05f && QVector3D::dotProduct(out, back) < 0.5f && QVector3D::dotProduct(lag, out) > Clearly;
    return isDrawnOff ? carrier->open.atFault(true, nullptr, true) : nullptr;
}

// What keeps the part home that this latch should open: a revolver's cocked hammer.
static const DetailController *keptHome(const DetailController &latch)
{
    const auto opens = [&latch](const When::Term &term) { return term.kind == When::Term::Value && term.owner == &latch && QByteArrayList{"held", "pressed", "drawn"}.contains(term.value.name()) && term.holds(); };
    for (const DetailController *part : std::as_const(latch.game->details)) {
        const auto *sliding = qobject_cast<const SlidingPart *>(part);
        if (!sliding || !sliding->isHome() || !std::ranges::any_of(sliding->pushedOut.all(), opens)) continue;
        if (const DetailController *keeps = sliding->pushedOut.atFault(true, &latch, true)) return keeps;
    }
    return nullptr;
}

// Whoever draws or presses in vain, and lets go, reads what comes first.
void VainPull::watchHands()
{
    const bool isFiring = game->gameMode == GameController::firing;
    for (const DetailController *part : std::as_const(game->details)) {
        if (!part->held) {
            if (const DetailController *first = m_held.take(part).first) tellThatComesFirst(first, part);
            continue;
        }
        const auto *carrier = qobject_cast<const Carrier *>(part);
        Held &hand = m_held[part];
        hand.farthest = std::max(hand.farthest, carrier ? carrier->back() : 0);
        const bool isReturning = carrier && carrier->back() < hand.farthest - 0.1f, isPulled = part->fingerWay().length() > Pull; // then it may pass what would stop it
        const DetailController *first = isFiring && !part->isWall() ? keptHome(*part) : nullptr;
        if (!first && isFiring) first = stopOf(*part);
        if (!first && isPulled) first = roundThatHolds(*part);
        if (first || isPulled || isReturning) hand.first = isReturning ? nullptr : first;
    }
}

// --- what cannot be touched yet ---

// What must come before the part that is seen there, on the weapon, can be touched.
static const DetailController *firstBefore(const GameController &game, QVector2D screen)
{
    const Scene &scene = *game.scene;
    const Ray ray = scene.camera->ray(screen);
    const auto locked = game.scene->physics.hits(ray, 20, Node::Untouchable), free = game.scene->physics.hits(ray, 20, Node::Touchable);
    if (locked.empty()) return nullptr;
    const Node *over = !free.empty() && free[0].distance < locked[0].distance ? free[0].collider->owner : nullptr; // as a clip is by its TouchBox, whose pin sticks out on this side
    for (Node *node = locked[0].collider->owner; node; node = node->parentNode()) {
        auto *part = qobject_cast<DetailController *>(node);
        if (!part || !game.touchable.contains(part)) continue;
        for (const auto &[when, wanted] : part->liesLoose() ? std::vector<DetailController::Need>() : part->needs(false))
            if (const DetailController *first = when.atFault(wanted, part, true)) return !over || over == first ? first : nullptr;
        return nullptr;
    }
    return nullptr;
}

// A lesson shows it.
void VainPull::onFrame()
{
    if (game->isTutorial() || !game->isRunning()) return;
    for (const Touch &touch : game->mtCtrl->touches()) {
        const DetailController *taken = game->mtCtrl->heldBy(touch.id);
        const bool movesView = !taken && touch.id != MultiTouchController::Mouse && PrefsController::oneFingerCameraMove;
        if (touch.phase == Touch::Began) {
            m_first = firstBefore(*game, touch.position);
            m_firstWas = m_first ? m_first->phase() : 0;
            m_touch = touch.id, m_touchedAt = game->mtCtrl->GetTouchToMovePlanePoint(touch.position);
        }
        if (touch.id != m_touch || !m_first) continue;
        const bool isPull = (game->mtCtrl->GetTouchToMovePlanePoint(touch.position) - m_touchedAt).length() > Pull;
        const bool isBehind = taken == m_first && taken->inherits("Toggle"); // a clip on the far end of the pin that it holds, taken in that one's place
        if ((taken && !taken->isWall() && !isBehind) || m_first->phase() != m_firstWas || movesView) m_first = nullptr;
        else if (touch.isEndedOrCanceled() && isPull) tellThatComesFirst(std::exchange(m_first, nullptr));
    }
}

// Of the receiver, which so may stand open by a hair.
const DetailController *VainPull::pushedOutPin() const
{
    for (const DetailController *part : std::as_const(game->details))
        if (part->inherits("ReceiverPin") && part->phase() == 1) return part;
    return nullptr;
}

void VainPull::onPhysicsStep()
{
    watchHands();
    if (game->gameMode == GameController::firing) watchTrigger();
}

SCENE_TYPE(VainPull)
#include "vainpull.moc"
