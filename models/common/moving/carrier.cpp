#include "carrier.h"
#include "core/guicontroller.h"

SCENE_TYPE(FrontStop)
SCENE_TYPE(RearStop)
SCENE_TYPE(Carrier)

constexpr float Touching = 0.01f, Resting = 0.001f; // shares of the stroke: this near counts as touching a stop, or resting on it
constexpr float OfCycle = 0.8f; // about the share of a cycle that hammer and feed leave it

QMap<QString, StateSet> Carrier::states() const
{
    QMap<QString, StateSet> states = DetailDetachable::states();
    const StateSet open(Midway, FarBack);
    states.insert({{"Open", open}, {"On", open | Closed}, {"Between", StateSet(Leaving, AlmostOut)}}); // on: at any point of its stroke
    return states;
}

int Carrier::state() const
{
    if (!isFitted()) return m_stage;
    const float now = back();
    return now < 2 * Touching ? Closed : now > caughtAt() - Touching ? FarBack : Midway;
}

std::vector<Pose> Carrier::ends() const
{
    std::vector<Pose> all = SlidingPart::ends();
    all.push_back({stroke->end->worldPosition(), worldRotation()});
    return all;
}

void Carrier::setUp()
{
    SlidingPart::setUp();
    for (Stretch *stretch : std::as_const(m_stretches)) stretch->time = 0.1f;
    const QVector3D ahead = (stroke->to - stroke->from).normalized(), out = m_stretches[0]->to - fittedAt;
    const QVector3D aside = out - ahead * QVector3D::dotProduct(out, ahead);
    m_leavesAside = aside.length() > 0.5f * out.length();
    m_outward = m_leavesAside ? aside : out; // only the way aside counts: the rest draws it along its stroke
    m_cycle = OfCycle * 60 / rate;
    m_frontStops = findChildren<FrontStop *>(Qt::FindDirectChildrenOnly);
    m_rearStops = findChildren<RearStop *>(Qt::FindDirectChildrenOnly);
}

void Carrier::resetInPlace()
{
    SlidingPart::resetInPlace();
    setLocalAngles(homeAngles);
    setShareOn(stroke, 0);
    for (const QString &sound : {soundFront, soundCaught}) audio->setReady(sound, false); // it is there already, without a sound
    fliesBack = hitsRear = caught = m_leavesNext = false;
    m_lastRate = 0; // the rate must not be corrected by the last shot of an earlier game
}

void Carrier::onTouchUp()
{
    constexpr float Play = 0.15f, Clearly = 0.1f; // share of the stroke that a lock or a safety leaves it; units
    if (game->isFiring() && isFitted()) {
        if (m_limits.rear < Play && finger.offset().x() > Clearly) game->gui->tell(whyNotBack());
        if (m_limits.front > Play && finger.offset().x() < -Clearly) game->gui->tell(Texts::SomethingInTheWay); // an empty clip
    }
    SlidingPart::onTouchUp();
}

// Hammer and feed take time, too, and passes are coarse: if one cycle took too long, the next is made shorter. Not in slow motion, where
// the user's single shots can come close to the rate of fire, and each cycle should look equally slow.
void Carrier::keepRate()
{
    constexpr float UnderWater = 0.85f;
    const float rateNow = (changesRateWhen() ? changedRate : rate) * (game->tempo.isUnderWater ? UnderWater : 1);
    const float due = 60 / rateNow, gap = game->time() - m_shotTime;
    if (std::exchange(m_lastRate, rateNow) != rateNow || game->tempo.slowMotionLevel > 0)
        m_cycle = OfCycle * due; // a new rate: nothing to correct
    else if (gap < 2 * due) m_cycle = std::clamp(m_cycle + due - gap, due / 4, due);
    m_shotTime = game->time();
}

void Carrier::onShot()
{
    keepRate();
    fliesBack = isFitted() && thrownBackWhen(); // not while the spring is pushing it off the weapon
    if (fliesBack) dropFinger(); // the moving carrier tears the handle out of the hand
    else game->weaponHolder->recoil();
}

// --- how it runs ---

float Carrier::caughtAt() const
{
    for (const FrontStop *stop : m_frontStops)
        if (!stop->on) return strokeShare(stop->at);
    return 0.6f;
}

float Carrier::placeOf(const CarrierStop &stop) const
{
    if (!stop.on) return std::round(strokeShare(stop.at) * 1e5f) / 1e5f; // some scenes compute these places
    const QVector3D span = stroke->span();
    return QVector3D::dotProduct(stop.on->worldPosition() - stroke->worldPosition(), span) / span.lengthSquared();
}

// A sear or catch takes hold only of what comes from behind, or rests on another one. What it has let go can be pushed on, also without a
// spring.
void Carrier::updateFrontStops()
{
    for (FrontStop *stop : std::as_const(m_frontStops)) {
        const float behind = back() - placeOf(*stop);
        const bool takesHold = !stop->catches || caught || behind > Resting / 2;
        stop->holds = stop->when() && (stop->on || (behind > -Touching && (stop->holds || takesHold)));
    }
}

