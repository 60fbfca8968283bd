#include "carrier.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/textlines.h"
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
    GameController *game = nullptr;
    const DetailController *m_trigger = nullptr;
    int m_shotsBefore = -1; // the finger came to the trigger; -1: it is not there
};

static bool isWatched(const DetailController &part)
{
    const auto *trigger = qobject_cast<const Trigger *>(&part);
    return trigger ? trigger->isWatched() : part.objectName() == "trigger";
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
    bool isLoaded = false, isCocked = false; // one of its barrels, or hammers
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

void VainPull::onPhysicsStep()
{
    constexpr float LockTime = 0.3f; // s; the slowest hammer has fallen by then
    if (game->gameMode != GameController::firing) return;
    for (const DetailController *part : std::as_const(game->details))
        if (part->held && isWatched(*part)) m_trigger = part; // some have one for each barrel
    const DetailController *grip = m_trigger ? m_trigger->handsTo : nullptr;
    const bool isCarried = grip && grip->phase() == -1 && grip->held, isHeld = m_trigger && (m_trigger->held || (grip && grip->handed));
    if (isHeld && !isCarried && m_shotsBefore < 0) {
        m_shotsBefore = game->shots;
        game->guiCtrl->explain({});
    }
    if (isHeld && !isCarried) return;
    const int before = std::exchange(m_shotsBefore, -1);
    if (isCarried || before < 0 || game->timeScaleLevel > 0) return;
    scene->callLater(this, "vain", LockTime, [this, before] {
        const int reason = game->shots != before || game->gameMode != GameController::firing ? 0 : whyNoShot();
        if (!reason) return;
        const QString &why = i18nController::i18nStrArray[reason];
        game->say("  " + why);
        game->guiCtrl->explain(why);
    });
}

SCENE_TYPE(VainPull)
#include "vainpull.moc"
