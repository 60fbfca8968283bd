#include "input.h"
#include <algorithm>
#include <utility>

void Input::touch(int id, QVector2D position)
{
    for (Finger &finger : m_fingers)
        if (finger.id == id && !finger.lifted) {
            finger.latest = position;
            return;
        }
    m_fingers.push_back({.id = id, .before = position, .now = position, .latest = position});
}

void Input::lift(int id)
{
    for (Finger &finger : m_fingers) finger.lifted |= finger.id == id;
}

void Input::takeFingersAway()
{
    for (Finger &finger : m_fingers)
        if (!finger.lifted) finger.lifted = finger.canceled = true;
}

void Input::takeMouseAway()
{
    for (Button button : {Left, Right, Middle})
        m_presses.push_back({.button = button, .down = false, .at = m_pointed, .isTakenAway = true});
}

void Input::beginFrame()
{
    readFingers();
    readMouse();
    wheel = std::exchange(m_scrolled, 0);
    backWentDown = std::exchange(m_backPressed, false);
}

void Input::readFingers()
{
    for (const Touch &touch : touches)
        if (touch.isEndedOrCanceled()) // of several fingers with that id the first is the one that is gone
            m_fingers.erase(std::ranges::find(m_fingers, touch.id, &Finger::id));
    touches.clear();
    for (Finger &finger : m_fingers) {
        // a new one is first seen where it came down: a tap shorter than a frame begins in one and ends in the next
        if (!finger.isNew) finger.before = std::exchange(finger.now, finger.latest);
        Touch::Phase phase = Touch::Held;
        if (std::exchange(finger.isNew, false)) phase = Touch::Began;
        else if (finger.lifted) phase = finger.canceled ? Touch::Canceled : Touch::Ended;
        touches.push_back({finger.id, phase, finger.now});
    }
}

void Input::readMouse()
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
        if (isNews && (button.wentDown || button.wentUp)) break;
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
    // m_fingers begins with the same ones. By its number alone, a new finger could be taken for one that is gone
    for (size_t i = 0; i < touches.size(); ++i) {
        const Finger &finger = m_fingers[i];
        touches[i].position = finger.before + (finger.now - finger.before) * share;
    }
    pointer = m_pointerBefore + (m_pointerNow - m_pointerBefore) * share;
}
