#include "hammer.h"
#include "engine/curve.h"

SCENE_TYPE(Sear)
SCENE_TYPE(Hammer)

void Hammer::onRead()
{
    DetailFixed::onRead();
    m_sears = findChildren<Sear *>(Qt::FindDirectChildrenOnly);
    for (const Sear *sear : std::as_const(m_sears)) {
        m_firstNotch = std::min(m_firstNotch, fractionAt(sear->at));
        if (sear->state == Cocked) m_cockedNotch = fractionAt(sear->at);
    }
}

QString Hammer::fault() const
{
    if (!ownWay && homeAngles == endAngles) return "it needs swings: [fallen, fully back]";
    for (const Sear *sear : m_sears)
        if (fractionAt(sear->at) <= 0 || fractionAt(sear->at) > 1) return QString("it never reaches its Sear at %1").arg(sear->at);
    if (!carrier && std::ranges::any_of(m_sears, &Sear::stands)) return "no carrier runs on past its standing Sear";
    return std::ranges::count(m_sears, Cocked, &Sear::state) ? "" : "it needs a Sear for Hammer.Cocked";
}

// Puts the hammer on the sears for these states that hold it. Without one it is fallen.
void Hammer::putOnSears(StateSet on)
{
    m_state = Fallen; // for conditions that ask for it
    m_back = m_heldAt = 0;
    for (Sear *sear : m_sears) sear->holds = on.accepts(sear->state) && sear->when();
    if (const Sear *sear = restsOn()) {
        m_state = sear->state;
        m_back = placeOf(sear);
    }
    m_stopsAt = m_back;
    m_isArmed = m_state != Fallen;
    setFraction(m_back);
}

void Hammer::onAllBegun()
{
    const StateSet lowered = StateSet(Fallen) | HalfCocked;
    if (game->isAttaching()) return putOnSears(carrier && apart < 0 ? Any : lowered | apart);
    const bool isCocked = game->isFiring() ? firingCocked : startsCocked;
    putOnSears(isCocked ? Any : lowered);
}

// --- how it moves ---

void Hammer::onMove()
{
    if (m_state != Cocked && !carrierReachesWhen()) putOnSears(Any);
    const bool wasMoving = m_back > m_stopsAt;
    m_stopsAt = pushedTo();
    if (held) m_stopsAt = fingerDrawsTo(m_stopsAt);
    else if (!sprungWhen()) m_stopsAt = std::max(m_stopsAt, m_back); // it stays where it is
    const float speed = sprungWhen.value() * (450 - 440 * m_back); // fractions of its way a second: faster and faster
    m_back = std::max(m_stopsAt, m_back - inPass(speed)); // what pushes it back takes it there at once
    setFraction(m_back);
    if (!held && m_back == m_stopsAt) soundLanding(wasMoving);
}

// Of several parts, the one that holds it furthest back.
float Hammer::pushedTo() const
{
    const bool isDrawnOn = drawnBackBy && m_state == Cocked;
    const float triggerDrawsTo = isDrawnOn ? std::lerp(m_cockedNotch, 1.0f, drawnBackBy->onSear()) : 0;
    return std::max({triggerRaisesTo(), triggerDrawsTo, carrierPushesTo(), leverPressed.value() * leverLifts, searsHoldAt()});
}

// Never quite to its notch, and also when the trigger is pulled through within one pass.
float Hammer::triggerRaisesTo() const
{
    if (!raisedBy || !raisedBy->connected || !areTogether(raisedBy, this)) return 0; // not a striker in a loose slide
    const bool hasLetGo = isFalling() || (raisedBy->isThrough() && !raisedBy->comesThrough);
    return hasLetGo ? 0 : 0.98f * m_cockedNotch * raisedBy->pulled;
}

float Hammer::carrierPushesTo() const
{
    const bool isOnCarrier = carrier && !cam.isEmpty() && !carrier->isOff() && areTogether(carrier, this);
    return isOnCarrier && carrierReachesWhen() && !passedOverWhen() ? fractionAt(valueAt(cam, carrier->back())) : 0;
}

float Hammer::searsHoldAt() const
{
    const float liftedTo = m_back + inPass(2); // a rebound takes it to its place step by step
    float at = 0;
    for (const Sear *sear : m_sears)
        if (sear->holds) at = std::max(at, sear->lifts ? std::min(placeOf(sear), liftedTo) : placeOf(sear));
    return at;
}

// Hardly away from its notch while it is blocked.
float Hammer::fingerDrawsTo(float least)
{
    constexpr float Gives = 0.05f; // fraction of its way
    const float most = std::max(least, uncockedAt()) + std::max(Gives, 1 - blocked.value());
    return std::max(least, std::min({m_back + drawnByFinger() / travel(), most, 1.0f}));
}

