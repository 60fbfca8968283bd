#include "hammer.h"
#include "engine/curve.h"

SCENE_TYPE(Sear)
SCENE_TYPE(Hammer)

void Hammer::setUp()
{
    DetailFixed::setUp();
    m_sears = findChildren<Sear *>(Qt::FindDirectChildrenOnly);
    for (const Sear *sear : std::as_const(m_sears)) {
        m_nearest = std::min(m_nearest, sear->at);
        if (sear->state == Cocked) m_cockedAt = sear->at;
    }
    const Way *way = ownWay; // its end is placed only by build(), so `to` is read
    m_home = way ? 0 : homeAngles.y();
    m_travel = way ? (way->to - way->from).length() : awayAngles.y() - m_home;
}

// Puts the hammer on the sears for these states that hold it. Without one it is fallen.
void Hammer::rest(StateSet on)
{
    m_at = m_home;
    m_state = Fallen;
    for (Sear *sear : m_sears) {
        sear->holds = on.accepts(sear->state) && sear->when();
        if (!sear->holds || sear->at <= m_at) continue;
        m_at = sear->at;
        m_state = sear->state;
    }
    m_keptAt = m_at;
    m_isArmed = m_state != Fallen;
    show();
}

// How far the double-action trigger raises the hammer: never quite to its notch, and also when it is pulled through within one pass.
float Hammer::triggerRaisesTo() const
{
    if (!raisedBy || !raisedBy->connected || !areTogether(raisedBy, this)) return m_home; // not a striker in a loose slide
    const bool hasLetGo = isFalling() || (raisedBy->isThrough && !raisedBy->comesThrough);
    return hasLetGo ? m_home : m_home + 0.98f * (m_cockedAt - m_home) * raisedBy->pulled;
}

// How far the trigger `drawnBackBy` draws the cocked hammer.
float Hammer::triggerDrawsTo() const
{
    const bool isTaken = drawnBackBy && m_state == Cocked && drawnBackBy->connected;
    return isTaken ? m_cockedAt + (m_home + m_travel - m_cockedAt) * drawnBackBy->pullShare() : m_home;
}

void Hammer::onAllBegun()
{
    const StateSet lowered = StateSet(Fallen) | HalfCocked;
    if (game->isAttaching()) return rest(carrier && apart < 0 ? Any : lowered | apart);
    const bool isCocked = game->isFiring() ? firingCocked : startsCocked;
    rest(isCocked ? Any : lowered);
}

// Where triggers, carrier, lever and sears keep it: of several the one that holds it furthest back.
float Hammer::pushedTo() const
{
    const bool isCarried = carrier && !cam.isEmpty() && carrier->state() != Carrier::Off && Detail::areTogether(carrier, this) &&
                           carrierReachesWhen() && !passedOverWhen();
    const float byCarrier = isCarried ? valueAt(cam, carrier->back()) : m_home;
    const float byLever = m_home + leverPressed.value() * leverLifts * m_travel;
    float to = std::max({triggerRaisesTo(), triggerDrawsTo(), byCarrier, byLever});
    const float lifted = m_at + inPass(2 * m_travel);
    for (const Sear *sear : m_sears)
        if (sear->holds) to = std::max(to, sear->lifts ? std::min(catchesAt(sear), lifted) : catchesAt(sear));
    return to;
}

// How far back a finger takes it: hardly away from its notch while it is blocked.
float Hammer::drawnTo(float least)
{
    constexpr float Gives = 0.05f; // share of its way
    const float notch = m_nearest < m_cockedAt ? m_nearest : m_home;
    const float free = std::max(Gives, 1 - blockedWhen.value()) * m_travel;
    const float most = std::min(std::max(least, notch) + free, m_home + m_travel);
    return std::clamp(m_at + drawnByFinger(), least, most);
}

void Hammer::onMove()
{
    if (m_state != Cocked && !carrierReachesWhen()) rest(Any);
    m_backBefore = back();
    const bool wasFalling = m_at > m_keptAt;
    const float least = pushedTo();
    m_keptAt = held ? drawnTo(least) : sprungWhen() ? least : std::max(m_at, least);
    const float speed = sprungWhen.value() * (450 - 440 * m_backBefore); // shares of its way a second: faster and faster
    m_at = std::max(m_keptAt, m_at - inPass(speed * m_travel)); // what pushes it back takes it there at once
    show();
    if (!held && m_at == m_keptAt) soundLanding(wasFalling);
}

