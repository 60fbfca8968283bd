#include "slidingpart.h"

SCENE_TYPE(SlidingPart)

QString SlidingPart::fault() const
{
    for (const QString &name : {starts, apart})
        if (!name.isEmpty() && name != "On" && stageCalled(name) == On) return "it starts on a stretch that it lacks: " + name;
    for (const Mover *latch : m_latches)
        if (!latch->ownWay && std::fmod((latch->endAngles - latch->homeAngles).length(), 360.0f) == 0)
            return latch->objectName() + " is no latch: it needs slidesTo, or swings that are no full turn";
    return FittingPart::fault();
}

// --- where it is when a game begins ---

void SlidingPart::begin()
{
    const bool liesBeside = accessory && (!game->isFiring() || starts.isEmpty());
    const bool isTakenOff = !accessory && game->isAttaching() && comesOff() && apart.isEmpty() && !onlyForFiring;
    if (liesBeside || isTakenOff) return layOnTable();
    visible = true;
    fit();
}

void SlidingPart::layOnTable()
{
    resetInPlace(); // forgets where it has been
    visible = true;
    fallFrom(tablePose());
    if (accessory && !game->isFiring()) vanish();
}

void SlidingPart::resetInPlace()
{
    FittingPart::resetInPlace();
    m_isPutOn = false;
    m_stage = stageCalled(game->isAttaching() && !apart.isEmpty() ? apart : starts);
    setOut(m_stage == On ? 0 : 1); // it rests at the end of its stretch
}

// --- how it moves ---

void SlidingPart::onMove()
{
    if ((m_stage == Off && held) || (m_stage == On && turnsOnLeft.isNull())) lieOnSide(game->rootDetail->turnedOver);
    if (m_stage == On) moveFitted();
    else if (m_stage != Off) moveOnStretch();
    else if (held) chooseSeat(), beCarried();
    moveLatches();
}

void SlidingPart::moveFitted()
{
    constexpr float Gives = 0.05f; // fraction of the first stretch
    float to = pressed.value();
    if (covers && held && !canLeave()) {
        const float drawn = stretch().byItself ? Gives : drawnOn(stretch());
        to = std::max(to, std::clamp(m_out + drawn, 0.0f, Gives));
    }
    if (to != m_out) setOut(to);
}

void SlidingPart::moveOnStretch()
{
    const float was = m_out;
    if (!isMovedByFinger()) m_push = pushOfItself();
    else m_push = stretch().byItself ? pushOfRestingFinger() : pushOfDrawingFinger();
    if (m_push.by < 0 && !stretch().returnsWhen()) m_push.by = 0;
    if (!held && m_push.by >= 0) m_isPutOn = false;
    const bool staysAjar = m_stage == 1 && !canClose();
    const float nearest = staysAjar ? std::min(m_out, ajar()) : 0; // nearer home already, it is not pushed out again
    const float farthest = std::max(nearest, 1 - stretch().barred.value());
    setOut(std::clamp(m_out + m_push.by, nearest, farthest));
    if (m_out == 1 && was < 1) clickIn();
}

// The part comes by itself. If the finger already draws it on meanwhile, it catches up on the next stretch.
Push SlidingPart::pushOfRestingFinger()
{
    constexpr float Clearly = 0.02f; // fraction of a stretch: a trembling finger would else push it back in at once
    const Stretch *next = nextStretch();
    if (next && finger.hasMoved) m_ahead += drawnOn(*next);
    const bool isDrawnOn = m_ahead > Clearly;
    const bool springsOn = next && (next->byItself || next->jumpsTo > 0);
    return {fractionAlone(), isDrawnOn || springsOn};
}

Push SlidingPart::pushOfDrawingFinger()
{
    const Stretch *next = nextStretch();
    const bool isDrawnOn = next && drawnOn(*next) > 0;
    // where the next stretch leads back beside this one, the same movement must not draw it back here
    const bool hasLeft = m_out == 1 && isDrawnOn && next->when();
    const float caughtUp = std::max(0.0f, std::exchange(m_ahead, 0));
    if (caughtUp > 0) glide();
    const float by = caughtUp + (hasLeft ? 0 : drawnOn(stretch()));
    const bool springsOn = next && (next->byItself || (next->jumpsTo > 0 && by > 0));
    return {by, isDrawnOn || springsOn};
}

Push SlidingPart::pushOfItself() const
{
    const Stretch::LetGo goes = stretch().letGo == Stretch::Usual ? usuallyGoes() : stretch().letGo;
    const bool goesOnHome = m_isPutOn && (!nextStretch() || goes == Stretch::Stays || goes == Stretch::Onward);
    const bool canGoHome = m_stage > 1 || closesWhen(); // that bars only the last bit of the way
    if (pushedHomeWhen() || (goesOnHome && canGoHome)) return {-fractionAlone()};
    if (stretch().staysWhen()) return {};
    const Push push = Stretch::whenLetGo(goes, m_out, closesWhen());
    return {push.by * fractionAlone(), push.goesOn};
}

// While the finger that has opened its latch still holds the part, and a spring pushes it out, it can't close: it would rattle.
bool SlidingPart::canClose() const { return closesWhen() && !(heldThroughOther() && pushedOutWhen()); }

void SlidingPart::updatePose()
{
    setWorldPosition(stretch().placeAt(m_out));
    setLocalAngles(stretch().anglesAt(m_out) + m_turned);
}