// If the slide has handed the finger over, drawing that back cocks the hammer, wherever on the slide it is.
float Hammer::drawnByFinger()
{
    constexpr float Cocks = 0.25f; // units by which the finger draws the slide
    constexpr float Ahead = 1.2f; // it turns a little further than the finger, which goes straight while the spur swings down
    if (ownWay) return finger.drawnAlong(ownWay);
    return heldThroughOther() ? finger.drawnOnWeapon().x() / Cocks * travel() : finger.degreesDrawn() * Ahead;
}

// Heard though it does not strike.
void Hammer::soundLanding(bool wasMoving)
{
    constexpr float Heard = 0.07f; // fraction of its way
    const bool isLetDown = loweredWhen() && wasMoving; // by a lever
    const bool slipsOntoNotch = m_heldAt - m_back > Heard && restsOn() && m_state != Cocked;
    if (isLetDown) audio->play(soundMisFire);
    else if (slipsOntoNotch) audio->play(restsOn()->sound);
}

// --- its sears, and its blow ---

void Hammer::onCheckState()
{
    const Sear *before = restsOn();
    const bool wasFallen = m_state == Fallen;
    for (Sear *sear : m_sears) updateSear(sear);
    settle(before);
    countStrokes(wasFallen);
    const bool isEased = held || loweredWhen(); // the finger or the lever absorbs the blow
    m_isArmed = !isEased && (m_isArmed || m_state != Fallen || isReleased());
    if (held) m_heldAt = m_back;
    else if (m_back <= m_stopsAt) m_heldAt = 0;
    const bool isDown = restsOn() || m_stopsAt < m_firstNotch; // not kept up by a trigger, a carrier or a lever
    if (isFalling() && m_back <= m_stopsAt && isDown) strike();
}

// It catches the hammer or releases it.
void Hammer::updateSear(Sear *sear)
{
    const bool isInHammersWay = sear->when() || (sear->state == Cocked && isOutOfTriggersReach() && !loweredWhen());
    const bool lifts = sear->lifts && !isFalling();
    const bool catches = m_stopsAt >= placeOf(sear);
    sear->holds = isInHammersWay && (sear->holds || lifts || catches);
    if (!sear->part) return;
    float clear = isInHammersWay ? 0 : 1; // how far its visible piece is drawn out of the hammer's way
    if (isInHammersWay && sear->drawnBy) clear = 0.8f * sear->drawnBy->onSear();
    sear->part->turnToward(between(sear->part->endAngles, sear->part->homeAngles, clear), 2 * turnSpeed);
}

// A trigger lets go only a hammer that lies with it: both on the weapon, or in one loose group.
bool Hammer::isOutOfTriggersReach() const
{
    const bool isStriker = carrier && isWithin(carrier);
    const QList<Trigger *> triggers = scene->all<Trigger>();
    if (isStriker || triggers.isEmpty()) return false;
    return std::ranges::none_of(triggers, [this](auto *each) { return areTogether(each, this); });
}

const Sear *Hammer::restsOn() const
{
    const Sear *furthest = nullptr;
    for (const Sear *sear : m_sears)
        if (sear->holds && placeOf(sear) > (furthest ? placeOf(furthest) : 0)) furthest = sear;
    return furthest;
}

// On the sear that holds it now, or on none.
void Hammer::settle(const Sear *before)
{
    const Sear *now = restsOn();
    const int next = now ? now->state : Fallen;
    if (next == m_state) return;
    const bool isTakenOver = before && now && (before->takesOver || now->takesOver);
    enter(next, now && !isTakenOver ? now->sound : QString());
}

void Hammer::countStrokes(bool wasFallen)
{
    const bool isOnTriggersSear = std::ranges::any_of(m_sears, [](const Sear *sear) { return sear->state == Cocked && sear->holds; });
    if (isOnTriggersSear && !countsOnWhen()) m_strokes = 0;
    else if (wasFallen && m_state != Fallen && countsWhen()) ++m_strokes;
}

// Without having rested on a sear.
bool Hammer::isReleased() const
{
    // by the trigger itself, which may be back before the hammer has begun to fall
    const bool isTripped = raisedBy && raisedBy->comesThrough && !actionOpen() && m_back > firesFrom;
    const bool isLetSlip = m_heldAt > firesFrom && m_back < m_heldAt;
    return isTripped || isLetSlip;
}

void Hammer::strike()
{
    m_isArmed = false;
    const bool onPin = !restsOn() && !actionOpen() && strikesWhen() && areTogether(this, fires);
    game->trace(objectName() + (onPin ? ": strikes the firing pin" : ": stops short of the firing pin"));
    audio->play(onPin ? "soundFire" : soundMisFire);
    if (onPin) fires->strike();
}

Texts::TextLine Hammer::whyNoShot() const
{
    if (m_state == Safe) return Texts::SafetyIsOn;
    if (const auto why = fires->whyNoShot(); why != Texts::NoText) return why;
    const bool canStrike = strikesWhen() && sprungWhen() && carrierReachesWhen() && !loweredWhen();
    if (!canStrike) return game->isAssembled() ? Texts::SafetyIsOn : Texts::NotAssembled;
    return raisedBy || m_state == Cocked ? Texts::NoText : Texts::NotReady;
}