void Hammer::onCheckState()
{
    const bool hasArrived = m_at <= m_keptAt;
    noteSear(updateSears());
    updateArmed();
    if (hasArrived && isFalling() && (m_restsOn || m_keptAt < m_nearest)) strike();
}

// The movement by a finger. If the slide has handed that over, drawing it back cocks the hammer, wherever on the slide it is.
float Hammer::drawnByFinger()
{
    constexpr float Cocks = 0.25f, Ahead = 1.2f; // units of the finger's way; a factor: the finger goes straight while the spur swings down
    if (ownWay) return finger.drawnAlong(ownWay);
    return heldThroughOther ? finger.drawnOnWeapon().x() / Cocks * m_travel : finger.degreesDrawn() * Ahead;
}

// Heard though it does not strike: let down by a lever, or slipped from the finger onto a notch.
void Hammer::soundLanding(bool wasFalling)
{
    constexpr float Heard = 0.07f; // share of its way
    if (loweredWhen() && wasFalling) audio->play(soundMisFire);
    else if (m_wasHeld && m_backBefore - back() > Heard && m_restsOn && m_state != Cocked) audio->play(m_restsOn->sound);
}

// A trigger lets go only a hammer that lies with it: both on the weapon, or in one loose group.
bool Hammer::isOutOfTriggersReach() const
{
    const auto isTrigger = [](const Detail *part) { return qobject_cast<const Trigger *>(part); };
    const auto isWithIt = [&](const Detail *part) { return isTrigger(part) && areTogether(part, this); };
    const bool isStriker = carrier && isWithin(carrier);
    return !isStriker && std::ranges::any_of(game->parts.details, isTrigger) && std::ranges::none_of(game->parts.details, isWithIt);
}

// Lets each sear catch the hammer or release it. Returns the one on which it rests then, or null.
const Sear *Hammer::updateSears()
{
    const Sear *restsOn = nullptr;
    for (Sear *sear : m_sears) {
        const bool reaches = sear->when() || (sear->state == Cocked && isOutOfTriggersReach() && !loweredWhen());
        sear->holds = reaches && (sear->holds || (sear->lifts && !isFalling()) || m_keptAt >= catchesAt(sear));
        if (sear->holds && catchesAt(sear) > m_home && (!restsOn || sear->at > restsOn->at)) restsOn = sear;
        if (sear->part) sear->showPart(reaches);
    }
    return restsOn;
}

void Hammer::noteSear(const Sear *sear)
{
    const Sear *restedOn = std::exchange(m_restsOn, sear);
    const int was = std::exchange(m_state, sear ? sear->state : Fallen);
    const bool isOnTriggersSear = std::ranges::any_of(m_sears, [](const Sear *each) { return each->state == Cocked && each->holds; });
    if (isOnTriggersSear && !countsOnWhen()) strokes = 0;
    else if (was == Fallen && m_state != Fallen && countsWhen()) ++strokes;
    if (m_state == was) return;
    game->trace(objectName() + ": " + stateName(was) + " > " + stateName(m_state));
    if (sear && !(restedOn && (sear->takesOver || restedOn->takesOver))) audio->play(sear->sound);
}

void Sear::showPart(bool reaches)
{
    const float drawn = !reaches ? 1 : drawnBy ? 0.8f * drawnBy->onSear() : 0;
    part->turnToward(part->awayAngles + (part->homeAngles - part->awayAngles) * drawn, 1440);
}

void Hammer::updateArmed()
{
    // by the trigger itself, which may be back before the hammer has begun to fall
    const bool isTripped = raisedBy && raisedBy->comesThrough && !actionOpen() && back() > firesFrom;
    const bool isLetSlip = std::exchange(m_wasHeld, held) && m_backBefore > firesFrom && back() < m_backBefore;
    if (held || loweredWhen()) m_isArmed = false; // the finger absorbs the blow
    else if (m_state != Fallen || isTripped || isLetSlip) m_isArmed = true;
}

void Hammer::strike()
{
    m_isArmed = false;
    const bool onPin = !m_restsOn && !actionOpen() && strikesWhen() && areTogether(this, fires);
    game->trace(objectName() + (onPin ? ": strikes the firing pin" : ": stops short of the firing pin"));
    audio->play(onPin ? "soundFire" : soundMisFire);
    if (onPin) fires->strike();
}
