#include "hingedlower.h"
#include "models/common/comesfirst.h"
#include "models/common/turning.h"

SCENE_TYPE(HingedLower)
SCENE_TYPE(ReceiverPin)

std::vector<DetailController::Need> HingedLower::needs(bool toHome) const
{
    if (AttachedPhase == Loose && toHome) return {{closesWhen, true}};
    return DetailDetachable::needs(toHome);
}

void HingedLower::onAllDetach()
{
    if (!hangs) return DetailDetachable::onAllDetach();
    onAllAttach();
    AttachPhase(Hinged);
    place(attachedBounds, toAngle);
}

// A finger too near the hinge to turn anything works as if it pulled further out.
void HingedLower::takeLever(QVector3D finger)
{
    const bool isNearHinge = (finger - worldPosition()).length() < 0.6f;
    m_lever = isNearHinge ? forward() * (toAngle.y() > fromAngle.y() ? 0.4f : -0.4f) : QVector3D();
}

void HingedLower::onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex)
{
    m_lever = {};
    m_isTold = false;
    if (AttachedPhase != Loose) takeLever(touchPosition);
    DetailDetachable::onTouchDown(touchPosition + m_lever, pivotPoint, touchIndex);
}

// Whoever fires, and took it for the trigger, or pushed the pin out by accident, reads which one.
void HingedLower::onTouchUp()
{
    const bool isInVain = held && AttachedPhase == Closed && isUnpinned() && rearPin && !m_isTold && game->gameMode == GameController::firing;
    DetailDetachable::onTouchUp();
    if (isInVain) tellThatComesFirst(rearPin);
}

void HingedLower::turnBetween(QVector3D from, QVector3D to)
{
    from.y() < to.y() ? turnWithFinger(*this, from, to) : turnWithFinger(*this, to, from);
}

bool HingedLower::isUnpinned() const { return (!rearPin || rearPin->state == ReceiverPin::Out) && opensWhen(); }
bool HingedLower::isClear() const { return closesWhen() && (carrier->AttachedPhase == Carrier::Loose || carrier->travelled() < 0.03f); }

void HingedLower::afterOnUpdate()
{
    if (held) {
        constexpr float Nearly = 0.3f, Back = 0.1f; // of its way; so far it was wider open
        m_widest = std::max(m_widest, open());
        m_shuts = open() < Nearly && open() < m_widest - Back;
        if (AttachedPhase == Closed) turnBetween(fromAngle, ajar());
        if (AttachedPhase == Hinged) turnBetween(openBy(isClear() ? rattles : std::max(rattles, stopsAt)), toAngle);
        if (AttachedPhase == Sliding) deltaMove(toAngle, attachedBounds);
        if (AttachedPhase == Loose) freeMove(toAngle);
        return;
    }
    m_widest = 0;
    m_shuts = m_shuts && AttachedPhase == Hinged && isClear();
    if (AttachedPhase == Closed && localAngles() != fromAngle) setLocalAngles(fromAngle);
    if (AttachedPhase == Hinged) m_shuts ? SpringRotate(90 * StepTime, ajar()) : SpringRotate(45 * StepTime, toAngle); // or it falls open
    if (AttachedPhase == Sliding && !isAtStart(attachedBounds)) springMove(-right() * StepTime, toAngle, attachedBounds);
}

// Top to bottom: each line sees the phase that the line above left.
void HingedLower::onCheckState()
{
    const QVector3D pull = getLocalMoveDirection();
    const bool isCarrierOff = carrier->AttachedPhase == Carrier::Loose;
    const bool isFree = AttachedPhase == Closed && isUnpinned();
    const bool isDrawn = held && pull.z() < 0 && getFromToAnglePercentRotation(1, fromAngle, ajar()) > 0.9f, isClosed = isCarrierOff || carrier->state == Carrier::Closed;
    if (isFree && ((isDrawn && isClosed) || flungOpen())) enter(Hinged, soundOpen);
    else if (isFree && isDrawn && !std::exchange(m_isTold, true)) tellThatComesFirst(carrier); // which reaches into both halves
    if (AttachedPhase == Hinged && (held ? pull.z() > 0 : m_shuts) && open() < 0.01f && isClear()) enter(Closed, soundClose);
    const bool isStopped = AttachedPhase == Hinged && held && pull.z() > 0 && !isClear() && getFromToAnglePercentRotation(1, openBy(std::max(rattles, stopsAt)), toAngle) < 0.01f;
    if (isStopped && !game->isDetaching() && !std::exchange(m_isTold, true)) closesWhen() ? tellThatComesFirst(carrier) : tellWhatComesFirst(closesWhen);
    if (AttachedPhase == Hinged && held && pull.z() < 0 && open() > 0.99f && frontPin->state == ReceiverPin::Out) AttachPhase(Sliding);
    if (AttachedPhase == Sliding && isAtStart(attachedBounds) && (pull.z() > 0 || !held)) AttachPhase(Hinged);
    if (AttachedPhase == Sliding && held && pull.z() < 0 && isAtEnd(attachedBounds)) enter(Loose, soundOut);
    constexpr float Near = 0.2f; // units
    const bool isLaidOn = isDropped() && isOverWay(attachedBounds, Near);
    if (AttachedPhase == Loose && isLaidOn && isClear()) enter(Closed, soundClose);
    if (AttachedPhase == Loose && (isLaidOn || (held && pull.z() > 0 && isOverSeat(attachedBounds->end(), attachedBounds->seat)))) enter(Sliding, soundIn);
}

void HingedLower::onAttachPhase(int nextPhase)
{
    if (AttachedPhase == Closed && nextPhase == Hinged) setLocalAngles(ajar() + (toAngle - ajar()) * 0.03f);
    if (AttachedPhase == Sliding && nextPhase == Hinged && held) { // the finger that brought it now has to turn it
        const QVector3D finger = fingerIs - m_lever;
        takeLever(finger);
        fingerWas = fingerIs = finger + m_lever;
    }
    if (AttachedPhase == Hinged && nextPhase == Closed) {
        setLocalAngles(fromAngle);
        onTouchUp();
    }
    if (AttachedPhase == Loose && nextPhase == Closed) place(attachedBounds, fromAngle);
    if (AttachedPhase == Loose && nextPhase == Sliding) {
        setLocalAngles(toAngle);
        setInCurrentBoundsPercentPosition(0.99f, attachedBounds);
    }
}
