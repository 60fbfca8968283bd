#include "slider.h"

SCENE_TYPE(Slider)

void Slider::rest(int at)
{
    state = at;
    setInCurrentBoundsPercentPosition(float(at));
}

void Slider::afterOnUpdate()
{
    if (!held) slide(state, time > 0 ? Bounds(track).way().length() / time : 1);
    else if (!byTap) deltaMove(localAngles());
}

void Slider::onCheckState()
{
    const int next = pushed() ? int(On) : byTap ? !state : getInCurrentBoundsPercentPosition() > 0.5f;
    if (next == state || (!pushed() && (!held || isLocked())))
        return;
    enter(next, next ? soundOn : soundOff);
    takenSince = -INFINITY; // it was drawn there, not tapped
    onTouchUp();
}

// Whoever only taps on it means the same as who draws it.
void Slider::onTouchUp()
{
    const bool isTapped = isOnlyTapped() && !byTap && !pushed() && !isLocked();
    DetailFixed::onTouchUp();
    if (isTapped) enter(!state, state ? soundOff : soundOn);
}
