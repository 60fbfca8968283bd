#include "input.h"
#include <algorithm>
#include <utility>

void Input::touch(int id, QVector2D position)
{
    for (Finger &finger : m_fingers)
        if (finger.id == id && finger.next == Touch::Held) {
            finger.latest = position;
            return;
        }
    m_fingers.push_back({{id, Touch::Began, position}, position, position, position});
}

void Input::lift(int id)
{
    for (Finger &finger : m_fingers)
        if (finger.id == id && finger.next == Touch::Held) finger.next = Touch::Ended;
}

void Input::takeFingersAway()
{
    for (Finger &finger : m_fingers)
        if (finger.next == Touch::Held) finger.next = Touch::Canceled;
}

void Input::takeMouseAway()
{
    for (Button button : {Left, Right, Middle})
        m_presses.push_back({.button = button, .down = false, .at = m_pointed, .isTakenAway = true});
}

void Input::beginFrame(bool hasTick)
{
    readFingers(hasTick);
    readMouse(hasTick);
    wheel = std::exchange(m_scrolled, 0);
}

void Input::readFingers(bool canLift)
{
    std::erase_if(m_fingers, &Touch::isEndedOrCanceled);
    for (Finger &finger : m_fingers) {
        // a new one is first seen where it came down: a tap shorter than a frame begins in one and ends in the next
        if (std::exchange(finger.isNew, false)) continue;
        finger.phase = canLift ? finger.next : Touch::Held;
        finger.before = std::exchange(finger.now, finger.latest);
    }
}

void Input::readMouse(bool canLift)
{
    for (ButtonState &button : buttons) button.wentDown = button.wentUp = false;
    m_pointerBefore = pointer;
    m_pointerNow = m_pointed;
    // A click shorter than a frame is pressed in one frame and released in the next, each where the mouse was at that moment:
    // on a slow machine the mouse may be far away by now.
    while (!m_presses.empty()) {
        const auto [which, down, at, isTakenAway] = m_presses.front();
        ButtonState &button = buttons[which];
        const bool isNews = down != button.down;
        if (isNews && (button.wentDown || button.wentUp || (!down && !canLift))) break;
        m_presses.erase(m_presses.begin());
        if (!isNews) continue;
        (down ? button.wentDown : button.wentUp) = true;
        button.down = down;
        button.isTakenAway = isTakenAway;
        m_pointerNow = at;
    }
    pointer = m_pointerNow;
}

void Input::showAt(float share)
{
    for (Finger &finger : m_fingers) finger.position = finger.before + (finger.now - finger.before) * share;
    touches.assign(m_fingers.begin(), m_fingers.end());
    pointer = m_pointerBefore + (m_pointerNow - m_pointerBefore) * share;
}
