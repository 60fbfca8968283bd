#include "input.h"
#include <algorithm>
#include <utility>

void Input::touch(int id, QVector2D position)
{
    for (Finger &finger : m_fingers)
        if (finger.id == id && finger.isDown()) {
            finger.latest = position;
            return;
        }
    m_fingers.push_back({{id, Touch::Began, position}, position, position, position});
}

void Input::lift(int id)
{
    for (Finger &finger : m_fingers)
        if (finger.id == id && finger.isDown()) finger.next = Touch::Ended;
}

void Input::cancel(bool ofMouse)
{
    for (Finger &finger : m_fingers)
        if (finger.isOfMouse() == ofMouse && finger.isDown()) finger.next = Touch::Canceled;
}

void Input::point(QVector2D position)
{
    pointer = position;
    for (Finger &finger : m_fingers)
        if (finger.isOfMouse() && finger.isDown()) finger.latest = position;
}

void Input::beginFrame(bool hasTick)
{
    std::erase_if(m_fingers, &Touch::isEndedOrCanceled);
    for (Finger &finger : m_fingers) {
        const Finger &first = *std::ranges::find(m_fingers, finger.id, &Touch::id);
        if (&finger != &first) continue; // its second tap is seen once the first one has ended
        // a new one is first seen where it came down: a tap shorter than a frame begins in one and ends in the next
        if (std::exchange(finger.isNew, false)) continue;
        finger.phase = hasTick ? finger.next : Touch::Held;
        finger.before = std::exchange(finger.now, finger.latest);
    }
    wheel = std::exchange(m_scrolled, 0);
}

void Input::showAt(float fraction)
{
    touches.clear();
    presses.clear();
    for (Finger &finger : m_fingers) {
        finger.position = finger.before + (finger.now - finger.before) * fraction;
        if (finger.isNew) continue;
        if (finger.isOfMouse()) presses.push_back(finger);
        else touches.push_back(finger);
    }
}
