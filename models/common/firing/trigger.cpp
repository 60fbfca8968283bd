#include "trigger.h"
#include "core/guicontroller.h"
#include "whynoshot.h"

SCENE_TYPE(Trigger)

void Trigger::resetInPlace()
{
    isThrough = comesThrough = trips = false;
    m_pullTime = INFINITY;
    connected = true;
    setShare(pulled = 0);
}

void Trigger::onTaken()
{
    constexpr float Rests = 0.15f; // s
    m_pullTime = game->time() + Rests;
    if (!game->isFiring() || handsFingerOn()) return;
    constexpr float Comes = 0.4f; // s for the shot to come
    scene->callLater(this, "whyNoShot", Comes / game->tempo.ofParts, [this, why = whyNoShot(*game), before = game->shots()] {
        if (!why.isEmpty() && game->shots() == before) game->gui->showText(why);
    });
}

void Trigger::onTouchUp()
{
    DetailFixed::onTouchUp();
    if (m_pullTime > 0) m_pullTime = INFINITY; // a finger that was taken away has not clicked
}

// As far back as another part pushes it, also on safe. One that slides stays back only after it has been pulled.
float Trigger::keptBackTo() const { return ownWay ? std::min(pulled, pushedBack.value()) : pushedDegrees / travel() * pushedBack.value(); }

float Trigger::furthest() const
{
    if (!blockedWhen()) return 1;
    return ownWay ? blockedShare : std::max(keptBackTo(), (homeAngles.y() - blockedAngle.y()) / travel());
}

void Trigger::onMove()
{
    // speed: degrees a second; for one that slides a unit counts as 180
    const auto approach = [this](float to, float speed, Pace pace = Unslowed) {
        const float step = inPass(speed, pace) / travel() / (ownWay ? 180 : 1);
        pulled += std::clamp(to - pulled, -step, step);
    };
    const bool isHandedOn = handsTo && handsTo->heldThroughOther; // pulled as long as the finger holds the part that it was given
    if (held ? finger.hasMoved : isThrough || blockedWhen()) m_pullTime = INFINITY;
    if (held && pulled > furthest()) dropFinger(); // a safety that is put on takes it from the finger
    const bool isClicked = !held && m_pullTime < INFINITY;
    m_wasClicked = !held && (isClicked || m_wasClicked);
    if (isClicked || game->time() >= m_pullTime) approach(furthest(), 720);
    else if (held) {
        m_ledTo = std::clamp(m_ledTo + finger.shareDrawn(), keptBackTo(), 1.0f);
        pulled = std::min(m_ledTo, furthest());
    } else if (pulledByRodWhen() && !isHandedOn) approach(furthest(), 2880); // as quick as a finger
    else if (!isHandedOn) approach(keptBackTo(), 1440, m_wasClicked ? Slowed : Unslowed);
    if (!held || m_pullTime < INFINITY) m_ledTo = pulled;
    setShare(pulled);
}

// Where the trigger takes hold of the sear again. Below a fallen double-action hammer that is nearly home, or it would draw that again.
float Trigger::reconnectsAt() const
{
    const float rest = beginsAt();
    return pullsFromThere && rest < 0.01f ? 0.01f : std::max(rest + 0.01f, resets);
}

void Trigger::onCheckState()
{
    const bool wasThrough = isThrough;
    isThrough = wasThrough ? pulled >= reconnectsAt() : pulled > 0.99f;
    comesThrough = isThrough && !wasThrough;
    connected = !disconnectsWhen() && (connected || !isThrough);
    trips = isThrough && connected;
    if (isThrough == wasThrough) return;
    game->trace(objectName() + (isThrough ? ": pulled" : ": released"));
    audio->play(soundPushed);
}