Carrier::Limits Carrier::limits() const
{
    Limits limits{.front = m_pressedTo, .isPushed = m_pressedTo > 0, .isLedHome = m_pressedTo > 0};
    const auto pushes = [&limits](const Node *point) {
        const Detail *part = Detail::ownerOf(point);
        limits.isPushed |= point != nullptr;
        limits.isLedHome |= part && part->held;
    };
    for (const FrontStop *stop : m_frontStops) {
        const float at = placeOf(*stop);
        if (at <= limits.front || !stop->holds) continue;
        limits.front = std::min(at, 1.0f);
        limits.caught = !stop->on && stop->catches;
        pushes(stop->on);
    }
    for (const RearStop *stop : m_rearStops) {
        const float at = placeOf(*stop);
        const bool isPassed = !stop->on && back() >= at + Touching;
        if (at >= limits.rear || isPassed || !stop->when()) continue;
        limits.rear = std::max(at, 0.0f);
        limits.knock = stop->sound;
        pushes(stop->on);
    }
    return limits;
}

// How far back it is after this pass, unless a stop in front or a finger holds it. It is fastest at the front and slowest at the rear: the
// square root of its distance from the rear changes evenly. Stops that it passes on its way forward don't slow it down.
float Carrier::runsTo() const
{
    if (!fliesBack && !sprungWhen()) return back();
    const float rear = fliesBack ? m_limits.rear : 1;
    const float pass = inPass((fliesBack ? 1 : sprungWhen.value()) / m_cycle); // share of a cycle
    const float left = std::sqrt(std::max(0.0f, 1 - back() / std::max(rear, Touching)));
    const float next = fliesBack ? std::max(0.0f, left - pass / thrownBackIn) : left + pass / (1 - thrownBackIn);
    return rear * (1 - next * next);
}

void Carrier::moveFitted()
{
    updateFrontStops();
    m_limits = limits();
    m_pressedTo = 0;
    const float now = back();
    if (now > m_limits.front + 2 * Touching) audio->setReady(soundCaught, true); // before it moves: a fast one arrives in one pass
    float next = runsTo();
    if (held) {
        fliesBack = m_leavesNext = false;
        slideWithFinger(homeAngles, stroke);
        next = fingerWay.isNull() ? shareOn(stroke) : now + finger.shareDrawn(); // a toggle action's knobs rise, too
    } else setLocalAngles(homeAngles);
    const float to = std::clamp(next, std::min(m_limits.front, m_limits.rear), m_limits.rear);
    if (m_limits.isPushed && std::abs(to - now) > 0.1f) glide(); // another part has pushed it far at once: shown as a smooth movement
    setShareOn(stroke, to);
}

void Carrier::onCheckState()
{
    hitsRear = isFitted() && fliesBack && isAtRear();
    if (isFitted()) actWhereItIs();
    SlidingPart::onCheckState();
}

void Carrier::actWhereItIs()
{
    caught = m_limits.caught && back() < m_limits.front + Resting;
    soundArrival();
    if (hitsRear) { // a shot has thrown it all the way back
        fliesBack = false;
        m_leavesNext = leavesAfterShot;
        if (!balancedWhen()) game->weaponHolder->recoil();
    }
    const bool isWhereItLeaves = leavesAt() < 0.5f ? isClosed() : back() > 0.99f; // closed again, if it leaves in front
    if (!m_leavesNext || fliesBack || !isWhereItLeaves) return;
    m_leavesNext = false;
    if (!canLeave()) return;
    audio->play(soundOut);
    startLeaving(0.3f);
}

// Once at each end, until it has moved away from there. Where it can run straight off its rails, nothing stops it with a knock.
void Carrier::soundArrival()
{
    const float now = back();
    const bool runsOff = leavesAt() < 0.5f && !m_leavesAside && canLeave();
    if (runsOff || now > 0.2f) audio->setReady(soundFront, !runsOff);
    if (now < 0.5f) audio->setReady(soundBack, true);
    if (isClosed()) audio->playOnce(soundFront);
    if (isAtRear() && now > 0.5f) audio->playOnce(soundBack);
    if (caught && !held) audio->playOnce(soundCaught);
    if (now < m_limits.rear / 2) audio->setReady(m_limits.knock, true);
    else if (held && isAtRear()) audio->playOnce(m_limits.knock);
}

bool Carrier::isLedHome() const { return m_limits.isLedHome && back() < m_limits.front + Touching; }

// --- how it leaves ---

Stretch::LetGo Carrier::goesWhenLetGo() const
{
    if (const auto asked = SlidingPart::goesWhenLetGo(); asked == Stretch::Onward || asked == Stretch::Nearer) return asked;
    if (m_stage > 1 || !sprungWhen()) return Stretch::Stays;
    if (springsOut()) return canLeave() ? Stretch::OuterEnd : Stretch::Home;
    return m_leavesAside && m_stretches.size() == 1 ? Stretch::Home : Stretch::Stays; // half off its rails, it is drawn in again
}

bool Carrier::isPushedOut() const // from further back its spring closes it
{
    return springsOut() && canLeave() && isAt(stroke) && !held && !fliesBack;
}

bool Carrier::isDrawn() const
{
    constexpr float Near = 0.05f; // units
    if ((worldPosition() - firstWay()->worldPosition()).length() > Near) return false;
    const float out = QVector3D::dotProduct(finger.drawnOnWeapon(), m_outward.normalized());
    constexpr float Wavers = 0.2f; // share of the finger's movement that may go aside when the user only draws the carrier back
    if (!m_leavesAside) return out > 0;
    return out > std::max(-finger.drawnAlong(stroke) / 2, Wavers * finger.drawn.length());
}
