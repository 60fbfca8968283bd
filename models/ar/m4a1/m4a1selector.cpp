#include "m4a1controller.h"
#include <cmath>

SCENE_TYPE(m4a1Selector)

bool m4a1Selector::canReach(int to) const { return to != Safe || notch == Safe || m4a1()->hammerObj->phase() != m4a1Hammer::Fallen; }

void m4a1Selector::afterOnUpdate()
{
    Toggle::afterOnUpdate();
    const float turned = float((localAngles().y() - notches.first()) / (notches.last() - notches.first())) * 2; // in notches
    PinObj->setInCurrentBoundsPercentPosition(2 * std::abs(turned - std::round(turned)));
}
