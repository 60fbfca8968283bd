#include "pushpin.h"

SCENE_TYPE(PinHole)
SCENE_TYPE(PushPin)

void PushPin::aimAt(PinHole *next)
{
    m_at = next;
    seatWay()->setWorldPose(next->worldPose());
    fittedTo = next->parentNode();
    seatWay()->hangOn(fittedTo); // a butt that folds takes along what sits in it
    if (held) hangOn(fittedTo);
}

void PushPin::onAllAttach()
{
    if (m_holes.isEmpty())
        for (Node *node : When::listed(holes))
            if (auto *each = qobject_cast<PinHole *>(node)) m_holes += each;
    if (m_at) aimAt(hole);
    else m_at = hole; // the weapon is still being put together, as drawn
    hole->m_pin = this;
    SlidingPart::onAllAttach();
}

void PushPin::onAllDetach()
{
    for (PinHole *each : std::as_const(m_holes))
        if (each->m_pin == this) each->m_pin = nullptr;
    SlidingPart::onAllDetach();
}

// Carried about, or once another pin sits in the hole that it was for, it finds the free one that is nearest on the screen.
void PushPin::afterOnUpdate()
{
    if (isOff() && (held || (m_at && m_at->m_pin))) {
        const auto away = [this](const PinHole *each) { return getToPointScreenPDistance(each->worldPose() * seatWay()->end()->localPosition()); }; // from where it would go in
        PinHole *nearest = nullptr;
        for (PinHole *each : std::as_const(m_holes))
            if (each->isFree() && (!nearest || away(each) < away(nearest))) nearest = each;
        if (nearest && nearest != m_at) aimAt(nearest);
    }
    SlidingPart::afterOnUpdate();
    if (m_at) m_at->m_pin = isHome() ? this : m_at->m_pin == this ? nullptr : m_at->m_pin;
}
