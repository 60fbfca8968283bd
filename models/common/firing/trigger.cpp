#include "trigger.h"

SCENE_TYPE(Trigger)

void Trigger::resetInPlace()
{
    m_state = Released;
    m_isClicked = m_returns = comesThrough = false;
    m_connected = true;
    setFraction(m_pulled = 0);
}

void Trigger::onTaken()
{
    m_isClicked = m_isPulled = false;
    if (game->isFiring() && !handsFingerOn()) awaitShot(game->shots());
}

void Trigger::onLetGo()
{
    if (!game->isFiring() && !handsFingerOn() && blockedWhen())
        emit game->movedInVain(this, Texts::ActionIsLocked); // while firing, who awaits a shot is told
}

// As far back as another part pushes it, also on safe. One that slides stays there only after it has been pulled.
float Trigger::keptBackTo() const
{
    const float pushed = pushedBack.value() * pushedFraction;
    return ownWay ? std::min(pulled, pushed) : pushed;
}

void Trigger::onMove()
{
    if (held && pulled > furthest()) dropFinger(); // a safety that is put on takes it from the finger
    m_returns = m_returns && pulled > keptBackTo();
    const bool isAtItsEnd = !m_returns && (isThrough() || blockedWhen());
    m_isPulled |= isAtItsEnd;
    if (isAtItsEnd && std::exchange(m_isClicked, false)) m_returns = true;
    constexpr float Rests = 0.15f; // s after which a finger that has not moved pulls it through
    const bool isRestedOn = held && !finger.hasMoved && game->time() >= finger.takenAt + Rests;
    if (held) m_ledTo = std::clamp(m_ledTo + finger.fractionDrawn(), keptBackTo(), 1.0f);
    const bool isHandedOn = handsTo && handsTo->heldThroughOther(); // pulled as long as the finger holds the part that it was given
    if (m_returns) moveToward(keptBackTo(), 2 * turnSpeed, Slowed);
    else if (m_isClicked || isRestedOn) moveToward(furthest(), turnSpeed);
    else if (held) m_pulled = std::min(m_ledTo, furthest());
    else if (!isHandedOn && pulledByRodWhen()) moveToward(furthest(), 4 * turnSpeed); // as quick as a finger
    else if (!isHandedOn) moveToward(keptBackTo(), 2 * turnSpeed);
    if (!finger.hasMoved) m_ledTo = pulled;
    setFraction(pulled);
}

void Trigger::moveToward(float to, float speed, Pace pace) // degrees a second
{
    const float step = inPass(speed, pace) / travel();
    m_pulled += std::clamp(to - pulled, -step, step);
}

// Where the trigger takes hold of the sear again. Below a fallen double-action hammer that is nearly home, or it would draw that again.
float Trigger::reconnectsAt() const
{
    const float rest = beginsAt();
    return pullsFromThere && rest < 0.01f ? 0.01f : std::max(rest + 0.01f, resets);
}

void Trigger::onCheckState()
{
    const bool isPulledThrough = isThrough() ? pulled >= reconnectsAt() : pulled > 0.99f;
    const State next = isPulledThrough ? Through : Released;
    comesThrough = next == Through && !isThrough();
    if (next != m_state) enter(next, soundPushed);
    m_connected = !disconnectsWhen() && (connected || !isThrough());
}
