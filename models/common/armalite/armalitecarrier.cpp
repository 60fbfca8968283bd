#include "armalitecarrier.h"
#include <QRandomGenerator>

SCENE_TYPE(ArmaliteCarrier)

void ArmaliteCarrier::resetInPlace()
{
    Carrier::resetInPlace();
    clearJam();
}

Carrier::Limits ArmaliteCarrier::limits() const
{
    Limits limits = Carrier::limits();
    if (isJammed) limits.front = std::max(limits.front, m_jammedAt);
    return limits;
}

void ArmaliteCarrier::onMove()
{
    handAngles = {game->rootDetail->turnedOver ? 0.0f : 180.0f, 0, 0}; // it lies with its left side up, to show the pins there
    Carrier::onMove();
    followHandle();
    if (!std::exchange(m_wasAssisted, assistedWhen()) && m_wasAssisted) assist();
    if (cleanedWhen()) clearJam();
    if (isJammed && (state() == Closed || (handle->held && back() > 0.4f))) isJammed = false;
}

void ArmaliteCarrier::followHandle()
{
    if (!handle->held || held) return;
    constexpr int SlidingOut = 2;
    if (isFitted() && isAtEnd(stroke) && handle->state() >= SlidingOut) startLeaving(0);
    if (m_stage != Leaving) return;
    putOnWay(handleHook->worldPosition(), firstWay());
    setOut(shareOn(firstWay()));
    if (isAt(firstWay()) && handle->state() < SlidingOut) enter(Closed);
}

// --- how it jams ---

void ArmaliteCarrier::onRearReached()
{
    if (jams && shotsUntilJam-- == 0) jam();
}

void ArmaliteCarrier::jam()
{
    isJammed = game->hasJammed = true;
    m_jammedAt = 0.14f; // share of its stroke
    shotsUntilJam = QRandomGenerator::global()->bounded(76);
    game->trace(objectName() + ": jammed");
}

void ArmaliteCarrier::clearJam()
{
    isJammed = false;
    shotsUntilJam = 250 + QRandomGenerator::global()->bounded(51);
}

void ArmaliteCarrier::assist()
{
    constexpr float Push = 0.035f; // share of its stroke for each press
    if (back() >= 0.8f) return;
    m_jammedAt = std::max(0.0f, std::min(m_jammedAt, back() - Push));
    setShareOn(stroke, std::max(0.0f, back() - Push));
}
