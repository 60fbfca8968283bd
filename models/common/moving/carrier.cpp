#include "carrier.h"
#include "core/game.h"
#include "engine/report.h"

SCENE_TYPE(Carrier)

void Carrier::setUp()
{
    SlidingPart::setUp();
    m_stops.read(*this);
    for (const CarrierStop *stop : findChildren<CarrierStop *>(Qt::FindDirectChildrenOnly))
        if (!stop->on && !(std::abs(stop->placeOn(*stroke) - 0.5f) <= 0.5f)) report(stop, "the carrier's stroke never leads to this x");
    m_cycle = Cycle(60 / rate);
    const QVector3D alongStroke = (stroke->to - stroke->from).normalized();
    const QVector3D out = stretches()[0]->to - fittedAt;
    const QVector3D aside = out - alongStroke * QVector3D::dotProduct(out, alongStroke);
    m_leavesAside = aside.length() > 0.5f * out.length();
    QVector3D &fingerWayOff = stretches()[0]->fingerWay;
    if (fingerWayOff.isNull()) fingerWayOff = m_leavesAside ? aside : out; // a movement along its stroke must not draw it off
}

void Carrier::resetInPlace()
{
    SlidingPart::resetInPlace();
    setLocalAngles(homeAngles);
    putOnWay(0, stroke);
    audio->setReady(soundFront, false); // it is there already, without a sound
    m_fliesBack = m_hitsRear = m_caught = false;
}

// --- its states ---

int Carrier::state() const
{
    constexpr float Touching = 0.01f; // fraction of the stroke: this near to a place it counts as there
    if (isOff()) return Off;
    if (isBetween()) return m_stage == 1 ? Leaving : AlmostOut;
    if (back() < 2 * Touching) return Closed;
    return back() > m_stops.firstCatch(*stroke) - Touching ? FarBack : Midway;
}

QMap<QString, StateSet> Carrier::states() const
{
    QMap<QString, StateSet> states = DetailDetachable::states();
    const StateSet open(Midway, FarBack);
    states.insert({{"Open", open}, {"On", open | Closed}, {"Between", StateSet(Leaving, AlmostOut)}}); // on: at any point of its stroke
    return states;
}

std::vector<Pose> Carrier::ends() const
{
    std::vector<Pose> all = SlidingPart::ends();
    all.push_back({stroke->end->worldPosition(), worldRotation()});
    return all;
}

// --- how it runs ---

void Carrier::onShot()
{
    constexpr float UnderWater = 0.85f;
    const float rateNow = (changesRateWhen() ? changedRate : rate) * (game->tempo.isUnderWater ? UnderWater : 1);
    m_cycle.onShot(game->time(), 60 / rateNow);
    m_fliesBack = isFitted() && thrownBackWhen(); // not while the spring is pushing it off the weapon
    if (fliesBack) dropFinger(); // the moving carrier tears the handle out of the hand
    else game->recoils();
}

void Carrier::moveFitted()
{
    const float from = back();
    updateStops();
    const float to = std::clamp(runsTo(), std::min(m_stops.front.at, m_stops.rear.at), m_stops.rear.at); // a rear stop counts first
    if (m_stops.arePushing() && std::abs(to - from) > 0.1f) glide(); // far at once: shown as a smooth movement
    putOnWay(to, stroke);
    m_caught = m_stops.isCaught(to);
    soundArrival(from);
}

// How far back it would be after this pass, if nothing stopped it.
float Carrier::runsTo() const
{
    if (held)
        return back() + (fingerWay.isNull() ? finger.fractionDrawn(stroke) : finger.fractionDrawn()); // a toggle action's knobs rise, too
    constexpr float Slips = 0.002f; // fraction of its stroke
    const float cycles = inPass(1 / m_cycle.time); // the fraction of a whole cycle that this pass is
    if (fliesBack) return Cycle::run(back(), m_stops.rear.at, -cycles / thrownBackIn);
    if (sprungWhen()) return Cycle::run(back(), 1, cycles * sprungWhen.value() / (1 - thrownBackIn));
    return caught ? back() - Slips : back(); // let go by its sear it slips off that, which would catch it again
}