void SlidingPart::moveLatches()
{
    for (Mover *latch : std::as_const(m_latches)) {
        const auto *lever = qobject_cast<const Detail *>(latch);
        if (lever && lever->held) continue; // its own finger moves it
        const bool isOnPart = latch->parent() == this; // one on the weapon does not open for a finger that holds the loose part
        const bool opensForFinger = held && (m_stage == On || isOnPart);
        latch->springToward(m_stage > On || opensForFinger, 0.6f);
    }
}

// --- how it comes to the next stage ---

void SlidingPart::onCheckState()
{
    if (held && handsFingerOn()) return;
    if (m_stage == Off) checkOff();
    else if (thrownOffWhen()) throwOff();
    else if (isCarriedPast()) comeOff();
    else if (m_stage > On) checkBetween();
    else if (isPushedOut() || (isMovedByFinger() && canLeave() && isDrawn())) startLeaving();
}

void SlidingPart::checkOff()
{
    const auto enters = [this](const Seat &seat) { return (held ? isBroughtTo(seat) : refitsWhen()) && canFit(seat); };
    const auto seat = std::ranges::find_if(m_seats, enters);
    if (seat == m_seats.end()) return;
    enterSeat(*seat);
    if (stretch().byItself) dropFingers(); // it goes home by itself
}

void SlidingPart::checkBetween()
{
    const bool isNearlyHome = m_stage == 1 && m_out <= givesWay / 2;
    const int next = Stretch::nextStage(m_stage, int(stretches().size()), isNearlyHome ? 0 : m_out, m_push);
    if (next == m_stage || !canGoTo(next)) return;
    if (next == Off) return comeOff();
    if (next == On) return becomeFitted();
    if (next > m_stage) return enterStretch(next, nextStretch()->jumpsTo);
    enterStretch(next, 1);
    if (!clickIn() && stretch().byItself) dropFinger(); // pushed in
}

bool SlidingPart::canGoTo(int next) const
{
    if (next == Off) return comesOff();
    if (next == On) return canClose();
    return next < m_stage || nextStretch()->when();
}

bool SlidingPart::clickIn()
{
    const bool isTremble = held && !finger.hasMoved; // at the end where the finger has taken it
    if (!stretch().clicksWhen() || isTremble) return false;
    dropFinger();
    m_push = {};
    m_isPutOn = false; // it has arrived
    audio->play(soundHome);
    return true;
}

void SlidingPart::becomeFitted()
{
    enterStretch(On, 0, soundHome);
    m_isPutOn = false;
    const bool wouldComeOut = stretch().byItself || stretch().letGo == Stretch::OuterEnd; // again, by the same finger
    if (wouldComeOut) dropFingers();
    else if (!isHeldAtHome() && !finger.tookFitted) dropFinger(); // the part that draws it stays in the hand
    onFitted();
}

void SlidingPart::comeOff()
{
    enter(Off, soundOut);
    if (!held) dropOnTable(); // a spring has pushed it out, or it has unscrewed itself
}

void SlidingPart::throwOff()
{
    constexpr float Speed = 3; // units/s
    dropFinger();
    enterStretch(int(stretches().size()), 1);
    enter(Off, soundOut);
    m_body->push(lastWay()->span().normalized() * Speed * game->tempo.ofPhysics);
}

// Also the one that holds the part which draws it.
void SlidingPart::dropFingers()
{
    dropFinger();
    if (drawnBy) drawnBy->dropFinger();
}

// --- how a finger puts it on ---

void SlidingPart::onTaken()
{
    m_isPutOn = false;
    m_ahead = 0;
    FittingPart::onTaken();
}

void SlidingPart::onLetGo()
{
    const Seat *seat = m_stage == Off ? seatBelow() : nullptr;
    const bool goesIn = seat && canFit(*seat);
    if (goesIn) enterSeat(*seat);
    if ((seat && !goesIn) || isStoppedOnItsWay()) emit game->movedInVain(this, whyNotOn());
    else if (m_stage == On && covers && finger.hasMoved && m_out > 0 && !canLeave()) emit game->movedInVain(this, Texts::HeldInPlace);
    FittingPart::onLetGo();
}

// The finger has pushed it homeward as far as something lets it.
bool SlidingPart::isStoppedOnItsWay() const
{
    if (m_stage <= On) return false;
    const bool isPushedInVain = m_stage == 1 && finger.hasMoved && !canClose() && m_out <= ajar();
    return isPushedInVain || (m_isPutOn && !stretch().returnsWhen());
}

void SlidingPart::enterSeat(const Seat &seat)
{
    constexpr float WellIn = 0.05f; // units: only just inside, a trembling finger would draw it out again
    m_seat = &seat;
    m_isPutOn = true;
    const float length = std::max(0.01f, lastWay()->span().length());
    const float in = std::clamp(WellIn / length, 0.1f, 0.5f);
    enterStretch(int(stretches().size()), 1 - in, soundIn);
    finger.startHere(); // its movement along the way counts from here on
}

// The finger that brought it has gone on beside the last stretch: it was only carried over its seat.
bool SlidingPart::isCarriedPast() const
{
    if (!held || !m_isPutOn || m_stage <= On || nextStretch() || m_out <= 0.5f) return false;
    const QVector3D beside = QVector3D::crossProduct(lastWay()->span().normalized(), finger.at - finger.from);
    return beside.length() > 2 * lastWay()->seatRadius;
}
