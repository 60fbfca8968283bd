#include "carrier.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/textlines.h"
#include "comesfirst.h"
#include "cartridgestack.h"
#include "core/guicontroller.h"
#include "hammer.h"

// Whoever pulls the trigger in vain reads what is missing. Not so who takes a grip off by its trigger, or carries it.
class VainPull : public Node {
    Q_OBJECT
public:
    void onSceneStart() override { game = scene->find<GameController>(); }
    void onPhysicsStep() override;
private:
    int whyNoShot() const;
    void watchAction();
    void watchWhatRoundsHold();
    const DetailController *pushedOutPin() const;
    GameController *game = nullptr;
    const DetailController *m_trigger = nullptr;
    int m_shotsBefore = -1; // the finger came to the trigger; -1: it is not there
    bool m_wasReady = false; // then: a hammer that fell in vain was not left uncocked
    const DetailController *m_pulled = nullptr; // which did not give way
    const DetailController *m_stopped = nullptr; // the action, or its handle: the finger has gone on without it
};

static bool isWatched(const DetailController &part)
{
    const auto *trigger = qobject_cast<const Trigger *>(&part);
    return trigger ? trigger->fires() : part.objectName() == "trigger";
}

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

static bool isLeftBehind(const DetailController &part)
{
    constexpr float Ahead = 0.15f; // units
    const QVector3D lag = (part.fingerIs - part.grabPoint()) * QVector3D(1, 0, 1);
    if (const auto *carrier = qobject_cast<const Carrier *>(&part))
        return carrier->isIn() && carrier->back() < 0.2f && QVector3D::dotProduct(lag, Bounds(carrier->stroke).way().normalized()) > Ahead;
    return part.inherits("CockingHandle") && lag.length() > Ahead;
}

// What a round in the chamber still holds, there or round the part that the finger has: nothing to be seen says why.
static const DetailController *roundThatHolds(const DetailController &held)
{
    QList<Node *> nodes{held.parentNode()};
    for (const RayHit &hit : held.scene->physics.hits(held.scene->camera->rayThrough(held.takenAt), 20, Node::Untouchable)) nodes += hit.collider->owner;
    for (Node *node : std::as_const(nodes))
        for (; node; node = node->parentNode()) {
            const auto *part = qobject_cast<const SlidingPart *>(node);
            if (!part || !part->isHome() || part->leavesWhen()) continue;
            const DetailController *fault = part->leavesWhen.atFault(true, nullptr, true);
            if (qobject_cast<const Chamber *>(fault) || qobject_cast<const CartridgeStack *>(fault)) return fault;
        }
    return nullptr;
}

// Whoever pulls at that in vain reads that the action must be drawn first.
void VainPull::watchWhatRoundsHold()
{
    constexpr float Pull = 0.15f; // units
    for (const DetailController *part : std::as_const(game->details)) {
        if (!part->held || part->fingerWay().length() < Pull) continue;
        const auto *carrier = qobject_cast<const Carrier *>(part);
        m_pulled = part->isWall() || (carrier && carrier->isIn() && carrier->back() < 0.05f) ? part : nullptr;
    }
    if (!m_pulled || m_pulled->held) return;
    const DetailController *round = roundThatHolds(*std::exchange(m_pulled, nullptr));
    if (const auto *action = round ? round->property("carrier").value<DetailController *>() : nullptr) tellThatComesFirst(action);
}

// Whoever draws it against a safety or a lock, and lets go, reads that this comes first.
void VainPull::watchAction()
{
    for (const DetailController *part : std::as_const(game->details))
        if (part->held && isLeftBehind(*part)) m_stopped = part;
    if (!m_stopped || m_stopped->held) return;
    for (const auto &[when, wanted] : std::exchange(m_stopped, nullptr)->needs(false))
        if (when() != wanted) return tellWhatComesFirst(when, wanted);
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
    constexpr float LockTime = 0.3f; // s; the slowest hammer has fallen by then
    watchWhatRoundsHold();
    if (game->gameMode != GameController::firing) return;
    watchAction();
    for (const DetailController *part : std::as_const(game->details))
        if (part->held && isWatched(*part)) m_trigger = part; // some have one for each barrel
    const DetailController *grip = m_trigger ? m_trigger->handsTo : nullptr;
    const bool isCarried = grip && grip->phase() == -1 && grip->held, isHeld = m_trigger && (m_trigger->held || (grip && grip->handed));
    if (isHeld && !isCarried && m_shotsBefore < 0) {
        m_shotsBefore = game->shots;
        m_wasReady = std::ranges::any_of(game->details, [](const DetailController *part) { return isReady(*part); });
        game->guiCtrl->explain({});
    }
    if (isHeld && !isCarried) return;
    const int before = std::exchange(m_shotsBefore, -1);
    if (isCarried || before < 0 || game->timeScaleLevel > 0) return;
    scene->callLater(this, "vain", LockTime, [this, before] {
        if (game->shots != before || game->gameMode != GameController::firing) return;
        const DetailController *pin = pushedOutPin();
        const int reason = whyNoShot();
        if (pin && (!reason || reason == Texts::StandsOpen)) return tellThatComesFirst(pin);
        if (!reason) return;
        const QString &why = i18nController::i18nStrArray[reason];
        game->say("  " + why);
        game->guiCtrl->explain(why);
    });
}

SCENE_TYPE(VainPull)
#include "vainpull.moc"