void Carrier::onCheckState()
{
    m_hitsRear = isFitted() && fliesBack && m_stops.isAtRear(back());
    if (hitsRear) {
        m_fliesBack = false;
        if (!balancedWhen()) game->recoils();
    }
    SlidingPart::onCheckState();
    constexpr float Clearly = 0.3f; // fraction of its first stretch: one sees that the shot has thrown it off its rails
    if (hitsRear && isBetween()) setOut(Clearly);
}

void Carrier::soundArrival(float from)
{
    const float now = back();
    const bool comesToFront = m_stops.isAtFront(now) && !m_stops.isAtFront(from);
    const bool comesToRear = m_stops.isAtRear(now) && !m_stops.isAtRear(from);
    if (comesToFront && m_stops.front.stop) audio->play(caught ? soundCaught : m_stops.front.stop->sound);
    if (comesToRear && m_stops.rear.stop) audio->play(m_stops.rear.stop->sound);
    // The ends of its stroke are heard once, until it has moved away. Where it can run straight off its rails, there is no knock in front.
    const bool runsOff = leavesAt() < 0.5f && !m_leavesAside && canLeave();
    if (runsOff) audio->setReady(soundFront, false);
    else if (now > 0.2f) audio->setReady(soundFront, true);
    else if (isClosed()) audio->playOnce(soundFront);
    if (now < 0.5f) audio->setReady(soundBack, true);
    else if (m_stops.isAtRear(now)) audio->playOnce(soundBack);
}

// Many a safety lets it come back some way.
bool Carrier::isStoppedBySafety() const
{
    const CarrierStop *stop = m_stops.isAtRear(back()) ? m_stops.rear.stop : nullptr;
    const auto isOn = [stop](const Detail *part) { return part->whyNoShot() == Texts::SafetyIsOn && stop->when.asksFor(part); };
    return stop && std::ranges::any_of(game->parts.details, isOn);
}

void Carrier::onLetGo()
{
    constexpr float Clearly = 0.1f; // units
    const float drawn = finger.tookFitted && isFitted() ? finger.offset().x() : 0;
    const bool stoodThere = (worldPosition() - finger.partWas.position).length() < Clearly / 2;
    if (drawn > Clearly && (m_stops.rear.at < Play || isStoppedBySafety())) emit game->movedInVain(this, whyNotBack());
    else if (m_stops.front.at > Play && drawn < -Clearly && stoodThere) // against an empty clip
        emit game->movedInVain(this, Texts::SomethingInTheWay);
    SlidingPart::onLetGo();
}

// --- how it leaves its stroke ---

bool Carrier::isDrawn() const
{
    constexpr float Near = 0.05f; // units
    if ((worldPosition() - firstWay()->worldPosition()).length() > Near) return false;
    constexpr float Wavers = 0.2f; // fraction of a finger's movement along the stroke that may go outward
    const Finger &by = drawingFinger();
    const float out = QVector3D::dotProduct(by.drawnOnWeapon(), stretches()[0]->fingerWay.normalized());
    const float forward = -by.drawnAlong(stroke); // pushed home, it stays on its stroke unless it is clearly drawn off
    return out > std::max(forward / 2, Wavers * by.drawn.length());
}

bool Carrier::isPushedOut() const
{
    const bool bySpring = springsOut() && isClosed() && !held && !fliesBack; // from further back, it first closes it
    return canLeave() && (bySpring || SlidingPart::isPushedOut());
}

Stretch::LetGo Carrier::usuallyGoes() const
{
    if (m_stage > 1 || !sprungWhen()) return Stretch::Stays;
    if (springsOut()) return canLeave() ? Stretch::OuterEnd : Stretch::Home;
    return m_leavesAside ? Stretch::Home : Stretch::Stays; // half off its rails, it is drawn in again
}
